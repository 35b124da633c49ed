namespace VEM.Events;

public sealed class QuestEventSubListItemModel(int index, QuestEventDataEntity entity) : PlainListItemModel(index)
{
    public int QuestId => entity.quest_id;
    public QuestEventType EventType => (QuestEventType)entity.quest_type;
    public int EventPattern => entity.event_pattern;
    public bool IsUnlock => entity.is_unlock.IsSet();
    public string UnlockCondition => entity.unlock_condition;
    public bool IsBatch => entity.is_batch.IsSet();
    public string IllustId => $"Assets/AssetBundles/Sprites/Banner/L/m_event_{entity.banner_id}.png";
    public EventQuestStateType Status => (EventQuestStateType)entity.event_status;
    public string ScheduleText => entity.end_date_text ?? "";
}
