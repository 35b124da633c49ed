namespace VEM.Server;

/// <summary>A prize, and how many of it are in a full box.</summary>
/// <param name="Days">How many days an item can be used after it has been drawn; 0 for no limit.</param>
public sealed record BoxPrize(Reward Thing, int Stock = 1, int Days = 0);

/// <summary>The contents of the box gachas, and the price of a draw.</summary>
/// <param name="Price">The price of one prize, in the event's item.</param>
/// <param name="Pulls">The numbers of draws that are offered, in ascending order from 1.</param>
/// <param name="Fillings">The normal prizes of each box. The last box repeats.</param>
/// <param name="Featured">By event: the featured prizes of each box except for the last.</param>
public sealed record BoxTable(
    int Price,
    int[] Pulls,
    BoxPrize[][] Fillings,
    [KeyOf(typeof(EventTable), Keys = true)] Dictionary<int, BoxPrize[][]> Featured
)
{
    public static BoxTable Values { get; } = Tables.Read<BoxTable>("World/Boxes");

    public BoxPrize[][] FeaturedOf(GameEvent box) =>
        Featured.GetValueOrDefault(box.Id) ?? throw new KeyNotFoundException($"There is no {box.Id} in \"featured\" of World/Boxes.");
}
