using static VEM.Rules.Battle.CommonConstants;

namespace VEM.Rules.Battle;

/// <summary>Calculates a rate per 10,000 of a value. The product has single precision, and each rule rounds it in its own way.</summary>
static class PerTenThousand
{
    public static int Ceiling(int rate, int of) => (int)MathF.Ceiling(BattleRate(rate) * of);

    public static long Ceiling(int rate, long of) => (long)MathF.Ceiling(BattleRate(rate) * of);

    public static int Floor(int rate, int of) => (int)MathF.Floor(BattleRate(rate) * of);

    public static long Floor(int rate, long of) => (long)MathF.Floor(BattleRate(rate) * of);

    public static int Truncated(int rate, int of) => (int)(BattleRate(rate) * of);

    public static long Truncated(int rate, long of) => (long)(BattleRate(rate) * of);

    /// <summary>The value plus its share, not rounded.</summary>
    public static float Raised(int rate, float value) => BattleRate(rate) * value + value;
}
