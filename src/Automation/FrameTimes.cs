using VEM.Engine;

namespace VEM.Automation;

/// <summary>Measures how long frames take. The time of a frame is known only in the next one.</summary>
sealed class FrameTimes
{
    readonly List<double> times = [];
    TimeSpan workBefore = Environment.CpuUsage.TotalTime;
    FrameCost slowest;
    bool wasCovered = true;
    bool leavesOut = true;

    /// <param name="before">The cost of the previous frame.</param>
    /// <param name="isCovered">Whether the player has to wait in the current frame.</param>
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

    /// <summary>Leaves out the current frame, because it does work that doesn't belong to the game.</summary>
    public void LeaveOut() => leavesOut = true;

    /// <summary>Returns the times of the frames so far, and starts a new measurement.</summary>
    public FrameTime Take(string place)
    {
        double usual = times.Order().ElementAtOrDefault(times.Count / 2);
        double work = (Environment.CpuUsage.TotalTime - workBefore).TotalMilliseconds / Math.Max(1, times.Count);
        var taken = new FrameTime(
            place,
            times.Count,
            Math.Round(usual, 1),
            Math.Round(work, 1),
            Math.Round(slowest.Total.TotalMilliseconds, 1),
            Told(slowest)
        );
        workBefore = Environment.CpuUsage.TotalTime;
        times.Clear();
        slowest = default;
        return taken;
    }

    static string Told(FrameCost frame) =>
        $"game {frame.Game.TotalMilliseconds:0}, drawing {frame.Drawing.TotalMilliseconds:0}, "
        + $"graphics {frame.Graphics.TotalMilliseconds:0} with {frame.Shaders} new shaders; "
        + $"of it compiling {frame.Compiling.TotalMilliseconds:0}, collecting {frame.Collecting.TotalMilliseconds:0}";
}
