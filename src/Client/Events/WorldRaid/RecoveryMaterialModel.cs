namespace VEM.Events;

/// <summary>An item that can be exchanged for raid tickets.</summary>
/// <param name="product">The exchange that accepts the item; null for none.</param>
public sealed class RecoveryMaterialModel(CostEntity value, WorldRaidProductModel? product)
    : PlainListItemModel(value.item_id),
        IRecoveryWay
{
    public RewardDetail Item { get; } =
        new(RewardType.Item, value.item_id)
        {
            HaveCount = value.item_count,
            IllustId = value.illust_id,
            Name = value.item_name,
            Rarity = value.rarity,
            Detail = value.detail,
        };

    public CostType RecoveryType => (CostType)value.cost_type;
    public int NowStock => product?.NowStock ?? 0;
    public string EffectText => product is null ? "" : $"チケット1枚につき{product.CostCount}個";
    public bool CanChoose => NowStock > 0 && product!.Purse.Affords(product.CostCount) > 0;
}
