namespace VEM.Story;

/// <summary>A row of one of the library's lists.</summary>
public abstract class StoryRowModel(int id) : IListItemModel
{
    public ReadOnlyReactiveProperty<int> Id { get; } = new ReactiveProperty<int>(id);
    public int Type => 0;

    /// <summary>A list whose rows report taps.</summary>
    public static ListModel ListOf(IEnumerable<StoryRowModel> rows)
    {
        var list = new ListModel(CustomeEventType.Click);
        list.SetListItems([.. rows]);
        return list;
    }

    public int GetIdValue() => id;

    public void Dispose()
    {
        Id.Dispose();
        GC.SuppressFinalize(this);
    }
}
