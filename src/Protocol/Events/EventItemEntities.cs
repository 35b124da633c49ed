namespace VEM.Network.Domain;

/// <summary>The price of a battle in an event, or of a vote.</summary>
public class EventCostItemEntity
{
    public int item_id;
    public string item_name = "";
    public string illust_id = "";
    public int cost_count;
    public int max_have_count;
    public int have_count;
}

/// <summary>The price of a battle on the boss stage of a story event.</summary>
public class EventCostItemDataEntity
{
    public int item_id;
    public string illust_id = "";
    public int cost_count;
}

/// <summary>An item that the player has for an event.</summary>
public class CostItemDataEntity
{
    public int item_id;
    public string illust_id = "";
    public int have_count;
}
