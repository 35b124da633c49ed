namespace VEM.Widgets;

/// <summary>The format in which a filter is stored. A list must keep its format, because players have stored filters.</summary>
public enum FilterFormat
{
    /// <summary>One number for each group, under the key with "_0", "_1" and so on.</summary>
    ByGroup,

    /// <summary>One number for all groups, under the key itself.</summary>
    Packed,
}

/// <summary>Stores the sort order and the filter of one list between runs.</summary>
/// <param name="blank">The filter of the list, with no flag set.</param>
public sealed class ListSettingsStore(string sortKey, string orderKey, string filterKey, FilterFlags blank, FilterFormat format)
{
    public ListSettingsStore(SaveManager.Key sort, SaveManager.Key order, SaveManager.Key filter, FilterFlags blank, FilterFormat format)
        : this($"{sort}", $"{order}", $"{filter}", blank, format) { }

    /// <summary>The sort type if there is no save manager. If the save manager has no value for this list, the sort type is 0.</summary>
    public int SortWithoutStore { get; init; }

    public ListSettings Load()
    {
        if (GameUtility.GetSaveManager() is not { } store)
            return new ListSettings(SortWithoutStore, OrderType.Decsending, blank);
        FilterFlags filter =
            format == FilterFormat.Packed
                ? blank.Unpack(store.GetFilter(filterKey))
                : Groups.Aggregate(blank, (flags, group) => flags.WithMask(group, store.GetFilter(GroupKey(group))));
        OrderType order = store.GetOrder(orderKey) == 0 ? OrderType.Decsending : OrderType.Ascending;
        return new ListSettings(store.GetSort(sortKey), order, filter);
    }

    /// <summary>Writes the settings to disk.</summary>
    public void Save(ListSettings settings)
    {
        if (GameUtility.GetSaveManager() is not { } store)
            return;
        store.SetSort(sortKey, settings.SortType);
        store.SetOrder(orderKey, (int)settings.Order);
        if (format == FilterFormat.Packed)
        {
            store.SetFilter(filterKey, settings.Filter.Packed);
        }
        else
        {
            foreach (int group in Groups)
                store.SetFilter(GroupKey(group), settings.Filter.GetMask(group));
        }
        store.Save();
    }

    IEnumerable<int> Groups => Enumerable.Range(0, blank.GroupCount);

    string GroupKey(int group) => $"{filterKey}_{group}";
}
