namespace VEM.Rules.Battle;

/// <summary>
/// The one source of chance of a fight. The number, order and bounds of its draws are part of the outcome, so nothing that is
/// merely shown may draw from it.
/// </summary>
public sealed class VEMRandom(int seed)
{
    ulong state = (ulong)seed;

    internal int Draws { get; private set; }

    /// <summary>From <paramref name="min"/> up to but not including <paramref name="max"/>. An empty range draws too, and gives min.</summary>
    public int Range(int min, int max)
    {
        ulong bits = Next() >> 32;
        return max <= min ? min : (int)(min + (long)((bits * (ulong)((long)max - min)) >> 32));
    }

    /// <summary>0 to 9,999, to be held against a rate.</summary>
    public int Roll() => Range(0, CommonConstants.BattleCorrectionRateFraction);

    public T Pick<T>(IReadOnlyList<T> candidates) => candidates[Range(0, candidates.Count)];

    // SplitMix64. The framework's generator does not promise the same sequence from one version to the next.
    ulong Next()
    {
        Draws++;
        ulong z = state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
