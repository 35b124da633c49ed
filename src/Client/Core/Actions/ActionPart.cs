namespace VEM.SceneManagement;

/// <summary>
/// The base of classes that take over a part of a presenter's work. A part has the same protected methods as the presenter, shares its
/// input lock, and stops when the player leaves the screen.
/// </summary>
public abstract class ActionPart : ActionPresenter
{
    protected ActionPart(ActionPresenter owner)
    {
        Gate = owner.Gate;
        owner.Gone.Register(Dispose);
    }
}
