namespace VEM.Server;

/// <summary>A part of a document that counts what is done in a day. A clock that is set back brings no new day.</summary>
public sealed class DailyCount
{
    /// <summary>The latest day on which something was counted.</summary>
    public DateOnly Day { get; set; }

    /// <summary>That of <see cref="Day"/>; ask <see cref="On"/> for today's.</summary>
    public int Count { get; set; }

    public int On(DateOnly today) => today > Day ? 0 : Count;

    public void Add(DateOnly today, int count = 1) => (Count, Day) = (On(today) + count, today > Day ? today : Day);

    /// <summary>For what happens once a day: counts it, and says whether this is the time.</summary>
    public bool TakeFirst(DateOnly today)
    {
        if (On(today) > 0)
            return false;
        Add(today);
        return true;
    }
}
