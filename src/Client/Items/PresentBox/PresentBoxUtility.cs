namespace VEM.Items;

/// <summary>The sorting and the filters of the present box.</summary>
public static class PresentBoxUtility
{
    const int Kinds = (int)PresentBoxFilterType.Kind;

    /// <summary>
    /// Returns a tab's initial settings: the newest presents first, and no filter. In the history, <see cref="PresentBoxSortType.Limit"/>
    /// sorts by the date on which the presents were received.
    /// </summary>
    public static ListSettings Blank(PresentBoxListType tab) =>
        new(
            (int)(tab == PresentBoxListType.History ? PresentBoxSortType.Limit : PresentBoxSortType.Id),
            OrderType.Decsending,
            new FilterFlags(0, (int)PresentBoxKindFilterType.MAX)
        );

    /// <summary>
    /// Returns the rows that pass the filter, in the chosen order. Rows with the same date have the server's order, or the reverse of it in
    /// a descending list.
    /// </summary>
    public static IEnumerable<PopupPresentBoxSubListItemModel> Arrange(
        IEnumerable<PopupPresentBoxSubListItemModel> rows,
        ListSettings settings
    ) =>
        settings
            .Filter.Filter(rows, (row, _, flag) => Matches(row.ItemType, (PresentBoxKindFilterType)flag))
            .Index()
            .OrderBy(
                row => settings.SortType == (int)PresentBoxSortType.Limit ? row.Item.Schedule?.Ticks : row.Item.PresentBoxId,
                settings.Order
            )
            .ThenBy(row => row.Index, settings.Order)
            .Select(row => row.Item);

    /// <summary>
    /// Returns whether a kind of present passes a flag of the filter. The flag for characters also includes sisters and frames.
    /// </summary>
    static bool Matches(PresentBoxKindFilterType kind, PresentBoxKindFilterType flag) =>
        kind == flag
        || (flag == PresentBoxKindFilterType.Chara && kind is PresentBoxKindFilterType.Sister or PresentBoxKindFilterType.IconFrame);

    public static int[] ChosenKinds(FilterFlags filter) =>
        [.. Enumerable.Range(0, (int)PresentBoxKindFilterType.MAX).Where(kind => filter.IsSet(Kinds, kind))];
}
