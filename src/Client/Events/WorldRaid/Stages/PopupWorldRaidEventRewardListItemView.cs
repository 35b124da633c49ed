namespace VEM.Events;

[FromTemplate]
public sealed class PopupWorldRaidEventRewardListItemView : ListItemViewBase<PopupWorldRaidEventRewardSubListItemModel>
{
    CommonIconView iconView = null!;

    protected override void Draw(PopupWorldRaidEventRewardSubListItemModel row)
    {
        iconView.UpdateReward(row.Reward, row.GetIdValue()).Forget();
        iconView.UpdateCountText($"×{row.Reward.Count}");
        iconView.UpdateHasReceived(row.IsReceived);
    }
}
