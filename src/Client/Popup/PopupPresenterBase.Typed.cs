namespace VEM.Popup;

/// <summary>The base of a popup that is built from one template and filled before it opens.</summary>
/// <param name="layout">The path of the popup's template.</param>
public abstract class PopupPresenterBase<TModel, TView>(string layout) : PopupPresenterBase
    where TModel : PopupModel
    where TView : PopupViewBase
{
    protected new TModel model => (TModel)base.model;
    protected new TView view => (TView)base.view;

    /// <summary>Fills the view and connects its events. If the server refuses a call that is made here, the popup doesn't open.</summary>
    protected virtual Task Setup(TModel model, TView view) => view.UpdateView(model);

    protected sealed override async Task<bool> Build(int idx, SceneObject parent)
    {
        if (await CreateView<TView>(layout, parent) is not { } built)
            return false;
        built.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await EaseFrame();
        if (!await Attempt(() => Setup(model, built)))
            return false;
        await SpriteView.Arrival(built.Object, built.Gone);
        await EaseFrame();
        return !disposed;
    }
}
