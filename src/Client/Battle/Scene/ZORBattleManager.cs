using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// The presenter of the battle scene. It runs the fight, reports the end to the server, shows the result, and then restarts the fight or
/// leaves.
/// </summary>
public sealed partial class ZORBattleManager : RootPresenterBase
{
    const float QuickFade = 0.2f;

    new readonly BattleSceneView view;
    readonly BattleLoadManager assets;
    readonly ZORBattleConfig config;
    readonly TutorialBattle? lesson;
    BattlePresenterElementsModel elements;
    ZORBattleMenuPopup? menu;
    BattleStage stage = null!;

    /// <summary>The outcome of the latest fight so far. It determines the next screen.</summary>
    (DefeatChoice Choice, bool IsClear) outcome;

    public ZORBattleManager(BattleSceneView view)
        : base(null, view)
    {
        this.view = view;
        elements = (BattlePresenterElementsModel)SceneController.CurrentPresenter!.PresenterElementsModel!;
        assets = new BattleLoadManager(view.Gone);
        lesson = elements.LessonReplay ?? ZORBattleTutorial.Due;
        config = new ZORBattleConfig(allowsAuto: !elements.IsStory && lesson is null);
        if (lesson is not null && elements.LessonReplay is null)
            GameManager.Instance.SaveManager.SetBattleSpeed(1);
    }

    protected override bool HasShell => false;

    protected override async Task Setup()
    {
        FadeManager.Instance.FadeOut(0, FadeColor.black);
        BackGroundController.Hide();
        // Hold back the banners of missions. They would cover the wave and its clock, and later the rewards.
        GameManager.Instance.MissionNoticeManager.HoldBackWhile(
            () => view.resultRoot.GetInChildren<ResultView>() is not { IsComplete: true },
            Gone
        );
        await Task.WhenAll(HeaderController.Hide(), FooterController.Hide(), BuildStage(), LoadOwnDefeat());
    }

    protected override Task Open()
    {
        Play().Forget();
        return Task.CompletedTask;
    }

    async Task Play()
    {
        await Attempt(PlayFights);
        StopIfOver();
        // Leave the scene even after an error, so that the player isn't stuck here. If the player has gone to the shop, the view is already
        // destroyed.
        if (!view.Object.IsDestroyed)
            await Leave();
    }

    /// <summary>Plays until the player doesn't want another fight.</summary>
    async Task PlayFights()
    {
        while (true)
        {
            outcome = default;
            config.SetGameSpeed();
            Task<BattleEndStatus> fight = stage.Play();
            FadeManager.Instance.FadeIn();
            HideLoading().Forget();
            if (!await EndFight(await fight))
                return;
            await FadeToBlack(QuickFade);
            await BuildStage();
        }
    }

    /// <summary>Creates a new stage for each fight, so that nothing is left from the previous one.</summary>
    async Task BuildStage()
    {
        Template template = await assets.Load<Template>(BattleStage.Key) ?? throw new FileNotFoundException(BattleStage.Key);
        stage?.Object.DestroyNow();
        view.HideEndings();
        SoundManager.Instance.StopAllSe();
        stage = template.Instantiate<BattleStage>(view.mainRoot);
        await stage.Prepare(elements.BattleStartResult, config, assets, lesson);
        ScreenMusic.Leave();
        ListenToStage();
    }

    void ListenToStage()
    {
        menu?.Dispose();
        menu = new ZORBattleMenuPopup(elements);
        menu.Listen(stage.systemView.OnMenu);
        menu.ListenForFieldEffects(stage.fieldEffects.OnDetail, () => stage.Main.Fight.NowWave);
        menu.ListenForEnemies(stage.commandSelect.OnEnemyDetail);
        menu.OnRetireEnd.Subscribe(_ => stage.Main.Retire());
        menu.OnReStart.Subscribe(_ => stage.Main.ReStart());
        menu.OnClosed.Subscribe(_ =>
        {
            config.SetGameSpeed();
            stage.systemView.Refresh();
        });
        On(OnClickBackKey.TakeUntil(stage.Gone), stage.commandSelect.GoBack);
        ZORBattleLeaderParameter leader = stage.commandSelect.leaderParameter;
        On(leader.OnSkillDetail.TakeUntil(stage.Gone), ShowSkills, BattleSe.Decide);
        On(
            leader.OnGaugeDetail.TakeUntil(stage.Gone),
            gauge =>
                Ask<PopupAwakeningPresenter>(
                    new PopupAwakeningModel(gauge.specific_name, gauge.specific_detail, gauge.icon_id, BattleSe.Cancel)
                ),
            BattleSe.Decide
        );
    }

    Task ShowSkills(SkillModel[] skills) => Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(skills, BattleSe.Cancel));

    async Task LoadOwnDefeat()
    {
        if (
            await assets.Load<Template>($"Assets/Battle_New/QTE/FinishTypeLose{elements.BattleStartResult.finish_pattern}.prefab") is
            { } own
        )
            view.ReplaceDefeatAnimation(own);
    }

    async Task FadeToBlack(float seconds)
    {
        FadeManager.Instance.FadeOut(seconds, FadeColor.black);
        await Clock.Until(() => !FadeManager.Instance.IsFading, Gone);
    }

    async Task Leave()
    {
        (IPresenterModel next, IHistoryModel? back) = NextScreen();
        GameManager.Instance.SaveManager.Save();
        config.Dispose();
        await FadeToBlack(fadeTime);
        ScreenMusic.Leave();
        SoundManager.Instance.StopAllSe();
        await ChangeScene(next, back);
    }

    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        menu?.Dispose();
        config.Dispose();
        BackGroundController.Show();
    }
}
