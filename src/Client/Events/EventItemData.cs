namespace VEM.Events;

/// <summary>An item of an event, and how many the player holds.</summary>
public class EventItemData(int itemId, string illustId, int haveCount)
{
    public EventItemData(CostItemDataEntity entity)
        : this(entity.item_id, entity.illust_id, entity.have_count) { }

    public int ItemId => itemId;
    public int HaveCount { get; set; } = haveCount;
    public string Path { get; } = PathOf(illustId);

    public static string PathOf(string illustId) => $"Assets/AssetBundles/Sprites/Item/L/{illustId}.png";

    /// <summary>Adds received items of this kind to the count. The type is compared too, because equipment can have the same id.</summary>
    public void Receive(IEnumerable<RewardItemEntity> rewards) =>
        HaveCount += rewards
            .Where(reward => (RewardType)reward.reward_type == RewardType.Item && reward.reward_id == itemId)
            .Sum(reward => reward.reward_count);
}
