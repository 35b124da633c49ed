namespace VEM.SceneManagement;

/// <summary>The scope of a screen that consists of a model, a view in the screen's template, and a presenter.</summary>
[FromTemplate]
public abstract class ScreenScope<TModel, TView, TPresenter> : ScreenScopeBase
    where TModel : class, IModel, new()
    where TView : Component, IView
    where TPresenter : class, IPostInitializable
{
    TView view = null!;

    protected override IPostInitializable CreatePresenter() => Construct.New<TPresenter>(typeof(TPresenter), new TModel(), view);
}
