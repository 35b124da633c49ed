namespace VEM.Story;

/// <summary>Its values are stored on players' disks.</summary>
public enum UnitStorySortType
{
    Default = 0,
    Love = 1,
    Japanese = 2,
    GetOrder = 3,
}

/// <summary>How the characters' stories are sorted, filtered and remembered.</summary>
public static class StoryListUtility
{
    const int Unread = 0;

    static readonly string[] sortTexts = ["デフォルト", "親愛Lv", "50音順", "入手順"];

    public static DisplayChoices Choices { get; } =
        new(
            [.. sortTexts.Select((text, type) => new SortChoice(type, text))],
            [new(Unread, "ストーリー", new FilterChoice(0, "未読あり"))],
            HasReset: true
        );

    public static ListSettingsStore Store { get; } =
        new(
            SaveManager.Key.UnitStoryListSort,
            SaveManager.Key.UnitStoryListSort_Order,
            SaveManager.Key.UnitStoryListFilter,
            new FilterFlags(1),
            FilterFormat.ByGroup
        );

    public static string GetTextBySortType(int sortType) => sortTexts.ElementAtOrDefault(sortType) ?? "";

    /// <summary>Those that the settings show, in their order. A sort type without a key leaves them as they are.</summary>
    public static IEnumerable<UnitStoryModel> Arrange(IEnumerable<UnitStoryModel> units, ListSettings settings)
    {
        UnitStoryModel[] shown = [.. settings.Filter.Filter(units, (unit, _, _) => unit.IsNew)];
        IOrderedEnumerable<UnitStoryModel>? sorted = (UnitStorySortType)settings.SortType switch
        {
            UnitStorySortType.Default => shown.OrderBy(unit => Array.IndexOf(shown, unit), settings.Order),
            UnitStorySortType.Love => shown.OrderBy(unit => unit.LoveLv, settings.Order),
            UnitStorySortType.Japanese => shown.OrderBy(unit => unit.NameKana, settings.Order, Syllabary.Order),
            UnitStorySortType.GetOrder => shown.OrderBy(unit => unit.U_UnitId, settings.Order),
            _ => null,
        };
        return sorted is null ? shown : sorted.ThenBy(unit => unit.CharaId);
    }
}
