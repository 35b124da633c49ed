namespace VEM.Network.Domain;

/// <summary>Releases a boss.</summary>
[Endpoint(ApiName.SoloRaidEventStageUnlock)]
public class SoloRaidStageUnlockRequestEntity : IRequest
{
    public long stage_id;
}

[Endpoint(ApiName.SoloRaidEventStageUnlock)]
public class SoloRaidStageUnlockRepository : IResult
{
    public SoloRaidStageUnlockResultEntity result = new();
}

public class SoloRaidStageUnlockResultEntity
{
    public int challenge_count;
}
