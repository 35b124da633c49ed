namespace VEM.Network.Domain;

/// <summary>Asks for another player's profile; one's own is asked for without a body.</summary>
[Endpoint(ApiName.ProfileData)]
public class ProfileDataRequest : OpenIdRequest, IRequest<ProfileDataRepository>;

[Endpoint(ApiName.ProfileData)]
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
    /// <summary>This player follows the one who asks; <see cref="is_follow"/>: the other way round.</summary>
    public int is_follower;
    public int is_follow;

    /// <summary>The list of the one who asks is full; <see cref="target_follower_limit"/>: this player's list.</summary>
    public int own_follow_limit;
    public int target_follower_limit;
}
