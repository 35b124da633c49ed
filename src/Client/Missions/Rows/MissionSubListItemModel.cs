namespace VEM.Missions;

/// <summary>A mission as a row; its id is the mission's.</summary>
public sealed class MissionSubListItemModel(MissionContentModel mission) : PlainListItemModel(mission.MissionId)
{
    public MissionContentModel Mission => mission;
}
