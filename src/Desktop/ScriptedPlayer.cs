using System.Numerics;
using VEM.Core;
using VEM.Engine;
using VEM.Loading;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Title;
using static VEM.Engine.StageSearch;

namespace VEM.Desktop;

/// <summary>A script's eyes and hand: it waits until it can touch a thing, touches it, and lets the screen come to rest.</summary>
sealed class ScriptedPlayer(GameLoop loop)
{
    /// <summary>Seconds after which a touch has shown its effect.</summary>
    const double Moment = 0.4;

    const double HoldSeconds = 1;

    /// <summary>Seconds after which a thing counts as not coming: at once, and at the end of a road with a download on it.</summary>
    const double Patience = 15;
    const double RoadPatience = 120;

    /// <summary>What leads on from the title's questions, a new player's draw, the login bonus and the guides.</summary>
    static readonly string[] towardsHome =
    [
        "同意する",
        "決定",
        "はい",
        "スキップ",
        "TapStart",
        "確定",
        "skipButton",
        "Trigger",
        NextPage,
        "閉じる",
        "ホーム",
    ];

    /// <summary>A guide ignores the back key until its last page is turned.</summary>
    const string NextPage = "RightArrow";

    public static bool IsCovered => LoadingController.MustPlayerWait;

    static Presenter? Screen => SceneController.CurrentPresenter?.Presenter;
    static TutorialManager? Tutorial => GameManager.Existing?.TutorialManager;
    static Vector2? AskedTouch => IsCovered ? null : Tutorial?.AskedTouch;
    bool IsBusy => IsCovered || PopupController.IsOpeningPopup || loop.Context.HasOutsideWork;

    public Task WaitFor(string nameOrText) => Until(() => !IsCovered && loop.Stage.Named(nameOrText).Any(), RoadPatience);

    public async Task Touch(string nameOrText, bool holds)
    {
        await Until(() => Find(nameOrText) is not null, Patience);
        await Touch(Find(nameOrText)!.Value, holds);
    }

    public async Task Touch(Vector2 place, bool holds)
    {
        await Press(place, holds ? HoldSeconds : 0);
        await Settle();
    }

    /// <summary>Waits until the goal can be touched, and meanwhile taps the others whenever it can.</summary>
    public async Task Reach(string goal, string[] others, bool taps)
    {
        await Repeat(() => TapAny(others), until: () => Find(goal) is not null);
        if (taps)
            await Press(Find(goal)!.Value);
    }

    /// <summary>As <see cref="Reach"/>, but what the tutorial's guide asks for comes first.</summary>
    /// <param name="look">Is awaited before each touch that she has asked for.</param>
    public Task Obey(string goal, string[] others, Func<Task> look)
    {
        return Repeat(Step, until: () => Find(goal) is not null);

        async Task Step()
        {
            if (AskedTouch is not null)
                await look();
            await (AskedTouch is { } place ? Press(place) : TapAny(others));
        }
    }

    public async Task Drag(Vector2 from, Vector2 to)
    {
        const int Steps = 10;
        loop.Input.Report(0, TouchPhase.Down, from);
        for (int i = 1; i <= Steps; i++)
        {
            await Clock.NextFrame();
            loop.Input.Report(0, TouchPhase.Move, Vector2.Lerp(from, to, i / (float)Steps));
        }
        loop.Input.Report(0, TouchPhase.Up, to);
        await Settle();
    }

    public Task Back()
    {
        loop.Input.ReportBack();
        return Settle();
    }

    /// <summary>Closes popups until no further one comes.</summary>
    public async Task ClosePopups()
    {
        do
        {
            await Repeat(ClosePopup, until: () => !IsBusy && PopupController.GetPopupLength() == 0);
            await Pause(2 * Moment);
        } while (IsBusy || PopupController.GetPopupLength() > 0);
    }

    /// <summary>Takes the road from the first picture to a home screen with nothing over it.</summary>
    public async Task GoHome()
    {
        await Repeat(
            () =>
                AskedTouch is { } place
                    ? Press(place)
                    : TapAny(towardsHome, otherwise: Screen == Presenter.LoginBonus ? Vector2.Zero : null),
            () => Screen == Presenter.Home && !IsCovered && !Tutorial!.IsProgression()
        );
        await Settle();
        await ClosePopups();
    }

    /// <summary>Goes straight to a screen, whose way back leads home.</summary>
    public async Task Open(Presenter screen, IPresenterElementsModel? elements = null)
    {
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        await SceneController.OnEnd(
            new SceneModel(new PresenterModel(screen, elements), new HistoryModel(Presenter.Home, null), isRelease: true)
        );
        await Settle();
    }

    /// <summary>What can be touched now, by text and by name.</summary>
    public string Describe()
    {
        SceneObject[] reached = [.. loop.Stage.Visible().Where(loop.Stage.TakesTouch)];
        IEnumerable<string> texts = reached.Select(TextOf).OfType<string>().Where(text => text.Length > 0);
        IEnumerable<string> names = reached.Where(scene => scene.Get<IPointerClick>() is not null).Select(scene => scene.Name);
        return $"On {Screen}, texts: {Counted(texts)}\nnames: {Counted(names)}";

        static string Counted(IEnumerable<string> all) =>
            string.Join(
                " | ",
                all.CountBy(each => each.ReplaceLineEndings(" ")).Select(each => each.Value > 1 ? $"{each.Key}#1-{each.Value}" : each.Key)
            );
    }

    /// <summary>The topmost that takes touches; <c>Row#3</c> is the third of them as one reads, from the upper left.</summary>
    Vector2? Find(string nameOrText)
    {
        if (IsCovered)
            return null;
        IEnumerable<Vector2?> Places(string name) =>
            loop.Stage.Named(name).Where(loop.Stage.TakesTouch).Select(scene => (Vector2?)MiddleOf(scene));
        return nameOrText.Split('#') is [var shared, var number] && int.TryParse(number, out int place)
            ? Places(shared).OrderBy(middle => (-MathF.Round(middle!.Value.Y), middle.Value.X)).ElementAtOrDefault(place - 1)
            : Places(nameOrText).LastOrDefault();
    }

    Task ClosePopup()
    {
        // While the game is merely busy, or the last popup is closing, the key would leave the screen and the touch turn its pages.
        if (PopupController.GetPopupLength() == 0 || loop.Stage.Root.GetAllInChildren<PopupViewBase>().All(popup => popup.IsHide))
            return Task.CompletedTask;
        loop.Input.ReportBack();
        return TapAny([NextPage]);
    }

    Task TapAny(string[] names, Vector2? otherwise = null) =>
        (names.Select(Find).FirstOrDefault(found => found is not null) ?? otherwise) is { } place ? Press(place) : Task.CompletedTask;

    async Task Press(Vector2 place, double seconds = 0)
    {
        loop.Input.Report(0, TouchPhase.Down, place);
        await Pause(seconds);
        loop.Input.Report(0, TouchPhase.Up, place);
    }

    async Task Settle()
    {
        await Pause(Moment);
        await Until(() => !IsBusy, RoadPatience);
        await Pause(Moment);
    }

    static async Task Repeat(Func<Task> step, Func<bool> until)
    {
        for (double end = Clock.RealNow + RoadPatience; !until(); await Pause(Moment))
        {
            GiveUpAt(end);
            await step();
        }
    }

    static async Task Until(Func<bool> test, double seconds)
    {
        for (double end = Clock.RealNow + seconds; !test(); await Clock.NextFrame())
            GiveUpAt(end);
    }

    static void GiveUpAt(double end)
    {
        if (Clock.RealNow > end)
            throw new TimeoutException("It does not come, or something lies over it.");
    }

    static Task Pause(double seconds) => Clock.DelayReal(TimeSpan.FromSeconds(seconds));
}
