namespace VEM.Network.Domain;

[Endpoint(ApiName.GachaUnitDetail)]
public class GachaUnitDetailRequestEntity : GachaIdRequest;

[Endpoint(ApiName.GachaUnitDetail)]
public class GachaUnitDetailListRepository : IResult
{
    public GachaUnitListEntity result = new();
}

public class GachaUnitListEntity : DetailUnitListEntity;
