namespace VEM.Vote;

[FromTemplate]
public sealed class PopupVoteRewardListItemView : ListItemViewBase<PopuplarityRewardItemModel>
{
    CommonIconView m_Icon = null!;
    VEMTextLabel m_RewardName = null!;
    VEMTextLabel m_NeedCount = null!;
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
