namespace VEM.Widgets;

/// <summary>The items with which the player can pay a price. Free stones are used first, then paid ones for the rest.</summary>
/// <param name="PaidStones">
/// The player's paid stones. Null if the price isn't in stones that can be free or paid, or if the server has sent no amount.
/// </param>
public sealed record Purse(CostModel Cost, CostModel? PaidStones = null)
{
    public int Held => Cost.GetItemCountValue() + (PaidStones?.GetItemCountValue() ?? 0);

    /// <summary>
    /// Returns the items with which a price can be paid. If the server has sent no amount for an item, the player has none.
    /// </summary>
    public static Purse For(int costId, IEnumerable<CostEntity> costs)
    {
        CostEntity cost = costs.FirstOrDefault(each => each.item_id == costId) ?? new CostEntity { item_id = costId };
        CostEntity? paid =
            cost.cost_type == (int)CostType.Stone ? costs.FirstOrDefault(each => each.cost_type == (int)CostType.PaidStone) : null;
        return new Purse(Model(cost), paid is null ? null : Model(paid));
    }

    static CostModel Model(CostEntity record)
    {
        var cost = new CostModel();
        cost.InjectData(record);
        return cost;
    }

    /// <summary>Returns how many times the player can pay a price.</summary>
    public int Affords(int price) => price < 1 ? int.MaxValue : Held / price;

    /// <summary>Returns the amounts before and after a payment, with one element for each item.</summary>
    public Balance[] After(int price)
    {
        int rest = Cost.GetItemCountValue() - price;
        return PaidStones is null
            ? [new(Cost, rest)]
            : [new(Cost, Math.Max(0, rest)), new(PaidStones, PaidStones.GetItemCountValue() + Math.Min(0, rest))];
    }
}
