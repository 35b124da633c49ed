namespace VEM.Events;

/// <summary>
/// What the screens of one event share; each kind of event adds its own. It holds nothing that must be given back, so it outlives
/// the quest scene in a way back.
/// </summary>
public class EventDataModel
{
    public QuestEventType EventType { get; set; }

    /// <summary>Empty until the event's top has been fetched.</summary>
    public string BgId { get; set; } = "";

    public string GetBgPath() => $"Assets/AssetBundles/Sprites/EventQuest/BG{GameManager.Instance.QualityFolderName}/event_bg_{BgId}.png";

    /// <summary>Takes what the way back into the event says of it.</summary>
    public virtual void Resume(QuestEventPresenterElementsModel wayBack) => EventType = wayBack.EventType;
}
