namespace VEM.Missions;

[FromTemplate]
public sealed class TrophyTopView : SubViewBase
{
    VEMTextLabel userName = null!;
    VEMTextLabel rankText = null!;
    ListView trophyListView = null!;
    SceneObject emptyNote = null!;
    CustomEventView charaTrigger = null!;
    TabView eventTabView = null!;

    [FromTemplate]
    public CharacterView characterView { get; private set; } = null!;

    public Observable<int> OnClickTab => eventTabView.OnClick;
    public Observable<CustomEventData> OnClickList => trophyListView.OnClick;
    public Observable<CustomEventData> OnClickChara => charaTrigger.OnClick;

    public override void Initialize()
    {
        charaTrigger.Initialize(CustomeEventType.Click);
        trophyListView.SetIsHierarchyChange(true);
        trophyListView.Initialize(ListModel.OfClickable([]));
    }

    /// <summary>Shows the data of the model. The shelf keeps its scroll position.</summary>
    public void UpdateView(TrophyTopModel model)
    {
        userName.SetText(model.UserName);
        rankText.SetText($"{model.Rank}");
        if (model.IsTab)
            eventTabView.Show(model.TabModel);
        trophyListView.UpdateView(ListModel.OfClickable(model.Rows));
        emptyNote.SetActive(model.Rows.All(row => row.Events.Length == 0));
    }
}
