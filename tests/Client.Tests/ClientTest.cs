// The client's services are there once in a process, so its tests run one after the other; ./test starts several processes.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework("VEM.Tests.SharedTests", "Client.Tests")]
[assembly: TestCollectionOrderer("VEM.Tests.WalksFirst", "Client.Tests")]

namespace VEM.Tests;

/// <summary>A test with the client's templates on an empty stage and a virtual clock. Errors that reach nobody fail it.</summary>
public abstract class ClientTest : IDisposable
{
    readonly ClientRun run = new();

    /// <summary>For the files of this test; the player's settings are in it too, and new.</summary>
    protected string Folder => run.Folder;

    protected VirtualHost Host => run.Host;
    protected SceneObject Root => Host.Loop.Stage.Root;

    public virtual void Dispose()
    {
        run.Dispose();
        GC.SuppressFinalize(this);
    }
}
