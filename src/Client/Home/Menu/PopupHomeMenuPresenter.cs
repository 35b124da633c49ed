namespace VEM.Home;

/// <summary>The home screen's menu. It stays open under whatever its entries open.</summary>
public sealed class PopupHomeMenuPresenter : PopupPresenterBase
{
    const string TemplatePath = "Assets/Prefabs/Popup/Home/PopupHomeMenu.prefab";

    public override async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false)
    {
        if (await CreateView<PopupMenuView>(TemplatePath, parent) is not { } menu)
            return null;
        menu.Initialize(new PopupData(idx, 0), model.ButtonIds, ((IPopupMenuModel)model).SeNames);
        menu.UpdateView(model).Forget();
        if (RepositoryClient.Get(ApiName.HomeData) is HomeDataRepository { result.button_data.menu: var entries })
        {
            menu.SetBadgeActive(PopupHomeMenuModelButtons.Item, entries.is_item_batch > 0);
            menu.SetButtonEnable(PopupHomeMenuModelButtons.Trophy, entries.is_trophy_lock == 0);
        }
        // Not offered so far, as in the title's menu.
        menu.SetButtonEnable(PopupHomeMenuModelButtons.AccountDelete, false);
        return await base.Show(idx, parent, immediately);
    }
}
