namespace VEM.Network.Domain;

public class BattleEndThemeEventData
{
    public int is_new_record;
    public int score;
    public BattleEndTrophyData trophy_data = new();
}

public class BattleEndTrophyData
{
    public int item_type;
    public int item_id;
    public int rarity;
    public string illust_id = "";
}
