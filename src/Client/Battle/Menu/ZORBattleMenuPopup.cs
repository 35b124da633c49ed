using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>What the player can do after losing a story battle.</summary>
public enum ScenarioChoice
{
    GiveUp,
    Retry,

    /// <summary>Continue the story as if the battle had been won.</summary>
    Pass,
}

/// <summary>The battle's menus. The battle is paused from the tap on a menu button until the menu has closed for any reason.</summary>
public sealed class ZORBattleMenuPopup(BattlePresenterElementsModel battle) : ActionPresenter
{
    const string RestartBody =
        "ステージを最初からやり直しますか？\n※挑戦の際にアイテム消費がある場合\nアイテム消費なしでやり直しが可能です。";

    enum BtnType
    {
        Close = 0,
        Setting = 1,
        Retire = 2,
        ReStart = 3,
        HowToFight = 4,
        Enemies = 5,
    }

    static readonly string[] howToFight = ["022_02", "040_04", "040_01", "040_02", "040_03", "040_05", "040_06"];

    readonly Subject<Unit> retire = new();
    readonly Subject<Unit> restart = new();
    readonly Subject<int> speedChange = new();
    readonly Subject<Unit> closed = new();

    public Observable<Unit> OnRetireEnd => retire;
    public Observable<Unit> OnReStart => restart;

    /// <summary>Raised when the settings have been saved, with the index of the chosen speed.</summary>
    public Observable<int> OnBattleSpeedChange => speedChange;

    /// <summary>Raised when a menu has closed and the battle continues.</summary>
    public Observable<Unit> OnClosed => closed;

    BattleStartResultEntity Start => battle.BattleStartResult;

    string StageName =>
        battle.IsStory ? battle.ScenarioName
        : battle.QuestType != QuestType.Main ? $"{Start.quest_name} {Start.stage_name}"
        : $"{Start.quest_name} {Start.stage_name}{Start.class_type switch { 1 => "(ノーマル)", 2 => "(ハード)", _ => "" }}";

    /// <summary>Opens the menu each time its button is pressed.</summary>
    public void Listen(Observable<Unit> menuButton) => On(menuButton, CreatePopupMenu, MenuSe.Open);

    /// <summary>Opens the field effects of the current wave each time their button is pressed.</summary>
    public void ListenForFieldEffects(Observable<Unit> button, Func<int> wave) =>
        On(
            button,
            () =>
                Paused(() =>
                    Ask<PopupFieldEffectPresenter>(
                        new PopupFieldEffectModel(Start.stage_field_effect_list.Where(effects => effects.wave == wave()), MenuSe.Close)
                    )
                ),
            MenuSe.Open
        );

    /// <summary>Opens the description of an enemy, as on the sortie screen, each time the player asks for it.</summary>
    public void ListenForEnemies(Observable<ZORBattleNote> wishes) =>
        On(
            wishes
                .Select(note => battle.Briefing?.Stage.enemy_list.FirstOrDefault(enemy => enemy.unit_illust_id == note.UnitData.IllustId))
                .WhereNotNull(),
            enemy => Paused(() => Ask<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(enemy))),
            MenuSe.Open
        );

    async Task CreatePopupMenu()
    {
        QuestStageDetailResultEntity? stage = battle.Briefing?.Stage;
        var menu = new ZORBattleMenuPopupModel(StageName, Start, knowsEnemies: stage is not null);
        Subject<Unit>? confirmed = null;
        await Paused(() =>
            Start.wave_score_list is { Length: > 0 }
                ? ShowWhile<ZORBattleMenuSoloRaidPopupPresenter>(menu, StaysOpen)
                : ShowWhile<ZORBattleMenuPopupPresenter>(menu, StaysOpen)
        );
        confirmed?.OnNext(Unit.Default);

        // Returns whether the menu stays open after a press. A tap beside it doesn't close it.
        async Task<bool> StaysOpen(IPopupData pressed)
        {
            var button = (BtnType)pressed.BtnId;
            if (button == BtnType.Setting)
                await OpenSettingPopup();
            else if (button == BtnType.HowToFight)
                await new HelpPages(this).Show(howToFight, isHelp: true);
            else if (button == BtnType.Enemies && stage is not null)
                await Ask<PopupStageDetailPresenter>(new PopupStageDetailModel(stage, ePopupStageDetailTab.Enemy));
            else if (button == BtnType.Retire && await Confirm("リタイア", RetireTexts.Of(battle), pressed))
                confirmed = retire;
            else if (button == BtnType.ReStart && await Confirm("リスタート", RestartBody, pressed))
                confirmed = restart;
            return button != BtnType.Close && confirmed is null;
        }
    }

    async Task OpenSettingPopup()
    {
        PopupButton[] buttons = [new(0, MenuSe.Close), new(1, MenuSe.Close), new(2, MenuSe.Next)];
        IPopupData pressed = await AttendSettings(PopupConfigPresenterType.Battle, [0, 1], PopupLayer.Second, buttons);
        if (pressed.BtnId == (int)PopupConfigModelButtons.Accept)
            speedChange.OnNext(GameManager.Instance.SaveManager.GetBattleSpeed() - 1);
    }

    /// <param name="menu">
    /// The pressed button of the menu. If the player confirms the question, the menu closes at the same time, so that it doesn't appear
    /// again for a moment.
    /// </param>
    async Task<bool> Confirm(string deed, string body, IPopupData menu)
    {
        var question = new PopupDialogModel(
            PopupLayer.Second,
            ["キャンセル", deed],
            deed,
            body,
            [new(0, MenuSe.Close), new(1, MenuSe.Close), new(2, MenuSe.Next)],
            autoHide: false
        );
        IPopupData answer = await ShowWhile<ZORBattleRetirePopupPresenter>(question, pressed =>
        {
            if (pressed.BtnId == DialogButton.Yes)
                PopupController.Hide(menu).Forget();
            return Task.FromResult(false);
        });
        return answer.BtnId == DialogButton.Yes;
    }

    /// <summary>Asks how to continue after a lost story battle.</summary>
    public async Task<ScenarioChoice> AskScenarioRetry()
    {
        const int pass = 3;
        PlaySe(MenuSe.Open);
        var question = new PopupDialogModel(
            PopupLayer.First,
            ["いいえ", "はい", "先に進む\n<size=20>（クリア扱いにする）</size>"],
            "確認",
            "シナリオバトルに再挑戦しますか？",
            [
                // These two buttons give up the battle, so don't give them the sound for closing: buttons with that sound accept taps
                // immediately.
                new(DialogButton.Close),
                new(DialogButton.No),
                new(DialogButton.Yes, MenuSe.Open),
                new(pass, MenuSe.Next),
            ],
            autoHide: false
        );
        IPopupData answer = await Paused(() => ShowWhile<ZORBattleMenuScenarioPopupPresenter>(question, pressed =>
            {
                if (pressed.BtnId is DialogButton.Close or DialogButton.No)
                    PlaySe(MenuSe.Close);
                return Task.FromResult(pressed.BtnId < 0);
            }));
        return answer.BtnId switch
        {
            DialogButton.Yes => ScenarioChoice.Retry,
            pass => ScenarioChoice.Pass,
            _ => ScenarioChoice.GiveUp,
        };
    }

    async Task<IPopupData> Paused(Func<Task<IPopupData>> popup)
    {
        Pause(isPaused: true);
        try
        {
            return await popup();
        }
        finally
        {
            Pause(isPaused: false);
            closed.OnNext(Unit.Default);
        }
    }

    static void Pause(bool isPaused)
    {
        // If the client was restarted, it has already reset the pause and the battle's speed.
        if (GameManager.Existing is not { } game || game.IsPauseGame == isPaused)
            return;
        game.IsPauseGame = isPaused;
        game.Pause(isPaused);
    }
}
