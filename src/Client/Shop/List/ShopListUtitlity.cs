using static VEM.Shop.ShopEquipFilterType;

namespace VEM.Shop;

/// <summary>How products can be sorted. The values are saved on players' computers, so they must not change.</summary>
public enum ShopListSortType
{
    Default = 0,
    Name = 1,
    Newest = 2,
}

/// <summary>
/// The types of shops that have sort and filter settings. Shops of the same type share them. The settings are saved under the names of the
/// types, so these names must not change.
/// </summary>
public enum ShopFilterType
{
    None = -1,
    Equip = 0,
    Piece = 1,
    Unit = 2,
}

/// <summary>The groups of the filter for equipment in shops, in the order in which they are saved.</summary>
public enum ShopEquipFilterType
{
    LimitBreakCount = 0,
    HaveUnit = 1,
    EnableEquip = 2,
    EnableAwake = 3,
}

/// <summary>
/// The sorting, the filters and the saved settings for products. Also sorts the characters among whom a gacha lets the player choose.
/// </summary>
public static class ShopListUtitlity
{
    static readonly ListTable<UnitModel> characters = new(Sorts<UnitModel>(unit => (unit.GetIdValue(), unit.NameKana, unit.StartDate)), []);

    static readonly ListSort<ProductModel>[] sorts = Sorts<ProductModel>(product =>
        (product.OrderNo, product.ProductNameKana, product.StartDate)
    );

    static readonly Dictionary<ShopFilterType, ListTable<ProductModel>> tables = new()
    {
        [ShopFilterType.Equip] = new(
            sorts,
            [
                OfEquip(LimitBreakCount, "上限解放", product => product.Main.EquipLimitBreakCount, "0回", "1回", "2回", "3回", "4回"),
                OfEquip(HaveUnit, "専用Orvane", product => HaveFlag(product.IsEquipUnitHave), "所持", "未所持"),
                OfEquip(EnableEquip, "装備", product => HaveFlag(product.Main.Reward.HaveCount > 0), "所持", "未所持"),
                OfEquip(EnableAwake, "覚醒", AwakeFlag, "未覚醒", "覚醒済み", "覚醒強化済み"),
            ]
        ),
        [ShopFilterType.Piece] = new(
            sorts,
            [new(0, "Orvane", 2, (product, flag) => HaveFlag(product.IsPieceUnitHave) == flag, new(0, "所持"), new(1, "未所持"))]
        ),
        // There are no filters for the core level and for possible steps of growth, because characters in a shop have neither.
        [ShopFilterType.Unit] = new(
            sorts,
            [
                OfUnit(UnitFilterType.Rarity, (product, flag) => product.UnitInitRarity == flag),
                OfUnit(UnitFilterType.Attribute, (product, flag) => product.UnitAttrType == flag),
                OfUnit(UnitFilterType.Union, (product, flag) => product.UnitCampList.Contains(flag)),
                OfUnit(UnitFilterType.Type, (product, flag) => product.UnitRole == flag),
                OfUnit(UnitFilterType.AttackType, (product, flag) => product.UnitAttackType == flag),
                OfUnit(UnitFilterType.Affiliation, (product, flag) => product.UnitAffiliation == flag),
            ]
        ),
    };

    /// <summary>
    /// Creates the sort types. Items with the same key keep the order in which they were passed, in ascending and in descending lists.
    /// </summary>
    static ListSort<T>[] Sorts<T>(Func<T, (int Number, string Reading, DateTime Start)> keys) =>
        [
            new((int)ShopListSortType.Default, "デフォルト", (items, order) => items.OrderBy(item => keys(item).Number, order)),
            new((int)ShopListSortType.Name, "50音順", (items, order) =>
                items.OrderBy(item => keys(item).Reading, order, StringComparer.Ordinal)
            ),
            new((int)ShopListSortType.Newest, "追加順", (items, order) => items.OrderBy(item => keys(item).Start, order)),
        ];

    /// <summary>Creates a filter for equipment. Other products always pass.</summary>
    static ListFilter<ProductModel> OfEquip(
        ShopEquipFilterType group,
        string title,
        Func<ProductModel, int> flagOf,
        params string[] labels
    ) =>
        new(
            (int)group,
            title,
            labels.Length,
            (product, flag) => product.Main.Reward.EquipData is null || flagOf(product) == flag,
            [.. labels.Select((label, flag) => new FilterChoice(flag, label))]
        );

    static ListFilter<ProductModel> OfUnit(UnitFilterType group, Func<ProductModel, int, bool> matches) =>
        UnitListUtiility.FilterOf(group, matches);

    static int HaveFlag(bool has) => has ? 0 : 1;

    static int AwakeFlag(ProductModel product) =>
        !product.Main.IsEquipAwake ? 0
        : product.Main.EquipResonanceCount < 1 ? 1
        : 2;

    public static string GetShopSortTypeText(int sortType) =>
        characters.Choices.TextOf(sortType) is { Length: > 0 } text ? text : "並び替え";

    public static ShopFilterType ShopIdToShopFilterType(int shopId) =>
        shopId switch
        {
            2006 => ShopFilterType.Piece,
            2007 => ShopFilterType.Unit,
            >= 2010 and <= 2012 => ShopFilterType.Equip,
            _ => ShopFilterType.None,
        };

    /// <summary>Returns the options in the popup for the display settings.</summary>
    public static DisplayChoices Choices(ShopFilterType family) => tables[family].Choices;

    public static ListSettingsStore Store(ShopFilterType family) =>
        new(
            $"{SaveManager.Key.ShopSortType}_{family}",
            $"{SaveManager.Key.ShopOrder}_{family}",
            $"{SaveManager.Key.ShopFilter}_{family}",
            tables[family].NoFilter,
            FilterFormat.ByGroup
        );

    /// <summary>Returns the products that pass the filter, in the chosen order.</summary>
    public static IEnumerable<ProductModel> Arrange(IEnumerable<ProductModel> products, ShopFilterType family, ListSettings settings) =>
        tables[family].Arrange(products.OrderByDescending(product => product.OrderNo), settings);

    public static IEnumerable<UnitModel> SortUnits(IEnumerable<UnitModel> units, ShopListSortType sortType, OrderType order) =>
        characters.Sort(units.OrderByDescending(unit => unit.GetIdValue()), (int)sortType, order);
}
