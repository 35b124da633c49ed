namespace VEM.Network.Domain;

[Endpoint(ApiName.GachaUnitDetail)]
public class GachaUnitDetailRequestEntity : GachaIdRequest, IRequest<GachaUnitDetailListRepository>;

[Endpoint(ApiName.GachaUnitDetail)]
public class GachaUnitDetailListRepository : IResult
{
    public GachaUnitListEntity result = new();
}

public class GachaUnitListEntity : DetailUnitListEntity;
