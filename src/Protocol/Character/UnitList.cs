namespace VEM.Network.Domain;

[Endpoint(ApiName.UnitList)]
public class UnitListRepository : IResult
{
    public UnitListEntity result = new();
}

public class UnitListEntity
{
    public UnitEntity[] unit_list = [];
}
