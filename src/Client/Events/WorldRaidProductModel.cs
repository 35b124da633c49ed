namespace VEM.Events;

/// <summary>An exchange for raid tickets, whose price rises with each one.</summary>
public sealed class WorldRaidProductModel : ProductModel
{
    const int NoLimit = -1;

    public WorldRaidProductModel(WorldRaidProductEntity record, int index)
    {
        InjectData(record, index);
        RecoveryData = new StaminaRecoveryStoneCostDataModel(NoLimit, record.cost_detail_list);
    }

    public StaminaRecoveryStoneCostDataModel RecoveryData { get; }
}
