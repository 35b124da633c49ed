namespace VEM.Shop;

/// <summary>One of a product's rewards as a row of a list.</summary>
public sealed class BundleItemListItemModel(ProductModel.DetailModel detail, int position) : RewardListItemModel(detail.Reward, position)
{
    public string RemainingTime => detail.RemainingTime;

    /// <summary>Whether a piece of equipment shows its level instead of its count.</summary>
    public bool ShowsLevel { get; private init; }

    public static ListModel ListOf(IEnumerable<ProductModel.DetailModel> details, bool showsLevels = false) =>
        ListModel.OfClickable(RowsOf(details, showsLevels));

    public static IEnumerable<BundleItemListItemModel> RowsOf(IEnumerable<ProductModel.DetailModel> details, bool showsLevels = false) =>
        details.Select((detail, position) => new BundleItemListItemModel(detail, position) { ShowsLevel = showsLevels });
}

[FromTemplate]
public sealed class BundleItemListItemView : ListItemViewBase<BundleItemListItemModel>
{
    CommonIconView commonIcon = null!;

    protected override void Draw(BundleItemListItemModel row)
    {
        commonIcon.UpdateCountedReward(row.Reward, row.GetIdValue()).Forget();
        if (row is { ShowsLevel: true, Reward.EquipData.lv: var level })
            commonIcon.UpdateCountText((int)ItemType.Equip, $"{level}");
        commonIcon.UpdateRemainingTime(row.RemainingTime);
    }
}
