namespace VEM.Missions;

/// <summary>The parts of a mission's row that can be touched.</summary>
public enum MissionContentButtonType
{
    Challenge = 0,
    Receive = 1,
    Item01 = 4,
    Item02 = 5,
    Item03 = 6,
    Infomation = 7,
}

/// <summary>A tap on a part of a mission's row. It contains the mission itself.</summary>
public sealed class MissionTouch(MissionContentModel mission, MissionContentButtonType button)
    : CustomEventData(mission.MissionId, (int)button, Vector2.Zero, pointerEvent: null)
{
    public MissionContentModel Mission => mission;
    public MissionContentButtonType Button => button;
}
