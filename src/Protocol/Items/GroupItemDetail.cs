namespace VEM.Network.Domain;

/// <summary>Requests the contents of a pack.</summary>
public class GroupItemDetailRequest : IRequest<GroupItemDetailRepository>
{
    public int item_id;
}

public class GroupItemDetailRepository : IResult
{
    public GroupItemDetailEntity result = new();
}

public class GroupItemDetailEntity
{
    public int distribution_type;
    public GroupItemDetailDataEntity[] detail_list = [];
}

public class GroupItemDetailDataEntity
{
    public int rarity;

    /// <summary>In percent; a negative rate isn't shown.</summary>
    public float rate;
    public GroupItemDataEntity[] item_list = [];
}

public class GroupItemDataEntity
{
    public int reward_type;
    public int reward_id;
    public string reward_name = "";
    public int reward_count;
    public int have_count;
    public string reward_illust_id = "";
    public int attr_type;
    public int role;
    public int rarity;

    /// <summary>In percent; a negative rate isn't shown.</summary>
    public float rate;
    public string detail = "";
    public int item_type;

    /// <summary>Only filled for equipment.</summary>
    public DetailEquipDataEntity? equip_data;
}
