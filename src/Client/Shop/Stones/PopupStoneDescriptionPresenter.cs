/*
 * Fills the stone description popup from its model, then passes tab clicks to the model, whose
 * selected tab in turn decides which content the view shows.
 */
namespace VEM.Shop;

public sealed class PopupStoneDescriptionPresenter()
    : PopupPresenterBase<PopupStoneDescriptionModel, PopupStoneDescriptionView>(
        "Assets/Prefabs/Popup/Shop/PopupShopStoneDescription.prefab"
    )
{
    protected override async Task Setup(PopupStoneDescriptionModel model, PopupStoneDescriptionView view)
    {
        await view.UpdateView(model);
        On(view.OnClickTab, model.Tab.SetSelectedTabValue, Se.Select);
        Bind(model.Tab.SelectedTab, _ => view.ChangeTabContent(model.Tab));
    }
}
