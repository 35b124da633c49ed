/*
 * Runs the screen of one tower, from loading its floors to handing the chosen one to the sortie
 * screen. Setup asks for the list, leaves if it can't be used, and otherwise fills the model
 * before the view is built from it. From then on, TowerClimb drives the screen: leaving a floor
 * disables the buttons, and arriving stores the floor in the model and redraws the view. The root
 * model carries the tower, the stage and its earlier state across screens, which is how the list
 * finds its first floor after a battle.
 */
namespace VEM.Quest;

/// <summary>The floors of a tower. The player moves to one, reads about it, and goes on to the sortie screen.</summary>
[SubScreen(QuestSubPresenterType.Finis, "Assets/Prefabs/View/Quest/Tower/FinisQuestListView.prefab")]
public sealed class FinisQuestStageListPresenter(FinisQuestListModel model, FinisQuestListView view, QuestRootModel root)
    : PresenterBase<FinisQuestListModel, FinisQuestListView>(model, view)
{
    /// <summary>The value of <see cref="QuestRootModel.ChallengeCostType"/> for a cost in challenges.</summary>
    const int ByChallenge = 1;
    const float WhiteSeconds = 1;
    const string OverText = "イベント期間が終了しました。";

    eFinisGateType Tower => root.FinisTowerType;
    bool IsExtra => Tower == eFinisGateType.Extra;
    SubTutorialSceneType Pages => IsExtra ? SubTutorialSceneType.ExtraFinis : SubTutorialSceneType.FinisQuest;

    QuestSubPresenterType WayOut => IsExtra ? QuestSubPresenterType.EventList : QuestSubPresenterType.FinisGate;

    protected override async Task Setup()
    {
        // This must come first, because Tower, IsExtra, Pages and WayOut all read the type from
        // root.
        root.FinisTowerType = root.ChosenTower();
        // If the server has refused a floor because the event is over, the player has already read the message about it.
        bool hasReadOfEnd = RepositoryClient.Envelope?.error_msg?.Contains(RefusalText.Ended) == true;
        await new QuestKinds(this).Get();
        FinisQuestStageListResultEntity? answer = await new TowerLists(this).Ask(Tower, root.QuestId);
        if (answer is null && IsExtra && !hasReadOfEnd)
            await ExtraFinisOverTime();
        if (answer is null or { stage_list: [] } || IsUsedUp(answer))
        {
            root.SetSubPresenterType(WayOut);
            // The lines below need an answer that isn't null, so they count on Abandon to end the
            // setup.
            Abandon();
        }
        // Replaces the answer's own value. InjectData derives UpperFloorOpenEvent from it, so it
        // has to be set before that call.
        answer!.is_release_strength_floor = IsExtra && TowerLists.ReleasedTower == root.QuestId ? 1 : 0;
        TellScene(answer);
        model.InjectData(answer, Tower);
        // StageCondition holds is_clear from before the battle, as Start stored it. If it was 0
        // and the floor is now cleared, the list opens at the highest unlocked floor. If the floor
        // had been cleared before, or still isn't, the list stays there.
        model.CurrentFloorNum = model.GetFirstFloor(root.StageId, wasCleared: root.StageCondition != 0);
        await Task.WhenAll(root.EnterTowers(Tower.Title()), Towers.PlayMusic(answer), view.Build(model));
    }

    /// <summary>
    /// Returns whether the list can't open, because an attribute tower has no challenges left. From the gates and the sortie screen, it
    /// always opens.
    /// </summary>
    bool IsUsedUp(FinisQuestStageListResultEntity answer) =>
        !Tower.HasRanks()
        && answer.effective_count == 0
        && root.BeforeSubPresenterType is not (QuestSubPresenterType.FinisGate or QuestSubPresenterType.TeamTop);

    void TellScene(FinisQuestStageListResultEntity answer)
    {
        (root.SelectDifficultyType, root.BoxGachaQuestId) = ((int)Tower, -1);
        (root.RootQuestType, root.QuestCategory) = IsExtra
            ? (QuestType.Event, QuestCategory.FinisEvent)
            : (QuestType.Finis, QuestCategory.Finis);
        // The other towers set this to null, so that no event of an earlier screen remains.
        root.EventDataModel = IsExtra ? new EventDataModel { EventType = QuestEventType.ExtraFinis } : null;
        if (IsExtra)
            GameManager.Instance.SetSubTutorialFlgs(Pages, answer.is_first_view == 0);
    }

    /// <summary>
    /// Setup calls this before it gives up, so the scene is opened here for the dialog, without
    /// header and footer.
    /// </summary>
    async Task ExtraFinisOverTime()
    {
        await OpenScene(isHeader: false, isFooter: false);
        await OpenDialogPopup("", OverText);
    }

    protected override void SubscribeTriggers()
    {
        Bind(view.Climb.OnArrive, StandAt);
        Bind(view.Climb.OnLeave, _ => view.ShowMoving());
        // The step counts from the last floor at which the list came to rest, and GlideTo clamps
        // the target to the tower. From floor 5, down leads to 4.
        On(AtRest(view.OnClickDirection), step => view.Climb.GlideTo(model.CurrentFloorNum + step, Gone), Se.Select);
        On(AtRest(view.OnClickStart), Start);
        On(AtRest(view.OnClickReward), () => Ask<PopupRewardTrackPresenter>(TowerRewards.All(model.Answer.reward_list)), Se.Select);
        On(AtRest(view.OnClickRewrdIcon), reward => OpenRewardDetail(RewardDetail.Of(reward)), Se.Select);
        On(AtRest(view.OnClickEnemyBtn), floor => Ask<PopupFinisEnemyPresenter>(new PopupFinisEnemyDetailModel(floor)), Se.Select);
        On(
            AtRest(view.OnClickFieldEffectBtn),
            floor => Ask<PopupFieldEffectPresenter>(new PopupFieldEffectModel(floor.stage_field_effect_list)),
            Se.Select
        );
    }

    /// <summary>
    /// Drops touches while the list moves, because the model's current floor is then still the one
    /// it left.
    /// </summary>
    Observable<T> AtRest<T>(Observable<T> touches) => touches.Where(_ => !view.Climb.IsMoving);

    /// <summary>
    /// Keeps the colour of the fade that led here, such as the white one from the gates.
    /// </summary>
    protected override Task Open() => OpenScene(fadeColor: FadeManager.Instance.CurrentFadeColor);

    /// <summary>
    /// Each step is awaited, so the tutorial, the new rewards and the unlocking of the upper floors
    /// don't overlap.
    /// </summary>
    protected override async Task AfterOpen()
    {
        await ShowSubTutorial(Pages);
        if (TowerRewards.TakeNew(model.Answer) is { } rewards)
            await Ask<PopupRewardTrackPresenter>(rewards);
        if (model.UpperFloorOpenEvent)
            await ReleaseUpperFloors();
    }

    void StandAt(int floor)
    {
        model.CurrentFloorNum = floor;
        view.ShowFloor(model);
    }

    /// <summary>
    /// Rebuilds the tower behind a white screen. UpperFloorOpenEvent must be false before Build, or
    /// the rows would stay veiled and the old look would be loaded. Clearing ReleasedTower keeps
    /// the animation from playing at the next visit.
    /// </summary>
    async Task ReleaseUpperFloors()
    {
        await view.ShowWarning();
        await FadeOut(FadeColor.white, WhiteSeconds);
        model.UpperFloorOpenEvent = false;
        TowerLists.ReleasedTower = 0;
        await view.Build(model);
        StopIfOver();
        FadeManager.Instance.FadeIn(WhiteSeconds, FadeColor.white);
        // The fade isn't awaited. After half of its one second, the list starts to move while the
        // white is still going.
        await Clock.DelayReal(TimeSpan.FromSeconds(WhiteSeconds / 2), Gone);
        // GetFirstFloor opened the list one floor lower for this event. If the target is floor 11,
        // the list stood at 10 and now climbs to 11.
        await view.Climb.GlideTo(model.CurrentFloorNum + 1, Gone);
    }

    Task Start()
    {
        PlaySe(model.StartLeadsAway ? Se.Select : Se.Decide);
        if (model.StartLeadsAway)
            return view.Climb.GlideTo(model.ChallengeFloor, Gone);
        root.StageId = model.Current.stage_id;
        // Kept for the return from battle, when Setup must know whether the floor had been cleared
        // before.
        root.StageCondition = model.Current.is_clear;
        root.SelectSearchType = 0;
        (root.ChallengeCostType, root.ChallengeCost) = (ByChallenge, model.Answer.effective_count);
        root.SetSubPresenterType(QuestSubPresenterType.TeamTop);
        return Task.CompletedTask;
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() => new(Presenter.Quest, root.WayBack());

    protected override async Task BackbuttonAction()
    {
        if (SceneController.GetLastHistory() is not null)
            await GoBack();
        await FadeOut();
        root.SetSubPresenterType(WayOut);
    }
}
