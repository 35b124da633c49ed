using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using SkiaSharp;
using VEM.Engine;
using VEM.Loading;

namespace VEM.Desktop;

/// <summary>
/// Plays by itself, for checks in the real window. Each line is a moment in seconds and what to do then:
/// <c>2 tap 640 360</c>, <c>4 drag 300 400 700 400</c>, <c>5 back</c>, <c>6 picture out.png</c> or <c>7 end</c>.
/// <c>0 wait TapStart</c> lets the script rest until an object of that name can be touched; the times after it count from there.
/// In development builds <c>3 tools</c> opens the development tools.
/// Places are pixels of a window of 1280 x 720, from its upper left corner.
/// </summary>
sealed class PlayScript
{
    readonly Queue<(double Time, string[] Words)> steps;
    readonly GameLoop loop;
    readonly GameWindow window;
    string? picture;
    string? awaited;
    double start;
    double slowest;
    double work;
    int frames;

    public PlayScript(string file, GameLoop loop, GameWindow window)
    {
        this.loop = loop;
        this.window = window;
        steps = new(
            File.ReadLines(file)
                .Where(line => line.Length > 0 && line[0] != '#')
                .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                .Select(words => (Number(words[0]), words[1..]))
        );
        window.Drawn += AfterFrame;
    }

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    void AfterFrame(SKSurface surface)
    {
        if (loop.FrameCount == 1)
            Console.WriteLine(
                $"First picture {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s after the start"
            );
        frames++;
        work += window.LastFrameWork.TotalMilliseconds;
        slowest = Math.Max(slowest, frames > 1 ? window.LastFrameWork.TotalMilliseconds : 0);
        if (picture is not null)
            Save(surface, picture);
        picture = null;
        if (awaited is not null && !LoadingController.IsShow() && IsOnScreen(loop.Stage.Root, awaited))
            (awaited, start) = (null, loop.RealTime.Now);
        while (awaited is null && steps.TryPeek(out var step) && start + step.Time <= loop.RealTime.Now)
        {
            steps.Dequeue();
            Do(step.Words);
        }
    }

    static bool IsOnScreen(SceneObject scene, string name) =>
        scene.IsActive && (scene.Name == name || scene.Name == name + "(Clone)" || scene.Children.Any(child => IsOnScreen(child, name)));

    void Do(string[] words)
    {
        switch (words[0])
        {
            case "wait":
                awaited = words[1];
                break;
            case "tap":
                Vector2 place = Place(words, 1);
                loop.Input.Report(0, TouchPhase.Down, place);
                loop.AtEndOfFrame(() => loop.Input.Report(0, TouchPhase.Up, place));
                break;
            case "press":
                loop.Input.Report(0, TouchPhase.Down, Place(words, 1));
                break;
            case "release":
                loop.Input.Report(0, TouchPhase.Up, Place(words, 1));
                break;
            case "drag":
                Drag(Place(words, 1), Place(words, 3)).Forget();
                break;
            case "type":
                loop.Input.TextTarget?.Type(string.Join(' ', words[1..]));
                break;
            case "back":
                loop.Input.ReportBack();
                break;
            case "picture":
                picture = words[1];
                break;
            case "frames":
                Console.WriteLine($"{frames} frames, {work / Math.Max(1, frames):0.0} ms each, slowest {slowest:0.0} ms");
                (frames, work, slowest) = (0, 0, 0);
                break;
#if DEBUG
            case "tools":
                VEM.Core.DebugTools.Open();
                break;
#endif
            case "end":
                window.Close();
                break;
        }
    }

    async Task Drag(Vector2 from, Vector2 to)
    {
        loop.Input.Report(0, TouchPhase.Down, from);
        for (int i = 1; i <= 10; i++)
        {
            await Clock.NextFrame();
            loop.Input.Report(0, TouchPhase.Move, Vector2.Lerp(from, to, i / 10f));
        }
        loop.Input.Report(0, TouchPhase.Up, to);
    }

    static Vector2 Place(string[] words, int at) =>
        new((float)Number(words[at]) - Stage.Size.X / 2, Stage.Size.Y / 2 - (float)Number(words[at + 1]));

    static void Save(SKSurface surface, string file)
    {
        using SKImage image = surface.Snapshot();
        using SKImage pixels = image.ToRasterImage(true);
        using SKData data = pixels.Encode(SKEncodedImageFormat.Png, 90);
        using FileStream stream = File.Create(file);
        data.SaveTo(stream);
    }
}
