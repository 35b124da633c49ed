namespace VEM.Network.Domain;

public class SoloRaidEventRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>;

public class SoloRaidEventStageRetireRequest : StageIdRequest, IRequest<SoloRaidEventTopRepository>;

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
