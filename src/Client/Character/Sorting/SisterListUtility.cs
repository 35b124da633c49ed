namespace VEM.Character;

/// <summary>Its values are stored on players' disks.</summary>
public enum SisterSortType
{
    GetOrder = 0,
    Japanese = 1,
    Active = 2,
    Support = 3,
}

/// <summary>The groups of a filter of sisters, in their stored order.</summary>
public enum SisterFilterType
{
    Attribute = 0,
    Type = 1,
}

/// <summary>How every list of sisters is sorted, filtered and remembered.</summary>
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

    /// <summary>What the display-setting popup offers.</summary>
    public static DisplayChoices Choices => table.Choices;

    public static ListSettingsStore Store(SaveManager.Key sort, SaveManager.Key order, SaveManager.Key filter) =>
        new(sort, order, filter, NoFilter, FilterFormat.Packed) { SortWithoutStore = (int)SisterSortType.Japanese };

    public static string GetTextBySortType(int sortType) => Choices.TextOf(sortType);

    /// <summary>The sisters that the settings show, in their order.</summary>
    public static IEnumerable<SisterModel> Arrange(IEnumerable<SisterModel> sisters, ListSettings settings) =>
        table.Arrange(sisters, settings);

    public static IEnumerable<SisterModel> FilterUnits(IEnumerable<SisterModel> sisters, FilterFlags filter) =>
        table.Filter(sisters, filter);

    /// <summary>A sort type without a key leaves them as they are.</summary>
    public static IEnumerable<SisterModel> SortUnits(IEnumerable<SisterModel> sisters, SisterSortType sortType, OrderType order) =>
        table.Sort(sisters, (int)sortType, order);
}
