namespace VEM.Items;

/// <summary>Something of the player's that expires soon.</summary>
public sealed class ItemExpirationWarningListItemModel : IListItemModel
{
    readonly ReactiveProperty<int> id = new();

    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;
    public ItemModel Item { get; } = new();
    public string RemainingTime { get; private set; } = "";
    public string UsingPeriod { get; private set; } = "";

    /// <summary>The gacha for which it is a ticket; 0 for none.</summary>
    public int GachaId { get; private set; }

    public void InjectData(HomeNearingExpirationItemDataEntity entity)
    {
        id.Value = entity.item_id;
        Item.SetIdValue(entity.item_id)
            .SetNameValue(entity.item_name)
            .SetRarityValue(entity.rarity)
            .SetTypeValue(entity.item_type)
            .SetPathValue(entity.illust_id)
            .SetDetailValue(entity.detail);
        Item.SetCount(entity.have_count);
        Item.SetHaveCount(entity.have_count);
        (RemainingTime, UsingPeriod, GachaId) = (entity.limit_date_text, entity.end_date, entity.gacha_id);
    }

    public int GetIdValue() => id.Value;

    public void Dispose()
    {
        id.Dispose();
        Item.Dispose();
    }
}
