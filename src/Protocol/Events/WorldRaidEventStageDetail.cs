/*
 * Extends the common quest stage detail with a lock state and a price.
 */
namespace VEM.Network.Domain;

public class WorldRaidEventStageDetailRequest : StageIdRequest, IRequest<WorldRaidEventStageDetailRepository>;

public class WorldRaidEventStageDetailRepository : IResult
{
    public WorldRaidEventStageDetailEntity result = new();
}

public class WorldRaidEventStageDetailEntity : QuestStageDetailResultEntity
{
    /// <summary>
    /// Decides whether the stage is locked; unlock_item_data starts as an empty object, so its
    /// presence alone proves nothing.
    /// </summary>
    public int is_unlock;

    /// <summary>The price of releasing the stage.</summary>
    public CampCostItemDataEntity unlock_item_data = new();
}
