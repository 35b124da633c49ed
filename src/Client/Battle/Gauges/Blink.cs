namespace VEM.Battle;

/// <summary>Opacities that pulse. They depend only on the clock, so everything that blinks at the same speed is in step.</summary>
static class Blink
{
    const int SlowFrom = 10;
    const int FastFrom = 5;

    /// <summary>The flash of a gauge.</summary>
    public static float Pulse => 1 - Wave(Clock.Now, halfPeriod: 1);

    /// <summary>
    /// For something with this many count ticks left: first steady, then blinking slowly, then fast, whatever the battle's speed.
    /// </summary>
    public static float RunningOut(int counts) => counts > SlowFrom ? 1 : Wave(Clock.RealNow, halfPeriod: counts > FastFrom ? 1 : 0.3);

    /// <summary>For gauges that alternate between the present value and that of a preview: whether to show the preview now.</summary>
    public static bool IsAhead => Wave(Clock.RealNow, halfPeriod: 0.4) > 0.35f;

    static float Wave(double time, double halfPeriod) => (float)Math.Abs(time / halfPeriod % 2 - 1);
}
