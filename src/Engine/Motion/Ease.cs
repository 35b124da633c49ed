/*
 * Turns the elapsed fraction of an animation into its progress. At handles both ends itself and
 * sends the rest to a formula of its own or to Curve, which builds all three ways of a family from
 * the ease-in shape in In. Family and way are computed from the enum's numbers, so the groups of
 * three must stay whole and ordered In, Out, InOut.
 */
namespace VEM.Engine;

/// <summary>
/// The easing of an animation. The order of the values must not change, because templates and tables can contain their numbers.
/// </summary>
public enum Ease
{
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InSine,
    OutSine,
    InOutSine,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,
    Linear,
    Spring,
    InBounce,
    OutBounce,
    InOutBounce,
    InBack,
    OutBack,
    InOutBack,
    InElastic,
    OutElastic,
    InOutElastic,
    Punch,
}

public static class Easing
{
    /// <summary>The progress after the fraction <paramref name="t"/> of the time.</summary>
    public static float At(Ease ease, float t)
    {
        // Both ends are exact here, which the formulas don't ensure: InExpo would start at 2^-10,
        // about 0.001.
        if (t <= 0)
            return 0;
        if (t >= 1)
            return ease == Ease.Punch ? 0 : 1;
        // OutQuart is 7, so family 7 / 3 = 2 and way 7 % 3 = 1. OutBack is 27, four after
        // InBounce, so family 7 + 4 / 3 = 8 and way 1.
        return ease switch
        {
            Ease.Linear => t,
            Ease.Spring => Spring(t),
            Ease.Punch => Punch(t),
            < Ease.Linear => Curve((int)ease / 3, (int)ease % 3, t),
            _ => Curve(7 + ((int)ease - (int)Ease.InBounce) / 3, ((int)ease - (int)Ease.InBounce) % 3, t),
        };
    }

    /// <param name="way">0 eases in, 1 eases out, 2 does both.</param>
    static float Curve(int family, int way, float t) =>
        way switch
        {
            0 => In(family, t),
            1 => 1 - In(family, 1 - t),
            _ => t < 0.5f ? In(family, t * 2) / 2 : 1 - In(family, 2 - t * 2) / 2,
        };

    /// <summary>
    /// Families 8 and 9 leave the range 0 to 1 on the way, so callers must accept progress beyond
    /// both ends.
    /// </summary>
    static float In(int family, float t) =>
        family switch
        {
            0 => t * t,
            1 => t * t * t,
            2 => t * t * t * t,
            3 => t * t * t * t * t,
            4 => 1 - MathF.Cos(t * MathF.PI / 2),
            5 => MathF.Pow(2, 10 * (t - 1)),
            6 => 1 - MathF.Sqrt(1 - t * t),
            7 => 1 - Bounce(1 - t),
            8 => t * t * (2.70158f * t - 1.70158f),
            _ => t >= 1 ? 1 : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f),
        };

    /// <summary>
    /// This is the ease-out shape, so In mirrors it. Four parabolas meet at 1: for t = 0.5, the
    /// second gives 0.015625 + 0.75 = 0.765625.
    /// </summary>
    static float Bounce(float t)
    {
        if (t < 1 / 2.75f)
            return 7.5625f * t * t;
        float middle =
            t < 2 / 2.75f ? 1.5f
            : t < 2.5f / 2.75f ? 2.25f
            : 2.625f;
        float rest =
            t < 2 / 2.75f ? 0.75f
            : t < 2.5f / 2.75f ? 0.9375f
            : 0.984375f;
        t -= middle / 2.75f;
        return 7.5625f * t * t + rest;
    }

    static float Spring(float t) =>
        (MathF.Sin(t * MathF.PI * (0.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f) + t) * (1 + 1.2f * (1 - t));

    /// <summary>Oscillates and returns to the start.</summary>
    static float Punch(float t) => MathF.Pow(2, -10 * t) * MathF.Sin(t * 2 * MathF.PI / 0.3f);
}
