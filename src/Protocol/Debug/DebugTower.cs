namespace VEM.Network.Domain;

[Endpoint(ApiName.DebugTowerList)]
public class DebugTowerListRepository : IResult
{
    public DebugTowerListEntity result = new();
}

public class DebugTowerListEntity
{
    public DebugTowerEntity[] tower_list = [];
}

public class DebugTowerEntity
{
    public int quest_type;
    public int quest_id;
    public string tower_name = "";
    public DebugTowerListStageEntity[] stage_no_list = [];
}

public class DebugTowerListStageEntity
{
    public int stage_no;
    public string hierarchy = "";
}

[Endpoint(ApiName.DebugTowerDailyReset)]
public class DebugTowerDailyResetRequest : IRequest<DebugTowerDailyResetRepository>
{
    public int quest_type;
}

[Endpoint(ApiName.DebugTowerDailyReset)]
public class DebugTowerDailyResetRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugTowerClear)]
public class DebugTowerClearRequest : IRequest<DebugTowerClearRepository>
{
    public int quest_type;
    public int rank;
    public int stage_no;
}

[Endpoint(ApiName.DebugTowerClear)]
public class DebugTowerClearRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugTowerReset)]
public class DebugTowerResetRequest : IRequest<DebugTowerResetRepository>
{
    public int quest_type;
}

[Endpoint(ApiName.DebugTowerReset)]
public class DebugTowerResetRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugExtraTowerClear)]
public class DebugExtraTowerClearRequest : IRequest<DebugExtraTowerClearRepository>
{
    public int quest_id;
    public int rank;
    public int stage_no;
}

[Endpoint(ApiName.DebugExtraTowerClear)]
public class DebugExtraTowerClearRepository : DebugMessageRepository;
