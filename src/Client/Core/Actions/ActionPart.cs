namespace VEM.SceneManagement;

/// <summary>
/// The base of classes that take over a part of a presenter. A part has the same protected methods, shares the owner's input lock, and ends
/// with the owner's visit.
/// </summary>
public abstract class ActionPart : ActionPresenter
{
    protected ActionPart(ActionPresenter owner)
    {
        Gate = owner.Gate;
        owner.Gone.Register(Dispose);
    }
}
