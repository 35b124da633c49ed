namespace VEM.SceneManagement;

/// <summary>
/// The base of classes that take over a part of a presenter's work, and of flows that any presenter can start. A part has the same
/// protected methods as the presenter, shares its input lock, and stops when the player leaves the screen.
/// </summary>
public abstract class ActionPart : ActionPresenter
{
    protected ActionPart(ActionPresenter owner)
    {
        Gate = owner.Gate;
        owner.Gone.Register(Dispose);
    }

    /// <summary>
    /// Calls a function that leaves the current screen. Does nothing in a battle, which can't be left and continued later.
    /// </summary>
    protected async Task FromScreen(Func<PresenterBase, Task> leave)
    {
        if (SceneController.Front is { } screen)
            await leave(screen);
        StopIfOver();
    }
}
