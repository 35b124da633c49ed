namespace VEM.Server;

/// <param name="Ticket">The item of which a release or a skipped run takes one.</param>
/// <param name="Tries">The battles that a release gives.</param>
/// <param name="InsuredAt">So many bosses who get away make the insurance pay.</param>
/// <param name="ClearTeamsFrom">The number of the first stage that shows the teams of others.</param>
public sealed record CampRules([KeyOf(typeof(ItemTable))] int Ticket, int Tries, int InsuredAt, Reward[] Insurance, int ClearTeamsFrom)
{
    public static CampRules Values { get; } = Tables.Read<CampRules>("World/Camp");
}
