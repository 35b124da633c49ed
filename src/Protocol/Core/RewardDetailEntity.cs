namespace VEM.Network.Domain;

/// <summary>A reward as a list of prizes shows it. Towers, raids and box gachas add what is their own.</summary>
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

    /// <summary>Filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
