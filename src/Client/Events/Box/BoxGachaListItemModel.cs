/*
 * Wraps a prize as a reward row, numbered by its position in the sequence given to Of, so sort the
 * prizes before calling it.
 */
namespace VEM.Events;

/// <summary>A prize, in its box or just drawn.</summary>
public sealed class BoxGachaListItemModel(BoxGachaEventResultItemEntity prize, int position)
    : RewardListItemModel(RewardDetail.Of(prize) with { IsTransformed = true }, position)
{
    public bool IsFeature => prize.feature_flg > 0;
    // Only a BoxGachaStockListEntity carries a stock; for another kind of prize the cast gives
    // null and the count is 0.
    public int StockCount => (prize as BoxGachaStockListEntity)?.stock_count ?? 0;

    public static BoxGachaListItemModel[] Of(IEnumerable<BoxGachaEventResultItemEntity> prizes) =>
        [.. prizes.Select((prize, position) => new BoxGachaListItemModel(prize, position))];
}
