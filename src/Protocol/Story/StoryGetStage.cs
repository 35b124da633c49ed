namespace VEM.Network.Domain;

/// <summary>Asks which stage an episode fights.</summary>
[Endpoint(ApiName.StoryGetStageId)]
public class StoryGetStageRequest : EpisodeIdRequest, IRequest<StoryGetStageRepository>;

[Endpoint(ApiName.StoryGetStageId)]
public class StoryGetStageRepository : IResult
{
    public StoryGetStageEntity result = new();
}

public class StoryGetStageEntity
{
    public int stage_id;
}
