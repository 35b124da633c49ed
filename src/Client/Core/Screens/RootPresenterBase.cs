namespace VEM.SceneManagement;

/// <summary>
/// The presenter that a screen's scope creates. When it is disposed of, the remembered answers of the server are cleared, so that the next
/// screen fetches its own.
/// </summary>
public abstract class RootPresenterBase(IModel? model, IView? view) : PresenterBase(model, view)
{
    /// <summary>Call it in <c>Setup</c> when the player is still in the tutorial, and the screen has no part in it.</summary>
    protected async Task ReturnToTutorial()
    {
        // The switch to this screen has to end first.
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
