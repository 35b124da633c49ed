namespace VEM.Events;

/// <summary>A pull: its number of prizes, and its cost in the event's item.</summary>
public sealed record BoxPull(int Count, int Cost);

/// <summary>
/// The pulls that a box offers: a single one, and larger ones, of which one is selected. None draws more prizes than are left.
/// </summary>
public sealed class BoxPulls
{
    readonly BoxPull[] multiples;
    int chosen;

    /// <param name="trades">The numbers of prizes and their costs, from the single pull up.</param>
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

    /// <summary>Whether prizes are drawn from this box. If not, the player is only looking at it.</summary>
    public bool IsDrawnFrom { get; init; } = true;

    public bool LacksStock(BoxPull pull) => pull.Count > Stock;

    public bool LacksItems(BoxPull pull) => pull.Cost > CostItem.HaveCount;

    public bool Allows(BoxPull pull) => IsDrawnFrom && !LacksStock(pull) && !LacksItems(pull);

    /// <summary>
    /// Selects the next larger (1) or smaller (-1) pull. After the largest comes the smallest, and before the smallest the largest.
    /// </summary>
    public BoxPulls Step(int step)
    {
        chosen = (chosen + step + multiples.Length) % multiples.Length;
        return this;
    }

    /// <summary>Selects the largest pull with no more than this number of prizes, or else the smallest.</summary>
    public void ChooseUpTo(int count) => ChooseLast(pull => pull.Count <= count);

    /// <summary>Selects the largest pull that the player can pay for, or else the smallest.</summary>
    /// <param name="upTo">The largest number of prizes that the selected pull can have; 0 for no limit.</param>
    public void ChooseLargestPayable(int upTo = 0) => ChooseLast(pull => !LacksItems(pull) && (upTo == 0 || pull.Count <= upTo));

    void ChooseLast(Predicate<BoxPull> fits) => chosen = Math.Max(0, Array.FindLastIndex(multiples, fits));
}
