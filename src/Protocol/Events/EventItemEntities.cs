namespace VEM.Network.Domain;

/// <summary>What a battle on an event's stage consumes, or a vote takes.</summary>
public class EventCostItemEntity
{
    public int item_id;
    public string item_name = "";
    public string illust_id = "";
    public int cost_count;
    public int max_have_count;
    public int have_count;
}

/// <summary>What a battle on a story event's boss stage consumes.</summary>
public class EventCostItemDataEntity
{
    public int item_id;
    public string illust_id = "";
    public int cost_count;
}

/// <summary>An item that the player holds for an event.</summary>
public class CostItemDataEntity
{
    public int item_id;
    public string illust_id = "";
    public int have_count;
}
