namespace VEM.Popup;

/// <summary>A popup that is one template, whose view draws the model. It opens over a screen as well as over a battle.</summary>
public abstract class TemplatePopupPresenter<TModel, TView>(string templatePath) : PopupPresenterBase
    where TModel : PopupModel
    where TView : PopupViewBase
{
    protected new TModel model => (TModel)base.model;
    protected new TView view => (TView)base.view;

    /// <summary>Ties the view's own triggers; its buttons answer without that.</summary>
    protected virtual void SubscribeTriggers() { }

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false) =>
        await Build(idx, parent) ? await base.Show(idx, parent, immediately) : null;

    public override async Task<Observable<IPopupData>?> ShowBattle(
        int idx,
        SceneObject parent,
        bool immediately = false,
        bool ignoreTimescale = false,
        int openType = 0
    ) => await Build(idx, parent) ? await base.ShowBattle(idx, parent, immediately, ignoreTimescale, openType) : null;

    async Task<bool> Build(int idx, SceneObject parent)
    {
        if (await CreateView<TView>(templatePath, parent) is null)
            return false;
        view.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        await view.UpdateView(model);
        SubscribeTriggers();
        return true;
    }
}
