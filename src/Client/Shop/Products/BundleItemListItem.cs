namespace VEM.Shop;

public sealed class BundleItemListItemView : ListItemViewBase<BundleItemListItemModel>
{
    [FromTemplate]
    CommonIconView commonIcon = null!;

    protected override void Draw(BundleItemListItemModel row)
    {
        commonIcon.UpdateReward(row.Reward, row.GetIdValue()).Forget();
        if (row is { ShowsLevel: true, Reward.EquipData.lv: var level })
            commonIcon.UpdateCountText((int)ItemType.Equip, $"{level}");
        else
            commonIcon.UpdateCountText((int)ItemType.Item, $"{row.Reward.Count}");
        commonIcon.UpdateRemainingTime(row.RemainingTime);
    }
}
