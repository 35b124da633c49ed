namespace VEM.Rules.Battle;

/// <summary>Integer helpers for skill data, in which 0 is always a possible value.</summary>
static class IntegerMath
{
    /// <summary>Whether a count is a multiple of a period. Period -1 always matches, period 0 only the count 0.</summary>
    public static bool IsDue(int count, int period) => period == 0 ? count == 0 : count % period == 0;

    /// <summary>Whether a count that starts at 1 is a multiple of a period.</summary>
    public static bool IsNth(int count, int period) => count >= 1 && IsDue(count, period);

    public static long Quotient(long value, int divisor) => divisor == 0 ? 0 : value / divisor;

    public static int Quotient(int value, int divisor) => divisor == 0 ? 0 : value / divisor;

    public static bool HasBit(int mask, int bit) => bit is >= 0 and < 32 && ((mask >> bit) & 1) != 0;

    /// <summary>The entry of a table. An index outside of it gives the nearest entry.</summary>
    public static T Nearest<T>(ReadOnlySpan<T> table, int index) => table[Math.Clamp(index, 0, table.Length - 1)];
}
