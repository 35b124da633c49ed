namespace VEM.Network.Domain;

[Endpoint(ApiName.ProfileRentalCharaList)]
public class ProfileRentalUnitListRepository : IResult
{
    public ProfileRentalUnitListEntity result = new();
}

public class ProfileRentalUnitListEntity : UnitListEntity;

[Endpoint(ApiName.ProfileRentalCharaChange)]
public class ProfileChangeRentalUnitRequest : IRequest<ProfileChangeRentalUnitRepository>
{
    public int unit_id;
}

[Endpoint(ApiName.ProfileRentalCharaChange)]
public class ProfileChangeRentalUnitRepository : IResult
{
    public ProfileChangeRentalUnitEntity result = new();
}

public class ProfileChangeRentalUnitEntity
{
    public ProfileUnitIconEntity rental_unit = new();
}
