namespace VEM.Network.Domain;

[Endpoint(ApiName.SoloRaidEventMissionList)]
public class SoloRaidEventRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>;

[Endpoint(ApiName.SoloRaidEventStageRetire)]
public class SoloRaidEventStageRetireRequest : StageIdRequest, IRequest<SoloRaidEventTopRepository>;

[Endpoint(ApiName.SoloRaidEventTop)]
[Endpoint(ApiName.SoloRaidEventStageRetire)]
public class SoloRaidEventTopRepository : IResult
{
    public SoloRaidEventTopEntity result = new();
}

public class SoloRaidEventTopEntity : ShopEventTopEntity
{
    public SoloRaidEventChallengingStageEntity[] challenge_stage = [];
    public int max_challenge_count;

    /// <summary>How many more times the normal stages can be cleared today.</summary>
    public int challenge_count;
    public SoloRaidEventStageListEntity[] stage_list = [];
}

/// <summary>A stage whose boss is currently being fought.</summary>
public class SoloRaidEventChallengingStageEntity
{
    public int challenge_stage_id;
}
