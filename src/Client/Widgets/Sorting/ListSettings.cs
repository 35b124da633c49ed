namespace VEM.Widgets;

/// <summary>The sort order and the filter that the player has chosen for a list.</summary>
/// <param name="SortType">A value of the list's own enumeration.</param>
public sealed record ListSettings(int SortType, OrderType Order, FilterFlags Filter)
{
    public ListSettings Reversed() => this with { Order = Order == OrderType.Decsending ? OrderType.Ascending : OrderType.Decsending };
}
