/*
 * Converts between per-10,000 rates and factors, so 2,500 becomes 0.25.
 */
namespace VEM.Rules.Battle;

/// <summary>Rates in battles are integers per 10,000.</summary>
public static class CommonConstants
{
    public const int BattleCorrectionRateFraction = 10_000;

    /// <summary>
    /// Divides in double, so the value is rounded to float just once.
    /// </summary>
    public static float BattleRate(long value) => (float)(value / (double)BattleCorrectionRateFraction);

    public static float BattleRate(float value) => value / BattleCorrectionRateFraction;
}
