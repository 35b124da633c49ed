namespace VEM.Network.Domain;

/// <summary>Requests the character that another player lends.</summary>
public class ProfileUnitDetailRequest : OpenIdRequest, IRequest<ProfileUnitDetailRepository>;

public class ProfileUnitDetailRepository : IResult
{
    public UnitEntity result = new();
}
