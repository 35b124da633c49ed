namespace VEM.Vote;

/// <summary>The state of the vote. The selected character and the filter are kept when the server sends new data.</summary>
public sealed class PopuplarityTopModel : IModel
{
    int selectUnitId;

    public IReadOnlyList<PopuplarityListItemModel> Rows { get; private set; } = [];
    public EventCostItemData CostItem { get; private set; } = new(new());
    public int TotalIndividualVoteCount { get; private set; }
    public int ThresholdRank { get; private set; }

    /// <summary>The rewards. Those that the player hasn't received yet come first.</summary>
    public IReadOnlyList<PopuplarityRewardEntity> Rewards { get; private set; } = [];

    /// <summary>Determines whether only the characters for whom the player has voted are listed.</summary>
    public ModeChangeType FilterMode { get; set; }

    public bool IsCounted => Rows is [{ Unit.Rank: >= PopuplarityUnitModel.Withheld }, ..];
    public IEnumerable<PopuplarityListItemModel> VotedRows => Rows.Where(row => row.Unit.IndividualVoteCount > 0);
    public IEnumerable<PopuplarityListItemModel> ShownRows => FilterMode == ModeChangeType.ON ? VotedRows : Rows;

    /// <summary>The selected character; null if there are no candidates.</summary>
    public PopuplarityUnitModel? Selected => Rows.FirstOrDefault(row => row.IsSelect)?.Unit;

    public void InjectData(PopuplarityTopEntity entity)
    {
        CostItem = new EventCostItemData(entity.vote_item_data);
        (TotalIndividualVoteCount, ThresholdRank) = (entity.total_individual_vote_count, entity.popularity_vote_secret_worst_rank);
        Rewards = [.. entity.reward_list.OrderBy(reward => reward.is_get.IsSet())];
        Rows = [.. entity.unit_list.Select((unit, index) => new PopuplarityListItemModel(index, new(unit, ThresholdRank), CostItem))];
        if ((Rows.FirstOrDefault(row => row.Unit.UnitId == selectUnitId) ?? Rows.ElementAtOrDefault(0)) is { } kept)
            Select(kept.Unit);
    }

    public void Select(PopuplarityUnitModel unit)
    {
        selectUnitId = unit.UnitId;
        foreach (PopuplarityListItemModel row in Rows)
            row.IsSelect = row.Unit == unit;
    }
}
