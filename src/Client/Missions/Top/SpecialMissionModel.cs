namespace VEM.Missions;

/// <summary>The special tab of the mission screen.</summary>
public sealed class SpecialMissionModel(SpecialMissionEntity entity)
{
    public string TabName => entity.tab_name;
    public bool NoticeFlg => entity.notice_flg.IsSet();
    public IReadOnlyList<MissionGroupModel> MissionGroupList { get; } =
    [.. entity.mission_group_list.Select(group => new MissionGroupModel(group))];
}
