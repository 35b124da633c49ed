namespace VEM.SceneManagement;

/// <summary>
/// The presenter that a screen's scope creates. When it is disposed of, the remembered answers of the server are cleared, so that the next
/// screen fetches its own.
/// </summary>
public abstract class RootPresenterBase(IModel? model, IView? view) : PresenterBase(model, view)
{
    /// <summary>
    /// Returns to the tutorial. Call it in <c>Setup</c> if the player is still in the tutorial, and this screen isn't part of it.
    /// </summary>
    protected async Task ReturnToTutorial()
    {
        // Wait until the switch to this screen has ended.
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
