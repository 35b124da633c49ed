namespace VEM.Team;

/// <summary>Teams for one kind of quest. They are separate from the ordinary teams, and have their own endpoints.</summary>
abstract class OwnTeams(ActionPresenter owner, ApiName list, ApiName save, ApiName auto) : Teams(owner)
{
    public override Task<TeamListRepository> List() => Fetch<TeamListRepository>(list, new TeamListRequest());

    public override async Task<TeamListItemEntity> Save(int teamId, int[] unitIds, SisterRequestEntity[] sisters) =>
        (await Fetch(save, new TeamUpdateRequestEntity(teamId, unitIds, sisters))).result;

    public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria)
    {
        var request = new CampTeamAutoRequestEntity { team_id = teamId, is_effect = criteria.PrefersBonus ? 1 : 0 };
        (request.attr_type_list, request.camp_list) = (criteria.Attributes, criteria.Camps);
        (request.equip_type_list, request.affiliation_list) = (criteria.AttackTypes, criteria.Affiliations);
        return (await Fetch(auto, request)).result;
    }
}
