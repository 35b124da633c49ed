namespace VEM.Shop;

public sealed class BundleItemListItemView : ListItemViewBase<BundleItemListItemModel>
{
    [FromTemplate]
    CommonIconView commonIcon = null!;

    protected override void Draw(BundleItemListItemModel row)
    {
        commonIcon.UpdateReward(row.Reward, row.GetIdValue()).Forget();
        commonIcon.UpdateRemainingTime(row.RemainingTime);
    }
}
