namespace VEM.Widgets;

/// <summary>The model of a list: its rows, and the kinds of touches that they report.</summary>
public interface IListModel : IDisposable
{
    /// <summary>The rows' models, in the order of display.</summary>
    List<IListItemModel> ListItems { get; }
    CustomeEventType[] EventTypes { get; }
}

/// <summary>The models of a <see cref="ListView"/>'s rows.</summary>
public class ListModel(params CustomeEventType[] eventTypes) : ModelBase, IListModel
{
    public List<IListItemModel> ListItems { get; private set; } = [];
    public CustomeEventType[] EventTypes => eventTypes;

    /// <summary>Creates a list whose rows report taps.</summary>
    public static ListModel OfClickable(IEnumerable<IListItemModel> rows) => new(CustomeEventType.Click) { ListItems = [.. rows] };

    /// <summary>Uses the given list itself: later changes to it appear when rows are drawn again.</summary>
    public void SetListItems(List<IListItemModel> listItems) => ListItems = listItems;

    /// <summary>Returns the model with the id, or else the first one.</summary>
    public IListItemModel? GetItem(int id) => ListItems.Find(item => item.GetIdValue() == id) ?? ListItems.FirstOrDefault();

    /// <summary>Returns the index of the model with the id, or else 0; -1 if the list is empty.</summary>
    public int GetItemIndex(int id) => ListItems.Count == 0 ? -1 : Math.Max(0, ListItems.FindIndex(item => item.GetIdValue() == id));

    public List<int> GetListItemIds() => [.. ListItems.Select(item => item.GetIdValue())];
}
