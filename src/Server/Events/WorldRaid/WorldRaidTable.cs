namespace VEM.Server;

/// <summary>What every world raid has beside its row among the events: <c>content/World/WorldRaid.json</c>.</summary>
/// <param name="Scene">The number in the names of its map's pictures.</param>
/// <param name="Bosses">In the order of an event's tabs, which hold their stages. The last boss is the last.</param>
/// <param name="SecondLapDay">The day of a run on which all stand again, if the last boss has fallen.</param>
/// <param name="Earning">What lent characters earn.</param>
/// <param name="PowerAnEarning">A lent character earns one more in an hour for so much power.</param>
/// <param name="Lenders">How many players' characters are offered to be borrowed.</param>
public sealed record WorldRaidTable(
    int Scene,
    RaidBoss[] Bosses,
    int SecondLapDay,
    [KeyOf(typeof(ItemTable))] int Ticket,
    int TicketShop,
    WorldRaidTable.TicketOffer[] TicketOffers,
    [KeyOf(typeof(ItemTable))] int Earning,
    int PowerAnEarning,
    int Lenders
)
{
    /// <param name="Prices">Of each of a day's exchanges; then it is sold out.</param>
    public sealed record TicketOffer([KeyOf(typeof(ItemTable))] int Item, int[] Prices);

    public static WorldRaidTable Values { get; } = Tables.Read<WorldRaidTable>("World/WorldRaid");

    public RaidBoss LastBoss => Bosses[^1];
    public IEnumerable<RaidBoss> FirstBosses => Bosses.SkipLast(1);
}
