namespace VEM.Events;

// Leaving an event's main screen.
public abstract partial class EventTopPresenter<TModel, TView, TData>
{
    /// <summary>The value of <see cref="QuestRootModel.ChallengeCostType"/> for a cost in tickets or challenges.</summary>
    const int ByCount = 1;

    /// <summary>The sub-screen to which the back button leads if the history is empty.</summary>
    protected virtual QuestSubPresenterType ListScreen => QuestSubPresenterType.EventList;

    /// <summary>Opens the sortie screen for a stage. The tab is stored, so that it is open again after a battle.</summary>
    /// <param name="difficulty">The difficulty; null to use the number of the tab.</param>
    protected async Task GotoTeam(int stageId, int costType = ByCount, int? difficulty = null)
    {
        await FadeOut();
        Root.QuestId = Data.QuestId;
        Root.StageId = stageId;
        Root.ChallengeCostType = costType;
        (Root.SelectDifficultyType, Root.StageCondition) = (difficulty ?? Data.CurrentTab, Data.CurrentTab);
        Root.BeforeSubPresenterType = Root.Type.Value;
        Root.SetSubPresenterType(QuestSubPresenterType.TeamTop);
    }

    protected Task GoToGacha() => LeaveFor(Presenter.Gacha, new GachaPresenterElementModel(Data.GachaId), isSimple: false);

    protected Task GoToStory(int questId) =>
        LeaveFor(Presenter.Story, new StoryPresenterElementsModel(StoryModeType.Event, questId, ScenarioId: 0));

    /// <summary>Opens the screen to which a link from the server leads.</summary>
    protected Task FollowLink(MoveType link, int value1 = 0, int value2 = 0, int value3 = 0, bool leavesWayBack = true)
    {
        PresenterModel next = SceneTransition.GetSceneTransition(Presenter.Quest, (int)link, value1, value2, value3, moveValue4: 0);
        return ChangeScene(
            next,
            leavesWayBack ? CreateHeaderHistoryModel() : null,
            isSimple: next.Presenter is not (Presenter.Home or Presenter.Gacha)
        );
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() => new(Presenter.Quest, Root.WayBackToEvent());

    protected override async Task BackbuttonAction()
    {
        if (SceneController.GetLastHistory() is not null)
            await GoBack();
        await FadeOut();
        Root.SetSubPresenterType(ListScreen);
    }
}
