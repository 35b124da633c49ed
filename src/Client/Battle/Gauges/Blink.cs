namespace VEM.Battle;

/// <summary>Opacities that pulse. They depend only on the clock, so that everything that blinks at the same speed is in step.</summary>
static class Blink
{
    const int SlowFrom = 10;
    const int FastFrom = 5;

    /// <summary>The opacity of a flashing gauge, from 0 to 1.</summary>
    public static float Pulse => 1 - Wave(Clock.Now, halfPeriod: 1);

    /// <summary>
    /// Returns the opacity of something that ends after this number of count ticks. It is steady at first, then blinks slowly, then fast.
    /// The battle's speed has no influence.
    /// </summary>
    public static float RunningOut(int counts) => counts > SlowFrom ? 1 : Wave(Clock.RealNow, halfPeriod: counts > FastFrom ? 1 : 0.3);

    /// <summary>Whether gauges that alternate between their value and a preview show the preview now.</summary>
    public static bool IsAhead => Wave(Clock.RealNow, halfPeriod: 0.4) > 0.35f;

    static float Wave(double time, double halfPeriod) => (float)Math.Abs(time / halfPeriod % 2 - 1);
}
