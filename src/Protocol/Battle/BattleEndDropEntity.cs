namespace VEM.Network.Domain;

/// <summary>One reward of a battle or a skip.</summary>
public class BattleEndDropEntity
{
    public int condition_rank;
    public int reward_type;
    public int reward_id;
    public int reward_count;
    public int rarity;
    public string illust_id = "";
    public int attr_type;
    public int role;
    public int is_effect;
    public string name = "";
    public string detail = "";
    public int have_count;
    public int is_group_item;
}
