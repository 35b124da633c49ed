namespace VEM.Network.Domain;

/// <summary>Requests the character that another player lends.</summary>
[Endpoint(ApiName.ProfileCharaDetail)]
public class ProfileUnitDetailRequest : OpenIdRequest, IRequest<ProfileUnitDetailRepository>;

[Endpoint(ApiName.ProfileCharaDetail)]
public class ProfileUnitDetailRepository : IResult
{
    public UnitEntity result = new();
}
