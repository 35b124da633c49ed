namespace VEM.Events;

/// <param name="progress">
/// How far the count has come from the previous step to this one, from 0 to 1. It is null for all steps but the next one.
/// </param>
public sealed class RewardStepRowModel(RewardStep step, int position, RewardTrackWording wording, float? progress)
    : RewardListItemModel(step.Reward, position)
{
    public RewardStep Step => step;
    public RewardTrackWording Wording => wording;
    public float? Progress => progress;
}

[FromTemplate]
public sealed class RewardStepRowView : ListItemViewBase<RewardStepRowModel>
{
    CommonIconView prizeIcon = null!;
    VEMTextLabel rewardName = null!;
    VEMTextLabel needText = null!;
    VEMTextLabel needCount = null!;
    SceneObject nextRoot = null!;
    Image nextGauge = null!;
    SceneObject recivedPanel = null!;
    SceneObject receivedIcon = null!;
    SpriteView stamp = null!;

    protected override void Draw(RewardStepRowModel row)
    {
        RewardDetail reward = row.Reward;
        prizeIcon.UpdateReward(reward, row.GetIdValue()).Forget();
        prizeIcon.UpdateCountText((int)reward.Type, $"{reward.EquipData?.lv ?? reward.Count}");
        string name = row.Wording.IsSlanted ? $"<i>{reward.Name}</i>" : reward.Name;
        rewardName.SetText($"{name}<size=70%>×</size>{reward.Count}");
        needText.SetText(row.Wording.Need);
        needCount.SetText($"{row.Step.NeedValue}");
        nextRoot.SetActive(row.Progress is not null);
        nextGauge.FillAmount = row.Progress ?? 0;
        recivedPanel.SetActive(row.Step.IsGet);
        bool isStamped = row.Step.IsGet && row.Wording.Stamp != "";
        receivedIcon.SetActive(!isStamped);
        if (isStamped)
            stamp.UpdateRender($"Assets/AssetBundles/Sprites/Stamp/{row.Wording.Stamp}.png").Forget();
        else
            stamp.UpdateToBlank();
    }
}
