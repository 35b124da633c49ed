using SkiaSharp;
using VEM.Core;
using VEM.Engine;
using VEM.Harness;
using VEM.SceneManagement;

namespace VEM.Bench;

/// <summary>
/// Compares the time that the game needs for a frame with the time that Skia alone needs for the same picture. The difference is what the
/// engine costs.
/// </summary>
static class BareSkia
{
    public static void Compare()
    {
        foreach (var (name, frame, picture) in Play())
        {
            using var loop = new GameLoop();
            Recording.Show(picture, loop.Stage);
            double bare = WindowFrames.Measure(loop);
            Report.Line($"a frame of {name} beside the same picture drawn by bare Skia ({bare:0.0} ms)", frame / bare, 1.5, "times");
            picture.Dispose();
        }
    }

    static List<(string Name, double Frame, SKPicture Picture)> Play()
    {
        var pictures = new List<(string, double, SKPicture)>();
        using var play = new PlayHost();
        void Take(string name) => pictures.Add((name, WindowFrames.Measure(play.Host.Loop), Recording.Of(play.Host.Loop.Stage)));
        play.GoTo(Presenter.Home);
        Take("home");
        play.Tap("homeBtns");
        Take("a popup over home");
        play.Back();
        play.GoTo(Presenter.Title);
        play.WaitFor("タップしてスタート");
        Take("the title");
        return pictures;
    }
}
