namespace VEM.Events;

/// <summary>After which screens the missions popup opens again when the player returns to an event's top.</summary>
public enum MissionReturn
{
    Never,
    AfterCharacter,

    /// <summary>After a character's details, and after a mission's link.</summary>
    Always,
}

/// <summary>The values in which the tops of the different kinds of events differ.</summary>
public sealed record EventTopKind(QuestEventType Type, QuestCategory Category, TextType Title)
{
    public QuestType Family { get; init; } = QuestType.Event;
    public EventMissionType Missions { get; init; }
    public MissionReturn MissionReturn { get; init; }

    /// <summary>The sound of the common buttons.</summary>
    public string ButtonSe { get; init; } = Se.Select;
}
