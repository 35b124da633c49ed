namespace VEM.ContentBuilding.Sounds;

/// <summary>Random numbers that are the same on every machine and in every run, so that a recipe always gives the same sound.</summary>
struct Noise(int seed)
{
    uint state = (uint)(seed * 747796405 + 1) * 277803737u | 1;

    /// <summary>From -1 to 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (int)state / 2147483648f;
    }

    /// <summary>From 0 to one less than the count.</summary>
    public int Next(int count) => (int)((Next() * 0.5f + 0.5f) * count) % count;

    /// <summary>A seed that depends on all given numbers.</summary>
    public static int Seed(int a, int b = 0, int c = 0) => unchecked((a * 73856093) ^ (b * 19349663) ^ (c * 83492791));
}
