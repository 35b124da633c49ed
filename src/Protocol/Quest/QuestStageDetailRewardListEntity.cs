namespace VEM.Network.Domain;

public class QuestStageDetailRewardListEntity
{
    /// <summary>Given once, for the first clear.</summary>
    public QuestStageDetailRewardElementEntity[] first_only = [];
    public QuestStageDetailRewardElementEntity[] drop = [];
}

public class QuestStageDetailRewardElementEntity
{
    public int condition_rank;

    /// <summary>1 item, 2 character, 3 equipment.</summary>
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int is_receive;
    public string name = "";
    public string detail = "";
    public int rarity;
    public int have_count;
    public string illust_id = "";
    public int attr_type;
    public int role;
    public int is_group_item;
    public int is_limited_time;
    public int is_event_item_drop_up;
    public DetailEquipDataEntity equip_data = new();
}
