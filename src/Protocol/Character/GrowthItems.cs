namespace VEM.Network.Domain;

/// <summary>How much of an item a growth step costs.</summary>
public abstract class GrowthCostItemEntity
{
    public int item_id;
    public int cost_count;
}

/// <summary>How much of an item a request spends on growth.</summary>
public abstract class GrowthUseItemEntity
{
    public int item_id;
    public int use_count;
}
