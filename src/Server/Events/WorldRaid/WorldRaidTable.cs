namespace VEM.Server;

/// <summary>The data that all world raids share: <c>content/World/WorldRaid.json</c>.</summary>
/// <param name="Scene">The number in the names of the map's pictures.</param>
/// <param name="Bosses">In the order of the event's tabs, which contain their stages. The last boss comes last.</param>
/// <param name="SecondLapDay">The day of a run on which all bosses are revived, if the last one has been beaten.</param>
/// <param name="Earning">The reward for lent characters.</param>
/// <param name="PowerAnEarning">How much power a lent character needs for each reward per hour.</param>
/// <param name="Lenders">The number of players whose characters can be borrowed.</param>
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
    /// <param name="Prices">One for each exchange on a day. After the last one, it is sold out.</param>
    public sealed record TicketOffer([KeyOf(typeof(ItemTable))] int Item, int[] Prices);

    public static WorldRaidTable Values { get; } = Tables.Read<WorldRaidTable>("World/WorldRaid");

    public RaidBoss LastBoss => Bosses[^1];
    public IEnumerable<RaidBoss> FirstBosses => Bosses.SkipLast(1);
}
