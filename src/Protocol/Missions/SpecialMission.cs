/*
 * Loads one group of special missions: its tabs, the featured character, the period and the reward
 * for completing it. The missions extend MissionDataEntity, so they carry the same progress and
 * reward fields as ordinary ones.
 */
namespace VEM.Network.Domain;

public class SpecialMissionRequestEntity : IRequest<SpecialMissionListRepository>
{
    /// <summary>
    /// The same kind of id as in SpecialMissionButtonEntity, where 0 means that there is no group
    /// to open.
    /// </summary>
    public int mission_group_id;
}

public class SpecialMissionListRepository : IResult
{
    public SpecialMissionListEntity result = new();
}

public class SpecialMissionListEntity
{
    public int is_bulk_receive;
    public string mission_note_text = "";
    public SpecialMissionUnitEntity unit_data = new();
    public PeriodEntity period_data = new();
    public SpecialMissionCompleteRewardEntity complete_reward_data = new();
    public SpecialMissionTabEntity[] mission_tab_list = [];
}

public class SpecialMissionUnitEntity
{
    public int unit_id;
    public int unit_illust_id;

    /// <summary>2 shows the transformed picture.</summary>
    public int unit_view_type;
}

/// <summary>The reward for completing the group.</summary>
public class SpecialMissionCompleteRewardEntity
{
    public int is_received;
    public SpecialMissionCoinEntity mission_coin_data = new();
    public RewardItemEntity[] reward_list = [];
}

public class SpecialMissionCoinEntity
{
    public int item_id;
    public string illust_id = "";
    /// <summary>
    /// Read together with need_count: a have_count of 3 and a need_count of 10 leave 7 coins to
    /// collect.
    /// </summary>
    public int have_count;
    public int need_count;
}

public class SpecialMissionTabEntity
{
    /// <summary>
    /// Each tab has its own group id, besides the one in the request.
    /// </summary>
    public int mission_group_id;
    public int mission_type;
    public string tab_name = "";
    public int notice_flg;
    public int is_unlock;
    public SpecialMissionDataEntity[] mission_list = [];
}

public class SpecialMissionDataEntity : MissionDataEntity
{
    public string mission_info_text = "";
}
