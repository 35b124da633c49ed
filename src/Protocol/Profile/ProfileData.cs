namespace VEM.Network.Domain;

/// <summary>Requests the profile of another player. The own one is requested without a body.</summary>
public class ProfileDataRequest : OpenIdRequest, IRequest<ProfileDataRepository>;

public class ProfileDataRepository : IResult
{
    public ProfileDataEntity result = new();
}

public class ProfileDataEntity
{
    public string user_name = "";

    /// <summary>"" until the player has set it.</summary>
    public string birthday = "";
    public int rank;
    public int total_power;
    public string open_id = "";
    public string clan_name = "";
    public string clan_id = "";
    public ProfileUnitEntity profile_unit = new();
    public ProfileUnitIconEntity rental_unit = new();
    public string comment = "";
    public ProfileQuestProgressEntity[] main_quest_progress = [];
    public int main_adv_count;
    public int unit_count;
    public int equip_book_count;
    public int trophy_count;
    public int tower_quest_get_star_count;
    public int tower_quest_max_star_count;
    public ProfileFriendEntity friend_data = new();
    public string icon_frame_illust_id = "";
    public int icon_frame_is_skeleton;
}

/// <summary>The character on the profile.</summary>
public class ProfileUnitEntity
{
    public int unit_id;
    public int unit_illust_id;

    /// <summary>2 shows the battle uniform.</summary>
    public int unit_view_type;
    public string character_name = "";
    public string unit_name = "";
    public int rarity;
    public int max_rarity;
    public int attr_type;
    public int camp;
    public int role;
}

public class ProfileQuestProgressEntity
{
    /// <summary>1 normal, 2 hard.</summary>
    public int class_type;
    public int now_count;
    public int max_count;
}

public class ProfileFriendEntity
{
    /// <summary>Whether this player follows the requesting one; <see cref="is_follow"/>: the opposite.</summary>
    public int is_follower;
    public int is_follow;

    /// <summary>Whether the requesting player's list is full; <see cref="target_follower_limit"/>: the list of this player.</summary>
    public int own_follow_limit;
    public int target_follower_limit;
}
