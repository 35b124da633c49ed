using System.Diagnostics;
using VEM.Core;
using VEM.Harness;
using VEM.SceneManagement;

namespace VEM.Bench;

static class ScreenChange
{
    /// <summary>The work of leaving for a screen that was open before; its transitions run on the virtual clock and cost no time.</summary>
    public static double Measure()
    {
        using var play = new PlayHost();
        play.GoTo(Presenter.Home);
        // Few frames for the transitions.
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
