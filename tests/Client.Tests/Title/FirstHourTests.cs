using VEM.Server;
using VEM.Story;
using static VEM.Tutorial.ITutorialManageModel;

namespace VEM.Tests;

/// <summary>Plays the whole tutorial as a new player who touches what the guide points at.</summary>
public sealed class FirstHourTests : IDisposable
{
    /// <summary>The buttons to tap while the guide points at nothing.</summary>
    static readonly string[] moves =
    [
        "はい",
        "trigger",
        "AttackButton",
        "Leader1",
        "Target2",
        "確定",
        "SKIP ▶▶",
        "スキップ",
        "RightArrow",
        "閉じる",
    ];

    readonly string folder = Directory.CreateTempSubdirectory("pelloran").FullName;
    readonly HashSet<string> lateBundles = [];

    static TutorialManager Guide => GameManager.Instance.TutorialManager;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Killed_after_every_step_it_goes_on_from_there_and_needs_only_its_own_download()
    {
        var reached = new List<int>();
        while (reached is not [.., (int)Progress.End_0])
        {
            using PlayHost play = Begin();
            int step = Guide.GetCurrentProgress();
            Obey(play, until: () => play.Player.Get<TutorialBook>().TutorialStep != step);
            reached.Add(play.Player.Get<TutorialBook>().TutorialStep);
        }
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 1000], reached);
        Assert.True(lateBundles.Count == 0, $"Recipes/Tutorial.json does not name {string.Join(", ", lateBundles)}");
    }

    [Fact]
    public void At_home_only_the_button_that_is_pointed_at_answers()
    {
        using PlayHost play = Begin(Progress.LoginBonus);
        Obey(play, until: () => play.Screen == Presenter.Home && play.Find<TutorialCursorView>() is not null);
        foreach (string other in (string[])["FooterGacha", "reportBtn", "homeBtns", "staminaBtn"])
            play.Tap(other);
        play.Back();
        Assert.Equal((Presenter.Home, 0), (play.Screen, PopupController.GetPopupLength()));

        Obey(play, until: () => play.Screen == Presenter.Quest);
        play.Settle();
        Assert.Equal((Presenter.Quest, false, null), (play.Screen, Guide.IsProgression(), Guide.AskedTouch));
    }

    [Fact]
    public void Who_falls_back_to_home_between_its_stops_is_led_on()
    {
        using PlayHost play = Begin(Progress.Mypage);
        play.WaitFor("gachaButtons");
        play.GoTo(Presenter.Home);
        Assert.True(play.Host.RunUntil(() => play.Screen == Presenter.Gacha), play.Describe());
    }

    /// <summary>Restarts client and server with the same world, at the point where the title screen ends.</summary>
    PlayHost Begin(Progress? step = null)
    {
        var play = new PlayHost(options: usual => usual with { Start = Start.New, WorldFile = Path.Combine(folder, "world.db") });
        if (step is not null)
            Assert.True(play.Host.Await(Guide.UpdateProgress((int)step)));
        play.ReadsScenarios = true;
        play.Host.FrameTime = 1.0 / 20;
        Catalogue.Main!.Provider = new Watcher(Catalogue.Main, lateBundles);
        GameManager.Instance.SaveManager.SetValue(SaveManager.Key.Is_PreLoad, 1);
        play.Host.Await(SceneController.OnEnd(new SceneModel(new PresenterModel(Presenter.TutorialCheck, null), null, true)));
        return play;
    }

    static void Obey(PlayHost play, Func<bool> until)
    {
        for (double deadline = Clock.RealNow + 300; !play.Host.RunUntil(until, 0.4); )
        {
            Assert.True(Clock.RealNow < deadline, $"Stuck after step {Guide.GetCurrentProgress()}. {play.Describe()}");
            if (AdventureController.View?.AdvEngine.Player.IsPlaying == true)
            {
                while (play.TurnPage()) { }
                continue;
            }
            if (Guide.AskedTouch is { } asked)
                play.Host.Tap(asked);
            else if (!play.TapAny(moves))
                play.Host.Tap(Vector2.Zero);
        }
    }

    /// <summary>Records which bundles the game needs too early, before the tutorial has downloaded them.</summary>
    sealed class Watcher(Catalogue catalogue, HashSet<string> late) : BundleProvider(catalogue.Cache, password: "")
    {
        readonly BundleProvider real = catalogue.Provider;

        public override Task<IBundleResource> Provide(BundleRequest request)
        {
            IReadOnlyList<string> labels = request.Location.Labels;
            if (Guide.GetCurrentProgress() < (int)Progress.Gacha && labels.Count > 0 && !labels.Any(label => label.StartsWith("tutorial_")))
                late.Add(request.Location.Name);
            return real.Provide(request);
        }

        public override void Release(BundleLocation location, IBundleResource? resource) => real.Release(location, resource);
    }
}
