namespace VEM.Missions;

/// <summary>
/// The groups of the special tab, one below the other. When their data changes, groups that the player has opened stay open.
/// </summary>
[FromTemplate]
public sealed class MissionGroupsView : Component
{
    readonly List<MissionEventListItemView> views = [];
    readonly HashSet<int> unfolded = [];
    readonly Subject<MissionTouch> onClickMission = new();
    readonly Subject<MissionGroupModel> onClickBuy = new();
    readonly Subject<MissionGroupModel> onClickGroup = new();
    IReadOnlyList<MissionGroupModel> groups = [];

    ScrollArea eventScroll = null!;

    [FromTemplate]
    Template baseTemplate = null!;

    public Observable<MissionTouch> OnClickMission => onClickMission;
    public Observable<MissionGroupModel> OnClickBuy => onClickBuy;
    public Observable<MissionGroupModel> OnClickGroup => onClickGroup;

    public void UpdateView(IReadOnlyList<MissionGroupModel> groups)
    {
        this.groups = groups;
        Draw();
        eventScroll.VerticalPosition = 1;
    }

    /// <summary>Opens a closed group, or closes an open one.</summary>
    public void Fold(MissionGroupModel group)
    {
        if (!unfolded.Remove(group.MissionGroupId))
            unfolded.Add(group.MissionGroupId);
        Draw();
    }

    void Draw()
    {
        while (views.Count < groups.Count)
            views.Add(Build());
        foreach (var (place, view) in views.Index())
        {
            view.Object.SetActive(place < groups.Count);
            if (place < groups.Count)
                view.UpdateView(groups[place], isOpen: unfolded.Contains(groups[place].MissionGroupId));
        }
        eventScroll.Content.Get<VerticalLayout>()!.Arrange();
    }

    MissionEventListItemView Build()
    {
        var view = baseTemplate.Instantiate<MissionEventListItemView>(eventScroll.Content);
        view.OnClickMission.Subscribe(onClickMission.OnNext);
        view.OnClickBuy.Subscribe(onClickBuy.OnNext);
        view.OnClickGroup.Subscribe(onClickGroup.OnNext);
        return view;
    }
}
