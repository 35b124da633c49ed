namespace VEM.Rules.Battle;

/// <summary>
/// The only random number generator of a fight. The number, the order and the ranges of its draws affect the outcome, so code that only
/// displays something must not use it.
/// </summary>
public sealed class VEMRandom(int seed)
{
    ulong state = (ulong)seed;

    internal int Draws { get; private set; }

    /// <summary>
    /// From <paramref name="min"/> to <paramref name="max"/> - 1. An empty range also draws a number, and returns <paramref name="min"/>.
    /// </summary>
    public int Range(int min, int max)
    {
        ulong bits = Next() >> 32;
        return max <= min ? min : (int)(min + (long)((bits * (ulong)((long)max - min)) >> 32));
    }

    /// <summary>From 0 to 9,999, to be compared with a rate.</summary>
    public int Roll() => Range(0, CommonConstants.BattleCorrectionRateFraction);

    public T Pick<T>(IReadOnlyList<T> candidates) => candidates[Range(0, candidates.Count)];

    // SplitMix64, because the framework's generator may give other sequences in other versions.
    ulong Next()
    {
        Draws++;
        ulong z = state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
