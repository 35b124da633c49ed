namespace VEM.Server;

/// <summary>A player's name, rank and other personal data.</summary>
[Document("profile")]
public sealed class ProfileBook
{
    public const int MaxRank = 200;

    public string Name { get; set; } = "";
    public string Comment { get; set; } = "";
    public int Rank { get; set; } = 1;

    /// <summary>The experience gained since the current rank.</summary>
    public int Exp { get; set; }

    /// <summary>The character who represents the player to others.</summary>
    public int Favorite { get; set; }

    /// <summary>1 for her everyday clothes, 2 for her battle costume.</summary>
    public int FavoriteForm { get; set; } = 1;

    /// <summary>Its year is not used.</summary>
    public DateOnly? Birthday { get; set; }

    /// <summary>The frame round her icon; 0 for none.</summary>
    public int Frame { get; set; }
    public Start Start { get; set; }
    public DateOnly FirstDay { get; set; }

    /// <summary>
    /// The original first day, if the clock has shown an earlier day since. <see cref="NoteSignIn"/> finds out which of the two is right.
    /// Null if there is no doubt.
    /// </summary>
    public DateOnly? LaterFirstDay { get; set; }

    /// <summary>Whether this is the first day of a new account. Some login bonuses and movies wait until the second day.</summary>
    public bool IsNewOn(DateOnly today) => Start == Start.New && today <= FirstDay;

    public DateTimeOffset LastSignIn { get; set; }

    internal void NoteSignIn(DateTimeOffset now)
    {
        LastSignIn = now;
        var today = DateOnly.FromDateTime(now.DateTime);
        // The clock is wrong now, or was so when the account was made.
        if (FirstDay > today.LastCounted())
            (FirstDay, LaterFirstDay) = (today, LaterFirstDay ?? FirstDay);
        else if (LaterFirstDay <= today)
            BeginOn(LaterFirstDay.Value);
        // Days go by before it, so it was the later one that was wrong.
        else if (FirstDay < today)
            LaterFirstDay = null;
    }

    internal void BeginOn(DateOnly day) => (FirstDay, LaterFirstDay) = (day, null);

    /// <summary>
    /// The experience needed for the next rank; 0 at the last one. It must grow faster than the stamina that a new rank refills, or players
    /// could skip stages without end.
    /// </summary>
    public int NextExp => Rank < MaxRank ? 100 + 40 * Rank + 8 * Rank * Rank : 0;

    /// <summary>The limit up to which stamina recovers over time.</summary>
    public int MaxStamina => 50 + 2 * Rank;
}
