namespace VEM.Network.Domain;

[Endpoint(ApiName.WorldRaidEventStageDetail)]
public class WorldRaidEventStageDetailRequest : StageIdRequest, IRequest<WorldRaidEventStageDetailRepository>;

[Endpoint(ApiName.WorldRaidEventStageDetail)]
public class WorldRaidEventStageDetailRepository : IResult
{
    public WorldRaidEventStageDetailEntity result = new();
}

public class WorldRaidEventStageDetailEntity : QuestStageDetailResultEntity
{
    public int is_unlock;

    /// <summary>The price of releasing the stage.</summary>
    public CampCostItemDataEntity unlock_item_data = new();
}
