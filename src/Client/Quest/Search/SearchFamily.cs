namespace VEM.Quest;

/// <summary>
/// Patrols and practices on the sortie screen. A run costs one of the day's challenges, or stamina. The arrows lead only to other stages of
/// the same quest.
/// </summary>
[QuestFamily(QuestCategory.Search)]
public sealed class SearchFamily(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
{
    StageListEntity[] open = [];

    public override eTeamScreenType ScreenType => eTeamScreenType.Patrol;
    public override SortieCost Cost => PaysByCount ? SortieCost.Challenges(Root.ChallengeCost) : base.Cost;
    protected override QuestSubPresenterType BackTarget => QuestSubPresenterType.SearchQuestStageList;

    protected override ApiName StageEndpoint =>
        Root.RootQuestType == QuestType.Patrol ? ApiName.SearchQuestStageDetail : ApiName.PracticeQuestStageDetail;

    bool PaysByCount => Root.ChallengeCostType == (int)SearchQuestCountType.Challenge;

    public override async Task<bool> HasArrows()
    {
        Root.SearchQuestRepository = await Fetch<SearchQuestListRepository>(Root.SearchListEndpoint);
        SearchQuestListContentsListEntity kind = Root.SelectedSearchKind ?? new();
        (Root.ChallengeCost, Root.ChallengeCostType) = (kind.effective_count, kind.play_count_type);
        QuestListEntity? quest = kind.quest_list.FirstOrDefault(each => each.stage_list.Any(stage => stage.stage_id == Root.StageId));
        open = [.. quest?.stage_list.Where(stage => stage.is_unlock.IsSet()) ?? []];
        return open.Length > 1;
    }

    public override StageChoice? Neighbour(int step)
    {
        int place = Array.FindIndex(open, stage => stage.stage_id == Root.StageId);
        return place >= 0 && open[(place + step + open.Length) % open.Length] is var next ? new(next.quest_id, next.stage_id) : null;
    }

    public override async Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie)
    {
        await base.AfterSkip(result, runs, sortie);
        Root.ChallengeCost = Math.Max(0, Root.ChallengeCost);
        Root.UpdateSearchRepository(Root.SelectSearchType, Root.ChallengeCost);
        if (PaysByCount && Root.ChallengeCost == 0)
            Root.SetSubPresenterType(QuestSubPresenterType.SearchQuestTopList);
    }
}
