namespace VEM.Network.Domain;

/// <summary>A reward in a list of prizes. Towers, raids and box gachas derive their own records from it.</summary>
public class RewardDetailEntity
{
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int have_count;
    public string reward_name = "";
    public int rarity;
    public int max_rarity;
    public string illust_id = "";
    public string detail = "";
    public int attr_type;
    public int role;
    public int is_group_item;

    /// <summary>Null for anything but equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
