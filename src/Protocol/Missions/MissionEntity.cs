namespace VEM.Network.Domain;

/// <summary>One tab of missions.</summary>
public class MissionEntity
{
    public int mission_group_id;
    public int mission_type;
    public string tab_name = "";
    public int notice_flg;

    /// <summary>The picture of the stamp on missions whose reward has been received.</summary>
    public string mission_stamp = "";
    public MissionDataEntity[] mission_list = [];
}

public class MissionDataEntity
{
    public int mission_id;
    public string mission_name = "";
    public int order_no;
    public int achievement_value;
    public int progress_value;
    public int is_unlock;
    public int notice_flg;
    public int achievement_flg;
    public int receive_flg;
    public string limit_date_text = "";
    public int condition_type;

    /// <summary>The target of the button for the mission.</summary>
    public int move_type;
    public int move_value_1;
    public int move_value_2;
    public int move_value_3;
    public int is_release_contents;
    public string contents_unlock_condition_text = "";
    public RewardItemEntity[] reward_list = [];
}

/// <summary>The tab of special missions.</summary>
public class SpecialMissionEntity
{
    public int mission_type;
    public string tab_name = "";
    public int notice_flg;
    public MissionGroupListEntity[] mission_group_list = [];
}

/// <summary>One group of special missions, shown as a banner.</summary>
public class MissionGroupListEntity
{
    public int mission_group_id;
    public string special_mission_name = "";
    public string banner_id = "";
    public int mission_count;
    public int mission_clear_count;
    public int notice_flg;
    public int is_unlock;
    public string limit_date_text = "";
    public int move_type;
    public int move_value_1;
    public int move_value_2;
    public int is_exclusion;
    public MissionDataEntity[] mission_list = [];
}
