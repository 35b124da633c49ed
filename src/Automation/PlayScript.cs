using System.Diagnostics;
using System.Globalization;
using SkiaSharp;
using VEM.Battle;
using VEM.Engine;
using VEM.Main;
using VEM.Network.Domain;
using VEM.SceneManagement;
using VEM.Server;
using Stage = VEM.Engine.Stage;

namespace VEM.Automation;

/// <summary>
/// Plays the game by itself in the real window, with one step in each line of a file. <c>docs/testing.md</c> lists the steps. The program
/// ends with the script. It fails if a step was not possible, or if an error was logged.
/// </summary>
public sealed class PlayScript
{
    /// <summary>The number of seconds that a picture of the screen waits for the game's pictures to load.</summary>
    const double ArrivalSeconds = 10;

    readonly GameLoop loop;
    readonly GameWindow window;
    readonly Func<Task<GameServer>>? server;
    readonly Robot robot;
    readonly FrameTimes frames = new();
    readonly AnswerTimes answers = new();
    readonly LoggedErrors errors = new();
    Action<SKSurface>? onNextFrame;
    bool isStuck;
    int hints;

    /// <summary>The time when the last wait has ended. The delays of steps are counted from there.</summary>
    double start;

    public PlayScript(string file, GameLoop loop, GameWindow window, Func<Task<GameServer>>? server)
    {
        this.server = server;
        this.loop = loop;
        this.window = window;
        robot = new Robot(loop);
        Trace.Listeners.Add(errors);
        window.Drawn += AfterFrame;
        string[] steps = [.. File.ReadLines(file).Select(line => line.Trim()).Where(line => line.Length > 0 && line[0] != '#')];
        if (steps is ["home", .. var rest])
        {
            // On the first start, the content tool is still making the downloads. The hurried game would give up before they are ready.
            ClientContent.Making?.Done.Wait();
            steps = Hurry(Try("home", robot.GoHome)) ? rest : [];
        }
        Play(steps).Forget();
    }

    public bool HasFailed => isStuck || errors.Count > 0;

    /// <summary>
    /// Runs the game as fast as possible, and without drawing, until a step is done. Returns false if a step was not possible.
    /// </summary>
    bool Hurry(Task step)
    {
        while (!step.IsCompleted && !isStuck)
        {
            SpinWait.SpinUntil(() => !loop.Context.HasOutsideWork || loop.Context.HasReadyWork, TimeSpan.FromSeconds(1));
            loop.Frame(GameLoop.FixedStep);
            loop.EndFrame();
        }
        start = Clock.RealNow;
        return !isStuck;
    }

    async Task Play(string[] steps)
    {
        await Clock.NextFrame();
        foreach (string step in steps.TakeWhile(step => !isStuck))
            await Try(step, () => Do(step.Split(' ', StringSplitOptions.RemoveEmptyEntries)));
        if (isStuck)
            await Picture(Path.Combine(Application.DataFolder, "stuck.png"));
        window.Close();
    }

    async Task Try(string step, Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (Exception error)
        {
            isStuck = true;
            Console.Error.WriteLine($"Stuck at \"{step}\": {error.Message}\n{robot.Describe()}");
        }
    }

    static Presenter Screen(string name) =>
        Enum.TryParse(name, out Presenter screen)
            ? screen
            : throw new ArgumentException($"There is no screen {name}. Known are {string.Join(", ", Enum.GetNames<Presenter>())}.");

    Task Do(string[] words) =>
        words switch
        {
            [var time, _, ..] when IsNumber(time) => At(Number(time), words[1..]),
            ["pause", var seconds] => Clock.DelayReal(TimeSpan.FromSeconds(Number(seconds))),
            ["wait", _, ..] => Wait(robot.WaitFor(Rest(words))),
            ["reach" or "touch", var goal, .. var others] => Wait(robot.Reach(goal, others, taps: words[0] == "touch")),
            ["obey", var goal, .. var others] => Wait(robot.Obey(goal, others, look: () => Picture($"hint-{++hints:00}.png"))),
            ["tap" or "hold", var x, var y] when IsNumber(x) && IsNumber(y) => robot.Touch(Place(x, y), holds: words[0] == "hold"),
            ["tap" or "hold", _, ..] => robot.Touch(Rest(words), holds: words[0] == "hold"),
            ["press", var x, var y] => Now(() => loop.Input.Report(0, TouchPhase.Down, Place(x, y))),
            ["release", var x, var y] => Now(() => loop.Input.Report(0, TouchPhase.Up, Place(x, y))),
            ["drag", var x, var y, var toX, var toY] => robot.Drag(Place(x, y), Place(toX, toY)),
            ["type", ..] => Now(() => Field.Type(Rest(words))),
            ["back"] => robot.Back(),
            ["home"] => robot.GoHome(),
            ["close"] => robot.ClosePopups(),
            ["open", var screen] => robot.Open(Screen(screen)),
            ["fight", var encounter] => Fight(encounter, level: null),
            ["fight", var encounter, var level] => Fight(encounter, (int)Number(level)),
            ["fight", var encounter, var level, "together"] => Fight(encounter, (int)Number(level), together: true),
            ["event", var quest] => Wait(robot.OpenEvent((int)Number(quest))),
            ["clear", var stage] => Clear((int)Number(stage)),
            ["give", _, ..] => Arrange(call => call.Grant(Thing(words))),
            ["take", _, ..] => Arrange(call => call.Pay(Thing(words))),
            ["later", var days] => Later((int)Number(days)),
            ["read", var chapter, var label] => Now(() => VEM.Story.AdventureController.Preview(chapter, label).Forget()),
            ["picture", _, ..] => Picture(Path.ChangeExtension(Rest(words), "png")),
            ["list"] => Now(() => Console.WriteLine(robot.Describe())),
            ["minimise"] => Now(() => window.ActsMinimised = true),
            ["restore"] => Now(() => window.ActsMinimised = false),
            ["frames", ..] => Now(() => frames.Take(Rest(words)).Print()),
            ["answers"] => Now(() => answers.Worst().Print()),
            ["memory", ..] => Now(() => Memory(Rest(words)).Print()),
#if DEBUG
            ["tools"] => Now(VEM.Development.DebugTools.Open),
#endif
            ["end"] => Now(window.Close),
            _ => throw new FormatException("There is no such step."),
        };

    /// <param name="together">Whether the whole team arrives first, and all members at the same time.</param>
    async Task Fight(string encounter, int? level, bool together = false)
    {
        BattleStartResultEntity? setUp = null;
        var watch = new Stopwatch();
        Task opening = robot.Fight(await Server, encounter, level, Begin);
        await Clock.Until(() =>
            opening.IsCompleted
            || loop.Stage.Root.GetInChildren<BattleStage>() is { IsFighting: true } stage && stage.Main.Fight.SetUp == setUp
        );
        new BattleStart(watch.ElapsedMilliseconds).Print();
        await Wait(opening);

        void Begin(BattleStartResultEntity given)
        {
            foreach (var unit in together ? given.player_unit_list : [])
                unit.init_position_min = unit.init_position_max = 1;
            setUp = given;
            watch.Start();
        }
    }

    Task Clear(int stage) =>
        Arrange(call =>
        {
            if (EventTable.FindStage(stage) is { } ofEvent)
            {
                call.VisitEvent(ofEvent.Event.Id).Progress.Stages.Results[stage] = new(Rank: 1);
                call.Did(DeedKind.StageCleared, stage);
            }
            else
                call.Clear(call.WinOf(MainQuestTable.Find(stage)!, rank: 1));
        });

    static Reward Thing(string[] words) => Reward.Parse(Rest(words)) ?? throw new FormatException("That is no reward.");

    async Task Later(int days)
    {
        var clock = (await Server).World.Options.Time as ShiftedClock ?? throw new InvalidOperationException("It needs --date.");
        clock.Advance(TimeSpan.FromDays(days));
    }

    async Task Arrange(Action<Call> arrange)
    {
        GameServer local = await Server;
        local.Arrange(local.World.Accounts.All.First(), arrange);
    }

    ITextReceiver Field => loop.Input.TextTarget ?? throw new InvalidOperationException("No field has the keys.");

    Task<GameServer> Server => server?.Invoke() ?? throw new InvalidOperationException("The server is elsewhere.");

    async Task At(double seconds, string[] words)
    {
        await Clock.Until(() => Clock.RealNow >= start + seconds);
        await Do(words);
    }

    async Task Wait(Task waiting)
    {
        await waiting;
        start = Clock.RealNow;
    }

    static Task Now(Action action)
    {
        action();
        return Task.CompletedTask;
    }

    static string Rest(string[] words) => string.Join(' ', words[1..]);

    static bool IsNumber(string text) => double.TryParse(text, CultureInfo.InvariantCulture, out _);

    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    static System.Numerics.Vector2 Place(string x, string y) =>
        new((float)Number(x) - Stage.Size.X / 2, Stage.Size.Y / 2 - (float)Number(y));

    void AfterFrame(SKSurface surface)
    {
        if (loop.FrameCount == 1)
        {
            TimeSpan since = DateTime.Now - Process.GetCurrentProcess().StartTime;
            new FirstPicture(Math.Round(since.TotalMilliseconds)).Print();
        }
        frames.Add(window.LastFrame, Robot.IsCovered);
        onNextFrame?.Invoke(surface);
        onNextFrame = null;
    }

    async Task Picture(string file)
    {
        // A minimised window never draws a frame.
        window.ActsMinimised = false;
        double latest = Clock.RealNow + ArrivalSeconds;
        await Clock.NextFrame();
        await Clock.Until(() => loop.Textures is not { WasIncomplete: true } || Clock.RealNow > latest);
        // Do everything in this one frame, which is left out of the measurement: encoding a picture takes as long as ten frames of the
        // game.
        onNextFrame = surface =>
        {
            frames.LeaveOut();
            using SKImage image = surface.Snapshot();
            using SKImage pixels = image.ToRasterImage(true);
            Keep(pixels, file);
            // On a busy machine, some pictures may still be loading. Then the comparison would be wrong.
            if (loop.Textures is { IsIncomplete: true })
                return;
            using SKImage bare = PictureComparison.DrawAnew(loop, pixels.Width, pixels.Height);
            if (PictureComparison.Difference(pixels, bare) is var difference && difference <= PictureComparison.Least)
                return;
            string wanted = Path.ChangeExtension(file, ".bare.png");
            Keep(bare, wanted);
            Trace.TraceError($"{difference:P1} of {file} differ from {wanted}, which was drawn without OpenGL.");
        };
        await Clock.Until(() => onNextFrame is null);
        Console.WriteLine(Path.GetFullPath(file));
        foreach (string overlap in Overlaps.On(loop.Stage))
            Console.WriteLine($"  {overlap.ReplaceLineEndings(" ")}");
    }

    static void Keep(SKImage picture, string file)
    {
        using SKData data = picture.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.AsSpan());
    }

    static MemoryUse Memory(string place)
    {
        using var process = Process.GetCurrentProcess();
        long objects = GC.GetGCMemoryInfo().TotalCommittedBytes;
        return new MemoryUse(place, process.WorkingSet64 >> 20, process.PeakWorkingSet64 >> 20, objects >> 20);
    }
}
