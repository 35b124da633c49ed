namespace VEM.Network.Domain;

[Endpoint(ApiName.WorldRaidMissionList)]
public class EventQuestMissionListRequest : QuestIdRequest, IRequest<EventQuestMissionListRepository>;

/// <summary>The missions of all kinds of events.</summary>
[Endpoint(ApiName.StoryEventMissionList)]
[Endpoint(ApiName.SubdueEventMissionList)]
[Endpoint(ApiName.CampMissionList)]
[Endpoint(ApiName.BossRushEventMissionList)]
[Endpoint(ApiName.ThemeEventMissionList)]
[Endpoint(ApiName.SoloRaidEventMissionList)]
[Endpoint(ApiName.EnchantQuestMissionList)]
[Endpoint(ApiName.StampedeEventMissionList)]
[Endpoint(ApiName.WorldRaidMissionList)]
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

[Endpoint(ApiName.StoryEventMissionRecive)]
[Endpoint(ApiName.SubdueEventMissionRecive)]
[Endpoint(ApiName.BossRushEventMissionRecive)]
[Endpoint(ApiName.ThemeEventMissionRecive)]
[Endpoint(ApiName.SoloRaidEventMissionRecive)]
[Endpoint(ApiName.EnchantQuestMissionReceive)]
[Endpoint(ApiName.StampedeEventMissionReceive)]
[Endpoint(ApiName.WorldRaidMissionReceive)]
public class EventQuestMissionReciveRequest : IRequest<EventQuestMissionReciveRepository>
{
    public int quest_id;

    /// <summary>0 receives everything that can be received.</summary>
    public int mission_id;
}

[Endpoint(ApiName.CampMissinoRecive)]
public class QuestCampMissionReceiveRequset : EventQuestMissionReciveRequest;

[Endpoint(ApiName.StoryEventMissionRecive)]
[Endpoint(ApiName.SubdueEventMissionRecive)]
[Endpoint(ApiName.CampMissinoRecive)]
[Endpoint(ApiName.BossRushEventMissionRecive)]
[Endpoint(ApiName.ThemeEventMissionRecive)]
[Endpoint(ApiName.SoloRaidEventMissionRecive)]
[Endpoint(ApiName.EnchantQuestMissionReceive)]
[Endpoint(ApiName.StampedeEventMissionReceive)]
[Endpoint(ApiName.WorldRaidMissionReceive)]
public class EventQuestMissionReciveRepository : IResult
{
    public MissionReceiveEntity result = new();
}
