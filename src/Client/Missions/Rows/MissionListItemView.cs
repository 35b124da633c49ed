namespace VEM.Missions;

/// <summary>
/// The row of a mission. It reports taps on its buttons and rewards as <see cref="MissionTouch"/>es. Taps beside them do nothing.
/// </summary>
[FromTemplate]
public sealed class MissionListItemView : ListItemViewBase<MissionSubListItemModel>
{
    const string OwnStamp = "clear_stamp_01";

    /// <summary>
    /// The distance between two rewards. The last one ends at <see cref="BesideButton"/> if the row has a button, otherwise at
    /// <see cref="RowEnd"/>.
    /// </summary>
    const float RewardStep = 76;
    const float BesideButton = 644;
    const float RowEnd = 784;

    VEMTextLabel missionNameText = null!;
    VEMTextLabel progressText = null!;
    VEMTextLabel limitText = null!;
    SceneObject LimitTextBg = null!;
    Slider gauge = null!;
    CommonIconView[] icons = [];
    ButtonWrapper challengeBtn = null!;
    ButtonWrapper receiveBtn = null!;

    /// <summary>The button that opens the hint about the mission. Only the missions of campaigns have it.</summary>
    [FromTemplate(Optional = true)]
    ButtonWrapper? infomationBtn;

    /// <summary>The golden background of a mission whose reward can be received.</summary>
    SceneObject shine = null!;

    SceneObject newIcon = null!;
    SceneObject lockIcon = null!;
    SceneObject grayOutPanel = null!;
    SceneObject receivedRoot = null!;
    SpriteView receivedIcon = null!;

    public override Observable<CustomEventData> OnClick =>
        Observable
            .Merge([
                challengeBtn.OnClick.Select(_ => MissionContentButtonType.Challenge),
                receiveBtn.OnClick.Select(_ => MissionContentButtonType.Receive),
                (infomationBtn?.OnClick ?? Observable.Empty<Unit>()).Select(_ => MissionContentButtonType.Infomation),
                .. icons.Select((icon, place) => icon.OnClick.Select(_ => MissionContentButtonType.Item01 + place)),
            ])
            .Select(CustomEventData (button) => new MissionTouch(Model!.Mission, button));

    public override void Initialize(CustomeEventType[] events)
    {
        foreach (CommonIconView icon in icons)
            icon.Initialize(CustomeEventType.Click);
    }

    protected override void Draw(MissionSubListItemModel row)
    {
        MissionContentModel mission = row.Mission;
        missionNameText.SetText(mission.MissionName);
        progressText.SetText(
            infomationBtn is null
                ? $"<color=#4eb98b>{mission.ProgressValue}</color><size=66%><voffset=2px>/</voffset>{mission.AchievementValue}</size>"
                : $"<color=#4EB98B>{mission.ProgressValue}</color><size=55%>/{mission.AchievementValue}</size>"
        );
        (gauge.Max, gauge.Value) = (mission.AchievementValue, mission.ProgressValue);
        limitText.SetText(mission.LimitDataText);
        LimitTextBg.SetActive(mission.LimitDataText != "");
        DrawState(mission);
        bool hasButton = challengeBtn.Object.ActiveSelf || receiveBtn.Object.ActiveSelf || mission.ReceiveFlg;
        int shown = Math.Min(icons.Length, mission.RewardList.Count);
        foreach (var (place, icon) in icons.Index())
        {
            icon.Object.SetActive(place < shown);
            if (place >= shown)
                continue;
            float x = (hasButton ? BesideButton : RowEnd) - (shown - place) * RewardStep;
            icon.Place.AnchoredPosition = icon.Place.AnchoredPosition with { X = x };
            icon.UpdateCountedReward(mission.RewardList[place], place).Forget();
        }
    }

    void DrawState(MissionContentModel mission)
    {
        bool isDue = mission is { AchievementFlg: true, ReceiveFlg: false };
        bool isGray = mission.ReceiveFlg || !mission.IsUnlock;
        shine.SetActive(isDue);
        receiveBtn.Object.SetActive(isDue);
        challengeBtn.Object.SetActive(mission is { AchievementFlg: false, ReceiveFlg: false, MoveType: > 0 });
        infomationBtn?.Object.SetActive(mission.Infomation != "");
        infomationBtn?.UpdateInteractable(!isGray);
        newIcon.SetActive(mission.NoticeFlg);
        lockIcon.SetActive(!mission.IsUnlock);
        grayOutPanel.SetActive(isGray);
        receivedRoot.SetActive(mission.ReceiveFlg);
        string stamp = string.IsNullOrEmpty(mission.ReciveIconId) ? OwnStamp : mission.ReciveIconId;
        if (mission.ReceiveFlg)
            receivedIcon.UpdateRender($"Assets/AssetBundles/Sprites/Stamp/{stamp}.png").Forget();
    }
}
