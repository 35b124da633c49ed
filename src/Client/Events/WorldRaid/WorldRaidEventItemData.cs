namespace VEM.Events;

/// <summary>The tickets with which a world raid's stages are unlocked.</summary>
public sealed class WorldRaidEventItemData(WorldRaidCostItemDataEntity record)
{
    public int HaveCount { get; private set; } = record.have_count;
    public string Path => $"Assets/AssetBundles/Sprites/Item/L/{record.illust_id}.png";

    /// <summary>The number of tickets that the player has, and the number given each day. Presents can bring more.</summary>
    public string CountText => $"{HaveCount}/{record.max_count}";

    public void Receive(IEnumerable<RewardItemEntity> rewards) =>
        HaveCount = rewards
            .LastOrDefault(reward => reward.reward_type == (int)RewardType.Item && reward.reward_id == record.item_id)
            ?.have_count
            ?? HaveCount;
}
