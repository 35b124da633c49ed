namespace VEM.Engine;

/// <summary>When the keys of a timeline stand, and how it moves from each to the next.</summary>
internal sealed class KeyTimes(float[] times, KeyCurve[] curves)
{
    /// <summary>The last key at or before a time, or -1.</summary>
    public int Before(float time)
    {
        int found = Array.BinarySearch(times, time);
        if (found < 0)
            return ~found - 1;
        // Two keys at one time are a jump: the later one holds.
        while (found + 1 < times.Length && times[found + 1] == time)
            found++;
        return found;
    }

    /// <summary>The keys on both sides of a time, and the share of the second.</summary>
    public (int From, int To, float Share) At(float time)
    {
        int from = Before(time);
        if (from < 0)
            return (0, 0, 0);
        if (from == times.Length - 1)
            return (from, from, 0);
        float way = (time - times[from]) / (times[from + 1] - times[from]);
        return (from, from + 1, curves[from].At(way));
    }
}
