namespace VEM.Missions;

[FromTemplate]
public sealed class SpecialMissionTopView : Component, IView
{
    CharacterView charaView = null!;
    VEMTextLabel attensionText = null!;
    SceneObject scheduleRoot = null!;
    VEMTextLabel scheduleText = null!;
    CommonIconView rewardIconView = null!;

    /// <summary>The light behind a completion reward that can be received.</summary>
    SceneObject rewardLight = null!;

    SpriteView clearIcon = null!;
    VEMTextLabel clearCountText = null!;
    Slider clearGauge = null!;
    ButtonWrapper completeBtn = null!;

    [FromTemplate]
    public MissionBoardView board { get; private set; } = null!;

    public Observable<Unit> OnClickComplete => completeBtn.OnClick;
    public Observable<CustomEventData> OnClickRewardIcon => rewardIconView.OnClick;

    protected override void Awake() => rewardIconView.Initialize(CustomeEventType.Click);

    public Task UpdateChara(SpecialMissionDataModel data) =>
        charaView.UpdateChara(
            LoadCharacterSkeleton.GetCharacterSkeletonPath(data.CharaId, data.IsTransformed ? "_m1" : "_m0"),
            "face1",
            hasWeapon: false,
            data.IsTransformed
        );

    /// <summary>
    /// Updates what must change as soon as rewards have been received. The rest changes after the player has seen the rewards.
    /// </summary>
    public void UpdateMarks(SpecialMissionTopModel model)
    {
        board.UpdateTab(model.TabModel, model.MissionDataModel.IsAllReceive);
        rewardIconView.UpdateHasReceived(model.MissionDataModel.CompleteRewardModel.IsReceived);
    }

    public void UpdateView(SpecialMissionTopModel model)
    {
        SpecialMissionDataModel data = model.MissionDataModel;
        board.UpdateList(model.MissionSubListModel);
        attensionText.SetTextOrHide(data.Attention);
        scheduleRoot.SetActive(data.ScheduleText != "");
        scheduleText.SetText(data.ScheduleText);
        UpdateCompletion(data.CompleteRewardModel);
        UpdateMarks(model);
    }

    void UpdateCompletion(SpecialMissionCompleteRewardModel completion)
    {
        clearIcon.UpdateRender($"Assets/AssetBundles/Sprites/Item/S/{completion.IllustId}.png").Forget();
        clearCountText.SetText($"{completion.ClearCount}/{completion.MaxClearCount}");
        (clearGauge.Max, clearGauge.Value) = (completion.MaxClearCount, completion.ClearCount);
        completeBtn.UpdateInteractable(completion.CanReceive);
        rewardLight.SetActive(completion.CanReceive);
        if (completion.Reward is not { } reward)
        {
            rewardIconView.UpdateToBlank();
            return;
        }
        rewardIconView.UpdateCountedReward(reward, reward.Id).Forget();
    }
}
