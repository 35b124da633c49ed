namespace VEM.Events;

public sealed class QuestCampTopModel : IModel
{
    const int IdsPerCamp = 100;

    public QuestCampTopEntity Top { get; private set; } = new();

    /// <summary>The stages, the hardest first.</summary>
    public QuestCampSubListItemModel[] SubList { get; private set; } = [];
    public EventItemData CostItem { get; private set; } = new(0, "", 0);

    /// <param name="look">The id of the picture for rows that have none of their own.</param>
    public void InjectModel(QuestCampTopEntity top, int look)
    {
        Top = top;
        SubList = [.. top.stage_list.Select((stage, place) => new QuestCampSubListItemModel(stage, place, top.stage_list.Length, look))];
        CostItem = new(top.cost_item_data.item_id, top.cost_item_data.illust_id, top.cost_item_data.have_count);
    }

    /// <summary>
    /// Returns the number of the stage at which the list opens: the one whose boss is unlocked, or else the next one to clear, or else the
    /// one that was played last.
    /// </summary>
    public int SelectStageId(int playedStageId)
    {
        CampStageEntity[] stages = Top.stage_list;
        if (stages is [{ challenge_count: > 0 }, ..])
            return (stages.LastOrDefault(stage => stage.is_unlock == 1)?.stage_id ?? 0) % IdsPerCamp;
        int cleared = stages.Count(stage => stage.is_clear == 1);
        if (cleared < stages.Length)
            return cleared + 1;
        return playedStageId % IdsPerCamp is > 0 and var played ? played : cleared;
    }
}
