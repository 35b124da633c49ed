namespace VEM.Network.Domain;

/// <summary>Releases a boss.</summary>
[Endpoint(ApiName.CampStageUnlock)]
[Endpoint(ApiName.WorldRaidEventStageUnlock)]
public class QuestCampStageUnlockRequest : StageIdRequest, IRequest<QuestCampStageUnlockRepository>;

[Endpoint(ApiName.CampStageUnlock)]
[Endpoint(ApiName.WorldRaidEventStageUnlock)]
public class QuestCampStageUnlockRepository : IResult
{
    public QuestCampStageUnlockEntity result = new();
}

public class QuestCampStageUnlockEntity
{
    public int challenge_count;
}
