namespace VEM.Network.Domain;

public class PresentBoxReciveRequeset : IRequest<PresentBoxReciveRepository>
{
    /// <summary>0 receives all presents that match the other fields.</summary>
    public int present_box_id;

    /// <summary>An empty list matches every kind.</summary>
    public int[] filter_present_type_list = [];

    /// <summary>1 presents that expire, 2 presents that stay.</summary>
    public int limit_condition;

    /// <summary>1 the newest first, 2 the oldest first.</summary>
    public int sort_condition;
}

public class PresentBoxReciveRepository : IResult
{
    public PresentBoxReciveEntity result = new();
}

public class PresentBoxReciveEntity
{
    public PresentBoxRecivePresentListEntity[] receive_present_list = [];

    /// <summary>Whether some presents were not received, because the player already has the maximum.</summary>
    public int is_item_count_limit;

    /// <summary>Whether some presents had expired.</summary>
    public int is_receive_limit;
    public int is_convert_chara_piece;
    public int have_count;
    public int max_count;
    public int all_count;
    public PresentBoxReciveItemEntity[] present_list = [];
}

public class PresentBoxRecivePresentListEntity
{
    public int present_type;
    public int present_id;
    public string present_name = "";
    public string present_illust_id = "";
    public int rarity;
    public int present_count;
    public int attr_type;
    public int role;
}
