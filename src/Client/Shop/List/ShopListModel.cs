namespace VEM.Shop;

/// <summary>The tabs of one list, and what the selected one shows.</summary>
public sealed class ShopListModel : IModel
{
    /// <summary>The tab that the player has come for; it stands first among exchanges.</summary>
    int askedId;

    public ShopType ShopType { get; private set; }

    public IReadOnlyList<ShopModel> Shops { get; private set; } = [];

    /// <summary>There is one as soon as there are tabs.</summary>
    public ShopModel Selected { get; private set; } = null!;

    /// <summary>Null for a tab that is neither sorted nor filtered.</summary>
    public ListSettings? Settings { get; private set; }

    /// <summary>The selected tab's, as they are shown.</summary>
    public IReadOnlyList<ProductModel> Products { get; private set; } = [];

    /// <summary>Null while the player is not putting one together.</summary>
    public BulkExchange? Bulk { get; private set; }

    public bool IsPurchase => ShopType == ShopType.Purchase;

    public string PeriodText =>
        string.IsNullOrEmpty(Selected.ShopEndText) ? "" : $"{(IsPurchase ? "購入可能期間：" : "交換可能期間：")}{Selected.ShopEndText}";

    /// <summary>Opens a list at a tab, or at the first where there is no such tab.</summary>
    public void Enter(ShopPresenterElementModel place, ShopListResultEntity answer)
    {
        (ShopType, askedId) = (place.ShopType, place.ShopId);
        Build(answer.shop_list, answer.cost_mtrl_list, place.ShopId);
    }

    /// <summary>Takes the present stock and holdings; the selected tab stays.</summary>
    public void InjectData(GetProductResultEntity answer) => Build(answer.shop_list, answer.cost_mtrl_list, Selected.GetIdValue());

    /// <inheritdoc cref="InjectData(GetProductResultEntity)"/>
    public void InjectData(ShopListResultEntity answer) => Build(answer.shop_list, answer.cost_mtrl_list, Selected.GetIdValue());

    void Build(ShopEntity[] records, CostEntity[] costs, int selectedId)
    {
        IEnumerable<ShopModel> shops = records.Select(record => new ShopModel(record, costs, ShopType));
        Shops = IsPurchase
            ? [.. shops.OrderByDescending(shop => shop.IsValidProduct).ThenBy(shop => shop.OrderNo)]
            : [.. shops.OrderByDescending(shop => shop.GetIdValue() == askedId)];
        if (Shops.Count > 0)
            Select(selectedId);
    }

    public ShopModel Find(int shopId) => Shops.FirstOrDefault(shop => shop.GetIdValue() == shopId) ?? Shops[0];

    public void Select(int shopId)
    {
        SetBulk(isOn: false);
        Selected = Find(shopId);
        foreach (ShopModel shop in Shops)
            shop.Selected = shop == Selected;
        Show(Selected.FilterType == ShopFilterType.None ? null : ShopListUtitlity.Store(Selected.FilterType).Load());
    }

    /// <summary>Sorts and filters anew, for all tabs of the selected one's family and for later runs too.</summary>
    public void Keep(ListSettings settings)
    {
        ShopListUtitlity.Store(Selected.FilterType).Save(settings);
        Show(settings);
    }

    void Show(ListSettings? settings)
    {
        Settings = settings;
        Products = settings is null
            ? Selected.BaseProducts
            : [.. ShopListUtitlity.Arrange(Selected.BaseProducts, Selected.FilterType, settings)];
    }

    public void SetBulk(bool isOn)
    {
        Bulk?.Dispose();
        Bulk = isOn ? new BulkExchange(Products) : null;
    }

    /// <summary>The product that the player has come for, whatever the filter; null if it is sold out.</summary>
    public ProductModel? Asked(ShopPresenterElementModel place)
    {
        ProductModel? product =
            place.ProductId != -1 ? Selected.Find(place.ProductId)
            : IsPurchase ? null
            : Selected.BaseProducts.FirstOrDefault(each => each.Main.Reward.Id == place.ItemId);
        return product is { IsSoldOut: false } ? product : null;
    }
}
