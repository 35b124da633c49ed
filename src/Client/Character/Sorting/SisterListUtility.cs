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
    static readonly string[] sortTexts = ["入手順", "50音順", "アクティブLV順", "チームスキルLV順"];

    public static FilterFlags NoFilter { get; } = new(6, 6);

    /// <summary>What the display-setting popup offers.</summary>
    public static DisplayChoices Choices =>
        new(
            [.. sortTexts.Select((text, type) => new SortChoice(type, text))],
            [
                new((int)SisterFilterType.Attribute, "属性", UnitFilterChoices.Attributes),
                new((int)SisterFilterType.Type, "タイプ", UnitFilterChoices.Roles),
            ]
        );

    public static ListSettingsStore Store(SaveManager.Key sort, SaveManager.Key order, SaveManager.Key filter) =>
        new(sort, order, filter, NoFilter, FilterFormat.Packed) { SortWithoutStore = (int)SisterSortType.Japanese };

    public static string GetTextBySortType(int sortType) => sortTexts.ElementAtOrDefault(sortType) ?? "";

    /// <summary>The sisters that the settings show, in their order.</summary>
    public static IEnumerable<SisterModel> Arrange(IEnumerable<SisterModel> sisters, ListSettings settings) =>
        SortUnits(FilterUnits(sisters, settings.Filter), (SisterSortType)settings.SortType, settings.Order);

    public static IEnumerable<SisterModel> FilterUnits(IEnumerable<SisterModel> sisters, FilterFlags filter) =>
        filter.Filter(sisters, (sister, group, flag) =>
            flag == (group == (int)SisterFilterType.Attribute ? sister.Attribute : sister.Role)
        );

    /// <summary>A sort type without a key leaves them as they are.</summary>
    public static IEnumerable<SisterModel> SortUnits(IEnumerable<SisterModel> sisters, SisterSortType sortType, OrderType order) =>
        sortType switch
        {
            SisterSortType.GetOrder => sisters.ByFigure(sister => sister.U_UnitId, order),
            SisterSortType.Japanese => sisters.ByReading(order),
            SisterSortType.Active => sisters.ByFigure(sister => sister.ActiveSkillModel.Level, order),
            SisterSortType.Support => sisters.ByFigure(sister => sister.SupportSkillModel.Level, order),
            _ => sisters,
        };
}
