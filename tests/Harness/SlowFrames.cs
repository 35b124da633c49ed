using System.Numerics;
using VEM.Engine;

namespace VEM.Harness;

/// <summary>Clicks on a slow machine.</summary>
public static class SlowFrames
{
    const double ClickSeconds = 0.06;

    /// <summary>
    /// Clicks at exact times while the frames are long. As in the window, what happens during a frame is reported at its end, with its age.
    /// </summary>
    /// <param name="frames">The lengths of the frames in seconds. They repeat until the last click.</param>
    /// <param name="clicks">Where the clicks are, and how many seconds from now.</param>
    public static void Click(this VirtualHost host, double[] frames, params (Vector2 Place, double Time)[] clicks)
    {
        double usual = host.FrameTime;
        double start = host.Loop.RealTime.Now;
        var events = new Queue<(Vector2 Place, double Time, TouchPhase Phase)>(
            clicks.SelectMany(click =>
                new[]
                {
                    (click.Place, start + click.Time, TouchPhase.Down),
                    (click.Place, start + click.Time + ClickSeconds, TouchPhase.Up),
                }
            )
        );
        for (int i = 0; events.Count > 0; i++)
        {
            host.FrameTime = frames[i % frames.Length];
            double end = host.Loop.RealTime.Now + host.FrameTime;
            while (events.TryPeek(out var next) && next.Time <= end)
            {
                host.Loop.Input.Report(0, next.Phase, next.Place, age: end - next.Time);
                events.Dequeue();
            }
            host.Step();
        }
        host.Run(1);
        host.FrameTime = usual;
    }
}
