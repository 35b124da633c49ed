namespace VEM.SceneManagement;

/// <summary>The base of a screen's or a sub-screen's presenter that knows its model and its view.</summary>
public abstract class PresenterBase<TModel, TView>(TModel model, TView view) : PresenterBase(model, view)
    where TModel : IModel
    where TView : Component, IView
{
    protected new readonly TModel model = model;
    protected new readonly TView view = view;
}

/// <summary>The base of the presenter that a screen's scope starts.</summary>
public abstract class RootPresenterBase<TModel, TView>(TModel model, TView view) : RootPresenterBase(model, view)
    where TModel : IModel
    where TView : Component, IView
{
    protected new readonly TModel model = model;
    protected new readonly TView view = view;
}
