/*
 * Releases a camp boss by its stage id; the answer has only the challenge count, not the whole
 * stage.
 */
namespace VEM.Network.Domain;

/// <summary>Releases a boss.</summary>
public class QuestCampStageUnlockRequest : StageIdRequest, IRequest<QuestCampStageUnlockRepository>;

public class QuestCampStageUnlockRepository : IResult
{
    public QuestCampStageUnlockEntity result = new();
}

public class QuestCampStageUnlockEntity
{
    public int challenge_count;
}
