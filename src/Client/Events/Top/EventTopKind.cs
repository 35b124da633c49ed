namespace VEM.Events;

/// <summary>When a top opens its missions again for a player who has left from them.</summary>
public enum MissionReturn
{
    Never,
    AfterCharacter,

    /// <summary>Also after a mission's link.</summary>
    Always,
}

/// <summary>What sets one kind of top apart, as far as plain values tell it.</summary>
public sealed record EventTopKind(QuestEventType Type, QuestCategory Category, TextType Title)
{
    public QuestType Family { get; init; } = QuestType.Event;
    public EventMissionType Missions { get; init; }
    public MissionReturn MissionReturn { get; init; }

    /// <summary>The sound of the buttons that many kinds have.</summary>
    public string ButtonSe { get; init; } = Se.Select;
}
