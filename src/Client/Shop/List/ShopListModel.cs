namespace VEM.Shop;

/// <summary>The tabs of the list for purchases or for exchanges, and the products of the selected tab.</summary>
public sealed class ShopListModel : IModel
{
    /// <summary>The id of the tab with which the list was opened. In the list of exchanges, this tab is moved to the front.</summary>
    int askedId;

    public ShopType ShopType { get; private set; }

    public IReadOnlyList<ShopModel> Shops { get; private set; } = [];

    /// <summary>The selected tab. It is set if there are any tabs.</summary>
    public ShopModel Selected { get; private set; } = null!;

    /// <summary>The sort and filter settings; null if the tab has none.</summary>
    public ListSettings? Settings { get; private set; }

    /// <summary>The selected tab's products that pass the filter, in the chosen order.</summary>
    public IReadOnlyList<ProductModel> Products { get; private set; } = [];

    /// <summary>The bulk exchange that the player is preparing; null for none.</summary>
    public BulkExchange? Bulk { get; private set; }

    public bool IsPurchase => ShopType == ShopType.Purchase;

    public string PeriodText =>
        string.IsNullOrEmpty(Selected.ShopEndText) ? "" : $"{(IsPurchase ? "購入可能期間：" : "交換可能期間：")}{Selected.ShopEndText}";

    /// <summary>Opens a list on the given tab or, if it doesn't exist, on the first one.</summary>
    public void Enter(ShopPresenterElementModel place, ShopListResultEntity answer)
    {
        (ShopType, askedId) = (place.ShopType, place.ShopId);
        Build(answer.shop_list, answer.cost_mtrl_list, place.ShopId);
    }

    /// <summary>Updates the stock, and the amounts that the player has. The selected tab stays the same.</summary>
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

    /// <summary>Applies other settings to the selected tab, and saves them for all tabs of the same type.</summary>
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

    /// <summary>
    /// Returns the product with which the shop was opened, even if the filter hides it. Null if there is none, or if it is sold out.
    /// </summary>
    public ProductModel? Asked(ShopPresenterElementModel place)
    {
        ProductModel? product =
            place.ProductId != -1 ? Selected.Find(place.ProductId)
            : IsPurchase ? null
            : Selected.BaseProducts.FirstOrDefault(each => each.Main.Reward.Id == place.ItemId);
        return product is { IsSoldOut: false } ? product : null;
    }
}
