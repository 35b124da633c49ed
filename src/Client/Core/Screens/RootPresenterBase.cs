namespace VEM.SceneManagement;

/// <summary>
/// The presenter that a screen's scope starts. With it go the remembered answers of the server, so that the next screen
/// fetches its own.
/// </summary>
public abstract class RootPresenterBase(IModel? model, IView? view) : PresenterBase(model, view)
{
    /// <summary>For a set-up that finds the player in the tutorial, where the screen has no part in it.</summary>
    protected async Task ReturnToTutorial()
    {
        // The switch that has brought the player here ends first.
        await Clock.NextFrame(Alive);
        await ChangeScene(new PresenterModel(Presenter.TutorialCheck, null), history: null);
    }

    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        RepositoryClient.Clear();
    }
}
