namespace VEM.Network.Domain;

/// <summary>The price of fighting the same battle again.</summary>
public class BattleEndRetryDataEntity
{
    public int stage_id;
    public int team_id;
    public string cost_name = "";
    public int cost_stamina;
    public BattleEndRetryCostItemDataEntity cost_item_data = new();
    public int is_challenge_limit;
    public int rest_challenge_count;
}

public class BattleEndRetryCostItemDataEntity
{
    public int item_id;
    public string illust_id = "";
    public int cost_count;
    public int have_count;
}
