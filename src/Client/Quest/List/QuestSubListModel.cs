namespace VEM.Quest;

/// <summary>One level of a list of quests, such as the chapters or the stages of a chapter, in the server's order.</summary>
public sealed class QuestSubListModel : ListModel
{
    public QuestSubListModel(int type, IEnumerable<QuestSubListItemModel> rows)
        : base(CustomeEventType.Click, CustomeEventType.Enter, CustomeEventType.Exit, CustomeEventType.Hold_S)
    {
        Type = type;
        SetListItems([.. rows]);
    }

    /// <summary>The id of the tab to which the list belongs; 0 for the list of the kinds of patrol or practice.</summary>
    public int Type { get; }
    public IEnumerable<QuestSubListItemModel> Rows => ListItems.Cast<QuestSubListItemModel>();

    public QuestSubListItemModel? Find(int id) => Rows.FirstOrDefault(row => row.GetIdValue() == id);
}
