namespace VEM.Network.Domain;

/// <summary>Releases a boss.</summary>
[Endpoint(ApiName.SoloRaidEventStageUnlock)]
public class SoloRaidStageUnlockRequestEntity : StageIdRequest, IRequest<SoloRaidStageUnlockRepository>;

[Endpoint(ApiName.SoloRaidEventStageUnlock)]
public class SoloRaidStageUnlockRepository : IResult
{
    public SoloRaidStageUnlockResultEntity result = new();
}

public class SoloRaidStageUnlockResultEntity : QuestCampStageUnlockEntity;
