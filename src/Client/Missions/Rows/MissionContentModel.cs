namespace VEM.Missions;

/// <summary>A mission from any of the mission lists.</summary>
/// <param name="stamp">The picture of the stamp on missions whose reward was received; null for the usual one.</param>
public sealed class MissionContentModel(MissionDataEntity entity, string? stamp = null)
{
    public int MissionId => entity.mission_id;
    public string MissionName => entity.mission_name;
    public int AchievementValue => entity.achievement_value;
    public int ProgressValue => entity.progress_value;
    public bool IsUnlock => entity.is_unlock.IsSet();
    public bool NoticeFlg => entity.notice_flg.IsSet();

    /// <summary>Whether the mission is achieved. Stays true after its reward was received.</summary>
    public bool AchievementFlg => entity.achievement_flg.IsSet();
    public bool ReceiveFlg => entity.receive_flg.IsSet();
    public string? ReciveIconId => stamp;
    public string LimitDataText => entity.limit_date_text;
    public int ConditionType => entity.condition_type;
    public int MoveType => entity.move_type;
    public int MoveValue01 => entity.move_value_1;
    public int MoveValue02 => entity.move_value_2;
    public int MoveValue03 => entity.move_value_3;

    /// <summary>Whether the mission's link can be followed. If not, <see cref="UnlockCondition"/> contains the condition.</summary>
    public bool IsReleaseContent => entity.is_release_contents.IsSet();
    public string UnlockCondition => entity.contents_unlock_condition_text;
    public int OrderNum => entity.order_no;
    public IReadOnlyList<RewardDetail> RewardList { get; } = [.. entity.reward_list.Select(RewardDetail.Of)];

    /// <summary>A hint about the mission. Only the missions of campaigns have one.</summary>
    public string Infomation => (entity as SpecialMissionDataEntity)?.mission_info_text ?? "";
}
