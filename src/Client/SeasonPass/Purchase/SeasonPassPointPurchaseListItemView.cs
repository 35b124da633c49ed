namespace VEM.SeasonPass;

/// <summary>A reward that the player would reach with the purchase.</summary>
[FromTemplate]
public sealed class SeasonPassPointPurchaseListItemView : ListItemViewBase<RewardListItemModel>
{
    CommonIconView iconView = null!;

    protected override void Draw(RewardListItemModel model) => iconView.UpdateCountedReward(model.Reward, model.GetIdValue()).Forget();
}
