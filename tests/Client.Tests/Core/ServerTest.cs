using VEM.Server;

namespace VEM.Tests;

/// <summary>A signed-in player before the shell, with a local server of their own. Screens are entered but not built.</summary>
public abstract class ServerTest : ClientTest
{
    readonly ClientSettings settingsBefore = ClientSettings.Current;
    readonly SceneController.IService scenesBefore = SceneController.Service;

    protected ServerTest()
    {
        Server = Task.Run(() => GameServer.Start(new ServerOptions { WorldFile = Path.Combine(Folder, "world.db") })).Result;
        ClientSettings.Current = new ClientSettings { RequestMask = Server.Masks.Request, AnswerMask = Server.Masks.Answer };
        SceneController.Service = Scenes;
        ClientContent.Start();
        Templates.Get("Prefab/GameManager")!.Instantiate(Root);
        Host.Await(TextManager.Initialize());
        Host.RunUntil(() => GameManager.Instance.IsLoaded && Scenes.CurrentPresenter is not null);
        GameManager.Instance.SetAssetVersion(1);
        SignIn();
        Scenes.CurrentPresenter = new PresenterModel(Presenter.Home, null);
    }

    protected GameServer Server { get; }
    protected EmptyScenes Scenes { get; } = new();

    void SignIn()
    {
        HttpClient.Initialize(Server.Address, "", "");
        var request = new GameTokenRequest { platform_viewer_id = 7 };
        var tokens = Host.Await(RepositoryClient.Get<GameTokenRequest, GameTokenRepository>(ApiName.GameToke, request))!;
        HttpClient.Initialize(Server.Address, tokens.result.access_token, tokens.result.game_token);
        Assert.NotNull(Host.Await(RepositoryClient.Get<RequestBase, SignupRepository>(ApiName.SignUp, new RequestBase())));
    }

    public override void Dispose()
    {
        Task.Run(async () => await Server.DisposeAsync()).Wait();
        SceneController.Service = scenesBefore;
        ClientSettings.Current = settingsBefore;
        base.Dispose();
    }

    protected sealed class EmptyScenes : SceneController.IService
    {
        public IPresenterModel? CurrentPresenter { get; set; }

        /// <summary>How often a screen was entered.</summary>
        public int Changes { get; private set; }

        public Task<bool> Setup(SceneObject root, ISceneModel firstScene) => OnEnd(firstScene);

        public async Task<bool> OnEnd(ISceneModel nextScene)
        {
            await Clock.NextFrame();
            Changes++;
            CurrentPresenter = nextScene.Next;
            return true;
        }

        public IHistoryModel? GetLastHistory() => null;

        public void RemoveLastHistory() { }

        public void HistoryClear() { }

        public bool CanOpen(Presenter screen) => true;
    }
}
