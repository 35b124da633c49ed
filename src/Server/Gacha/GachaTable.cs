namespace VEM.Server;

/// <summary>The gachas, from <c>content/World/Gacha</c>.</summary>
public static class GachaTable
{
    const string File = "World/Gacha/Lineup";

    static readonly Gacha[] gachas = Tables.Read<Gacha[]>(File);
    static readonly Dictionary<int, Gacha> byId = gachas.ByKey(File, gacha => gacha.Id);

    /// <summary>In the order in which they are shown.</summary>
    public static IReadOnlyList<Gacha> All => gachas;

    public static Gacha Tutorial => gachas.Single(gacha => gacha.Kind == GachaKind.Tutorial);

    public static Gacha? Find(int id) => byId.GetValueOrDefault(id);

    /// <summary>The points and tickets that are converted when their gacha's run is over, each with its end.</summary>
    public static IEnumerable<(GachaToken Token, DateTimeOffset End)> EndingTokens(Call call) =>
        from gacha in gachas
        where gacha.Period is not null && call.IsRunning(gacha.Period)
        from token in new[] { gacha.Points, gacha.Ticket }
        where token?.Becomes is not null
        select (token, call.EndOf(call.RunOf(gacha.Period!).Last));
}
