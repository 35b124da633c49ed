using VEM.Network.Domain;

namespace VEM.Server;

// The camp quest has its own teams, which show the bonuses of the day.
sealed partial class CampFamily
{
    protected override TeamSet Teams { get; } = new("camp") { BeginsAsOrdinary = true };

    void AddTeams(EndpointTable table)
    {
        table.On<TeamListRequest, TeamListRepository>(ApiName.CampTeamList, (call, _) =>
            new() { result = DescribeTeams(Today(call), new()) }
        );
        table.On<TeamListRequest, TeamUnitListRepository>(ApiName.CampTeamCharaList, (call, _) =>
            new() { result = DescribeCandidates(Today(call), new()) }
        );
        table.On<TeamUpdateRequestEntity, TeamUpdateRepository>(ApiName.CampTeamUpdate, (call, request) =>
            Marked(call, TeamEndpoints.Update(call, Teams, request))
        );
        table.On<ChangeTeamNameEntity, ChangeTeamNameRepository>(ApiName.CampNameChange, (call, request) =>
            Marked(call, TeamEndpoints.Rename(call, Teams, request))
        );
        table.On<CampTeamAutoRequestEntity, TeamAutoRepository>(ApiName.CampAutoTeamUpdate, (call, request) =>
            Marked(call, TeamEndpoints.Form(call, Teams, request, Today(call).Event.Bonus))
        );
    }

    static EventVisit Today(Call call) => new CampVisit(call).Visit;

    T Marked<T>(Call call, T answer)
        where T : TeamRepository
    {
        Mark(Today(call).Event, answer.result.unit_list, answer.result.sister_unit_list);
        return answer;
    }
}
