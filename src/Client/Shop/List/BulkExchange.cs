namespace VEM.Shop;

/// <summary>The states of the button for the automatic selection.</summary>
public enum AutoSelectState
{
    Unavailable,
    Ready,

    /// <summary>The automatic selection was made. The button now undoes it.</summary>
    Applied,
}

/// <summary>
/// A selection of products that are exchanged with one request. Each product is exchanged as often as it is in stock, useful and
/// affordable. A selected product keeps the count that it had when it was selected. The counts of the others are calculated from the
/// materials that are left. While the selection exists, each product has a <see cref="ProductModel.Bulk"/>.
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

    /// <summary>The selected products, in the order of selection.</summary>
    public IReadOnlyList<ProductModel> Picked => picked;

    /// <summary>
    /// The state of the button for the automatic selection. The button is also ready if only products that cost stones are left, although
    /// these are never selected.
    /// </summary>
    public AutoSelectState AutoSelect =>
        isAutomatic ? AutoSelectState.Applied
        : products.Any(CallsForAutoSelect) ? AutoSelectState.Ready
        : AutoSelectState.Unavailable;

    static bool CallsForAutoSelect(ProductModel product) =>
        product.Bulk is { IsPicked: false, ExchangePlan: > 0, Obstacle: not BulkObstacle.NotNeeded } && !GivesStones(product);

    public static int PlanOf(ProductModel product) => product.Bulk!.ExchangePlan;

    static bool GivesStones(ProductModel product) => product.Main.Reward is { Type: RewardType.Item, Id: StoneId };

    /// <summary>Returns the amount of a material that all selected products cost together.</summary>
    public int ConsumptionCost(int costId) =>
        picked.Where(product => product.CostId == costId).Sum(product => product.CostCount * PlanOf(product));

    /// <summary>Selects a product, or deselects it.</summary>
    /// <returns>The reason why the product can't be selected.</returns>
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

    /// <summary>
    /// Selects as many products as possible, featured ones first. Selects only one for each step of the caller's loop, so that the player
    /// can watch.
    /// </summary>
    public IEnumerable<ProductModel> PickAutomatically()
    {
        foreach (ProductModel product in products.OrderByDescending(product => product.IsFeature))
        {
            if (product.Bulk!.IsPicked || Toggle(product) != BulkObstacle.None)
                continue;
            // Set this before the last product is returned, so that the view shows the finished selection together with it.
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
        // Don't reduce the count to 0 for the pieces of a fully grown character: the price would be red, as if the player couldn't pay.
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

    /// <summary>Returns how many exchanges of a character's pieces are still useful; null if the product isn't pieces.</summary>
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
