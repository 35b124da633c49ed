using static VEM.Shop.ShopEquipFilterType;

namespace VEM.Shop;

/// <summary>Its values are stored on players' disks.</summary>
public enum ShopListSortType
{
    Default = 0,
    Name = 1,
    Newest = 2,
}

/// <summary>The shops that are sorted and filtered alike, and share their settings. The names are part of the stored keys.</summary>
public enum ShopFilterType
{
    None = -1,
    Equip = 0,
    Piece = 1,
    Unit = 2,
}

/// <summary>The groups of a filter of equipment on sale, in their stored order.</summary>
public enum ShopEquipFilterType
{
    LimitBreakCount = 0,
    HaveUnit = 1,
    EnableEquip = 2,
    EnableAwake = 3,
}

/// <summary>How products, and the characters that a draw lets the player choose, are sorted, filtered and remembered.</summary>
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
        // A character on sale has no core level, and nothing to strengthen.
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

    /// <summary>They are given a list with the largest number first, and so leave equals in both directions.</summary>
    static ListSort<T>[] Sorts<T>(Func<T, (int Number, string Reading, DateTime Start)> keys) =>
        [
            new((int)ShopListSortType.Default, "デフォルト", (items, order) => items.OrderBy(item => keys(item).Number, order)),
            new((int)ShopListSortType.Name, "50音順", (items, order) =>
                items.OrderBy(item => keys(item).Reading, order, StringComparer.Ordinal)
            ),
            new((int)ShopListSortType.Newest, "追加順", (items, order) => items.OrderBy(item => keys(item).Start, order)),
        ];

    /// <summary>A product that is no equipment always passes.</summary>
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

    /// <summary>What the display-setting popup offers for a family of shops.</summary>
    public static DisplayChoices Choices(ShopFilterType family) => tables[family].Choices;

    public static ListSettingsStore Store(ShopFilterType family) =>
        new(
            $"{SaveManager.Key.ShopSortType}_{family}",
            $"{SaveManager.Key.ShopOrder}_{family}",
            $"{SaveManager.Key.ShopFilter}_{family}",
            tables[family].NoFilter,
            FilterFormat.ByGroup
        );

    /// <summary>The products that the settings show, in their order.</summary>
    public static IEnumerable<ProductModel> Arrange(IEnumerable<ProductModel> products, ShopFilterType family, ListSettings settings) =>
        tables[family].Arrange(products.OrderByDescending(product => product.OrderNo), settings);

    public static IEnumerable<UnitModel> SortUnits(IEnumerable<UnitModel> units, ShopListSortType sortType, OrderType order) =>
        characters.Sort(units.OrderByDescending(unit => unit.GetIdValue()), (int)sortType, order);
}
