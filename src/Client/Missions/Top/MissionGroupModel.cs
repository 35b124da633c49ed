namespace VEM.Missions;

/// <summary>A group of missions on the special tab.</summary>
public sealed class MissionGroupModel(MissionGroupListEntity entity)
{
    public int MissionGroupId => entity.mission_group_id;
    public string SpecialMissionName => entity.special_mission_name;
    public string BannerId => entity.banner_id;
    public int MissionCount => entity.mission_count;
    public int MissionClearCount => entity.mission_clear_count;
    public bool NoticeFlg => entity.notice_flg.IsSet();
    public bool IsUnlock => entity.is_unlock.IsSet();
    public string LimitDataText => entity.limit_date_text;

    /// <summary>The id of the shop that sells the key to this group.</summary>
    public int MoveValue01 => entity.move_value_1;

    /// <summary>Whether the key to this group is no longer sold.</summary>
    public bool IsExclusion => entity.is_exclusion.IsSet();
    public MissionSubListModel MissionList { get; } = new(entity.mission_list);
    public bool IsAllReceived => MissionList.Missions.Count(mission => mission.ReceiveFlg) >= MissionCount;
}
