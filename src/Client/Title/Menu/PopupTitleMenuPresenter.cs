/*
 * Adapts the menu popup to the title screen by disabling Support and AccountDelete and enabling
 * CashClear before UpdateView, whose task Setup returns.
 */
namespace VEM.Title;

public sealed class PopupTitleMenuPresenter() : PopupPresenterBase<PopupMenuModel, PopupMenuView>("Prefab/Popup/Title/PopupTitleMenu")
{
    protected override Task Setup(PopupMenuModel model, PopupMenuView menu)
    {
        menu.SetButtonEnable(PopupTitleMenuModelButtons.Support, false);
        menu.SetButtonEnable(PopupTitleMenuModelButtons.AccountDelete, false);
        menu.SetButtonEnable(PopupTitleMenuModelButtons.CashClear, true);
        return menu.UpdateView(model);
    }
}
