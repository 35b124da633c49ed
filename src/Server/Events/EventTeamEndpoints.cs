using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The teams for events. The family of the event's kind answers.</summary>
sealed class EventTeamEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<QuestEventTeamListRequest, TeamListRepository>(ApiName.EventQuestTeamList, (call, request) =>
            new() { result = Ask(call, request.quest_id, (family, visit) => family.DescribeTeams(visit, request)) }
        );
        table.On<QuestEventTeamListRequest, TeamUnitListRepository>(ApiName.EventQuestCharaList, (call, request) =>
            new() { result = Ask(call, request.quest_id, (family, visit) => family.DescribeCandidates(visit, request)) }
        );
        table.On<EventTeamAutoRequestEntity, TeamAutoRepository>(ApiName.EventTeamAutoUpdate, (call, request) =>
            new() { result = Ask(call, request.quest_id, (family, visit) => family.FormTeam(visit, request)) }
        );
    }

    static T Ask<T>(Call call, int quest, Func<EventFamily, EventVisit, T> question)
    {
        EventVisit visit = call.VisitEvent(quest);
        EventFamily family = call.World.Features.All<EventFamily>().SingleOrDefault(each => each.Kind == visit.Event.Kind)
            ?? throw Refusal.Notice("このイベントでは編成できません。");
        return question(family, visit);
    }
}
