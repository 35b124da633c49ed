namespace VEM.Server;

/// <summary>Who a player is, and how far.</summary>
[Document("profile")]
public sealed class ProfileBook
{
    public const int MaxRank = 200;

    public string Name { get; set; } = "";
    public string Comment { get; set; } = "";
    public int Rank { get; set; } = 1;

    /// <summary>Gathered towards the next rank.</summary>
    public int Exp { get; set; }

    /// <summary>The character who stands for the player before others.</summary>
    public int Favorite { get; set; }

    /// <summary>1 in her everyday dress, 2 in her battle dress.</summary>
    public int FavoriteForm { get; set; } = 1;

    /// <summary>Its year means nothing.</summary>
    public DateOnly? Birthday { get; set; }

    /// <summary>The frame round her icon; 0 for none.</summary>
    public int Frame { get; set; }
    public Start Start { get; set; }
    public DateOnly FirstDay { get; set; }

    /// <summary>Whether the journey has only begun: what can wait until tomorrow does.</summary>
    public bool IsNewOn(DateOnly today) => Start == Start.New && today <= FirstDay;

    public DateTimeOffset LastSignIn { get; set; }

    /// <summary>What the next rank takes; 0 at the last one. It must outgrow the stamina that a rank refills, or skips would never end.</summary>
    public int NextExp => Rank < MaxRank ? 100 + 40 * Rank + 8 * Rank * Rank : 0;

    /// <summary>The stamina that comes back by itself.</summary>
    public int MaxStamina => 50 + 2 * Rank;
}
