namespace VEM.Widgets;

/// <summary>How a payment changes the amount of an item.</summary>
/// <param name="After">The amount after the payment; below 0 if the player has too few.</param>
public readonly record struct Balance(CostModel Cost, int After)
{
    public int Before => Cost.GetItemCountValue();
}
