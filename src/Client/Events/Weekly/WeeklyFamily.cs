namespace VEM.Events;

/// <summary>The weekly damage challenge on the sortie screen. It costs nothing, and has teams of its own.</summary>
[QuestFamily(QuestCategory.DamageChallenge)]
public sealed class WeeklyFamily(ActionPresenter owner, QuestRootModel root) : EventFamily<EnchantQuestDataModel>(owner, root)
{
    public override eTeamScreenType ScreenType => eTeamScreenType.EnchantQuest;
    public override TeamTopLowerButtonType LowerRow => TeamTopLowerButtonType.Camp;
    public override SortieCost Cost => SortieCost.Free;
    public override bool HidesEnemyStatus => true;
    protected override SaveManager.Key SavedTeamKey => SaveManager.Key.DamageChallengeTeamId;

    protected override Teams CreateTeams() => new WeeklyTeams(this);

    /// <summary>
    /// Returns the history entry with the ordinary parameters, because those for events can't say that this is the weekly quest.
    /// </summary>
    public override HistoryModel History() => new(Presenter.Quest, Root.WayBack() with { SelectTeamId = Root.TeamId.Value });

    protected override async Task<QuestStageDetailResultEntity> FetchStage(StageChoice choice)
    {
        var request = new QuestStageDetailRequestEntity { quest_id = choice.QuestId, stage_id = choice.StageId };
        return (await Fetch<EnchantQuestStageDetailRepository>(ApiName.EnchantQuestStageDetail, request)).result;
    }

    public override Task ShowPanel(ISortie sortie) => ShowDamagePanel(sortie);
}
