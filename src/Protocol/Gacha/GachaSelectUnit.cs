namespace VEM.Network.Domain;

[Endpoint(ApiName.GachaSelectUnitList)]
public class GachaRequest : GachaIdRequest, IRequest<GachaSelectUnitListRepository>;

[Endpoint(ApiName.GachaSelectUnitList)]
public class GachaSelectUnitListRepository : IResult
{
    public GachaSelectUnitListEntity result = new();
}

public class GachaSelectUnitListEntity
{
    public SelectUnitEntity[] select_unit_list = [];
}

[Endpoint(ApiName.GachaSelectUnitSave)]
public class GachaSelectSaveRequest : IRequest<GachaSelectUnitSaveRepository>
{
    public int gacha_id;
    public int[] unit_id_list = [];
}

[Endpoint(ApiName.GachaSelectUnitSave)]
public class GachaSelectUnitSaveRepository : IResult
{
    public GachaSelectUnitSaveEntity result = new();
}

public class GachaSelectUnitSaveEntity
{
    public GachaSelectUnitIdListEnityt[] pick_up_unit_list = [];
}

public class GachaSelectUnitIdListEnityt : GachaPickupCharaEntity;
