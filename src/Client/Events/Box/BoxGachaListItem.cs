namespace VEM.Events;

/// <summary>A prize that is still in its box, or was just drawn.</summary>
public sealed class BoxGachaListItemModel(BoxGachaEventResultItemEntity prize, int position)
    : RewardListItemModel(RewardDetail.Of(prize) with { IsTransformed = true }, position)
{
    public bool IsFeature => prize.feature_flg.IsSet();
    public int StockCount => (prize as BoxGachaStockListEntity)?.stock_count ?? 0;

    public static BoxGachaListItemModel[] Of(IEnumerable<BoxGachaEventResultItemEntity> prizes) =>
        [.. prizes.Select((prize, position) => new BoxGachaListItemModel(prize, position))];
}

/// <summary>A prize in its box, shown as a large card if it is featured, otherwise as a row of the list.</summary>
[FromTemplate]
public sealed class BoxGachaListItemView : ListItemViewBase<BoxGachaListItemModel>
{
    CommonIconView commonIcon = null!;
    VEMTextLabel productNameValueText = null!;
    VEMTextLabel stockValueText = null!;
    SceneObject soldOutImage = null!;

    /// <summary>The light behind a featured prize that isn't sold out.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? recommendLight;

    protected override void Draw(BoxGachaListItemModel row)
    {
        commonIcon.UpdateReward(row.Reward with { Count = 0 }, row.GetIdValue()).Forget();
        productNameValueText.SetText($"{row.Reward.Name}<size=70%>×</size>{row.Reward.Count}");
        stockValueText.SetText($"{row.StockCount}");
        soldOutImage.SetActive(row.StockCount == 0);
        recommendLight?.SetActive(row.StockCount > 0);
    }
}
