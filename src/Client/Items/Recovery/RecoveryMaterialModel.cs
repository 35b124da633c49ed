namespace VEM.Items;

/// <summary>An item that can be exchanged for raid tickets.</summary>
/// <param name="nowStock">How often it can still be exchanged.</param>
public sealed class RecoveryMaterialModel(CostEntity value, int nowStock) : PlainListItemModel(value.item_id), IRecoveryWay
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
    public int NowStock => nowStock;
    public string EffectText => "";
    public bool CanChoose => nowStock > 0;
}
