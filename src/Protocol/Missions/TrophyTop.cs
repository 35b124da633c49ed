namespace VEM.Network.Domain;

public class TrophyTopRequest : OpenIdRequest, IRequest<TrophyTopRepository>;

public class TrophyTopRepository : IResult
{
    public TrophyTopEntity result = new();
}

public class TrophyTopEntity
{
    public string user_name = "";
    public int rank;
    public EventTopUnitEntity profile_unit = new();
    public TrophyCategoryListEntity[] category_list = [];
}

/// <summary>One tab.</summary>
public class TrophyCategoryListEntity
{
    public string category_name = "";

    /// <summary>Empty if the category is locked.</summary>
    public TrophyEventListEntity[] event_list = [];
}

public class TrophyEventListEntity
{
    public string event_name = "";
    public string banner_id = "";

    /// <summary>The last one is shown on the shelf.</summary>
    public TrophyEntity[] trophy_list = [];
}

public class TrophyEntity
{
    public int quest_id;
    public int stage_id;
    public int item_id;
    public int item_type;
    public string illust_id = "";
    public int is_detail;

    /// <summary>0 none, 1 gold, 2 god, 3 pink.</summary>
    public int effect_type;
}
