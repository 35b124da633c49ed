namespace VEM.Events;

public sealed class PopupWorldRaidEventRewardListItemView : ListItemViewBase<PopupWorldRaidEventRewardSubListItemModel>
{
    [FromTemplate]
    CommonIconView iconView = null!;

    protected override void Draw(PopupWorldRaidEventRewardSubListItemModel row)
    {
        iconView.UpdateReward(row.Reward, row.GetIdValue()).Forget();
        iconView.UpdateCountText($"×{row.Reward.Count}");
        iconView.UpdateHasReceived(row.IsReceived);
    }
}
