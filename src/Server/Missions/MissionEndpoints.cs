using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The mission screen and its badge on the home screen, and the mission popup of each event.</summary>
sealed class MissionEndpoints : IEndpoints, IHomePart
{
    public void Add(EndpointTable table)
    {
        table.On(ApiName.MissionList, List);
        table.On<MissionReciveRequest, MissionReceiveEntity>(ApiName.MissionRecive, (call, request) =>
            Receive(call, OnScreen(call), request.mission_id)
        );
        AddEvent<StoryEventRequest>(table, ApiName.StoryEventMissionList, ApiName.StoryEventMissionRecive);
        AddEvent<SubdueEventRequest>(table, ApiName.SubdueEventMissionList, ApiName.SubdueEventMissionRecive);
        AddEvent<BossRushEventRequest>(table, ApiName.BossRushEventMissionList, ApiName.BossRushEventMissionRecive);
        AddEvent<ThemeEventRequest>(table, ApiName.ThemeEventMissionList, ApiName.ThemeEventMissionRecive);
        AddEvent<SoloRaidEventRequest>(table, ApiName.SoloRaidEventMissionList, ApiName.SoloRaidEventMissionRecive);
        AddEvent<QuestCampMissionListRequest>(table, ApiName.EnchantQuestMissionList, ApiName.EnchantQuestMissionReceive);
        AddEvent<EventQuestMissionListRequest>(table, ApiName.WorldRaidMissionList, ApiName.WorldRaidMissionReceive);
        AddEvent<StampedeEventRequest>(table, ApiName.StampedeEventMissionList, ApiName.StampedeEventMissionReceive);
        table.On<QuestCampMissionListRequest, EventQuestMissionListEntity>(ApiName.CampMissionList, ListOfEvent);
        table.On<QuestCampMissionReceiveRequset, MissionReceiveEntity>(ApiName.CampMissinoRecive, ReceiveOfEvent);
    }

    static void AddEvent<TRequest>(EndpointTable table, ApiName list, ApiName receive)
        where TRequest : QuestIdRequest
    {
        table.On<TRequest, EventQuestMissionListEntity>(list, ListOfEvent);
        table.On<EventQuestMissionReciveRequest, MissionReceiveEntity>(receive, ReceiveOfEvent);
    }

    public void Fill(Call call, HomeDataResultEntity home)
    {
        int due = OnScreen(call).Sum(list => list.Receivable.Count());
        (home.button_data.mission.is_batch, home.button_data.mission.batch_count) = ((due > 0).AsFlag(), due);
    }

    static RunningMissions[] OnScreen(Call call) => call.Missions(list => list.IsOnMissionScreen);

    static RunningMissions[] OfEvent(Call call, int quest) => call.Missions(list => quest > 0 && list.Quest == quest);

    static MissionListEntity List(Call call)
    {
        RunningMissions[] lists = OnScreen(call);
        var result = new MissionListEntity
        {
            is_bulk_receive = lists.CanReceiveAnyFlag(),
            mission_tab_list = call.TabsOf(lists),
            special_mission_tab = call.SpecialTabOf(lists),
        };
        foreach (IMissionListPart part in call.World.Features.All<IMissionListPart>())
            part.Fill(call, result);
        return result;
    }

    static EventQuestMissionListEntity ListOfEvent(Call call, QuestIdRequest request)
    {
        RunningMissions[] lists = OfEvent(call, request.quest_id);
        return lists.Length == 0
            ? throw Refusal.Notice("このイベントのミッションは開催されていません。")
            : new EventQuestMissionListEntity { is_bulk_receive = lists.CanReceiveAnyFlag(), mission_tab_list = call.TabsOf(lists) };
    }

    static MissionReceiveEntity ReceiveOfEvent(Call call, EventQuestMissionReciveRequest request) =>
        Receive(call, OfEvent(call, request.quest_id), request.mission_id);

    static MissionReceiveEntity Receive(Call call, RunningMissions[] lists, int mission)
    {
        var (receipt, missions) = call.Receive(lists, mission);
        return new MissionReceiveEntity
        {
            is_item_count_limit = receipt.IsAnyBoxed.AsFlag(),
            is_convert_chara_piece = receipt.IsAnyConverted.AsFlag(),
            is_bulk_receive = lists.CanReceiveAnyFlag(),
            include_condition_7 = missions.IncludeAllDoneFlag(),
            reward_list = receipt.AsRewardList(call),
            mission_tab_list = call.TabsOf(lists),
            special_mission_tab = call.SpecialTabOf(lists),
        };
    }
}
