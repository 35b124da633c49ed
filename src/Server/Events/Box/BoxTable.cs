namespace VEM.Server;

/// <summary>One kind of prize, and how many of it a full box holds.</summary>
/// <param name="Days">For how long an item can be used once it is drawn; 0 for one that stays.</param>
public sealed record BoxPrize(Reward Thing, int Stock = 1, int Days = 0);

/// <summary>What the boxes of the box gachas hold, and what a pull costs.</summary>
/// <param name="Price">Of one prize, in the event's item.</param>
/// <param name="Pulls">The counts that are offered, from 1 upwards.</param>
/// <param name="Fillings">The plain prizes of each box. The last box comes again and again.</param>
/// <param name="Featured">By events, the featured prizes of each box but the last.</param>
public sealed record BoxTable(
    int Price,
    int[] Pulls,
    BoxPrize[][] Fillings,
    [KeyOf(typeof(EventTable), Keys = true)] Dictionary<int, BoxPrize[][]> Featured
)
{
    public static BoxTable Values { get; } = Tables.Read<BoxTable>("World/Boxes");
}
