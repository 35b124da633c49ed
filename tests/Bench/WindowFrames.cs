using VEM.Engine;

namespace VEM.Bench;

/// <summary>Runs a game in a real window, and times its frames without their rest.</summary>
static class WindowFrames
{
    /// <summary>Frames; the window is done with its shaders by then.</summary>
    const int WarmUp = 240;
    const int Counted = 240;

    /// <returns>Milliseconds of the frame in the middle.</returns>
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
