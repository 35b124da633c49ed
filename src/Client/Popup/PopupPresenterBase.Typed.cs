namespace VEM.Popup;

/// <summary>The base of a popup that is built from one template and filled before it opens.</summary>
/// <param name="layout">The path of its template.</param>
public abstract class PopupPresenterBase<TModel, TView>(string layout) : PopupPresenterBase
    where TModel : PopupModel
    where TView : PopupViewBase
{
    /// <summary>Fills the view and names its triggers. When it is refused or abandoned, the popup does not open.</summary>
    protected abstract Task Setup(TModel model, TView view);

    public sealed override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        var popup = (TModel)model;
        if (await CreateView<TView>(layout, parent) is not { } built)
            return null;
        built.Initialize(new PopupData(idx, 0), popup.ButtonIds, popup.SeNames);
        return await Attempt(() => Setup(popup, built)) && !disposed ? await base.Show(idx, parent, immediately) : null;
    }
}
