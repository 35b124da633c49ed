namespace VEM.Server;

/// <summary>
/// A player's stamina. It comes back with time, up to what the player's rank allows; more than that can only be given, and
/// stays until it is spent.
/// </summary>
[Document("stamina")]
public sealed class StaminaBook
{
    /// <summary>For each point.</summary>
    public static readonly TimeSpan Interval = TimeSpan.FromMinutes(5);

    /// <summary>The points at <see cref="Since"/>; ask <see cref="Count"/> for those now.</summary>
    public int Points { get; set; }
    public DateTimeOffset Since { get; set; }

    public int Count(int max, DateTimeOffset now) => Points >= max ? Points : (int)Math.Min(max, Points + Gained(now));

    /// <summary>Until the next point; zero when nothing comes back.</summary>
    public TimeSpan UntilNext(int max, DateTimeOffset now) =>
        Count(max, now) >= max ? TimeSpan.Zero : Begin(now) + (Gained(now) + 1) * Interval - now;

    /// <summary>Until all is there.</summary>
    public TimeSpan UntilFull(int max, DateTimeOffset now)
    {
        int missing = max - Count(max, now);
        return missing <= 0 ? TimeSpan.Zero : UntilNext(max, now) + (missing - 1) * Interval;
    }

    /// <summary>Features give and take it through <see cref="Things"/>.</summary>
    internal void Change(int count, int max, DateTimeOffset now)
    {
        int before = Count(max, now);
        // A point that is under way goes on.
        Since = before >= max ? now : Begin(now) + Gained(now) * Interval;
        Points = before + count;
    }

    /// <summary>After the clock was set back, points come from now on, not only once it has caught up.</summary>
    internal void Follow(DateTimeOffset now) => Since = Begin(now);

    long Gained(DateTimeOffset now) => (now - Begin(now)).Ticks / Interval.Ticks;

    /// <summary>Not after now, also when the server's clock was set back.</summary>
    DateTimeOffset Begin(DateTimeOffset now) => Since < now ? Since : now;
}
