namespace VEM.Events;

public sealed class QuestEventListModel : IModel
{
    /// <summary>The events, in the server's order.</summary>
    public QuestEventSubListItemModel[] Events { get; private set; } = [];

    public void UpdateList(QuestEventListEntity list) =>
        Events = [.. list.event_list.Select((entity, index) => new QuestEventSubListItemModel(index, entity))];
}
