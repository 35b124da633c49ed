namespace VEM.Server;

/// <summary>A part of a document that counts something per day. Setting the clock back by a day or two doesn't reset it.</summary>
public sealed class DailyCount
{
    /// <summary>The latest day on which something was counted.</summary>
    public DateOnly Day { get; set; }

    /// <summary>The count on <see cref="Day"/>; use <see cref="On"/> for today's.</summary>
    public int Count { get; set; }

    public int On(DateOnly today) => Covers(today) ? Count : 0;

    public void Add(DateOnly today, int count = 1) => (Count, Day) = (On(today) + count, Covers(today) ? Day : today);

    /// <summary>Takes back one that was counted on a day, unless another day has begun since.</summary>
    public void TakeBack(DateOnly day)
    {
        if (Day == day && Count > 0)
            Count--;
    }

    /// <summary>For things that happen once a day: counts one, and returns whether it is the first one today.</summary>
    public bool TakeFirst(DateOnly today)
    {
        if (On(today) > 0)
            return false;
        Add(today);
        return true;
    }

    bool Covers(DateOnly today) => today <= Day && Day <= today.LastCounted();
}
