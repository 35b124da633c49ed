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
    static readonly string[] sortTexts = ["デフォルト", "50音順", "追加順"];

    static SortChoice[] Sorts => [.. sortTexts.Select((text, type) => new SortChoice(type, text))];

    public static string GetShopSortTypeText(int sortType) => sortTexts.ElementAtOrDefault(sortType) ?? "並び替え";

    public static ShopFilterType ShopIdToShopFilterType(int shopId) =>
        shopId switch
        {
            2006 => ShopFilterType.Piece,
            2007 => ShopFilterType.Unit,
            >= 2010 and <= 2012 => ShopFilterType.Equip,
            _ => ShopFilterType.None,
        };

    /// <summary>What the display-setting popup offers for characters: the shop's ways to sort, and these groups of their filter.</summary>
    public static DisplayChoices UnitChoices(params UnitFilterType[] enableShopFilterTypes) =>
        new(Sorts, [.. UnitListUtiility.Choices.Groups.Where(group => enableShopFilterTypes.Contains((UnitFilterType)group.Index))]);

    /// <summary>What the display-setting popup offers for a family of shops.</summary>
    public static DisplayChoices Choices(ShopFilterType family) =>
        family switch
        {
            ShopFilterType.Equip => new(
                Sorts,
                [
                    Group((int)ShopEquipFilterType.LimitBreakCount, "上限解放", "0回", "1回", "2回", "3回", "4回"),
                    Group((int)ShopEquipFilterType.HaveUnit, "専用Orvane", "所持", "未所持"),
                    Group((int)ShopEquipFilterType.EnableEquip, "装備", "所持", "未所持"),
                    Group((int)ShopEquipFilterType.EnableAwake, "覚醒", "未覚醒", "覚醒済み", "覚醒強化済み"),
                ]
            ),
            ShopFilterType.Piece => new(Sorts, [Group(0, "Orvane", "所持", "未所持")]),
            // A character on sale has no core level, and nothing to strengthen.
            _ => UnitChoices([.. Enum.GetValues<UnitFilterType>().Except([UnitFilterType.CoreLv, UnitFilterType.Strengthen])]),
        };

    static FilterGroup Group(int index, string title, params string[] labels) =>
        new(index, title, [.. labels.Select((label, flag) => new FilterChoice(flag, label))]);

    public static ListSettingsStore Store(ShopFilterType family) =>
        new(
            $"{SaveManager.Key.ShopSortType}_{family}",
            $"{SaveManager.Key.ShopOrder}_{family}",
            $"{SaveManager.Key.ShopFilter}_{family}",
            family switch
            {
                ShopFilterType.Equip => new FilterFlags(5, 2, 2, 3),
                ShopFilterType.Piece => new FilterFlags(2),
                _ => UnitListUtiility.NoFilter,
            },
            FilterFormat.ByGroup
        );

    /// <summary>The products that the settings show, in their order.</summary>
    public static IEnumerable<ProductModel> Arrange(IEnumerable<ProductModel> products, ShopFilterType family, ListSettings settings) =>
        Sort(
            settings.Filter.Filter(products, (product, group, flag) => Matches(product, family, group, flag)),
            product => (product.OrderNo, product.ProductNameKana, product.StartDate),
            (ShopListSortType)settings.SortType,
            settings.Order
        );

    public static IEnumerable<UnitModel> SortUnits(IEnumerable<UnitModel> units, ShopListSortType sortType, OrderType order) =>
        Sort(units, unit => (unit.GetIdValue(), unit.NameKana, unit.StartDate), sortType, order);

    /// <summary>Equals stand alike in both directions: the larger number first.</summary>
    static IEnumerable<T> Sort<T>(
        IEnumerable<T> items,
        Func<T, (int Number, string Reading, DateTime Start)> keys,
        ShopListSortType sortType,
        OrderType order
    )
    {
        IEnumerable<T> byNumber = items.OrderByDescending(item => keys(item).Number);
        return sortType switch
        {
            ShopListSortType.Default => items.OrderBy(item => keys(item).Number, order),
            ShopListSortType.Name => byNumber.OrderBy(item => keys(item).Reading, order, StringComparer.Ordinal),
            ShopListSortType.Newest => byNumber.OrderBy(item => keys(item).Start, order),
            _ => byNumber,
        };
    }

    static bool Matches(ProductModel product, ShopFilterType family, int group, int flag) =>
        family switch
        {
            ShopFilterType.Equip => product.Main.Reward.EquipData is null || ValueOf(product, (ShopEquipFilterType)group) == flag,
            ShopFilterType.Piece => HaveFlag(product.IsPieceUnitHave) == flag,
            _ => MatchesUnit(product, (UnitFilterType)group, flag),
        };

    static int HaveFlag(bool has) => has ? 0 : 1;

    static int ValueOf(ProductModel product, ShopEquipFilterType group) =>
        group switch
        {
            ShopEquipFilterType.LimitBreakCount => product.Main.EquipLimitBreakCount,
            ShopEquipFilterType.HaveUnit => HaveFlag(product.IsEquipUnitHave),
            ShopEquipFilterType.EnableEquip => HaveFlag(product.Main.Reward.HaveCount > 0),
            _ => !product.Main.IsEquipAwake ? 0
            : product.Main.EquipResonanceCount < 1 ? 1
            : 2,
        };

    static bool MatchesUnit(ProductModel product, UnitFilterType group, int flag) =>
        group switch
        {
            UnitFilterType.Rarity => product.UnitInitRarity == flag,
            UnitFilterType.Attribute => product.UnitAttrType == flag,
            UnitFilterType.Union => product.UnitCampList.Contains(flag),
            UnitFilterType.Type => product.UnitRole == flag,
            UnitFilterType.AttackType => product.UnitAttackType == flag,
            UnitFilterType.Affiliation => product.UnitAffiliation == flag,
            _ => true,
        };
}
