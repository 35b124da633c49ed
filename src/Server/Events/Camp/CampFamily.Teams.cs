/*
 * Registers the team endpoints of the camp quest, which work on the set in Teams. The two lists
 * come from the base methods with today's visit, while answers to changes pass through Marked to
 * carry the same day's bonuses.
 */
using VEM.Network.Domain;

namespace VEM.Server;

// The camp quest has its own teams, which show the bonuses of the day.
sealed partial class CampFamily
{
    protected override TeamSet Teams { get; } = new("camp") { BeginsAsOrdinary = true };

    void AddTeams(EndpointTable table)
    {
        // The request is ignored, because today's visit already decides the event.
        table.On<TeamListRequest, TeamListEntity>(ApiName.CampTeamList, (call, _) => DescribeTeams(Today(call), new()));
        table.On<TeamListRequest, TeamUnitListEntity>(ApiName.CampTeamCharaList, (call, _) => DescribeCandidates(Today(call), new()));
        table.On<TeamUpdateRequestEntity, TeamListItemEntity>(ApiName.CampTeamUpdate, (call, request) =>
            Marked(call, TeamEndpoints.Update(call, Teams, request))
        );
        table.On<ChangeTeamNameEntity, TeamListItemEntity>(ApiName.CampNameChange, (call, request) =>
            Marked(call, TeamEndpoints.Rename(call, Teams, request))
        );
        table.On<CampTeamAutoRequestEntity, TeamListItemEntity>(ApiName.CampAutoTeamUpdate, (call, request) =>
            Marked(call, TeamEndpoints.Form(call, Teams, request, Today(call).Event.Bonus))
        );
    }

    /// <summary>
    /// Creating a CampVisit can change the CampBook: a boss released on an earlier day escapes
    /// here.
    /// </summary>
    static EventVisit Today(Call call) => new CampVisit(call).Visit;

    TeamListItemEntity Marked(Call call, TeamListItemEntity answer)
    {
        Mark(Today(call).Event, answer.unit_list, answer.sister_unit_list);
        return answer;
    }
}
