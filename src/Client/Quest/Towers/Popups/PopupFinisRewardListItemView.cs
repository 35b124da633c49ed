namespace VEM.Quest;

public sealed class PopupFinisRewardListItemView : ListItemViewBase<PopupFinisRewardListItemModel>
{
    [FromTemplate]
    CommonIconView prizeIcon = null!;

    [FromTemplate]
    VEMTextLabel rewardName = null!;

    [FromTemplate]
    VEMTextLabel needCount = null!;

    [FromTemplate]
    SceneObject completeRoot = null!;

    protected override void Draw(PopupFinisRewardListItemModel row)
    {
        prizeIcon.ShowPrize(row.Step);
        rewardName.SetText($"<i>{row.Reward.Name}</i><size=70%>×</size>{row.Reward.Count}");
        needCount.SetText($"{row.Step.need_value}");
        completeRoot.SetActive(row.IsComplete);
    }
}
