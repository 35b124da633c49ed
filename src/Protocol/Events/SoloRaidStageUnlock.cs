/*
 * Ties the unlock request to its answer through the IRequest type argument; the payload's members
 * come from QuestCampStageUnlockEntity.
 */
namespace VEM.Network.Domain;

/// <summary>Releases a boss.</summary>
public class SoloRaidStageUnlockRequestEntity : StageIdRequest, IRequest<SoloRaidStageUnlockRepository>;

public class SoloRaidStageUnlockRepository : IResult
{
    public SoloRaidStageUnlockResultEntity result = new();
}

public class SoloRaidStageUnlockResultEntity : QuestCampStageUnlockEntity;
