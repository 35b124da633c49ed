namespace VEM.Widgets;

/// <summary>The sort orders and filters of a kind of list: their names, how they are stored, and what they do.</summary>
/// <param name="sorts">The sort orders, in the order of their buttons.</param>
/// <param name="filters">The filters, in the order of their rows.</param>
/// <param name="hasReset">Whether there is a button that clears all filters.</param>
public sealed class ListTable<T>(IReadOnlyList<ListSort<T>> sorts, IReadOnlyList<ListFilter<T>> filters, bool hasReset = false)
{
    /// <summary>The filter with no flag set.</summary>
    public FilterFlags NoFilter { get; } =
        new([
            .. Enumerable
                .Range(0, filters.Select(filter => filter.Index + 1).DefaultIfEmpty().Max())
                .Select(group => Find(filters, group)?.Width ?? 0),
        ]);

    public DisplayChoices Choices =>
        new(sorts, [.. filters.Select(filter => new FilterGroup(filter.Index, filter.Title, filter.Choices()))], hasReset);

    /// <summary>Returns the items that pass the filter, in the chosen order.</summary>
    public IEnumerable<T> Arrange(IEnumerable<T> items, ListSettings settings) =>
        Sort(Filter(items, settings.Filter), settings.SortType, settings.Order);

    public IEnumerable<T> Filter(IEnumerable<T> items, FilterFlags filter) =>
        filter.Filter(items, (item, group, flag) => Find(filters, group)!.Matches(item, flag));

    /// <summary>Sorts the items. With an unknown sort type they keep their order.</summary>
    public IEnumerable<T> Sort(IEnumerable<T> items, int sortType, OrderType order) =>
        sorts.FirstOrDefault(sort => sort.SortType == sortType)?.Sort(items, order) ?? items;

    static ListFilter<T>? Find(IReadOnlyList<ListFilter<T>> filters, int group) => filters.FirstOrDefault(filter => filter.Index == group);
}

/// <param name="SortType">A number that must never change, because it is stored on players' disks.</param>
public record ListSort<T>(int SortType, string Label, Func<IEnumerable<T>, OrderType, IEnumerable<T>> Sort) : SortChoice(SortType, Label);

/// <summary>A filter, shown as a row of toggles.</summary>
/// <param name="Index">The filter's group in <see cref="FilterFlags"/>.</param>
/// <param name="Width">
/// The number of flags. It must never change, because the flags are stored on players' disks, directly before those of the next group.
/// </param>
/// <param name="Matches">Returns whether an item has the value of a flag.</param>
/// <param name="Choices">Returns the toggles. It is called when they are shown, because their texts may be loaded late.</param>
public sealed record ListFilter<T>(
    int Index,
    string Title,
    int Width,
    Func<T, int, bool> Matches,
    Func<IReadOnlyList<FilterChoice>> Choices
)
{
    public ListFilter(int index, string title, int width, Func<T, int, bool> matches, params FilterChoice[] choices)
        : this(index, title, width, matches, () => choices) { }
}
