namespace VEM.Battle;

/// <summary>Opacities that come and go. They follow the clock alone, so all that blink alike are in step.</summary>
static class Blink
{
    const int SlowFrom = 10;
    const int FastFrom = 5;

    /// <summary>The flash of a gauge.</summary>
    public static float Pulse => 1 - Wave(Clock.Now, halfPeriod: 1);

    /// <summary>Of something that lasts so many counts more: steady, then slow, then fast, whatever the battle's speed.</summary>
    public static float RunningOut(int counts) => counts > SlowFrom ? 1 : Wave(Clock.RealNow, halfPeriod: counts > FastFrom ? 1 : 0.3);

    /// <summary>Whether a gauge shows, just now, what the choice in preview would bring.</summary>
    public static bool IsAhead => Wave(Clock.RealNow, halfPeriod: 0.4) > 0.35f;

    static float Wave(double time, double halfPeriod) => (float)Math.Abs(time / halfPeriod % 2 - 1);
}
