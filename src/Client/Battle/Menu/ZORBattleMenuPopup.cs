using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>What a player does after a story battle that was lost.</summary>
public enum ScenarioChoice
{
    GiveUp,
    Retry,

    /// <summary>Goes on as if it had been won.</summary>
    Pass,
}

/// <summary>The battle's menus. The battle stands still from the tap that asks for one until it has closed, however that comes about.</summary>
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

    static readonly string[] howToFight = ["022_02", "040_04", "040_01", "040_02", "040_03", "040_05"];

    readonly Subject<Unit> retire = new();
    readonly Subject<Unit> restart = new();
    readonly Subject<int> speedChange = new();
    readonly Subject<Unit> closed = new();

    public Observable<Unit> OnRetireEnd => retire;
    public Observable<Unit> OnReStart => restart;

    /// <summary>The index of the speed that the settings were saved with.</summary>
    public Observable<int> OnBattleSpeedChange => speedChange;

    /// <summary>The battle goes on, at the speed that it had.</summary>
    public Observable<Unit> OnClosed => closed;

    BattleStartResultEntity Start => battle.BattleStartResult;

    string StageName =>
        battle.IsStory ? battle.ScenarioName
        : battle.QuestType != QuestType.Main ? $"{Start.quest_name} {Start.stage_name}"
        : $"{Start.quest_name} {Start.stage_name}{Start.class_type switch { 1 => "(ノーマル)", 2 => "(ハード)", _ => "" }}";

    /// <summary>Opens the menu at each tap of its button.</summary>
    public void Listen(Observable<Unit> menuButton) => On(menuButton, CreatePopupMenu, MenuSe.Open);

    /// <summary>Shows the field effects of the wave that is being fought, at each tap of their button.</summary>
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

    /// <summary>Tells of an enemy what the sortie screen has told, at each wish to read about it.</summary>
    public void ListenForEnemies(Observable<ZORBattleNote> wishes) =>
        On(
            wishes
                .Select(note => battle.Briefing?.Stage.enemy_list.FirstOrDefault(enemy => enemy.unit_illust_id == note.UnitData.IllustId))
                .WhereNotNull(),
            enemy => Paused(() => Ask<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(enemy) { WithSpSkills = true })),
            MenuSe.Open
        );

    async Task CreatePopupMenu()
    {
        QuestStageDetailResultEntity? stage = battle.Briefing?.Stage;
        var menu = new ZORBattleMenuPopupModel(StageName, Start, knowsEnemies: stage is not null);
        Subject<Unit>? confirmed = null;
        await Paused(() =>
            Start.wave_score_list is { Length: > 0 }
                ? Attend<ZORBattleMenuSoloRaidPopupPresenter>(menu, StaysOpen)
                : Attend<ZORBattleMenuPopupPresenter>(menu, StaysOpen)
        );
        confirmed?.OnNext(Unit.Default);

        // A touch beside the menu leaves it open.
        async Task<bool> StaysOpen(IPopupData pressed)
        {
            var button = (BtnType)pressed.BtnId;
            if (button == BtnType.Setting)
                await OpenSettingPopup();
            else if (button == BtnType.HowToFight)
                await ShowPages(howToFight, isHelp: true);
            else if (button == BtnType.Enemies && stage is not null)
                await Ask<PopupStageDetailPresenter>(new PopupStageDetailModel(stage, ePopupStageDetailTab.Enemy));
            else if (button == BtnType.Retire && await Confirm("リタイア", RetireTexts.Of(battle)))
                confirmed = retire;
            else if (button == BtnType.ReStart && await Confirm("リスタート", RestartBody))
                confirmed = restart;
            return button != BtnType.Close && confirmed is null;
        }
    }

    async Task OpenSettingPopup()
    {
        var settings = new PopupConfigModel(
            PopupLayer.Second,
            [new(0, MenuSe.Close), new(1, MenuSe.Close), new(2, MenuSe.Next)],
            PopupConfigPresenterType.Battle,
            autoHide: false
        );
        settings.SetBgmChannel(0, 1);
        await Attend<PopupConfigPresenter>(settings, pressed =>
        {
            if (pressed.BtnId == (int)PopupConfigModelButtons.Accept)
            {
                settings.UpdateSaveData();
                speedChange.OnNext(settings.GetBattleContentData(PopupConfigBattleContentType.BattleSpeed));
            }
            // What the player has only tried out ends here.
            SoundManager.Instance.ApplySettings();
            return Task.FromResult(false);
        });
    }

    async Task<bool> Confirm(string deed, string body)
    {
        var question = new PopupDialogModel(
            PopupLayer.Second,
            ["キャンセル", deed],
            deed,
            body,
            [new(0, MenuSe.Close), new(1, MenuSe.Close), new(2, MenuSe.Next)],
            autoHide: true
        );
        return (await Ask<ZORBattleRetirePopupPresenter>(question)).BtnId == DialogButton.Yes;
    }

    /// <summary>Asks what is to become of a story battle that was lost.</summary>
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
                new(DialogButton.Close, MenuSe.Close),
                new(DialogButton.No, MenuSe.Close),
                new(DialogButton.Yes, MenuSe.Open),
                new(pass, MenuSe.Next),
            ],
            autoHide: false
        );
        IPopupData answer = await Paused(() =>
            Attend<ZORBattleMenuScenarioPopupPresenter>(question, pressed => Task.FromResult(pressed.BtnId < 0))
        );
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
        // A restart of the client has ended the pause already, and with it the battle's speed.
        if (GameManager.Existing is not { } game || game.IsPauseGame == isPaused)
            return;
        game.IsPauseGame = isPaused;
        game.Pause(isPaused);
    }
}
