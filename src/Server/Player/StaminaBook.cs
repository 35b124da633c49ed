namespace VEM.Server;

/// <summary>
/// A player's stamina. It recovers over time, up to the limit of the player's rank. Refills and new ranks can raise it above the limit,
/// where it stays until it is spent.
/// </summary>
[Document("stamina")]
public sealed class StaminaBook
{
    /// <summary>The recovery time of one point.</summary>
    public static readonly TimeSpan Interval = TimeSpan.FromMinutes(5);

    /// <summary>The points at <see cref="Since"/>; use <see cref="Count"/> for the current number.</summary>
    public int Points { get; set; }
    public DateTimeOffset Since { get; set; }

    public int Count(int max, DateTimeOffset now) => Points >= max ? Points : (int)Math.Min(max, Points + Gained(now));

    /// <summary>The time until the next point; zero when stamina is full.</summary>
    public TimeSpan UntilNext(int max, DateTimeOffset now) =>
        Count(max, now) >= max ? TimeSpan.Zero : Begin(now) + (Gained(now) + 1) * Interval - now;

    /// <summary>The time until stamina is full.</summary>
    public TimeSpan UntilFull(int max, DateTimeOffset now)
    {
        int missing = max - Count(max, now);
        return missing <= 0 ? TimeSpan.Zero : UntilNext(max, now) + (missing - 1) * Interval;
    }

    /// <summary>Features change stamina only through <see cref="Things"/>.</summary>
    internal void Change(int count, int max, DateTimeOffset now)
    {
        int before = Count(max, now);
        // The recovery time that has already passed for the next point is kept.
        Since = before >= max ? now : Begin(now) + Gained(now) * Interval;
        Points = before + count;
    }

    /// <summary>After the clock was set back, recovery continues from the new time at once.</summary>
    internal void Follow(DateTimeOffset now) => Since = Begin(now);

    long Gained(DateTimeOffset now) => (now - Begin(now)).Ticks / Interval.Ticks;

    /// <summary>The start of the recovery; never later than now, even when the server's clock was set back.</summary>
    DateTimeOffset Begin(DateTimeOffset now) => Since < now ? Since : now;
}
