namespace VEM.Network.Domain;

/// <summary>Unlocks an episode with its item.</summary>
public class UnlockEventStoryRequest : EpisodeIdRequest, IRequest<EventStoryListRepository>;

public class EventStoryListRepository : IResult
{
    public EventStoryChapterListEntity result = new();
}

public class EventStoryChapterListEntity
{
    public EventStoryChapterEntity[] event_list = [];
}

public class EventStoryChapterEntity
{
    public int quest_id;
    public string quest_name = "";
    public string banner_id = "";
    public int notice_flg;

    /// <summary>Whether an episode can be unlocked with an item.</summary>
    public int is_release;
    public ScenarioDetailEntity[] scenario_list = [];
}
