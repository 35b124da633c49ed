namespace VEM.Events;

/// <summary>So many prizes, for so many of the event's item.</summary>
public sealed record BoxPull(int Count, int Cost);

/// <summary>The pulls that a box offers: the single one, and the larger ones cut down to what is left, of which one is chosen.</summary>
public sealed class BoxPulls
{
    readonly BoxPull[] multiples;
    int chosen;

    /// <param name="trades">Rising, from the single pull on.</param>
    public BoxPulls(BoxGachaTradeListEntity[] trades, int stock, BoxGachaCostItemEntity costItem)
    {
        BoxPull[] table = [.. trades.Select(trade => new BoxPull(trade.exec_count, trade.cost_count))];
        (One, Stock) = (table[0], stock);
        CostItem = new(costItem.item_id, costItem.illust_id, costItem.item_count);
        int most = Math.Max(stock, 1);
        var rest = new BoxPull(most, One.Count == 0 ? 0 : One.Cost / One.Count * most);
        multiples = [.. table.Skip(1).DefaultIfEmpty(One).Select(pull => pull.Count > stock ? rest : pull).DistinctBy(pull => pull.Count)];
    }

    public int Stock { get; }
    public EventItemData CostItem { get; }
    public BoxPull One { get; }
    public BoxPull Multiple => multiples[chosen];
    public bool HasChoice => multiples.Length > 1;

    /// <summary>False for a box that is only looked at.</summary>
    public bool IsDrawnFrom { get; init; } = true;

    public bool LacksStock(BoxPull pull) => pull.Count > Stock;

    public bool LacksItems(BoxPull pull) => pull.Cost > CostItem.HaveCount;

    public bool Allows(BoxPull pull) => IsDrawnFrom && !LacksStock(pull) && !LacksItems(pull);

    /// <summary>Beyond the largest comes the smallest again.</summary>
    public BoxPulls Step(int step)
    {
        chosen = (chosen + step + multiples.Length) % multiples.Length;
        return this;
    }

    /// <summary>Chooses the largest that draws no more than this, or else the smallest.</summary>
    public void ChooseUpTo(int count) => ChooseLast(pull => pull.Count <= count);

    /// <summary>Chooses the largest for which enough items are held, or else the smallest.</summary>
    /// <param name="upTo">The player's last choice, which is not exceeded; 0 for none.</param>
    public void ChooseLargestPayable(int upTo = 0) => ChooseLast(pull => !LacksItems(pull) && (upTo == 0 || pull.Count <= upTo));

    void ChooseLast(Predicate<BoxPull> fits) => chosen = Math.Max(0, Array.FindLastIndex(multiples, fits));
}
