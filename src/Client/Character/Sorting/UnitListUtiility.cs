using static VEM.Character.UnitFilterChoices;

namespace VEM.Character;

/// <summary>The groups of the filter for characters, in the order in which they are saved.</summary>
public enum UnitFilterType
{
    Rarity = 0,
    Attribute = 1,
    Union = 2,
    Type = 3,
    CoreLv = 4,
    AttackType = 5,
    Affiliation = 6,
    Strengthen = 7,
}

/// <summary>The sorting, the filters and the saved settings of all lists of characters.</summary>
public static class UnitListUtiility
{
    static readonly ListFilter<UnitModel>[] filters =
    [
        new((int)UnitFilterType.Rarity, "レアリティ", 6, (her, flag) => her.Rarity == flag, () => Rarities),
        new((int)UnitFilterType.Attribute, "属性", 6, (her, flag) => her.Attribute == flag, () => Attributes),
        new((int)UnitFilterType.Union, "種族", 4, (her, flag) => her.Union == flag || her.UnionList.Contains(flag), () => Camps),
        new((int)UnitFilterType.Type, "タイプ", 6, (her, flag) => her.Role == flag, () => Roles),
        new((int)UnitFilterType.CoreLv, "コアLV", 4, (her, flag) => her.CoreLv == flag, () => CoreLevels),
        new((int)UnitFilterType.AttackType, "攻撃タイプ", 4, (her, flag) => her.SpEquipTypes.Contains((EquipType)flag), () => AttackTypes),
        new((int)UnitFilterType.Affiliation, "所属", 9, (her, flag) => her.Affiliation == flag, () => Affiliations),
        new(
            (int)UnitFilterType.Strengthen,
            "強化できる",
            4,
            (her, flag) => StrengthenFlags(her.StrengthenFlagList)[flag] == 1,
            () => Steps
        ),
    ];

    static readonly ListTable<UnitModel> table = new(UnitOrder.All, filters, hasReset: true);

    public static FilterFlags NoFilter => table.NoFilter;

    /// <summary>The options in the popup for the display settings.</summary>
    public static DisplayChoices Choices => table.Choices;

    public static ListSettingsStore Store(SaveManager.Key sort, SaveManager.Key order, SaveManager.Key filter) =>
        new(sort, order, filter, NoFilter, FilterFormat.ByGroup);

    public static string GetTextBySortType(int sortType) => Choices.TextOf(sortType);

    /// <summary>Returns the characters that pass the filter, in the chosen order.</summary>
    public static IEnumerable<UnitModel> Arrange(IEnumerable<UnitModel> units, ListSettings settings)
    {
        foreach (UnitModel unit in units)
            unit.SortType = (UnitSortType)settings.SortType;
        return table.Arrange(units, settings);
    }

    public static IEnumerable<UnitModel> FilterUnits(IEnumerable<UnitModel> units, FilterFlags filter) => table.Filter(units, filter);

    /// <summary>Sorts the characters. If the sort type is unknown, their order doesn't change.</summary>
    public static IEnumerable<UnitModel> SortUnits(IEnumerable<UnitModel> units, UnitSortType sortType, OrderType order) =>
        table.Sort(units, (int)sortType, order);

    /// <summary>Creates a copy of one of the filters for a list of another type, such as the products of a shop.</summary>
    public static ListFilter<T> FilterOf<T>(UnitFilterType group, Func<T, int, bool> matches)
    {
        ListFilter<UnitModel> filter = filters[(int)group];
        return new(filter.Index, filter.Title, filter.Width, matches, filter.Choices);
    }

    static int[] StrengthenFlags(StrengthenFlagEntity open) =>
        [open.ex_skill_stren_flag, open.lv_limit_flag, open.limit_break_flag, open.core_lv_flag];
}
