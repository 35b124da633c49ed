namespace VEM.Server;

/// <summary>What a new account begins with.</summary>
public sealed record Start(string Name, int Rank, int Exp, int FreeStones, int PaidStones, int Currency, Dictionary<int, int> Items)
{
    public static Start Values { get; } = Tables.Read<Start>("World/Start");
}
