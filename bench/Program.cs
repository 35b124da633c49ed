using System.Diagnostics;
using SkiaSharp;
using VEM.Bench;
using VEM.Core;
using VEM.Engine;
using VEM.Harness;
using VEM.SceneManagement;

// Prints one line for each time that players feel, beside what it may be. Figures to watch, not tests.
Trace.Listeners.Clear();
Report("start of the process to the first picture", StartUp.ToFirstPicture() * 1000, 1000);

var pictures = new List<(string Name, double Frame, SKPicture Picture)>();
using (var play = new PlayHost())
{
    play.GoTo(Presenter.Home);
    pictures.Add(("home", WindowFrames.Measure(play.Host.Loop), Recording.Of(play.Host.Loop.Stage)));
    Report("a tap to the next screen, content loaded", ScreenChange.Measure(play), 150);
    play.GoTo(Presenter.Title);
    play.WaitFor("タップしてスタート");
    pictures.Add(("title", WindowFrames.Measure(play.Host.Loop), Recording.Of(play.Host.Loop.Stage)));
}
foreach (var (name, frame, picture) in pictures)
{
    using var loop = new GameLoop();
    Recording.Show(picture, loop.Stage);
    double bare = WindowFrames.Measure(loop);
    Report($"a frame of {name}", frame, 16);
    Report($"a frame of {name} beside the same picture drawn by bare Skia ({bare:0.0} ms)", frame / bare, 1.5, "times");
}

static void Report(string what, double value, double budget, string unit = "ms") =>
    Console.WriteLine($"{value, 7:0.0} {unit, -5} (budget {budget}) {what}");
