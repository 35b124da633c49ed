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
using VEM.Title;
using VEM.Widgets;
using static VEM.Engine.StageSearch;
using Stage = VEM.Engine.Stage;

namespace VEM.Automation;

/// <summary>
/// Plays as a player does: it finds a thing, touches it, and lets the screen come to rest. Its time is the game's, so it plays in a
/// window as well as in a test, whose clock moves only when told.
/// </summary>
public sealed partial class Robot(GameLoop loop)
{
    /// <summary>Seconds after which a touch has shown its effect, and a popup takes an answer.</summary>
    const double Moment = 0.5;

    const double HoldSeconds = 1;

    /// <summary>An event's guide follows its picture after so many seconds.</summary>
    const double PopupGap = 1.5;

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
        Entrance,
        NextPage,
        "閉じる",
        "ホーム",
    ];

    /// <summary>A guide ignores the back key until its last page is turned.</summary>
    const string NextPage = "RightArrow";

    /// <summary>A new character's entrance lies over everything until it is tapped.</summary>
    const string Entrance = "Trigger";

    /// <summary>Seconds for which a screen is let alone when it has come to rest: in a window the last frames may be late.</summary>
    public double Rest { get; init; } = 0.4;

    /// <summary>Seconds after which a thing counts as not coming: at once, and at the end of a road with a download on it.</summary>
    public double Patience { get; init; } = 15;
    public double RoadPatience { get; init; } = 120;

    public static bool IsCovered => LoadingController.MustPlayerWait;

    /// <summary>Whether something loads, covers the screen or is on its way to it.</summary>
    public bool IsBusy => IsCovered || PopupController.IsOpeningPopup || loop.Context.HasOutsideWork;

    static Presenter? Screen => SceneController.CurrentPresenter?.Presenter;
    static TutorialManager? Tutorial => GameManager.Existing?.TutorialManager;
    static Vector2? AskedTouch => IsCovered ? null : Tutorial?.AskedTouch;
    Stage Stage => loop.Stage;

    public Task WaitFor(string nameOrText) =>
        Until(() => !IsCovered && Stage.Named(nameOrText).Any(), RoadPatience, () => $"\"{nameOrText}\" does not come.");

    /// <param name="near">Of several with the same name or text, the one nearest to this: a button of a row, by the row's text.</param>
    public async Task Touch(string nameOrText, string? near = null, bool holds = false)
    {
        SceneObject? found = null;
        await Until(() => (found = Reachable(nameOrText, near)) is not null, Patience, () => WhyNot(nameOrText));
        await Touch(MiddleOf(found!), holds);
    }

    public async Task Touch(Vector2 place, bool holds = false)
    {
        await loop.Input.Press(place, holds ? HoldSeconds : 0);
        await Settle();
    }

    /// <summary>Taps the first of these that can be pressed, and waits for nothing.</summary>
    /// <returns>False when there is none.</returns>
    public async Task<bool> TapAny(params string[] names)
    {
        SceneObject? found = names
            .Select(name => Reachable(name))
            .FirstOrDefault(found => found is not null && found.Get<VEMButton>() is not { interactable: false });
        if (found is not null)
            await loop.Input.Press(MiddleOf(found));
        return found is not null;
    }

    /// <summary>Waits until the goal can be touched, and meanwhile taps the others whenever it can.</summary>
    public async Task Reach(string goal, string[] others, bool taps = false)
    {
        await Repeat(() => TapAny(others), until: () => Reachable(goal) is not null);
        if (taps)
            await loop.Input.Press(MiddleOf(Reachable(goal)!));
    }

    /// <summary>As <see cref="Reach"/>, but what the tutorial's guide asks for comes first.</summary>
    /// <param name="look">Is awaited before each touch that she has asked for.</param>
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
        loop.Input.ReportBack();
        return Settle();
    }

    /// <summary>Closes popups until no further one comes.</summary>
    public async Task ClosePopups()
    {
        do
        {
            await Repeat(ClosePopup, until: () => !IsBusy && PopupController.GetPopupLength() == 0);
            await Pause(PopupGap);
        } while (IsBusy || PopupController.GetPopupLength() > 0);
    }

    /// <summary>Takes the road from the first picture to a home screen with nothing over it.</summary>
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

    /// <summary>Goes straight to a screen.</summary>
    /// <param name="from">The screen that its way back leads to.</param>
    public async Task Open(Presenter screen, IPresenterElementsModel? elements = null, Presenter? from = Presenter.Home)
    {
        HistoryModel? history = from is { } before ? new HistoryModel(before, null) : null;
        // The screen takes the cover away when it stands, as on every way to it.
        await LoadingController.Show(new LoadingModel(LoadingType.Simple));
        if (!await SceneController.OnEnd(new SceneModel(new PresenterModel(screen, elements), history, isRelease: true)))
            throw new InvalidOperationException($"There is no screen {screen}.");
        await Settle();
    }

    /// <summary>Goes to an event's top as a link does. Its id is its kind and two more digits.</summary>
    public Task OpenEvent(int quest) => Open(Presenter.Quest, ((QuestEventType)(quest / 100)).WayInto(quest));

    /// <summary>Begins a practice battle of the first team against an encounter.</summary>
    /// <param name="level">Without it, that of the team's first character.</param>
    /// <param name="adjust">Changes the set-up before it is played.</param>
    public Task Fight(GameServer server, string encounter, int? level = null, Action<BattleStartResultEntity>? adjust = null)
    {
        BattleStartResultEntity setUp = server.Arrange(server.World.Accounts.All.First(), call => call.Spar(encounter, level));
        adjust?.Invoke(setUp);
        return Open(Presenter.Battle, new BattlePresenterElementsModel(setUp) { IsMockBattle = true });
    }

    /// <summary>Waits until nothing loads, nothing covers the screen and no popup is on its way.</summary>
    public async Task Settle()
    {
        // What a touch begins may take a moment to cover the screen.
        await Pause(Moment);
        await Until(() => !IsBusy, RoadPatience, () => "The screen stays covered.");
        await Pause(Rest);
    }

    async Task ClosePopup()
    {
        if (await TapAny(Entrance))
            return;
        // While the game is merely busy, or the last popup is closing, the key would leave the screen and the touch turn its pages.
        if (PopupController.GetPopupLength() == 0 || Stage.Root.GetAllInChildren<PopupViewBase>().All(popup => popup.IsHide))
            return;
        loop.Input.ReportBack();
        await TapAny(NextPage);
    }

    Task Repeat(Func<Task> step, Func<bool> until) =>
        Until(until, RoadPatience, () => "It does not come, or something lies over it.", step);

    /// <param name="step">Is done over and over meanwhile.</param>
    public static async Task Until(Func<bool> test, double seconds, Func<string> complaint, Func<Task>? step = null)
    {
        for (double end = Clock.RealNow + seconds; !test(); await Pause(step is null ? 0 : Moment))
        {
            if (Clock.RealNow >= end)
                throw new TimeoutException(complaint());
            await (step?.Invoke() ?? Task.CompletedTask);
        }
    }

    static Task Pause(double seconds) => Clock.DelayReal(TimeSpan.FromSeconds(seconds));
}
