using System.Diagnostics;
using VEM.Core;
using VEM.Harness;
using VEM.SceneManagement;

namespace VEM.Bench;

static class ScreenChange
{
    /// <summary>
    /// Returns the milliseconds that the game needs to return to a screen. The transitions take no real time, because they run on the
    /// virtual clock.
    /// </summary>
    public static double Measure()
    {
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        // Use long frames, so that each transition needs only a few.
        play.Host.FrameTime = 0.1;
        var times = new List<double>();
        for (int i = 0; i < 7; i++)
        {
            play.GoTo(Presenter.LoginBonus);
            var clock = Stopwatch.StartNew();
            play.GoTo(Presenter.Home);
            times.Add(clock.Elapsed.TotalMilliseconds);
        }
        return times.Order().ElementAt(times.Count / 2);
    }
}
