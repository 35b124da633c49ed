namespace VEM.Events;

/// <summary>An exchange for raid tickets, whose price rises with each one.</summary>
public sealed class WorldRaidProductModel(WorldRaidProductEntity record, IEnumerable<CostEntity> costs) : ProductModel(record, costs)
{
    public StaminaRecoveryStoneCostDataModel RecoveryData { get; } = new(Unlimited, record.cost_detail_list);
}
