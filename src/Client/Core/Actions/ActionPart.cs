namespace VEM.SceneManagement;

/// <summary>
/// A part of a presenter in a class of its own. It has the same protected methods, shares its owner's input, and ends with its owner's
/// visit.
/// </summary>
public abstract class ActionPart : ActionPresenter
{
    protected ActionPart(ActionPresenter owner)
    {
        Gate = owner.Gate;
        owner.Alive.Register(Dispose);
    }
}
