namespace VEM.SeasonPass;

/// <summary>A reward that a purchase would reach.</summary>
[FromTemplate]
public sealed class SeasonPassPointPurchaseListItemView : ListItemViewBase<RewardListItemModel>
{
    CommonIconView iconView = null!;

    protected override void Draw(RewardListItemModel model)
    {
        iconView.UpdateReward(model.Reward, model.GetIdValue()).Forget();
        iconView.UpdateCountText($"×{model.Reward.Count}");
    }
}
