using VEM.Engine;

namespace VEM.Bench;

/// <summary>Runs a game in a real window, and measures its frames without the pauses between them.</summary>
static class WindowFrames
{
    /// <summary>The number of frames that don't count, because shaders are still being compiled.</summary>
    const int WarmUp = 240;
    const int Counted = 240;

    /// <returns>The median time of a frame in milliseconds.</returns>
    public static double Measure(GameLoop loop)
    {
        var times = new List<double>();
        NativeHeap.Tune();
        using var window = new GameWindow(loop, "Bench");
        window.Drawn += _ =>
        {
            times.Add(window.LastFrame.Total.TotalMilliseconds);
            if (times.Count == WarmUp + Counted)
                window.Close();
        };
        window.Run();
        return times.Skip(WarmUp).Order().ElementAt(Counted / 2);
    }
}
