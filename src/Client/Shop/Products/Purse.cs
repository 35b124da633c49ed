namespace VEM.Shop;

/// <summary>What the player has to pay a price with. Free stones go first, and paid ones make up the rest.</summary>
/// <param name="PaidStones">Only beside free stones, and only where the server has told of them.</param>
public sealed record Purse(CostModel Cost, CostModel? PaidStones = null)
{
    public int Held => Cost.GetItemCountValue() + (PaidStones?.GetItemCountValue() ?? 0);

    /// <summary>Of a thing that the server has not told of, the player holds none.</summary>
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

    /// <summary>How often it can pay a price.</summary>
    public int Affords(int price) => price < 1 ? int.MaxValue : Held / price;

    /// <summary>One line for each thing that it holds.</summary>
    public Balance[] After(int price)
    {
        int rest = Cost.GetItemCountValue() - price;
        return PaidStones is null
            ? [new(Cost, rest)]
            : [new(Cost, Math.Max(0, rest)), new(PaidStones, PaidStones.GetItemCountValue() + Math.Min(0, rest))];
    }
}
