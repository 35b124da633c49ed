namespace VEM.Shop;

/// <summary>What the button of the automatic choice would do.</summary>
public enum AutoSelectState
{
    Unavailable,
    Ready,

    /// <summary>It has chosen, and would undo that.</summary>
    Applied,
}

/// <summary>
/// Several products that are exchanged with one request, each as often as its stock, its use and the materials allow. A product
/// keeps the count that it had when it was picked; the others are planned from what is left. While it lasts, each product has a
/// <see cref="ProductModel.Bulk"/>.
/// </summary>
public sealed class BulkExchange : IDisposable
{
    const int StoneId = 1001;

    readonly IReadOnlyList<ProductModel> products;
    readonly List<ProductModel> picked = [];
    bool isAutomatic;

    public BulkExchange(IReadOnlyList<ProductModel> products)
    {
        this.products = products;
        Plan();
    }

    /// <summary>In the order in which they were picked.</summary>
    public IReadOnlyList<ProductModel> Picked => picked;

    /// <summary>A product that costs stones makes it ready too, although it is never picked.</summary>
    public AutoSelectState AutoSelect =>
        isAutomatic ? AutoSelectState.Applied
        : products.Any(CallsForAutoSelect) ? AutoSelectState.Ready
        : AutoSelectState.Unavailable;

    static bool CallsForAutoSelect(ProductModel product) =>
        product.Bulk is { IsPicked: false, ExchangePlan: > 0, Obstacle: not BulkObstacle.NotNeeded } && !GivesStones(product);

    public static int PlanOf(ProductModel product) => product.Bulk!.ExchangePlan;

    static bool GivesStones(ProductModel product) => product.Main.Reward is { Type: RewardType.Item, Id: StoneId };

    /// <summary>What the picked ones take of a material together.</summary>
    public int ConsumptionCost(int costId) =>
        picked.Where(product => product.CostId == costId).Sum(product => product.CostCount * PlanOf(product));

    /// <summary>Picks a product, or puts it back.</summary>
    /// <returns>Why it could not be picked.</returns>
    public BulkObstacle Toggle(ProductModel product)
    {
        if (product.Bulk!.Obstacle != BulkObstacle.None)
            return product.Bulk.Obstacle;
        if (!picked.Remove(product))
        {
            picked.Add(product);
            product.Bulk = product.Bulk with { IsPicked = true };
        }
        isAutomatic = false;
        Plan();
        return BulkObstacle.None;
    }

    /// <summary>Picks all that it can, the featured ones first; each as it is asked for, so that the player can watch.</summary>
    public IEnumerable<ProductModel> PickAutomatically()
    {
        foreach (ProductModel product in products.OrderByDescending(product => product.IsFeature))
        {
            if (product.Bulk!.IsPicked || Toggle(product) != BulkObstacle.None)
                continue;
            // The last pick is seen together with the choice that it completes.
            isAutomatic = AutoSelect == AutoSelectState.Unavailable;
            yield return product;
        }
        isAutomatic = true;
    }

    public void Reset()
    {
        picked.Clear();
        isAutomatic = false;
        Plan();
    }

    void Plan()
    {
        foreach (ProductModel product in products.Except(picked))
            product.Bulk = LineOf(product);
    }

    BulkLine LineOf(ProductModel product)
    {
        if (product.IsUnlimited)
            return new BulkLine(ProductModel.Unlimited, BulkObstacle.Excluded);
        int? useful = Useful(product);
        int left = product.Purse.Cost.GetItemCountValue() - ConsumptionCost(product.CostId);
        int affordable = product.CostCount < 1 ? product.NowStock : left / product.CostCount;
        int plan = Math.Min(affordable, product.NowStock);
        // The pieces of a fully grown character keep their plan, for their price is not what stands in the way.
        if (product.Main.Need is { InAll: > 0 })
            plan = Math.Min(plan, useful!.Value);
        BulkObstacle obstacle =
            product.IsSoldOut ? BulkObstacle.SoldOut
            : product.CostsStones || GivesStones(product) ? BulkObstacle.Excluded
            : useful == 0 ? BulkObstacle.NotNeeded
            : plan < 1 ? BulkObstacle.TooDear
            : BulkObstacle.None;
        return new BulkLine(plan, obstacle);
    }

    /// <summary>The whole exchanges that fit into what a character still needs; null for anything but her pieces.</summary>
    int? Useful(ProductModel product)
    {
        if (product.Main is not { Need.InAll: { } needed, Reward: var pieces })
            return null;
        int planned = picked
            .Where(other => other.Main.Need is not null && other.Main.Reward.Id == pieces.Id)
            .Sum(other => other.Main.Reward.Count * PlanOf(other));
        return pieces.Count < 1 ? 0 : Math.Max(0, needed - planned) / pieces.Count;
    }

    public void Dispose()
    {
        foreach (ProductModel product in products)
            product.Bulk = null;
    }
}
