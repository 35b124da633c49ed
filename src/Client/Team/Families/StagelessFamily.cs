namespace VEM.Team;

/// <summary>Quests for which the server has no stages: the sortie screen only shows their teams.</summary>
public sealed class StagelessFamily(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
{
    public override eTeamScreenType ScreenType => Line.Screen;
    protected override QuestSubPresenterType BackTarget => Line.Back;

    (eTeamScreenType Screen, QuestSubPresenterType Back) Line =>
        Root.QuestCategory switch
        {
            QuestCategory.Event => (eTeamScreenType.StoryEvent, QuestSubPresenterType.EventList),
            QuestCategory.PVPEvent => (eTeamScreenType.PvpEvent, QuestSubPresenterType.PvPTop),
            _ => (base.ScreenType, base.BackTarget),
        };

    protected override Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice) =>
        Task.FromResult(new QuestStageDetailResultEntity());
}
