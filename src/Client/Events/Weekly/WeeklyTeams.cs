namespace VEM.Events;

/// <summary>The challenge's own teams. They have the names of the ordinary ones.</summary>
sealed class WeeklyTeams(ActionPresenter owner) : Teams(owner)
{
    public override Task<TeamListRepository> List() => Fetch<TeamListRequest, TeamListRepository>(ApiName.EnchantQuestTeamList, new());

    public override Task<TeamUnitListRepository> Members() => Fetch<TeamUnitListRepository>(ApiName.EnchantQuestTeamUnitList);

    public override async Task<TeamListItemEntity> Save(int teamId, int[] unitIds, SisterRequestEntity[] sisters) =>
        (await Fetch<TeamUpdateRequestEntity, TeamUpdateRepository>(ApiName.EnchantQuestTeamUpdate, new(teamId, unitIds, sisters))).result;

    public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria)
    {
        var request = new CampTeamAutoRequestEntity
        {
            team_id = teamId,
            attr_type_list = criteria.Attributes,
            camp_list = criteria.Camps,
        };
        (request.equip_type_list, request.affiliation_list) = (criteria.AttackTypes, criteria.Affiliations);
        return (await Fetch<CampTeamAutoRequestEntity, TeamAutoRepository>(ApiName.EnchantQuestAutoTeam, request)).result;
    }
}
