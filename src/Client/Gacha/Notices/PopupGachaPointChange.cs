/*
 * Shows in a scrolling list what the points and tickets of ended gachas have turned into. On an
 * update, the view wraps each conversion in a row model, gives the rows to the list and fits the
 * window to it, and then passes the model on to the base class.
 */
namespace VEM.Gacha;

[FromTemplate]
public sealed class PopupGachaPointChangeView : ScrollingPopupView
{
    ListView listView = null!;

    public override Task UpdateView(IModel model)
    {
        var rows = new ListModel(CustomeEventType.Click);
        // The cast relies on the presenter, which pairs this view with PopupGachaPointChangeModel.
        rows.SetListItems([
            .. ((PopupGachaPointChangeModel)model).PointDataList.Select(change => new PopupGachaPointChangeSubListItemModel(change)),
        ]);
        listView.Initialize(rows);
        FitWindow(listView);
        return base.UpdateView(model);
    }
}

public sealed class PopupGachaPointChangeModel(GachaChangeExtraItemModel[] changes) : ReadingPopupModel
{
    public GachaChangeExtraItemModel[] PointDataList => changes;
    public override bool IsShownOnce => true;
}

/// <summary>Shows the points and tickets of gachas that have ended, and the items into which they were converted.</summary>
public sealed class PopupGachaPointChangePresenter()
    : PopupPresenterBase<PopupGachaPointChangeModel, PopupGachaPointChangeView>("Assets/Prefabs/Popup/Gacha/PopupGachaChangePoint.prefab");
