namespace VEM.Network.Domain;

/// <summary>Requests the stage of an episode with a battle.</summary>
public class StoryGetStageRequest : EpisodeIdRequest, IRequest<StoryGetStageRepository>;

public class StoryGetStageRepository : IResult
{
    public StoryGetStageEntity result = new();
}

public class StoryGetStageEntity
{
    public int stage_id;
}
