namespace VEM.Network.Domain;

/// <summary>A series of rewards for the player's progress in an event.</summary>
public class EventRewardEntity
{
    public int achieved_reward_type;
    public long achieved_value;
    public EventAchevedEntity[] achieved_list = [];
}

/// <summary>One step of a series of rewards.</summary>
public class EventAchevedEntity
{
    public int achieved_id;
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public string name = "";
    public string detail = "";
    public int rarity;
    public int max_rarity;
    public int have_count;
    public string illust_id = "";
    public long need_value;
    public int is_get;
    public int attr_type;
    public int role;
    public int is_group_item;

    /// <summary>The date until which the reward can be used, as text.</summary>
    public string end_date = "";

    /// <summary>Only filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
