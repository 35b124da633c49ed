/*
 * Covers two exchanges: GachaRequest fetches the units that can be selected, and
 * GachaSelectSaveRequest submits the chosen unit ids together with the gacha they are for.
 */
namespace VEM.Network.Domain;

public class GachaRequest : GachaIdRequest, IRequest<GachaSelectUnitListRepository>;

public class GachaSelectUnitListRepository : IResult
{
    public GachaSelectUnitListEntity result = new();
}

public class GachaSelectUnitListEntity
{
    public SelectUnitEntity[] select_unit_list = [];
}

public class GachaSelectSaveRequest : IRequest<GachaSelectUnitSaveRepository>
{
    public int gacha_id;
    public int[] unit_id_list = [];
}

public class GachaSelectUnitSaveRepository : IResult
{
    public GachaSelectUnitSaveEntity result = new();
}

public class GachaSelectUnitSaveEntity
{
    public GachaSelectUnitIdListEnityt[] pick_up_unit_list = [];
}

/// <summary>
/// Adds no fields, so its JSON shape follows GachaPickupCharaEntity.
/// </summary>
public class GachaSelectUnitIdListEnityt : GachaPickupCharaEntity;
