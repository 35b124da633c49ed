namespace VEM.Server;

/// <summary>Who a player is, and how far.</summary>
public sealed class PlayerProfile
{
    public const int MaxRank = 200;

    public string Name { get; set; } = Start.Values.Name;
    public int Rank { get; set; } = Start.Values.Rank;

    /// <summary>Gathered towards the next rank.</summary>
    public int Exp { get; set; } = Start.Values.Exp;

    /// <summary>What the next rank takes; 0 at the last one.</summary>
    public int NextExp => Rank < MaxRank ? 100 + 40 * Rank : 0;

    /// <summary>The stamina that comes back by itself.</summary>
    public int MaxStamina => 50 + 2 * Rank;
}
