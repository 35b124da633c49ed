namespace VEM.Team;

/// <summary>Where a set of teams is kept on the server. These are the ordinary ones; another set overrides what it asks elsewhere.</summary>
public class Teams(ActionPresenter owner) : ActionPart(owner)
{
    public virtual Task<TeamListRepository> List() => Fetch<TeamListRequest, TeamListRepository>(ApiName.TeamList, new());

    /// <summary>All who may join.</summary>
    public virtual Task<TeamUnitListRepository> Members() => Fetch<TeamUnitListRepository>(ApiName.TeamUnitList);

    public virtual async Task<TeamListItemEntity> Save(int teamId, int[] unitIds, SisterRequestEntity[] sisters) =>
        (await Fetch<TeamUpdateRequestEntity, TeamUpdateRepository>(ApiName.TeamUpdate, new(teamId, unitIds, sisters))).result;

    /// <summary>Has the server form the team, and save it.</summary>
    public virtual async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria)
    {
        var request = new TeamAutoRequestEntity
        {
            team_id = teamId,
            attr_type_list = criteria.Attributes,
            camp_list = criteria.Camps,
            equip_type_list = criteria.AttackTypes,
            affiliation_list = criteria.Affiliations,
        };
        return (await Fetch<TeamAutoRequestEntity, TeamAutoRepository>(ApiName.TeamAuto, request)).result;
    }

    protected virtual ApiName RenameEndpoint => ApiName.TeamNameChange;

    public Task Rename(int teamId, string name) =>
        Fetch<ChangeTeamNameEntity, ChangeTeamNameRepository>(
            RenameEndpoint,
            new() { team_id = teamId, team_name = VEMCodeConverter.ChangeUnicodeEscaped(name) }
        );
}
