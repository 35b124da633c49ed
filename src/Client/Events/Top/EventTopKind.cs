namespace VEM.Events;

/// <summary>Determines after which screens the missions popup opens again when the player returns to an event's main screen.</summary>
public enum MissionReturn
{
    Never,
    AfterCharacter,

    /// <summary>After a character's details, and after a mission's link.</summary>
    Always,
}

/// <summary>What differs between the main screens of different kinds of events.</summary>
public sealed record EventTopKind(QuestEventType Type, QuestCategory Category, TextType Title)
{
    public QuestType Family { get; init; } = QuestType.Event;
    public EventMissionType Missions { get; init; }
    public MissionReturn MissionReturn { get; init; }

    /// <summary>The sound of the buttons that several kinds of events have, such as the one for missions.</summary>
    public string ButtonSe { get; init; } = Se.Select;
}
