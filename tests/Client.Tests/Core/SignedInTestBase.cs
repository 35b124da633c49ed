using VEM.Server;

namespace VEM.Tests;

/// <summary>A test with a signed-in player. Screen changes are only recorded: no screen is built.</summary>
public abstract class SignedInTestBase : IDisposable
{
    protected SignedInTestBase() => SceneController.Service = Scenes;

    protected PlayHost Play { get; } = new();
    protected VirtualHost Host => Play.Host;
    protected GameServer Server => Play.Server;
    protected SceneObject Root => Host.Loop.Stage.Root;
    protected EmptyScenes Scenes { get; } = new();

    public virtual void Dispose()
    {
        Play.Dispose();
        GC.SuppressFinalize(this);
    }

    protected sealed class EmptyScenes : SceneController.IService
    {
        public IPresenterModel? CurrentPresenter { get; private set; } = new PresenterModel(Presenter.Home, null);

        /// <summary>The number of screen changes so far.</summary>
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
    }
}
