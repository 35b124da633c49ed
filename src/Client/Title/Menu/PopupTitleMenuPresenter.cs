namespace VEM.Title;

public sealed class PopupTitleMenuPresenter : PopupPresenterBase
{
    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupMenuView>("Prefab/Popup/Title/PopupTitleMenu", parent) is not { } menu)
            return null;
        menu.Initialize(new PopupData(idx, 0), model.ButtonIds, ((IPopupMenuModel)model).SeNames);
        menu.UpdateView(model).Forget();
        menu.SetButtonEnable(PopupTitleMenuModelButtons.Support, false);
        menu.SetButtonEnable(PopupTitleMenuModelButtons.AccountDelete, false);
        menu.SetButtonEnable(PopupTitleMenuModelButtons.CashClear, true);
        return await base.Show(idx, parent, immediately);
    }
}
