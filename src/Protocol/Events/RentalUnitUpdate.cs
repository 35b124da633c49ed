namespace VEM.Network.Domain;

public class RentalUnitListUpdateRequestEntity : IRequest<RentalUnitListUpdateRepository>
{
    /// <summary>The position, from 1; 0 takes the character back.</summary>
    public int no;
    public int unit_id;
    public int quest_id;
}

public class RentalUnitListUpdateRepository : IResult
{
    public RentalUnitListUpdateEntity result = new();
}

public class RentalUnitListUpdateEntity : RentalUnitRewardReceiveEntity
{
    /// <summary>The position after the change: a single record, not a list.</summary>
    public RentalUnitEntity friend_rental_unit_list = new();
}

public class RentalUnitRewardReceiveRequestEntity : IRequest<RentalUnitRewardReceiveEntityRepository>
{
    /// <summary>The position, from 1.</summary>
    public int no;
    public int unit_id;
    public int quest_id;
}

public class RentalUnitRewardReceiveEntityRepository : IResult
{
    public RentalUnitRewardReceiveEntity result = new();
}

/// <summary>The rewards for lending a character.</summary>
public class RentalUnitRewardReceiveEntity
{
    public int is_item_count_limit;

    /// <summary>Hours since the character was lent.</summary>
    public int passed_time;
    public RentalRewardEntity[] reward_list = [];
}

public class RentalRewardEntity
{
    public int reward_type;
    public int reward_id;
    public string reward_name = "";
    public int have_count;
    public int reward_count;
    public string reward_illust_id = "";
    public int rarity;
    public int attr_type;
    public int role;
}
