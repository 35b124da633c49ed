namespace VEM.Network.Domain;

[Endpoint(ApiName.DebugSisterUnitList)]
public class DebugSisterUnitListRepository : IResult
{
    public DebugSisterUnitListEntity result = new();
}

public class DebugSisterUnitListEntity
{
    public DebugSisterUnitEntity[] sister_unit_list = [];
}

public class DebugSisterUnitEntity
{
    public int sister_unit_id;
    public int unit_illust_id;
    public string character_name = "";
    public string unit_name = "";
    public int is_have;
    public int support_skill_lv;
    public int active_skill_lv;
    public int extra_support_skill_flg;
}

[Endpoint(ApiName.DebugSisterUnitInfoChange)]
public class DebugSisterUnitInfoChangeRequest : IRequest<DebugSisterUnitInfoChangeRepository>
{
    public int sister_unit_id;
    public int support_skill_lv;
    public int active_skill_lv;
    public int extra_support_skill_flg;
}

[Endpoint(ApiName.DebugSisterUnitInfoChange)]
public class DebugSisterUnitInfoChangeRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugGrantSisterUnit)]
public class DebugGrantSisterUnitRequest : IRequest<DebugGrantSisterUnitRepository>
{
    public int sister_unit_id;
}

[Endpoint(ApiName.DebugGrantSisterUnit)]
public class DebugGrantSisterUnitRepository : DebugMessageRepository;
