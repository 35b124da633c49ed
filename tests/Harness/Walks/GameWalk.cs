using System.Numerics;
using VEM.Battle;
using VEM.Core;
using VEM.Engine;
using VEM.Network;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Server;
using VEM.Team;
using VEM.Tutorial;

namespace VEM.Harness;

/// <summary>
/// Explores the whole game from its first picture on, only by touches, over a <see cref="BadConnection"/> and with a clock that jumps. It
/// continues after a fault, so that one long walk finds all of them.
/// </summary>
public sealed partial class GameWalk : IDisposable
{
    /// <summary>
    /// The number of taps between two jumps of the clock. The first jump comes after half of them, so that a short walk has one too.
    /// </summary>
    const int TapsPerJump = 150;
    const int TapsInBattle = 12;
    const int TapsPerPair = 12;
    const double LongestBattleSeconds = 600;

    /// <summary>
    /// The platform's side menu. <see cref="Curiosity"/> ignores its buttons, because they don't belong to any screen. They are only
    /// touched at random.
    /// </summary>
    const string Drawer = "NavigationDrawer";

    /// <summary>Buttons that lead to large parts of the game, such as the battles. A walk presses them more often than others.</summary>
    static readonly string[] gates = ["TapStart", "SkipButton", "departure/Start"];

    static readonly string[] typed = ["", "ペロ", "12345678", "-1", "<b>{0}</b>", "　", "👩‍🚀'\"\\", new('あ', 300)];

    readonly PlayHost play;
    readonly Random random;
    readonly BadConnection line;
    readonly Curiosity curiosity;
    readonly GainWatch gains;

    /// <summary>
    /// The sub-screen from which the sortie screen was opened. It tells quests apart, because all of them share the sortie screen.
    /// </summary>
    string family = "";
    int callsAtChoice;
    int tapsInBattle;

    /// <summary>
    /// The change of the player's belongings at the first visit to the home screen; null if it was already made, or if there is none.
    /// </summary>
    (string Name, Action<Call> Work)? fortune;

    public GameWalk(Start start, int seed)
    {
        random = new Random(seed);
        curiosity = new Curiosity(random);
        Report = new WalkReport($"{start}-{seed}");
        play = new PlayHost(fromStart: true, usual => usual with { Start = start, Seed = seed }) { ReadsScenarios = true };
        fortune = start == Start.Seasoned ? Fortunes.Of(seed) : null;
        play.Host.FrameTime = 1.0 / 10;
        play.Time.Advance(TimeSpan.FromHours(random.Next(24 * 56)));
        gains = play.WatchGains();
        HttpClient.Service = line = new BadConnection(play.Server, new Random(seed), Report.Note);
    }

    public WalkReport Report { get; }

    /// <summary>The number of times that the clock has jumped.</summary>
    public int Jumps { get; private set; }
    public string Became { get; private set; } = "";

    Engine.Stage Stage => play.Host.Loop.Stage;
    PointerInput Input => play.Host.Loop.Input;
    static TutorialManager? Tutorial => GameManager.Existing?.TutorialManager;

    /// <summary>Returns the seeds of the walks to take. <c>WALK_SEED</c> sets the first one, and <c>WALK_COUNT</c> their number.</summary>
    public static IEnumerable<int> Seeds(int usualSeed, int usualCount) =>
        Enumerable.Range(Walk.Setting("WALK_SEED") ?? usualSeed, Walk.Setting("WALK_COUNT") ?? usualCount);

    public void Take(int taps)
    {
        for (int last = Walk.Setting("WALK_TAPS") ?? taps; Report.Taps < last; Report.Taps++)
        {
            // Sometimes the next touch comes while the game is still busy with the previous one.
            bool isHasty = random.Next(10) == 0;
            if (isHasty)
                play.Host.Run(random.Next(3) * play.Host.FrameTime);
            else
                Rest();
            if (fortune is var (name, work) && play.Screen == Presenter.Home)
            {
                fortune = null;
                play.Arrange(work);
                gains.Forget();
                Report.Note($"  BECOMES {Became = name}");
            }
            Touch(isHasty);
            Check();
            if (Report.Taps % TapsPerJump == TapsPerJump / 2)
                Jump();
        }
        Report.Write(line);
    }

    void Touch(bool isHasty)
    {
        var sight = new Sight(Stage, random);
        string place = PlaceOf(sight);
        Report.Reach(play.Screen, sight.Views);
        CheckProgress(place);
        if (Input.TextTarget is { } field && random.Next(2) == 0)
            field.Type(typed[random.Next(typed.Length)]);
        Handle handle = Choose(place, sight, isHasty);
        Report.Note($"{Report.Taps} on {place}: {handle.Name} {handle.Point}");
        if (handle.Gesture == Gesture.Tap && sight.Handles.Count > 1 && random.Next(TapsPerPair) == 0)
            DoWithAnother(handle, sight.Handles[random.Next(sight.Handles.Count)]);
        else
            Do(handle);
    }

    string PlaceOf(Sight sight)
    {
        Component? front = sight.Views.LastOrDefault(view => view is not PopupViewBase);
        if (front?.GetType().Namespace is "VEM.Quest" or "VEM.Events" || play.Screen is not (Presenter.Quest or Presenter.Battle))
            family = front is null ? "" : Sight.NameOf(front);
        return NameOf(sight.Views);
    }

    string NameOf(IEnumerable<Component> views) =>
        string.Join(
            Curiosity.Over,
            views.Select(view => view is TeamTopView ? $"Sortie({family})" : Sight.NameOf(view)).Prepend($"{play.Screen}")
        );

    Handle Choose(string place, Sight sight, bool isHasty)
    {
        // Decline to clear the cache: in a test, the game's cache is the project's built content, which all tests use.
        if (place.Contains("Dialog(キャッシュクリア"))
            return new Handle("decline", 0, Gesture.Back, Vector2.Zero);
        // While nothing can be touched, the game may still be changing screens, so don't record yet where the last touch has led.
        if (sight.Handles.Count == 0)
            return Blind();
        curiosity.Arrive(place, hasCalled: line.Calls != callsAtChoice);
        callsAtChoice = line.Calls;
        string region = NameOf(sight.Views.Where(view => view is not PopupViewBase));
        string front = sight.Views.Count > 0 ? Sight.NameOf(sight.Views[^1]) : $"{play.Screen}";
        Handle[] handles =
        [
            .. sight.Handles.Where(each => !each.Kind.Contains(Drawer)),
            new Handle($"Back {front}", 0, Gesture.Back, Vector2.Zero),
        ];
        if (sight.Views is [.., TeamTopView])
            handles = [.. handles.Select(each => new Handle($"{each.Kind} {family}", each.Number, each.Gesture, each.Point))];
        return Whim(sight)
            ?? (isHasty ? curiosity.Take(region, place, handles[random.Next(handles.Length)]) : curiosity.Choose(region, place, handles));
    }

    /// <summary>Returns a touch that <see cref="Curiosity"/> would choose too seldom, or null most of the time.</summary>
    Handle? Whim(Sight sight) =>
        Tutorial?.AskedTouch is { } asked && random.Next(3) > 0 ? new Handle("asked", 0, Gesture.Tap, asked)
        : sight.Handles.Find(each => each.Kind.Contains(Drawer) && each.Kind.EndsWith("hideButton")) is { } hide
            ? random.Next(2) == 0 ? hide
                : sight.Handles[random.Next(sight.Handles.Count)]
        : sight.Handles.Find(each => gates.Any(each.Kind.EndsWith)) is { } gate && random.Next(4) == 0 ? gate
        : random.Next(40) == 0 ? Blind()
        : random.Next(40) == 0 ? sight.Handles[random.Next(sight.Handles.Count)]
        : null;

    Handle Blind() => new("blind", 0, (Gesture)random.Next(3), Anywhere());

    void Do(Handle handle)
    {
        switch (handle.Gesture)
        {
            case Gesture.Back:
                Input.ReportBackKey();
                play.Host.Step();
                break;
            case Gesture.Drag:
                play.Host.Drag(handle.Point, Anywhere(), steps: 3);
                break;
            default:
                play.Host.Play(() => Input.Press(handle.Point, seconds: random.Next(15) == 0 ? 1 : 0));
                play.Host.Step();
                break;
        }
    }

    /// <summary>
    /// Makes two clicks, or a click and the back key, within one frame. This happens on a slow machine, where frames are long.
    /// </summary>
    void DoWithAnother(Handle one, Handle other)
    {
        bool isBack = random.Next(4) == 0;
        Report.Note($"  together with {(isBack ? "the back key" : $"{other.Name} {other.Point}")}");
        foreach (Handle each in isBack ? (Handle[])[one] : [one, other])
        {
            Input.Report(0, TouchPhase.Down, each.Point);
            Input.Report(0, TouchPhase.Up, each.Point);
        }
        if (isBack)
            Input.ReportBackKey();
        play.Host.Step();
    }

    Vector2 Anywhere() => new(random.Next(-640, 640), random.Next(-360, 360));

    /// <summary>Waits until the last touch has had its effect, and finishes a battle that lasts too long.</summary>
    void Rest()
    {
        play.Host.Run(0.4);
        if (play.IsBusy)
        {
            // Don't wait for ever: a question may be open above the cover, and needs an answer.
            play.Host.RunUntil(() => !play.IsBusy, seconds: 6);
            play.Host.Run(0.3);
        }
        tapsInBattle = play.Screen == Presenter.Battle ? tapsInBattle + 1 : 0;
        if (tapsInBattle > TapsInBattle)
            FightItOut();
    }

    /// <summary>Finishes the battle on auto. Random touches would give up every battle before its end.</summary>
    void FightItOut()
    {
        if (play.Find<BattleStage>() is not { IsFighting: true, Config.AllowsAuto: true, Lesson: null } battle || !IsUndisturbed())
            return;
        if (!battle.Config.IsAuto)
            battle.Config.SwitchAuto();
        Report.Note("  fights it out");
        if (!play.Host.RunUntil(() => !battle.IsFighting || !IsUndisturbed(), LongestBattleSeconds))
            GiveUp("A battle does not end.");

        static bool IsUndisturbed() => PopupController.GetPopupLength() == 0 && Clock.Scale > 0;
    }

    /// <summary>
    /// Moves the clock to about midnight. In half of all cases, up to two weeks pass, so that the current events may end.
    /// </summary>
    void Jump()
    {
        int days = random.Next(2) == 0 ? 1 : random.Next(2, 15);
        play.Time.Advance(TimeSpan.FromDays(days) - play.Time.GetLocalNow().TimeOfDay + TimeSpan.FromSeconds(random.Next(-10, 10)));
        Jumps++;
        Report.Note($"  JUMP to {play.Time.GetLocalNow():s}");
    }

    public void Dispose()
    {
        play.Host.Excuse<Exception>();
        play.Dispose();
    }
}
