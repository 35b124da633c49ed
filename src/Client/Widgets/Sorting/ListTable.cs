namespace VEM.Widgets;

/// <summary>How a kind of list can be sorted and filtered: what the player chooses from, how it is stored, and what it means.</summary>
/// <param name="sorts">In the order of their buttons.</param>
/// <param name="filters">In the order of their rows.</param>
/// <param name="hasReset">Whether a button clears the whole filter.</param>
public sealed class ListTable<T>(IReadOnlyList<ListSort<T>> sorts, IReadOnlyList<ListFilter<T>> filters, bool hasReset = false)
{
    /// <summary>No flag is set.</summary>
    public FilterFlags NoFilter { get; } =
        new([
            .. Enumerable
                .Range(0, filters.Select(filter => filter.Index + 1).DefaultIfEmpty().Max())
                .Select(group => Find(filters, group)?.Width ?? 0),
        ]);

    public DisplayChoices Choices =>
        new(sorts, [.. filters.Select(filter => new FilterGroup(filter.Index, filter.Title, filter.Choices()))], hasReset);

    /// <summary>The items that the settings show, in their order.</summary>
    public IEnumerable<T> Arrange(IEnumerable<T> items, ListSettings settings) =>
        Sort(Filter(items, settings.Filter), settings.SortType, settings.Order);

    public IEnumerable<T> Filter(IEnumerable<T> items, FilterFlags filter) =>
        filter.Filter(items, (item, group, flag) => Find(filters, group)!.Matches(item, flag));

    /// <summary>An unknown sort type leaves them as they are.</summary>
    public IEnumerable<T> Sort(IEnumerable<T> items, int sortType, OrderType order) =>
        sorts.FirstOrDefault(sort => sort.SortType == sortType)?.Sort(items, order) ?? items;

    static ListFilter<T>? Find(IReadOnlyList<ListFilter<T>> filters, int group) => filters.FirstOrDefault(filter => filter.Index == group);
}

/// <param name="SortType">Its number is stored on players' disks.</param>
public record ListSort<T>(int SortType, string Label, Func<IEnumerable<T>, OrderType, IEnumerable<T>> Sort) : SortChoice(SortType, Label);

/// <summary>A row of toggles.</summary>
/// <param name="Index">Its group of the <see cref="FilterFlags"/>.</param>
/// <param name="Width">How many flags it has. They are stored, and those of the next group behind them: a width never changes.</param>
/// <param name="Matches">Whether an item is what a flag stands for.</param>
/// <param name="Choices">Read when they are shown, since their texts may be loaded late.</param>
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
