namespace VEM.SceneManagement;

// The part that lets a screen show sub-screens. A sub-screen can have its own sub-screens.
public abstract partial class PresenterBase
{
    ISubScreenHost? host;

    /// <summary>The presenter that shows this one as its sub-screen; null if this is the presenter of a whole screen.</summary>
    PresenterBase? parent;

    /// <summary>
    /// The objects that the constructors of sub-screens can take: those of this presenter first, then those of its parents.
    /// </summary>
    object[] shared = [];

    /// <summary>The presenter of the whole screen, even if this one only belongs to a sub-screen.</summary>
    internal PresenterBase Root => parent?.Root ?? this;

    /// <summary>
    /// The presenter that handles the buttons of header and footer: that of the open sub-screen, or this one if there is none.
    /// </summary>
    internal PresenterBase Front => host?.Current?.Front ?? this;

    /// <summary>
    /// Shows the sub-screen that belongs to the value of <paramref name="type"/>, and switches whenever the value changes. A
    /// <see cref="SubScreenAttribute"/> names the presenter for each value. The task ends when the first one is open. If none can be shown,
    /// the action ends.
    /// </summary>
    /// <param name="container">The parent object of the sub-screens' views.</param>
    /// <param name="offers">Further objects that the sub-screens' constructors can take, besides this presenter's model and view.</param>
    protected Task Host<TType>(ReactiveProperty<TType> type, SceneObject container, params object[] offers)
        where TType : struct, Enum
    {
        StopIfOver();
        StopHosting();
        shared = [.. offers, .. new object?[] { model, view }.OfType<object>(), .. parent?.shared ?? []];
        var next = new SubScreenHost<TType>(this, type, container, shared);
        host = next;
        return next.Start();
    }

    /// <summary>Ends the sub-screens and destroys their views. The presenter itself continues.</summary>
    protected void StopHosting()
    {
        host?.Dispose();
        host = null;
    }

    /// <summary>Opens this presenter as a sub-screen of another one.</summary>
    /// <returns>Whether the sub-screen is open.</returns>
    internal Task<bool> VisitIn(PresenterBase owner, Func<Task> showView)
    {
        (parent, Gate) = (owner, owner.Gate);
        BeginVisit(owner.Gone);
        StopHosting();
        return Visit(showView);
    }

    internal void Welcome() => Act(AfterOpen).Forget();
}
