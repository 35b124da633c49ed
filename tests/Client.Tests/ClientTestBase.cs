// The client's services are static, so the tests of a process run one after another; ./test starts several processes.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework("VEM.Tests.SharedTests", "Client.Tests")]
[assembly: TestCollectionOrderer("VEM.Tests.WalksFirst", "Client.Tests")]

namespace VEM.Tests;

/// <summary>
/// A test with the client's templates on an empty stage and a virtual clock. It fails if there was an error that nothing has handled.
/// </summary>
public abstract class ClientTestBase : IDisposable
{
    readonly ClientRun run = new();

    /// <summary>A new folder for this test's files and the player's settings.</summary>
    protected string Folder => run.Folder;

    protected VirtualHost Host => run.Host;
    protected SceneObject Root => Host.Loop.Stage.Root;

    public virtual void Dispose()
    {
        run.Dispose();
        GC.SuppressFinalize(this);
    }
}
