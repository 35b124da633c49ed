using VEM.Automation;
using VEM.Core;
using VEM.Engine;
using VEM.Loading;
using VEM.Main;
using VEM.Network;
using VEM.Network.Domain;
using VEM.Popup;
using VEM.SceneManagement;
using VEM.Server;

namespace VEM.Harness;

/// <summary>
/// Plays the whole client without a window, on a virtual clock, with the current content and a game server in the same process. It taps
/// where a player would, and reads what a player sees.
/// </summary>
public sealed partial class PlayHost : IDisposable
{
    readonly ClientRun run = new();
    readonly Robot robot;

    /// <param name="fromStart">
    /// Whether the client begins at its first screen, as for a player. Otherwise the player is already signed in, and <see cref="GoTo"/>
    /// opens a screen.
    /// </param>
    /// <param name="options">Changes the usual options, for example <c>usual => usual with { Start = Start.New }</c>.</param>
    public PlayHost(bool fromStart = false, Func<ServerOptions, ServerOptions>? options = null)
    {
        Time = new PlayTime(Host.Loop);
        robot = new Robot(Host.Loop)
        {
            Rest = 0.3,
            // Don't wait: if something can't be touched immediately, this is a fault.
            TouchTimeout = 0,
            RoadTimeout = 30,
        };
        var usual = new ServerOptions
        {
            WorldFile = Path.Combine(run.Folder, "world.db"),
            Start = Start.Seasoned,
            Time = Time,
            Seed = 1,
        };
        Server = Task.Run(() => GameServer.Start(options?.Invoke(usual) ?? usual)).Result;
        ClientSettings.Current = new ClientSettings
        {
            BaseUrl = Server.Address,
            RequestMask = Server.Masks.Request,
            AnswerMask = Server.Masks.Answer,
            ContentAddress = Server.ContentAddress,
        };
        if (!fromStart)
            Templates.Read("Prefab/Presenter/PreStart", """<Group anchor="Stretch"/>""");
        ClientContent.Start();
        Host.Loop.Stage.Root.Add(new ImpatientReader(this));
        if (!fromStart)
            SignIn();
    }

    public VirtualHost Host => run.Host;
    public GameServer Server { get; }
    public PlayTime Time { get; }

    /// <summary>The errors that nothing has handled, and the crashes of the server. They fail the test at its end.</summary>
    public IEnumerable<Exception> Faults => Host.Faults.Concat(Server.Faults);

    void SignIn()
    {
        Until(() => SceneController.CurrentPresenter is not null, "the first screen");
        Templates.Get("Prefab/GameManager")!.Instantiate(Host.Loop.Stage.Root);
        Host.Await(TextManager.Initialize());
        Until(() => GameManager.Instance.IsLoaded, "the managers");
        GameManager.Instance.SetRating(GameRatingType.general);
        GameManager.Instance.SetAssetVersion(1);
        HttpClient.Initialize(Server.Address, "", "");
        var request = new GameTokenRequest { platform_viewer_id = 7 };
        var tokens = Host.Await(RepositoryClient.Get<GameTokenRequest, GameTokenRepository>(ApiName.GameToke, request))!.result;
        HttpClient.SetToken(tokens.access_token, tokens.game_token);
        GameManager.Instance.SetGameToken(tokens.game_token);
        Host.Await(RepositoryClient.Get<RequestBase, SignupRepository>(ApiName.SignUp, new RequestBase()));
        GameManager.Instance.TutorialManager.InjectProgress(Player.Get<TutorialBook>().TutorialStep);
        Host.Await(LoadingController.Hide());
        // Mark the player's first visit of today as over, so that no start-up popups open.
        Arrange(call => Player.Get<GreetingBook>().Daily.Add(call.Today));
    }

    /// <summary>Does something for the player on the server, as a request would, and saves the result.</summary>
    public void Arrange(Action<Call> work) => Server.Arrange(Player, work);

    /// <inheritdoc cref="Arrange(Action{Call})"/>
    public T Arrange<T>(Func<Call, T> work) => Server.Arrange(Player, work);

    /// <summary>Makes the server refuse the calls of one endpoint from now on. <c>Server.Interfere = null</c> ends it.</summary>
    public void Refuse(ApiName endpoint, string message, int code = Refusal.NoticeOnly) =>
        Server.Interfere = name =>
            name == endpoint ? new Interference { Envelope = answer => (answer.code, answer.error_msg) = (code, message) } : null;

    /// <summary>
    /// Checks from now on that the screen shows everything that the player receives. <see cref="GainWatch.TakeUntold"/> returns what was
    /// not shown.
    /// </summary>
    public GainWatch WatchGains()
    {
        var watch = new GainWatch(this);
        Host.Loop.Stage.Root.Add(watch);
        return watch;
    }

    /// <summary>
    /// Adds a test's own templates, which the client then finds by their keys, such as <c>Assets/Prefabs/Presenter/Home.prefab</c>.
    /// </summary>
    public void Add(IReadOnlyDictionary<string, string> templates) => SourceContent.Add(run.Folder, templates);

    /// <summary>The player's account on the server.</summary>
    public Player Player => Server.World.Accounts.All.First();

    public Presenter Screen => SceneController.CurrentPresenter?.Presenter ?? Presenter.PreStart;

    /// <inheritdoc cref="Robot.Open"/>
    public void GoTo(Presenter screen, IPresenterElementsModel? elements = null, Presenter? from = null) =>
        Play(robot => robot.Open(screen, elements, from));

    /// <inheritdoc cref="Robot.OpenEvent"/>
    public void OpenEvent(int quest) => Play(robot => robot.OpenEvent(quest));

    /// <inheritdoc cref="Robot.IsBusy"/>
    public bool IsBusy => robot.IsBusy;

    /// <inheritdoc cref="Robot.Settle"/>
    public void Settle() => Play(robot => robot.Settle());

    void Play(Func<Robot, Task> move)
    {
        try
        {
            Host.Play(() => move(robot));
        }
        catch (TimeoutException error)
        {
            throw new TimeoutException($"{error.Message} {Describe()}", Faults.FirstOrDefault());
        }
    }

    void Until(Func<bool> test, string what) => Play(_ => Robot.Until(test, seconds: 30, () => $"Waited in vain for {what}."));

    public void Dispose()
    {
        Task.Run(async () => await Server.DisposeAsync()).Wait();
        run.End(Server.Faults);
    }
}
