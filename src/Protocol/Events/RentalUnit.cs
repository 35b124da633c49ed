/*
 * Lists the characters that the player has lent to friends, with the time since lending, the
 * currency earned and their skills. The update call returns the same RentalUnitEntity for the
 * position it has changed.
 */
namespace VEM.Network.Domain;

public class RentalUnitListRequestEntity : QuestIdRequest, IRequest<RentalUnitListRepository>;

public class RentalUnitListRepository : IResult
{
    public RentalUnitListEntity result = new();
}

/// <summary>The characters that the player lends to friends.</summary>
public class RentalUnitListEntity
{
    /// <summary>At most two, in the order of their positions.</summary>
    public RentalUnitEntity[] friend_rental_unit_list = [];
}

public class RentalUnitEntity
{
    /// <summary>
    /// Counts from 1, because the update request uses 0 to take a character back. It isn't an array
    /// index: with both positions filled, position 2 is at index 1.
    /// </summary>
    public int no;
    public int unit_id;
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
    public int rarity;
    public int max_rarity;
    public int attr_type;
    public int role;
    public int camp;
    public int power;

    /// <summary>Hours since she was lent.</summary>
    public int passed_time;
    public int total_reward_currency;
    public RentalUnitSkillEntity[] skill_data = [];
}

public class RentalUnitSkillEntity
{
    public int skill_data_type;
    public int skill_id;
    public string skill_name = "";
    public int icon_id;
    public int lv;
    public int max_lv;
    public int is_unlock;
    public string unlock_condition = "";
}
