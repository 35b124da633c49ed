namespace VEM.Server;

/// <param name="Ticket">The item that a release or a skipped run costs.</param>
/// <param name="Tries">The number of battles for one release.</param>
/// <param name="InsuredAt">How many bosses must escape before the insurance pays.</param>
/// <param name="ClearTeamsFrom">The number of the first stage that shows the teams of other players.</param>
public sealed record CampRules([KeyOf(typeof(ItemTable))] int Ticket, int Tries, int InsuredAt, Reward[] Insurance, int ClearTeamsFrom)
{
    public static CampRules Values { get; } = Tables.Read<CampRules>("World/Camp");
}
