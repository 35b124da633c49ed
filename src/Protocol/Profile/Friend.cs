namespace VEM.Network.Domain;

public class FriendListRepository : IResult
{
    public FriendListEntity result = new();
}

public class FriendListEntity
{
    public int follow_count;
    public int max_follow_count;
    public int follower_count;
    public int max_follower_count;
    public FriendUserEntity[] user_list = [];
}

public class FriendUserEntity
{
    public string user_name = "";
    public int rank;
    public int total_power;
    public string open_id = "";

    /// <summary>Whether both follow each other.</summary>
    public int mutual_follows;
    public string last_login_text = "";
    public string comment = "";
    public ProfileUnitIconEntity profile_unit = new();
}

public class FriendSettingRequest : OpenIdRequest, IRequest<FriendSettingRepository>;

public class FriendSettingRepository : IResult
{
    public FriendSettingEntity result = new();
}

public class FriendSettingEntity
{
    public bool is_success;
}
