namespace VEM.Widgets;

/// <summary>
/// The time that touches keep: the game's, so that widgets quicken with a faster battle, but real time while the game
/// stands still, so that a paused battle's menus answer.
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
