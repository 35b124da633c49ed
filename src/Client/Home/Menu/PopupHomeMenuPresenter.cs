namespace VEM.Home;

/// <summary>The home screen's menu. It stays open below the popups that its entries open.</summary>
public sealed class PopupHomeMenuPresenter()
    : PopupPresenterBase<PopupMenuModel, PopupMenuView>("Assets/Prefabs/Popup/Home/PopupHomeMenu.prefab")
{
    protected override Task Setup(PopupMenuModel model, PopupMenuView menu)
    {
        if (RepositoryClient.Get(ApiName.HomeData) is HomeDataRepository { result.button_data.menu: var entries })
        {
            menu.SetBadgeActive(PopupHomeMenuModelButtons.Item, entries.is_item_batch.IsSet());
            menu.SetButtonEnable(PopupHomeMenuModelButtons.Trophy, entries.is_trophy_lock == 0);
        }
        // Deleting the account isn't offered yet, so hide its button, as the title's menu does.
        menu.SetButtonEnable(PopupHomeMenuModelButtons.AccountDelete, false);
        return menu.UpdateView(model);
    }
}
