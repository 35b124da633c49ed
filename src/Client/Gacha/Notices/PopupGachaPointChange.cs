namespace VEM.Gacha;

public sealed class PopupGachaPointChangeView : ScrollingPopupView
{
    [FromTemplate]
    ListView listView = null!;

    public override Task UpdateView(IModel model)
    {
        var rows = new ListModel(CustomeEventType.Click);
        rows.SetListItems([
            .. ((PopupGachaPointChangeModel)model).PointDataList.Select(change => new PopupGachaPointChangeSubListItemModel(change)),
        ]);
        listView.Initialize(rows);
        FitWindow(listView);
        return base.UpdateView(model);
    }
}
