namespace VEM.Tests;

/// <summary>
/// Players with different hands take a road through the game, and always tap in the same place. None may be kept waiting on a screen that takes
/// a calm tap. And none may start, buy or answer something, or lose something from sight, before she can have read it.
/// </summary>
public abstract class HandTestBase : SortieSceneTestBase
{
    /// <summary>The longest time in seconds for which a screen may leave taps without an answer.</summary>
    const double LongestSilence = 2;

    /// <summary>The longest time in seconds for which the texts of a film stay the same.</summary>
    const double LongestFilm = 15;

    /// <summary>How many seconds she stays at the end of a road.</summary>
    const double SecondsAtEnd = 4;

    /// <summary>The seconds after each tap. They repeat. A player who looks stops tapping where her road ends.</summary>
    static readonly Dictionary<string, (double[] Pauses, bool Looks)> hands = new()
    {
        ["calm"] = ([1.5], true),
        ["double"] = ([0.12, 1.38], true),
        ["steady"] = ([0.5], false),
        ["quick"] = ([0.35], false),
        ["hasty"] = ([0.25], false),
    };

    /// <summary>How many seconds each text has been visible.</summary>
    readonly Dictionary<string, double> visible = [];

    protected HandTestBase()
    {
        foreach (SubTutorialSceneType guide in Enum.GetValues<SubTutorialSceneType>())
            GameManager.Instance.SetSubTutorialFlgs(guide, true);
        GameManager.Instance.SaveManager.SetBattleSpeed(3);
        GameManager.Instance.SaveManager.SetBattleAuto(true);
        play.Host.FrameTime = 1.0 / 30;
    }

    public static TheoryData<string> Hands => [.. hands.Keys];

    /// <summary>The hands of impatient players, for roads that other tests take calmly.</summary>
    public static TheoryData<string> QuickHands => [.. hands.Keys.Where(hand => hand != "calm")];

    protected static int Popups => PopupController.GetPopupLength();

    /// <summary>Taps in one place until the road's end, and goes on there if she doesn't look.</summary>
    /// <param name="isThere">Returns whether her road is at its end. Her taps must not lead on from there.</param>
    protected void Go(string hand, Vector2 place, Func<bool> isThere)
    {
        (double[] pauses, bool looks) = hands[hand];
        double silence = 0;
        double start = Clock.RealNow;
        for (int taps = 0; !isThere(); taps++)
        {
            Assert.True(Clock.RealNow - start < 300, $"She never arrives. {play.Describe()}");
            string seen = Seen();
            double pause = pauses[taps % pauses.Length];
            Tap(place, pause);
            silence = play.IsBusy || Seen() != seen ? 0 : silence + pause;
            if (silence <= LongestSilence || looks)
                continue;
            silence = 0;
            // A film or an animation goes on by itself.
            seen = Seen();
            if (play.Host.RunUntil(() => Seen() != seen, LongestFilm))
                continue;
            Tap(place, 0.5);
            Assert.True(seen == Seen(), $"Only a calm tap goes on, after {Clock.RealNow - start:0.0} seconds, from: {seen}\nto: {Seen()}");
        }
        for (double end = Clock.RealNow + SecondsAtEnd; Clock.RealNow < end; )
        {
            if (looks)
                play.Host.Run(1);
            else
                Tap(place, pauses[0]);
            Assert.True(isThere(), $"{Clock.RealNow - end + SecondsAtEnd:0.0} seconds later: {play.Describe()}");
        }
    }

    /// <summary>Goes on tapping in one place until a window that opens by itself has closed again.</summary>
    /// <returns>How many seconds it was open.</returns>
    protected double SecondsUnderTaps(Vector2 place, double pause)
    {
        double opened = 0;
        TapUntil(HasClosed, place, pause);
        return Clock.RealNow - opened;

        bool HasClosed()
        {
            if (opened == 0 && Popups > 0 && !PopupController.IsOpeningPopup)
                opened = Clock.RealNow;
            return opened > 0 && Popups == 0;
        }
    }

    protected void TapUntil(Func<bool> test, Vector2 place, double pause)
    {
        double end = Clock.RealNow + 30;
        do
        {
            Assert.True(Clock.RealNow < end, play.Describe());
            play.Host.Loop.Input.Press(place).Forget();
        } while (!play.Host.RunUntil(test, pause));
    }

    protected bool HasSeen(string text) => visible.ContainsKey(text);

    /// <summary>Fails if a text was gone before the player can have read it.</summary>
    protected void AssertRead(string text, double least = 1)
    {
        double seconds = visible.GetValueOrDefault(text);
        Assert.True(seconds >= least, $"Visible for {seconds:0.0} seconds: {text}");
    }

    string Seen() => string.Join('\n', play.Texts);

    void Tap(Vector2 place, double pause)
    {
        play.Host.Loop.Input.Press(place).Forget();
        play.Host.Run(pause);
        foreach (string text in play.Texts.Distinct())
            visible[text] = visible.GetValueOrDefault(text) + pause;
    }
}
