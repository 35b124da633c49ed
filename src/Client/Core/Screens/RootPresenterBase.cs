namespace VEM.SceneManagement;

/// <summary>
/// The presenter that a screen's scope starts. With it go the remembered answers of the server, so that the next screen
/// fetches its own.
/// </summary>
public abstract class RootPresenterBase(IModel? model, IView? view) : PresenterBase(model, view)
{
    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        RepositoryClient.Clear();
    }
}
