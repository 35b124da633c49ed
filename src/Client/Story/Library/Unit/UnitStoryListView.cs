namespace VEM.Story;

[FromTemplate]
public sealed class UnitStoryListView : StoryListViewBase
{
    DisplaySettingButtonView filterButton = null!;
    OrderButtonView orderButton = null!;
    SceneObject unownedUnitDisplay = null!;

    public Observable<Unit> OnClickFilterBtn => filterButton.OnClick;
    public Observable<Unit> OnClickOrderBtn => orderButton.OnClick;

    public override void Initialize()
    {
        filterButton.Initialize();
        orderButton.Initialize();
    }

    public void UpdateSettings(ListSettings settings, bool isEmpty)
    {
        filterButton.SetText(StoryListUtility.Choices.TextOf(settings.SortType));
        filterButton.SetFilterIcon(settings.Filter.IsOn);
        orderButton.SetText(settings.Order);
        unownedUnitDisplay.SetActive(isEmpty);
    }
}
