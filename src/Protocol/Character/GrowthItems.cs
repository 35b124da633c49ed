namespace VEM.Network.Domain;

/// <summary>What one growth step costs of one item.</summary>
public abstract class GrowthCostItemEntity
{
    public int item_id;
    public int cost_count;
}

/// <summary>How many of one item a request spends on growth.</summary>
public abstract class GrowthUseItemEntity
{
    public int item_id;
    public int use_count;
}
