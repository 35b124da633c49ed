using VEM.Engine;

namespace VEM.Desktop;

/// <summary>How long frames take. A frame's time is known only in the frame after it.</summary>
sealed class FrameTimes
{
    readonly List<double> times = [];
    TimeSpan workBefore = Environment.CpuUsage.TotalTime;
    FrameCost slowest;
    bool wasCovered = true;
    bool leavesOut = true;

    /// <param name="before">What the frame before this one took.</param>
    /// <param name="isCovered">Whether the player has to wait in this one.</param>
    public void Add(FrameCost before, bool isCovered)
    {
        if (!leavesOut)
        {
            times.Add(before.Total.TotalMilliseconds);
            if (!wasCovered && before.Total > slowest.Total)
                slowest = before;
        }
        (wasCovered, leavesOut) = (isCovered, false);
    }

    /// <summary>The present frame does work that is not the game's.</summary>
    public void LeaveOut() => leavesOut = true;

    /// <summary>Tells of the frames so far, and begins anew.</summary>
    public string Take()
    {
        double usual = times.Order().ElementAtOrDefault(times.Count / 2);
        // Of all threads, software graphics included. Other programs on the machine hardly change it.
        double work = (Environment.CpuUsage.TotalTime - workBefore).TotalMilliseconds / Math.Max(1, times.Count);
        string told =
            $"{usual:0.0} ms, slowest while the player can act {slowest.Total.TotalMilliseconds:0.0} ms ({Told(slowest)}), "
            + $"processors {work:0.0} ms, of {times.Count}";
        workBefore = Environment.CpuUsage.TotalTime;
        times.Clear();
        slowest = default;
        return told;
    }

    static string Told(FrameCost frame) =>
        $"game {frame.Game.TotalMilliseconds:0}, drawing {frame.Drawing.TotalMilliseconds:0}, "
        + $"graphics {frame.Graphics.TotalMilliseconds:0} with {frame.Shaders} new shaders; "
        + $"of it compiling {frame.Compiling.TotalMilliseconds:0}, collecting {frame.Collecting.TotalMilliseconds:0}";
}
