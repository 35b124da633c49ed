namespace VEM.Events;

/// <summary>
/// The main screen of a subdue event. It shows the boss of one normal stage at a time, or the boss of the damage challenge.
/// </summary>
[SubScreen(QuestSubPresenterType.SubdueEventTop, "Assets/Prefabs/View/Quest/Event/Subdue/QuestSubdueEventView.prefab")]
public sealed partial class QuestSubdueEventPresenter(QuestSubdueEventModel model, QuestSubdueEventView view, QuestRootModel root)
    : EventTopPresenter<QuestSubdueEventModel, QuestSubdueEventView, SubdueEventDataModel>(model, view, root)
{
    const int Difficulty = 1;
    const int UnlockNoticeMs = 200;

    protected override EventTopKind Kind { get; } =
        new(QuestEventType.SubdueEvent, QuestCategory.SubdueEvent, TextType.EVENT_QUEST_SUBDUE)
        {
            Missions = EventMissionType.SubdueEvent,
            MissionReturn = MissionReturn.Always,
        };

    protected override SubTutorialSceneType Guide => Data.IsDamageChallenge ? SubTutorialSceneType.DamageChallengeSubdueEvent : LadderGuide;

    SubTutorialSceneType LadderGuide => model.IsMiniSubdueEvent ? SubTutorialSceneType.MiniSubdueEvent : SubTutorialSceneType.SubdueEvent;

    protected override async Task Load()
    {
        var request = new SubdueEventRequest { quest_id = Root.QuestId };
        SubdueEventTopEntity top = (await Fetch<SubdueEventTopRepository>(ApiName.SubdueEventTop, request)).result;
        if (top.stage_list.Length == 0)
            Abandon();
        Data.InjectData(top);
        model.InjectData(Data, Root.EventPattern);
        // Start with the normal stages if the event is new to the player, or if it has no unlocked damage challenge.
        if (Data is not { IsFirstView: false, DamageChallenge.Lock: null })
            SubdueChoices.IsDamageChallenge = false;
        Data.IsDamageChallenge = SubdueChoices.IsDamageChallenge;
    }

    protected override Task Draw() => Task.WhenAll(view.ShowCounts(Data, model.IsMiniSubdueEvent), DrawStage());

    Task DrawStage()
    {
        view.ShowFigures(Data, model.SelectIndex);
        return view.Boss.Show(
            Data.IsDamageChallenge ? Data.DamageChallenge!.EnemyData : Data.StageList[model.SelectIndex].EnemyData,
            Data.IsEnded
        );
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.Boss.OnClick, () => view.Boss.Poke().Forget());
        On(view.OnClickStageSelectArrow, step => Select(model.SelectIndex + step), Se.Select);
        On(view.OnClickStageSelectBtn, () => Select(Data.StageList.Count - 1), Se.Select);
        On(view.OnClickChallenge, Challenge, Se.Decide);
        On(view.OnClickDamageChallenge, GotoDamageChallengeTeam, Se.Decide);
        On(view.OnClickSwitch, isThere => isThere ? EnterDamageChallenge() : ReturnToLadder(), Se.Select);
        On(view.OnClickRewards, OpenEventRewardPopup, Se.Select);
    }

    protected override Task BeforeGuide()
    {
        if (Data.IsDamageChallenge)
            RenewChallengeGuide();
        // Reset the boost: one that was chosen in an earlier event would spend this event's tickets without asking.
        else if (Data.IsFirstView)
            SubdueChoices.Boost = 0;
        return Task.CompletedTask;
    }

    protected override Task Greet()
    {
        view.PlayRecord();
        return view.Boss.Figure.Greet();
    }

    protected override async Task Announce()
    {
        // The server reports rewards and episodes only once, so show them even if the player is looking at the damage challenge.
        if (Data.NewSteps.Length > 0)
            await OpenGetRewardPoppup();
        await OpenUnlockScenarioPopup();
        if (Data.DefaultPopup == SubdueEventDefaltPopup.RewardPopup)
            await OpenEventRewardPopup(MiniSubdueEventCount.Personal);
        if (Data is { IsDamageChallenge: false, IsDamageChallengeFirstView: true, DamageChallenge.Lock: null, IsEnded: false })
            await PresentUnlock();
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<SubdueEventRequest>(ApiName.SubdueEventMissionList);

    protected override void OnReceived(RewardItemEntity[] rewards)
    {
        Data.Receive(rewards);
        view.ShowFigures(Data, model.SelectIndex);
    }

    // The ladder ---------------------------------------------------------------------------------------------------

    Task Select(int index)
    {
        model.SelectIndex = (index + Data.StageList.Count) % Data.StageList.Count;
        return DrawStage();
    }

    async Task Challenge()
    {
        if (Data.StageList[model.SelectIndex].Cost is { IsEnough: false } cost)
        {
            OpenSimplePopup(cost.ShortageText);
            return;
        }
        bool leavesAnother = Data.ChallengeIndex >= 0 && Data.ChallengeIndex != model.SelectIndex;
        const string Question = "現在挑戦中のステージを中止して、このステージに挑戦しますか？\n※けずったHPは、もとに戻ります。";
        if (leavesAnother && !await CheckDialogPopup("確認", Question))
            return;
        SubdueChoices.LeaveForStage(model.SelectIndex, Data.StageList.Count);
        await GotoTeam(Data.StageList[model.SelectIndex].StageId, difficulty: Difficulty);
    }

    // The damage challenge -----------------------------------------------------------------------------------------

    async Task EnterDamageChallenge()
    {
        if (Data.DamageChallenge!.Lock is { } condition)
        {
            OpenSimplePopup(condition);
            return;
        }
        await ChangeStage(isDamageChallenge: true);
        RenewChallengeGuide();
        await ShowSubTutorial(Guide);
    }

    Task ReturnToLadder()
    {
        SubdueChoices.IsDamageChallenge = false;
        return ChangeStage(isDamageChallenge: false);
    }

    async Task ChangeStage(bool isDamageChallenge)
    {
        Data.IsDamageChallenge = isDamageChallenge;
        subTutorialType = Guide;
        SoundManager.Instance.AllStopVoice();
        await Task.WhenAll(QuestScenery.Of(Data).Show(), DrawStage());
        StopIfOver();
    }

    /// <summary>Makes the tutorial of the damage challenge open once in each event.</summary>
    void RenewChallengeGuide()
    {
        if (SubdueChoices.GuidedEvent != Data.EventId)
            GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.DamageChallengeSubdueEvent, false);
        SubdueChoices.GuidedEvent = Data.EventId;
    }

    async Task PresentUnlock()
    {
        Data.IsDamageChallengeFirstView = false;
        PlaySe(Se.Unlock);
        await view.UnlockAnim(Gone);
        await Clock.Delay(UnlockNoticeMs, Gone);
        OpenSimplePopup("ダメージチャレンジが解放されました");
    }

    Task GotoDamageChallengeTeam()
    {
        SubdueChoices.IsDamageChallenge = true;
        return GotoTeam(Data.DamageChallenge!.StageData.stage_id, difficulty: Difficulty);
    }
}
