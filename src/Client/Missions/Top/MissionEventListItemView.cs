namespace VEM.Missions;

/// <summary>A group of missions on the special tab: its banner and, if the group is open, its missions.</summary>
[FromTemplate]
public sealed class MissionEventListItemView : Component
{
    readonly List<MissionListItemView> missionList = [];
    readonly Subject<MissionTouch> onClickMission = new();
    MissionGroupModel group = null!;

    ButtonWrapper trigger = null!;
    VEMTextLabel missionNameText = null!;
    VEMTextLabel countText = null!;
    VEMTextLabel limitText = null!;
    SceneObject LimitTextBg = null!;
    SpriteView EventBanner = null!;
    Slider gauge = null!;
    ButtonWrapper buyBtn = null!;
    ChangeColorChildren changeColor = null!;
    SceneObject newIcon = null!;
    SceneObject lockIcon = null!;
    SceneObject grayOutPanel = null!;
    SceneObject receivedIcon = null!;

    /// <summary>The arrows: the first for a closed group, the second for an open one.</summary>
    SceneObject[] pullDown = [];

    VerticalLayout rows = null!;

    [FromTemplate]
    Template rowTemplate = null!;

    public Observable<MissionTouch> OnClickMission => onClickMission;
    public Observable<MissionGroupModel> OnClickBuy => buyBtn.OnClick.Select(_ => group);
    public Observable<MissionGroupModel> OnClickGroup => trigger.OnClick.WithoutDoubles().Select(_ => group);

    public void UpdateView(MissionGroupModel group, bool isOpen)
    {
        this.group = group;
        missionNameText.SetText(group.SpecialMissionName);
        countText.SetText($"<color=#4eb98b>{group.MissionClearCount}</color><size=66%>/{group.MissionCount}</size>");
        (gauge.Max, gauge.Value) = (group.MissionCount, group.MissionClearCount);
        limitText.SetText(group.LimitDataText);
        // Hide the time limit of a finished group, because its stamp is in the same place.
        LimitTextBg.SetActive(group.LimitDataText != "" && !group.IsAllReceived);
        newIcon.SetActive(group.NoticeFlg);
        lockIcon.SetActive(!group.IsUnlock);
        buyBtn.Object.SetActive(!group.IsUnlock);
        changeColor.GrayOut(group.IsExclusion);
        receivedIcon.SetActive(group.IsAllReceived);
        grayOutPanel.SetActive(group.IsAllReceived);
        pullDown[0].SetActive(!isOpen);
        pullDown[1].SetActive(isOpen);
        EventBanner.UpdateRender($"Assets/AssetBundles/Sprites/Banner/L/{group.BannerId}.png").Forget();
        UpdateChild(isOpen ? group.MissionList.ListItems : []);
    }

    void UpdateChild(List<IListItemModel> missions)
    {
        while (missionList.Count < missions.Count)
        {
            var row = rowTemplate.Instantiate<MissionListItemView>(rows.Object);
            row.Initialize(group.MissionList.EventTypes);
            row.OnClick.Subscribe(touch => onClickMission.OnNext((MissionTouch)touch));
            missionList.Add(row);
        }
        foreach (var (place, row) in missionList.Index())
        {
            row.Object.SetActive(place < missions.Count);
            if (place < missions.Count)
                row.UpdateView(missions[place]);
        }
        Place.Size = Place.Size with { Y = trigger.Place.Size.Y + missions.Count * (rowTemplate.Size.Y + rows.Spacing) };
        rows.Arrange();
    }
}
