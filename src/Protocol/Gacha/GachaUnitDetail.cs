namespace VEM.Network.Domain;

[Endpoint(ApiName.GachaUnitDetail)]
public class GachaUnitDetailRequestEntity : GachaIdRequest;

[Endpoint(ApiName.GachaUnitDetail)]
public class GachaUnitDetailListRepository : IResult
{
    public DetailUnitListEntity result = new();
}
