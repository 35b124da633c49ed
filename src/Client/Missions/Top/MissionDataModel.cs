namespace VEM.Missions;

/// <summary>The latest data of the mission screen.</summary>
public sealed class MissionDataModel
{
    public IReadOnlyList<NomalMissionModel> NomalMissionList { get; private set; } = [];
    public SpecialMissionModel SpecialMissionData { get; private set; } = new(new SpecialMissionEntity());
    public bool IsAllReceive { get; private set; }

    /// <summary>The season pass; null if none is running.</summary>
    public MissionSeasonPassData? SeasonPassData { get; private set; }

    public void InjectData(MissionListEntity list)
    {
        InjectData(list.mission_tab_list, list.special_mission_tab, list.is_bulk_receive);
        SeasonPassData = list.season_pass is { season_pass_id: >= 0 } pass ? new MissionSeasonPassData(pass) : null;
    }

    public void InjectData(MissionReceiveEntity after) =>
        InjectData(after.mission_tab_list, after.special_mission_tab, after.is_bulk_receive);

    void InjectData(MissionEntity[] tabs, SpecialMissionEntity special, int isBulkReceive) =>
        (NomalMissionList, SpecialMissionData, IsAllReceive) = ([.. tabs.Select(NomalMissionModel.Of)], new(special), isBulkReceive > 0);
}
