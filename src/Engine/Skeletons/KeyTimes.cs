namespace VEM.Engine;

/// <summary>The times of a timeline's keys, and the interpolation between them.</summary>
internal sealed class KeyTimes(float[] times, KeyCurve[] curves)
{
    /// <summary>The last key at or before a time, or -1.</summary>
    public int Before(float time)
    {
        int found = Array.BinarySearch(times, time);
        if (found < 0)
            return ~found - 1;
        // Two keys at the same time are a jump, so the later one counts.
        while (found + 1 < times.Length && times[found + 1] == time)
            found++;
        return found;
    }

    /// <summary>The keys before and after a time, and the weight of the second.</summary>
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
