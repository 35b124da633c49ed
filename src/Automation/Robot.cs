using System.Numerics;
using VEM.Battle;
using VEM.Core;
using VEM.Engine;
using VEM.Events;
using VEM.Loading;
using VEM.Network.Domain;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Server;
using VEM.Tutorial;
using VEM.Widgets;
using static VEM.Engine.StageSearch;
using Stage = VEM.Engine.Stage;

namespace VEM.Automation;

/// <summary>
/// Plays like a player: it finds something on the screen, touches it, and waits until the screen is still. It uses the game's time, so it
/// works in a window as well as in a test, whose clock only moves when the test moves it.
/// </summary>
public sealed partial class Robot(GameLoop loop)
{
    /// <summary>The number of seconds until a touch has had its effect, and until a popup accepts input.</summary>
    const double Moment = 0.5;

    /// <summary>The number of seconds between repeated touches. Questions ignore a player who touches one place more often.</summary>
    const double CalmPause = 0.7;

    const double HoldSeconds = 1;

    /// <summary>The number of seconds between an event's picture and its guide.</summary>
    const double PopupGap = 1.5;

    /// <summary>The buttons that lead on from the title's questions, a new player's draw, the login bonus and the guides.</summary>
    static readonly string[] towardsHome =
    [
        "同意する",
        "決定",
        "はい",
        "スキップ",
        "TapStart",
        "確定",
        "skipButton",
        Entrance,
        NextPage,
        "閉じる",
        "ホーム",
    ];

    /// <summary>The button for a guide's next page. A guide's close button only works when every page has been seen.</summary>
    const string NextPage = "RightArrow";

    /// <summary>The area to tap at a new character's entrance, which covers everything until then.</summary>
    const string Entrance = "Trigger";

    /// <summary>The number of seconds to wait after the screen is still, because the last frames can be late in a window.</summary>
    public double Rest { get; init; } = 0.4;

    /// <summary>
    /// The number of seconds after which something counts as missing. <see cref="RoadTimeout"/> is for longer ways, which can include a
    /// download.
    /// </summary>
    public double TouchTimeout { get; init; } = 15;
    public double RoadTimeout { get; init; } = 120;

    public static bool IsCovered => LoadingController.MustPlayerWait;

    /// <summary>Whether something is loading, or covers the screen, or will do so in a moment.</summary>
    public bool IsBusy => IsCovered || PopupController.IsOpeningPopup || loop.Context.HasOutsideWork;

    static Presenter? Screen => SceneController.CurrentPresenter?.Presenter;
    static TutorialManager? Tutorial => GameManager.Existing?.TutorialManager;
    static Vector2? AskedTouch => IsCovered ? null : Tutorial?.AskedTouch;
    Stage Stage => loop.Stage;

    public Task WaitFor(string nameOrText) =>
        Until(() => !IsCovered && Stage.Named(nameOrText).Any(), RoadTimeout, () => $"\"{nameOrText}\" does not come.");

    /// <param name="near">
    /// If several objects have the name or text, the one nearest to this text is touched. For example, this finds a row's button by the
    /// row's text.
    /// </param>
    public async Task Touch(string nameOrText, string? near = null, bool holds = false)
    {
        SceneObject? found = null;
        await Until(() => (found = Reachable(nameOrText, near)) is not null, TouchTimeout, () => WhyNot(nameOrText));
        await Touch(MiddleOf(found!), holds);
    }

    public async Task Touch(Vector2 place, bool holds = false)
    {
        await loop.Input.Press(place, holds ? HoldSeconds : 0);
        await Settle();
    }

    /// <summary>Taps the first of these that can be pressed. It doesn't wait for the result.</summary>
    /// <returns>False if none of them can be pressed.</returns>
    public async Task<bool> TapAny(params string[] names)
    {
        SceneObject? found = names
            .Select(name => Reachable(name))
            .FirstOrDefault(found => found is not null && found.Get<VEMButton>() is not { interactable: false });
        if (found is not null)
            await loop.Input.Press(MiddleOf(found));
        return found is not null;
    }

    /// <summary>Taps the other objects, as soon as each can be touched, until the goal can be touched.</summary>
    public async Task Reach(string goal, string[] others, bool taps = false)
    {
        await Repeat(() => TapAny(others), until: () => Reachable(goal) is not null);
        if (taps)
            await loop.Input.Press(MiddleOf(Reachable(goal)!));
    }

    /// <summary>Like <see cref="Reach"/>, but first does what the tutorial's guide asks for.</summary>
    /// <param name="look">Called before each touch that the guide has asked for.</param>
    public Task Obey(string goal, string[] others, Func<Task> look)
    {
        return Repeat(Step, until: () => Reachable(goal) is not null);

        async Task Step()
        {
            if (AskedTouch is not null)
                await look();
            await (AskedTouch is { } place ? loop.Input.Press(place) : TapAny(others));
        }
    }

    public async Task Drag(Vector2 from, Vector2 to)
    {
        await loop.Input.Drag(from, to);
        await Settle();
    }

    public Task Back()
    {
        loop.Input.ReportBackKey();
        return Settle();
    }

    /// <summary>Closes popups until no more open.</summary>
    public async Task ClosePopups()
    {
        do
        {
            await Repeat(ClosePopup, until: () => !IsBusy && PopupController.GetPopupLength() == 0);
            await Pause(PopupGap);
        } while (IsBusy || PopupController.GetPopupLength() > 0);
    }

    /// <summary>Plays from the first picture to the home screen, and closes the popups there.</summary>
    public async Task GoHome()
    {
        await Repeat(Step, until: () => Screen == Presenter.Home && !IsCovered && !Tutorial!.IsProgression());
        await Settle();
        await ClosePopups();

        async Task Step()
        {
            if (AskedTouch is { } place)
                await loop.Input.Press(place);
            else if (!await TapAny(towardsHome) && Screen == Presenter.LoginBonus)
                await loop.Input.Press(Vector2.Zero);
        }
    }

    /// <summary>Opens a screen directly.</summary>
    /// <param name="from">The screen to which the back button leads.</param>
    public async Task Open(Presenter screen, IPresenterElementsModel? elements = null, Presenter? from = Presenter.Home)
    {
        HistoryModel? history = from is { } before ? new HistoryModel(before, null) : null;
        // Cover the screen first, as on every way to a screen. The new screen removes the cover when it is ready.
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        if (!await SceneController.OnEnd(new SceneModel(new PresenterModel(screen, elements), history, isRelease: true)))
            throw new InvalidOperationException($"There is no screen {screen}.");
        await Settle();
    }

    /// <summary>Opens an event's top, as a link does. The event's id consists of its kind and two more digits.</summary>
    public Task OpenEvent(int quest) => Open(Presenter.Quest, ((QuestEventType)(quest / 100)).WayInto(quest));

    /// <summary>Starts a practice battle of the first team against an encounter.</summary>
    /// <param name="level">The level of the encounter; null for that of the team's first character.</param>
    /// <param name="adjust">Changes the battle's setup before it starts.</param>
    public Task Fight(GameServer server, string encounter, int? level = null, Action<BattleStartResultEntity>? adjust = null)
    {
        BattleStartResultEntity setUp = server.Arrange(server.World.Accounts.All.First(), call => call.Spar(encounter, level));
        adjust?.Invoke(setUp);
        return Open(Presenter.Battle, new BattlePresenterElementsModel(setUp) { IsMockBattle = true });
    }

    /// <summary>Waits until nothing is loading, nothing covers the screen, and no popup is opening.</summary>
    public async Task Settle()
    {
        // Wait first: it can take a moment until the effect of a touch covers the screen.
        await Pause(Moment);
        await Until(() => !IsBusy, RoadTimeout, () => "The screen stays covered.");
        await Pause(Rest);
    }

    async Task ClosePopup()
    {
        if (await TapAny(Entrance))
            return;
        // Do nothing if the game is only busy, or if the last popup is already closing. The back key would leave the screen, and the tap
        // would turn the screen's pages.
        if (PopupController.GetPopupLength() == 0 || Stage.Root.GetAllInChildren<PopupViewBase>().All(popup => popup.IsHide))
            return;
        loop.Input.ReportBackKey();
        await TapAny(NextPage);
    }

    Task Repeat(Func<Task> step, Func<bool> until) => Until(until, RoadTimeout, () => "It does not come, or something lies over it.", step);

    /// <param name="step">Called again and again while waiting.</param>
    public static async Task Until(Func<bool> test, double seconds, Func<string> complaint, Func<Task>? step = null)
    {
        for (double end = Clock.RealNow + seconds; !test(); await Pause(step is null ? 0 : CalmPause))
        {
            if (Clock.RealNow >= end)
                throw new TimeoutException(complaint());
            await (step?.Invoke() ?? Task.CompletedTask);
        }
    }

    static Task Pause(double seconds) => Clock.DelayReal(TimeSpan.FromSeconds(seconds));
}
