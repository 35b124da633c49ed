namespace VEM.SceneManagement;

/// <summary>The base of the presenters of sub-screens. It gives typed access to the model and the view.</summary>
public abstract class PresenterBase<TModel, TView>(TModel model, TView view) : PresenterBase(model, view)
    where TModel : IModel
    where TView : Component, IView
{
    protected new readonly TModel model = model;
    protected new readonly TView view = view;
}

/// <summary>The base of the presenters of screens. It gives typed access to the model and the view.</summary>
public abstract class RootPresenterBase<TModel, TView>(TModel model, TView view) : RootPresenterBase(model, view)
    where TModel : IModel
    where TView : Component, IView
{
    protected new readonly TModel model = model;
    protected new readonly TView view = view;
}
