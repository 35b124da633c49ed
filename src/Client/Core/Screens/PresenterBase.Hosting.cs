namespace VEM.SceneManagement;

// A screen that shows sub-screens, and a sub-screen that is shown by one.
public abstract partial class PresenterBase
{
    ISubScreenHost? host;

    /// <summary>The presenter that hosts this one.</summary>
    PresenterBase? parent;

    /// <summary>What the constructors of the sub-screens can take, from this presenter and those above it, the nearest first.</summary>
    object[] shared = [];

    /// <summary>The presenter that the screen's scope has created.</summary>
    internal PresenterBase Root => parent?.Root ?? this;

    /// <summary>The sub-screen that is shown, or else this presenter. It handles the buttons of header and footer.</summary>
    internal PresenterBase Front => host?.Current?.Front ?? this;

    /// <summary>
    /// Shows the sub-screen that <paramref name="type"/> names, now and whenever it changes. Sub-screens are the presenters with a
    /// <see cref="SubScreenAttribute"/>. The task ends when the first one is open. If none can be shown, the action ends.
    /// </summary>
    /// <param name="container">Their views are built below it.</param>
    /// <param name="offers">Further objects that their constructors can take, besides this presenter's model and view.</param>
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

    /// <summary>Begins a visit as a sub-screen.</summary>
    /// <returns>Whether the sub-screen is open.</returns>
    internal Task<bool> VisitIn(PresenterBase owner, Func<Task> showView)
    {
        (parent, Gate) = (owner, owner.Gate);
        BeginVisit(owner.Alive);
        StopHosting();
        return Visit(showView);
    }

    internal void Welcome() => Act(AfterOpen).Forget();
}
