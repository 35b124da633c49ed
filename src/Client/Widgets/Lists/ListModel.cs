namespace VEM.Widgets;

/// <summary>The model of a list: its rows, and the kinds of touches that they report.</summary>
public interface IListModel : IDisposable
{
    /// <summary>In the order of display.</summary>
    List<IListItemModel> ListItems { get; }
    CustomeEventType[] EventTypes { get; }
}

/// <summary>Rows for a <see cref="ListView"/>.</summary>
public class ListModel(params CustomeEventType[] eventTypes) : ModelBase, IListModel
{
    public List<IListItemModel> ListItems { get; private set; } = [];
    public CustomeEventType[] EventTypes => eventTypes;

    /// <summary>Rows that report taps.</summary>
    public static ListModel OfClickable(IEnumerable<IListItemModel> rows) => new(CustomeEventType.Click) { ListItems = [.. rows] };

    /// <summary>Uses the given list itself: later changes to it appear when rows are drawn again.</summary>
    public void SetListItems(List<IListItemModel> listItems) => ListItems = listItems;

    /// <summary>The row with the id, or else the first one.</summary>
    public IListItemModel? GetItem(int id) => ListItems.Find(item => item.GetIdValue() == id) ?? ListItems.FirstOrDefault();

    /// <summary>The place of the row with the id, or else 0; -1 in an empty list.</summary>
    public int GetItemIndex(int id) => ListItems.Count == 0 ? -1 : Math.Max(0, ListItems.FindIndex(item => item.GetIdValue() == id));

    public List<int> GetListItemIds() => [.. ListItems.Select(item => item.GetIdValue())];
}
