namespace VEM.Quest;

public sealed class PopupDailySkipSisterSelectView : PopupViewBase
{
    [FromTemplate]
    ListView listView = null!;

    [FromTemplate]
    CommonIconView[] icons = [];

    [FromTemplate]
    VEMTextLabel applyCountText = null!;

    public Observable<CustomEventData> OnClickList => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        var choice = (PopupDailySkipSisterSelectModel)model;
        listView.Initialize(ListModel.OfClickable(choice.Rows));
        UpdateApplied(choice);
        return base.UpdateView(model);
    }

    public void UpdateApplied(PopupDailySkipSisterSelectModel choice)
    {
        applyCountText.SetText($"{choice.ApplySisterList.Count}/{PopupDailySkipSisterSelectModel.ApplyMaxCount}");
        icons.ShowSisters(choice.ApplySisterList);
        listView.UpdateItemViews(forceRepaint: true, vNSave: false, vN: 1);
    }
}
