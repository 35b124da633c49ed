namespace VEM.Network.Domain;

public class TeamUnitListRepository : IResult
{
    public TeamUnitListEntity result = new();
}

/// <summary>All characters who can join a team.</summary>
public class TeamUnitListEntity
{
    public int sister_exchange_shop_id;
    public UnitEntity[] unit_list = [];
    public RentalTeamUnitListEntity rental_unit_list = new();
    public UserRentalUnitEntity[] user_rental_unit_list = [];
    public SisterEntity[] sister_unit_list = [];
    public SisterEntity[] rental_sister_unit_list = [];
}

public class RentalTeamUnitListEntity
{
    public UnitEntity[] unit_list = [];
}

/// <summary>One of the positions for characters that the player lends.</summary>
public class UserRentalUnitEntity
{
    public int no;
    public int unit_id;
}
