namespace VEM.Network.Domain;

[Endpoint(ApiName.DebugUnitList)]
public class DebugUnitListRepository : IResult
{
    public DebugUnitListEntity result = new();
}

public class DebugUnitListEntity
{
    public DebugUnitEntity[] unit_list = [];
}

public class DebugUnitEntity
{
    public int unit_id;
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
    public int is_have;
    public int rarity;
    public int lv;
    public int lv_limit;
    public int love_lv;
    public int ex_1_lv;
    public int ex_2_lv;
}

[Endpoint(ApiName.DebugUnitInfoChange)]
public class DebugUnitInfoChangeRequest : IRequest<DebugUnitInfoChangeRepository>
{
    public int unit_id;
    public int rarity;
    public int lv;
    public int lv_limit;
    public int love_lv;
    public int ex_1_lv;
    public int ex_2_lv;
}

[Endpoint(ApiName.DebugUnitInfoChange)]
public class DebugUnitInfoChangeRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugGrantUnit)]
public class DebugGrantUnitRequest : UnitIdRequest, IRequest<DebugGrantUnitRepository>;

[Endpoint(ApiName.DebugGrantUnit)]
public class DebugGrantUnitRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugDeleteUnit)]
public class DebugDeleteUnitRequest : UnitIdRequest, IRequest<DebugDeleteUnitRepository>;

[Endpoint(ApiName.DebugDeleteUnit)]
public class DebugDeleteUnitRepository : DebugMessageRepository;
