namespace VEM.SceneManagement;

/// <summary>
/// A piece of a presenter that lives in a class of its own. It has the same words, shares its owner's input, and ends with its
/// owner's visit.
/// </summary>
public abstract class ActionPart : ActionPresenter
{
    protected ActionPart(ActionPresenter owner)
    {
        Gate = owner.Gate;
        owner.Alive.Register(Dispose);
    }
}
