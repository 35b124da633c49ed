namespace VEM.Vote;

public sealed class PopupVoteRewardListItemView : ListItemViewBase<PopuplarityRewardItemModel>
{
    [FromTemplate]
    CommonIconView m_Icon = null!;

    [FromTemplate]
    VEMTextLabel m_RewardName = null!;

    [FromTemplate]
    VEMTextLabel m_NeedCount = null!;

    [FromTemplate]
    SceneObject m_CompleteRoot = null!;

    protected override void Draw(PopuplarityRewardItemModel row)
    {
        m_Icon.UpdateReward(row.Reward with { Count = 0 }, row.GetIdValue()).Forget();
        m_Icon.UpdateRarity(0, ItemType.Item);
        m_RewardName.SetText($"<i>{row.Reward.Name}</i><size=70%>×</size>{row.Reward.Count}");
        m_NeedCount.SetText($"{row.NeedCount}");
        m_CompleteRoot.SetActive(row.IsGet);
    }
}
