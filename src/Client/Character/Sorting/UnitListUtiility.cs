namespace VEM.Character;

/// <summary>The groups of a filter of characters, in their stored order.</summary>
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

/// <summary>How every list of characters is sorted, filtered and remembered.</summary>
public static class UnitListUtiility
{
    public static FilterFlags NoFilter { get; } = new(6, 6, 4, 6, 4, 4, 9, 4);

    /// <summary>What the display-setting popup offers.</summary>
    public static DisplayChoices Choices =>
        new(
            [.. UnitOrder.All.Select(order => new SortChoice((int)order.Type, order.Label))],
            [
                new((int)UnitFilterType.Rarity, "レアリティ", UnitFilterChoices.Rarities),
                new((int)UnitFilterType.Attribute, "属性", UnitFilterChoices.Attributes),
                new((int)UnitFilterType.Union, "種族", UnitFilterChoices.Camps),
                new((int)UnitFilterType.Type, "タイプ", UnitFilterChoices.Roles),
                new((int)UnitFilterType.CoreLv, "コアLV", UnitFilterChoices.CoreLevels),
                new((int)UnitFilterType.AttackType, "攻撃タイプ", UnitFilterChoices.AttackTypes),
                new((int)UnitFilterType.Affiliation, "所属", UnitFilterChoices.Affiliations),
                new((int)UnitFilterType.Strengthen, "強化できる", UnitFilterChoices.Steps),
            ],
            HasReset: true
        );

    public static ListSettingsStore Store(SaveManager.Key sort, SaveManager.Key order, SaveManager.Key filter) =>
        new(sort, order, filter, NoFilter, FilterFormat.ByGroup);

    public static string GetTextBySortType(int sortType) => UnitOrder.Of((UnitSortType)sortType)?.Label ?? "";

    /// <summary>The characters that the settings show, in their order.</summary>
    public static IEnumerable<UnitModel> Arrange(IEnumerable<UnitModel> units, ListSettings settings)
    {
        foreach (UnitModel unit in units)
            unit.SortType = (UnitSortType)settings.SortType;
        return SortUnits(FilterUnits(units, settings.Filter), (UnitSortType)settings.SortType, settings.Order);
    }

    public static IEnumerable<UnitModel> FilterUnits(IEnumerable<UnitModel> units, FilterFlags filter) =>
        filter.Filter(units, (unit, group, flag) => Matches(unit, (UnitFilterType)group, flag));

    /// <summary>A sort type without a key leaves them as they are.</summary>
    public static IEnumerable<UnitModel> SortUnits(IEnumerable<UnitModel> units, UnitSortType sortType, OrderType order) =>
        UnitOrder.Of(sortType) switch
        {
            null => units,
            { Figure: null } => units.ByReading(order),
            { Figure: { } figure } => units.ByFigure(figure, order),
        };

    static bool Matches(UnitModel unit, UnitFilterType group, int flag) =>
        group switch
        {
            UnitFilterType.Rarity => unit.Rarity == flag,
            UnitFilterType.Attribute => unit.Attribute == flag,
            UnitFilterType.Union => unit.Union == flag || unit.UnionList.Contains(flag),
            UnitFilterType.Type => unit.Role == flag,
            UnitFilterType.CoreLv => unit.CoreLv == flag,
            UnitFilterType.AttackType => unit.SpEquipTypes.Contains((EquipType)flag),
            UnitFilterType.Affiliation => unit.Affiliation == flag,
            UnitFilterType.Strengthen => Steps(unit.StrengthenFlagList)[flag] == 1,
            _ => true,
        };

    static int[] Steps(StrengthenFlagEntity open) =>
        [open.ex_skill_stren_flag, open.lv_limit_flag, open.limit_break_flag, open.core_lv_flag];
}
