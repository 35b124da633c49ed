namespace VEM.Story;

/// <summary>The orders in which the stories can be sorted. Players' settings contain these values.</summary>
public enum UnitStorySortType
{
    Default = 0,
    Love = 1,
    Japanese = 2,
    GetOrder = 3,
}

/// <summary>Sorts and filters the stories of the characters, and saves the player's settings for that.</summary>
public static class StoryListUtility
{
    static readonly ListTable<UnitStoryModel> table = new(
        [
            new((int)UnitStorySortType.Default, "デフォルト", (units, order) => order == OrderType.Ascending ? units : units.Reverse()),
            new((int)UnitStorySortType.Love, "親愛Lv", (units, order) => BreakTies(units.OrderBy(unit => unit.LoveLv, order))),
            new((int)UnitStorySortType.Japanese, "50音順", (units, order) =>
                BreakTies(units.OrderBy(unit => unit.NameKana, order, Syllabary.Order))
            ),
            new((int)UnitStorySortType.GetOrder, "入手順", (units, order) => units.OrderBy(unit => unit.U_UnitId, order)),
        ],
        [new(0, "ストーリー", 1, (unit, _) => unit.IsNew, new FilterChoice(0, "未読あり"))],
        hasReset: true
    );

    public static DisplayChoices Choices => table.Choices;

    public static ListSettingsStore Store { get; } =
        new(
            SaveManager.Key.UnitStoryListSort,
            SaveManager.Key.UnitStoryListSort_Order,
            SaveManager.Key.UnitStoryListFilter,
            table.NoFilter,
            FilterFormat.ByGroup
        );

    /// <summary>
    /// Returns the stories that match the settings, in the chosen order. An unknown sort type leaves the order unchanged.
    /// </summary>
    public static IEnumerable<UnitStoryModel> Arrange(IEnumerable<UnitStoryModel> units, ListSettings settings) =>
        table.Arrange(units, settings);

    static IEnumerable<UnitStoryModel> BreakTies(IOrderedEnumerable<UnitStoryModel> units) => units.ThenBy(unit => unit.CharaId);
}
