namespace VEM.Character;

/// <summary>How sisters can be sorted. The values are saved on players' computers, so they must not change.</summary>
public enum SisterSortType
{
    GetOrder = 0,
    Japanese = 1,
    Active = 2,
    Support = 3,
}

/// <summary>The groups of the filter for sisters, in the order in which they are saved.</summary>
public enum SisterFilterType
{
    Attribute = 0,
    Type = 1,
}

/// <summary>The sorting, the filters and the saved settings of all lists of sisters.</summary>
public static class SisterListUtility
{
    static readonly ListTable<SisterModel> table = new(
        [
            By(SisterSortType.GetOrder, "入手順", sister => sister.U_UnitId),
            new((int)SisterSortType.Japanese, "50音順", RosterOrder.ByReading),
            By(SisterSortType.Active, "アクティブLV順", sister => sister.ActiveSkillModel.Level),
            By(SisterSortType.Support, "チームスキルLV順", sister => sister.SupportSkillModel.Level),
        ],
        [
            new((int)SisterFilterType.Attribute, "属性", 6, (sister, flag) => sister.Attribute == flag, () => UnitFilterChoices.Attributes),
            new((int)SisterFilterType.Type, "タイプ", 6, (sister, flag) => sister.Role == flag, () => UnitFilterChoices.Roles),
        ]
    );

    static ListSort<SisterModel> By(SisterSortType type, string label, Func<SisterModel, long> figure) =>
        new((int)type, label, (sisters, order) => sisters.ByFigure(figure, order));

    public static FilterFlags NoFilter => table.NoFilter;

    /// <summary>The options in the popup for the display settings.</summary>
    public static DisplayChoices Choices => table.Choices;

    public static ListSettingsStore Store(SaveManager.Key sort, SaveManager.Key order, SaveManager.Key filter) =>
        new(sort, order, filter, NoFilter, FilterFormat.Packed) { SortWithoutStore = (int)SisterSortType.Japanese };

    public static string GetTextBySortType(int sortType) => Choices.TextOf(sortType);

    /// <summary>Returns the sisters that pass the filter, in the chosen order.</summary>
    public static IEnumerable<SisterModel> Arrange(IEnumerable<SisterModel> sisters, ListSettings settings) =>
        table.Arrange(sisters, settings);

    public static IEnumerable<SisterModel> FilterUnits(IEnumerable<SisterModel> sisters, FilterFlags filter) =>
        table.Filter(sisters, filter);

    /// <summary>Sorts the sisters. If the sort type is unknown, their order doesn't change.</summary>
    public static IEnumerable<SisterModel> SortUnits(IEnumerable<SisterModel> sisters, SisterSortType sortType, OrderType order) =>
        table.Sort(sisters, (int)sortType, order);
}
