namespace VEM.Network.Domain;

[Endpoint(ApiName.DebugEventList)]
public class DebugEventListRepository : IResult
{
    public DebugEventListEntity result = new();
}

public class DebugEventListEntity
{
    public DebugEventEntity[] story = [];
    public DebugEventEntity[] subjugation = [];
    public DebugEventEntity[] extra_tower = [];
}

public class DebugEventEntity
{
    public int quest_id;
    public string quest_name = "";
}

[Endpoint(ApiName.DebugEventStageList)]
public class DebugEventStageListRequest : QuestIdRequest, IRequest<DebugEventStageListRepository>;

[Endpoint(ApiName.DebugEventStageList)]
public class DebugEventStageListRepository : IResult
{
    public DebugEventStageListEntity result = new();
}

public class DebugEventStageListEntity
{
    public DebugEventStageEntity[] normal_stage = [];
    public DebugEventStageEntity[] hard_stage = [];
    public DebugEventStageEntity[] boss_stage = [];
    public DebugEventStageEntity[] extra_tower_stage = [];
}

public class DebugEventStageEntity
{
    public int quest_id;
    public int stage_id;
    public string stage_name = "";
}

[Endpoint(ApiName.DebugEventStageClear)]
public class DebugEventStageClearRequest : IRequest<DebugEventStageClearRepository>
{
    public int stage_type;
    public int quest_id;
    public int stage_id;
    public int rank;
}

[Endpoint(ApiName.DebugEventStageClear)]
public class DebugEventStageClearRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugResetEventData)]
public class DebugResetEventDataRequest : QuestIdRequest, IRequest<DebugResetEventDataRepository>;

[Endpoint(ApiName.DebugResetEventData)]
public class DebugResetEventDataRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugChangeAchievedValue)]
public class DebugChangeAchievedValueRequest : IRequest<DebugChangeAchievedValueRepository>
{
    public int quest_id;
    public int change_achieved_value;
}

[Endpoint(ApiName.DebugChangeAchievedValue)]
public class DebugChangeAchievedValueRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugEventTopUnitList)]
public class DebugEventTopUnitListRequest : QuestIdRequest, IRequest<DebugEventTopUnitListRepository>;

[Endpoint(ApiName.DebugEventTopUnitList)]
public class DebugEventTopUnitListRepository : IResult
{
    public DebugEventTopUnitListEntity result = new();
}

public class DebugEventTopUnitListEntity
{
    public EventTopUnitEntity[] event_top_unit_list = [];
}
