namespace VEM.Missions;

/// <summary>The row of a mission. The row's id is the mission's id.</summary>
public sealed class MissionSubListItemModel(MissionContentModel mission) : PlainListItemModel(mission.MissionId)
{
    public MissionContentModel Mission => mission;
}
