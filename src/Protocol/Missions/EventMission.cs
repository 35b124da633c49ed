namespace VEM.Network.Domain;

public class EventQuestMissionListRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>;

/// <summary>The missions of all kinds of events.</summary>
public class EventQuestMissionListRepository : IResult
{
    public EventQuestMissionListEntity result = new();
}

public class EventQuestMissionListEntity
{
    public int is_bulk_receive;

    /// <summary>Starts with the daily missions.</summary>
    public MissionEntity[] mission_tab_list = [];
}

public class EventQuestMissionReciveRequest : IRequest<EventQuestMissionReciveRepository>
{
    public int quest_id;

    /// <summary>0 receives everything that can be received.</summary>
    public int mission_id;
}

public class QuestCampMissionReceiveRequset : EventQuestMissionReciveRequest;

public class EventQuestMissionReciveRepository : IResult
{
    public MissionReceiveEntity result = new();
}
