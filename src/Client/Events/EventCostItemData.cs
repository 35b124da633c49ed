namespace VEM.Events;

/// <summary>The item that an event's stage or a vote costs, and how many the player has.</summary>
public sealed class EventCostItemData(EventCostItemEntity entity) : EventItemData(entity.item_id, entity.illust_id, entity.have_count)
{
    public RewardDetail ItemData { get; } = new(RewardType.Item, entity.item_id) { Name = entity.item_name, IllustId = entity.illust_id };
    public int CostCount => entity.cost_count;
    public int MaxCount => entity.max_have_count;
    public string IconPath => ItemData.GetPath(ItemThumbType.S);
}
