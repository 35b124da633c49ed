namespace VEM.Events;

/// <summary>An item that can be exchanged for raid tickets. The price rises with each ticket.</summary>
public sealed class WorldRaidProductModel(WorldRaidProductEntity record, IEnumerable<CostEntity> costs) : ProductModel(record, costs)
{
    public StaminaRecoveryStoneCostDataModel RecoveryData { get; } = new(Unlimited, record.cost_detail_list);
}
