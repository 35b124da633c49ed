namespace VEM.Items;

/// <summary>Which presents a tab shows, and in which order.</summary>
public static class PresentBoxUtility
{
    const int Kinds = (int)PresentBoxFilterType.Kind;

    /// <summary>The newest first, and nothing hidden.</summary>
    public static ListSettings Blank(PresentBoxListType tab) =>
        new(
            (int)(tab == PresentBoxListType.History ? PresentBoxSortType.Limit : PresentBoxSortType.Id),
            OrderType.Decsending,
            new FilterFlags(0, (int)PresentBoxKindFilterType.MAX)
        );

    /// <summary>Rows of one date keep the server's order, which turns with the list.</summary>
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

    /// <summary>The flag of characters also lets sisters and frames pass.</summary>
    static bool Matches(PresentBoxKindFilterType kind, PresentBoxKindFilterType flag) =>
        kind == flag
        || (flag == PresentBoxKindFilterType.Chara && kind is PresentBoxKindFilterType.Sister or PresentBoxKindFilterType.IconFrame);

    public static int[] ChosenKinds(FilterFlags filter) =>
        [.. Enumerable.Range(0, (int)PresentBoxKindFilterType.MAX).Where(kind => filter.IsSet(Kinds, kind))];
}
