/*
 * Sells the pieces whose ids are listed in one request; the result takes both of its amounts from
 * EquipSellData.
 */
namespace VEM.Network.Domain;

public class EquipSellRequest : IRequest<EquipSellRepository>
{
    public int[] u_equip_id_list = [];
}

public class EquipSellRepository : IResult
{
    public EquipSellResultEntity result = new();
}

public class EquipSellResultEntity : EquipSellData;
