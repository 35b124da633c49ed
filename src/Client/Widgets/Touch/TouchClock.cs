namespace VEM.Widgets;

/// <summary>
/// The clock for touches. It uses game time, so that widgets become faster with the speed of a battle. While the game is paused it uses
/// real time, so that the menus of a paused battle still react.
/// </summary>
static class TouchClock
{
    public static bool IsPaused => Clock.Scale == 0;

    public static float Delta => IsPaused ? Clock.RealDelta : Clock.Delta;

    public static async Task Delay(float seconds, CancellationToken stop)
    {
        for (float passed = 0; passed < seconds - 1e-4f; passed += Delta)
            await Clock.NextFrame(stop);
    }
}
