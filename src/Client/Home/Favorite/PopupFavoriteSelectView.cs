/*
 * Presents the popup for choosing the home character of one position. UpdateView fills the title,
 * the tabs and the unit list from the popup's model, while the other update methods refresh the
 * tabs, the list or the preview separately. Clicks on units and tabs are only exposed as
 * observables, so the reaction to them lies with the subscriber.
 */
namespace VEM.Home;

[FromTemplate]
public sealed class PopupFavoriteSelectView : PopupViewBase
{
    TabView tabView = null!;
    ListView unitList = null!;
    VEMTextLabel titleText = null!;

    /// <summary>The character who is set for the position, in the clothing of the selected tab.</summary>
    FavoritePreview preview = null!;

    public Observable<CustomEventData> OnUnitClick => unitList.OnClick;
    public Observable<int> OnClickTab => tabView.OnClick;

    public override Task UpdateView(IModel model)
    {
        // The cast throws if the popup is given a model of another type.
        var choice = (PopupFavoriteSelectModel)model;
        titleText.SetText($"{choice.Position.GetPostLabel()} ホームキャラ設定");
        tabView.Initialize(choice.Tab.GetTabsValue());
        unitList.Initialize(choice.FavoriteModel.UnitList);
        return base.UpdateView(model);
    }

    public void UpdateTabs(TabModel model)
    {
        foreach (ITabItemModel tab in model.GetTabsValue())
        {
            tabView.UpdateItemSprite(tab.Id, tab.Selected);
            tabView.UpdateItemText(tab.Id, tab.Text);
            tabView.UpdateItemFontSize(tab.Id, tab.FontSize);
        }
    }

    public void UpdateListView(IListModel model) => unitList.UpdateView(model, isReset: true);

    public void UpdatePreview(FavoritUnitModel? unit, CharaViewType viewType) => preview.UpdateView(unit, viewType);
}
