namespace VEM.Widgets;

/// <summary>What a payment does to one thing that the player holds.</summary>
/// <param name="After">Below 0 where the player has too little.</param>
public readonly record struct Balance(CostModel Cost, int After)
{
    public int Before => Cost.GetItemCountValue();
}
