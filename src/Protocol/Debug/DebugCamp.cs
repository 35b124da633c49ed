namespace VEM.Network.Domain;

[Endpoint(ApiName.DebugCampList)]
public class DebugCampListRepository : IResult
{
    public DebugCampListEntity result = new();
}

public class DebugCampListEntity
{
    public DebugCampEntity[] camp_list = [];
}

public class DebugCampEntity
{
    public int quest_id;
    public string camp_name = "";
    public DebugCampListStageEntity[] stage_list = [];
}

public class DebugCampListStageEntity
{
    public int stage_id;
    public string stage_name = "";
}

[Endpoint(ApiName.DebugCampUnlock)]
public class DebugCampUnlockRequest : IRequest<DebugCampUnlockRepository>
{
    public int quest_id;
    public int stage_id;
}

[Endpoint(ApiName.DebugCampUnlock)]
public class DebugCampUnlockRepository : DebugMessageRepository;

[Endpoint(ApiName.DebugCampReset)]
public class DebugCampResetRequest : QuestIdRequest, IRequest<DebugCampResetRepository>;

[Endpoint(ApiName.DebugCampReset)]
public class DebugCampResetRepository : DebugMessageRepository;
