namespace VEM.Gacha;

/// <summary>Converts items from the server's answers about gachas.</summary>
public static class GachaItems
{
    /// <returns>Null for an item without a picture.</returns>
    public static string? IconPath(string? illustId, ItemThumbType size = ItemThumbType.L) =>
        string.IsNullOrEmpty(illustId) ? null : $"Assets/AssetBundles/Sprites/Item/{(size == ItemThumbType.S ? "S" : "L")}/{illustId}.png";

    public static RewardDetail Extra(GachaExtraEntity item) =>
        new(RewardType.Item, item.item_id)
        {
            Name = item.item_name,
            Count = item.item_count,
            IllustId = item.item_illust_id,
            Rarity = item.item_rarity,
        };
}
