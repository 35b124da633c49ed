// The client's services are there once in a process, so its tests run one after the other.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace VEM.Tests;

/// <summary>A test with the client's templates on an empty stage and a virtual clock. Errors that reach nobody fail it.</summary>
public abstract class ClientTest : IDisposable
{
    protected ClientTest()
    {
        Host = new VirtualHost();
        SourceContent.Open();
        PreferenceStore.Main = new PreferenceStore(Path.Combine(Folder, "settings.json"));
        PopupController.Service = new PopupService();
        HttpClient.Service = new WebService();
        RepositoryClient.Service = new RepositoryService();
    }

    /// <summary>For the files of this test; the player's settings are in it too, and new.</summary>
    protected string Folder { get; } = Directory.CreateTempSubdirectory("pelloran").FullName;

    protected VirtualHost Host { get; }
    protected SceneObject Root => Host.Loop.Stage.Root;

    public virtual void Dispose()
    {
        Host.Dispose();
        Directory.Delete(Folder, true);
        Assert.Empty(Host.Faults);
        GC.SuppressFinalize(this);
    }
}
