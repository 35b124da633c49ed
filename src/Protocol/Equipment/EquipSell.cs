namespace VEM.Network.Domain;

[Endpoint(ApiName.EquipSell)]
public class EquipSellRequest : IRequest<EquipSellRepository>
{
    public int[] u_equip_id_list = [];
}

[Endpoint(ApiName.EquipSell)]
public class EquipSellRepository : IResult
{
    public EquipSellResultEntity result = new();
}

public class EquipSellResultEntity : EquipSellData;
