namespace VEM.SceneManagement;

/// <summary>
/// The base of the presenters of whole screens. When the screen is closed, the remembered answers of the server are cleared, so that the
/// next screen fetches its own.
/// </summary>
public abstract class RootPresenterBase(IModel? model, IView? view) : PresenterBase(model, view)
{
    /// <summary>
    /// Returns to the tutorial. Call it in <c>Setup</c> if the player is still in the tutorial, and this screen isn't part of it.
    /// </summary>
    protected async Task ReturnToTutorial()
    {
        // Wait one frame, because the switch to this screen must end before the next one begins.
        await Clock.NextFrame(Gone);
        await LeaveFor(Presenter.TutorialCheck, comesBack: false);
    }

    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        RepositoryClient.Clear();
    }
}
