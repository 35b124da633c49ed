using System.Numerics;

namespace VEM.Engine;

/// <summary>Touches that last for some time, for scripts and tests that play the game.</summary>
public static class Gestures
{
    public static async Task Press(this PointerInput input, Vector2 place, double seconds = 0)
    {
        input.Report(0, TouchPhase.Down, place);
        await Clock.DelayReal(TimeSpan.FromSeconds(seconds));
        input.Report(0, TouchPhase.Up, place);
    }

    public static async Task Drag(this PointerInput input, Vector2 from, Vector2 to, int steps = 10)
    {
        input.Report(0, TouchPhase.Down, from);
        for (int i = 1; i <= steps; i++)
        {
            await Clock.NextFrame();
            input.Report(0, TouchPhase.Move, Vector2.Lerp(from, to, i / (float)steps));
        }
        await Clock.NextFrame();
        input.Report(0, TouchPhase.Up, to);
    }
}
