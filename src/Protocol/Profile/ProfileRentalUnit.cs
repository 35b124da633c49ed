namespace VEM.Network.Domain;

public class ProfileRentalUnitListRepository : IResult
{
    public ProfileRentalUnitListEntity result = new();
}

public class ProfileRentalUnitListEntity : UnitListEntity;

public class ProfileChangeRentalUnitRequest : IRequest<ProfileChangeRentalUnitRepository>
{
    public int unit_id;
}

public class ProfileChangeRentalUnitRepository : IResult
{
    public ProfileChangeRentalUnitEntity result = new();
}

public class ProfileChangeRentalUnitEntity
{
    public ProfileUnitIconEntity rental_unit = new();
}
