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
/// <c>0 reach メニュー スキップ 閉じる</c> rests until the first name or text can be touched, and meanwhile taps the others
/// whenever it can; <c>touch</c> in the place of <c>reach</c> then taps the first.
/// <c>1 frames home</c> tells how long frames have taken since the last such line, <c>1 memory home</c> what the process holds.
/// In development builds <c>3 tools</c> opens the development tools.
/// Places are pixels of a window of 1280 x 720, from its upper left corner.
/// </summary>
sealed class PlayScript
{
    /// <summary>Seconds between two looks for what is to be reached: a tap's effect has begun by then.</summary>
    const double LookPause = 0.4;

    /// <summary>Seconds after which what is to be reached counts as out of reach.</summary>
    const double Patience = 90;

    readonly Queue<(double Time, string[] Words)> steps;
    readonly GameLoop loop;
    readonly GameWindow window;
    readonly FrameTimes frames = new();
    string? picture;
    Func<bool>? awaited;
    double start;
    double nextLook;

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
        frames.Add(window.LastFrameWork, Touchable.IsCovered);
        if (picture is not null)
            Save(surface, picture);
        picture = null;
        if (awaited?.Invoke() == true)
            (awaited, start) = (null, loop.RealTime.Now);
        while (awaited is null && steps.TryPeek(out var step) && start + step.Time <= loop.RealTime.Now)
        {
            steps.Dequeue();
            Do(step.Words);
        }
    }

    void Do(string[] words)
    {
        switch (words[0])
        {
            case "wait":
                awaited = () => !LoadingController.IsShow() && Touchable.Named(loop.Stage.Root, words[1]).Any();
                break;
            case "reach" or "touch":
                double end = loop.RealTime.Now + Patience;
                awaited = () => loop.RealTime.Now < end ? Reach(words[1], words[2..], taps: words[0] == "touch") : GiveUp(words[1]);
                break;
            case "tap":
                Tap(Place(words, 1));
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
                Console.WriteLine($"Frames {string.Join(' ', words[1..])}: {frames.Take()}");
                break;
            case "memory":
                Console.WriteLine($"Memory {string.Join(' ', words[1..])}: {Memory()}");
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

    bool Reach(string goal, string[] onTheWay, bool taps)
    {
        if (loop.RealTime.Now < nextLook)
            return false;
        nextLook = loop.RealTime.Now + LookPause;
        Vector2? reached = Touchable.Find(loop.Stage, goal);
        Vector2? next = reached ?? onTheWay.Select(name => Touchable.Find(loop.Stage, name)).FirstOrDefault(found => found is not null);
        if (next is { } place && (taps || reached is null))
            Tap(place);
        return reached is not null;
    }

    bool GiveUp(string goal)
    {
        picture = Path.Combine(Path.GetTempPath(), $"pelloran-stuck-{Environment.ProcessId}.png");
        Console.WriteLine($"Stuck: \"{goal}\" could not be reached; see {picture}");
        Environment.ExitCode = 1;
        steps.Clear();
        steps.Enqueue((LookPause, ["end"]));
        return true;
    }

    void Tap(Vector2 place)
    {
        loop.Input.Report(0, TouchPhase.Down, place);
        loop.AtEndOfFrame(() => loop.Input.Report(0, TouchPhase.Up, place));
    }

    static string Memory()
    {
        using var process = Process.GetCurrentProcess();
        long objects = GC.GetGCMemoryInfo().TotalCommittedBytes;
        return $"{process.WorkingSet64 >> 20} MB, at most {process.PeakWorkingSet64 >> 20} MB; objects {objects >> 20} MB";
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

    void Save(SKSurface surface, string file)
    {
        frames.LeaveOut();
        using SKImage image = surface.Snapshot();
        using SKImage pixels = image.ToRasterImage(true);
        using SKData data = pixels.Encode(SKEncodedImageFormat.Png, 90);
        using FileStream stream = File.Create(file);
        data.SaveTo(stream);
    }
}
