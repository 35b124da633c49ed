/*
 * Answers three requests about event teams: the list of teams, the candidates, and automatic
 * forming. Each handler passes its quest and a question to `Ask`, which finds the event and the
 * family for its kind and lets that family answer.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The teams for events. The family of the event's kind answers.</summary>
sealed class EventTeamEndpoints : IEndpoints
{
    public void Add(EndpointTable table)
    {
        table.On<QuestEventTeamListRequest, TeamListEntity>(ApiName.EventQuestTeamList, (call, request) =>
            Ask(call, request.quest_id, (family, visit) => family.DescribeTeams(visit, request))
        );
        table.On<QuestEventTeamListRequest, TeamUnitListEntity>(ApiName.EventQuestCharaList, (call, request) =>
            Ask(call, request.quest_id, (family, visit) => family.DescribeCandidates(visit, request))
        );
        table.On<EventTeamAutoRequestEntity, TeamListItemEntity>(ApiName.EventTeamAutoUpdate, (call, request) =>
            Ask(call, request.quest_id, (family, visit) => family.FormTeam(visit, request))
        );
    }

    static T Ask<T>(Call call, int quest, Func<EventFamily, EventVisit, T> question)
    {
        EventVisit visit = call.VisitEvent(quest);
        // The kind is known only from the visited event. A kind without a family gives the player
        // a notice, while two families for one kind make `SingleOrDefault` throw.
        EventFamily family = call.World.Features.All<EventFamily>().SingleOrDefault(each => each.Kind == visit.Event.Kind)
            ?? throw Refusal.Notice("このイベントでは編成できません。");
        return question(family, visit);
    }
}
