/*
 * Maps an OrderType onto LINQ's sorts, so that one call serves both directions. OrderBy sets the
 * main key, and ThenBy adds keys that decide its ties.
 */
namespace VEM.Widgets;

/// <summary>Sorts in the direction that a list's order button shows.</summary>
public static class Ordering
{
    /// <summary>
    /// Items with equal keys keep their order in both directions, because LINQ's sort is stable.
    /// </summary>
    public static IOrderedEnumerable<T> OrderBy<T, TKey>(
        this IEnumerable<T> items,
        Func<T, TKey> key,
        OrderType order,
        IComparer<TKey>? comparer = null
    ) => order == OrderType.Decsending ? items.OrderByDescending(key, comparer) : items.OrderBy(key, comparer);

    /// <summary>
    /// Refines the earlier order instead of replacing it, as a second OrderBy would.
    /// </summary>
    public static IOrderedEnumerable<T> ThenBy<T, TKey>(this IOrderedEnumerable<T> items, Func<T, TKey> key, OrderType order) =>
        items.CreateOrderedEnumerable(key, comparer: null, descending: order == OrderType.Decsending);
}
