namespace VEM.Character;

/// <summary>
/// Sorts characters or sisters. Those with equal values are always sorted by person, with the newest card first, even if the order is
/// reversed.
/// </summary>
static class RosterOrder
{
    public static IEnumerable<T> ByFigure<T>(this IEnumerable<T> entries, Func<T, long> figure, OrderType order)
        where T : RosterEntry => BreakTies(entries.OrderBy(figure, order));

    public static IEnumerable<T> ByReading<T>(this IEnumerable<T> entries, OrderType order)
        where T : RosterEntry => BreakTies(entries.OrderBy(entry => entry.NameKana, order, Syllabary.Order));

    static IEnumerable<T> BreakTies<T>(IOrderedEnumerable<T> entries)
        where T : RosterEntry => entries.ThenBy(entry => entry.CharaId).ThenByDescending(entry => entry.GetIdValue());
}
