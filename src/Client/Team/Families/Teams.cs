namespace VEM.Team;

/// <summary>A set of teams on the server. This class is for the ordinary teams; other sets override the requests that differ.</summary>
public class Teams(ActionPresenter owner) : ActionPart(owner)
{
    public virtual Task<TeamListRepository> List() => Fetch<TeamListRepository>(ApiName.TeamList, new TeamListRequest());

    /// <summary>Fetches all characters and sisters who can join.</summary>
    public virtual Task<TeamUnitListRepository> Members() => Fetch<TeamUnitListRepository>(ApiName.TeamUnitList);

    public virtual async Task<TeamListItemEntity> Save(int teamId, int[] unitIds, SisterRequestEntity[] sisters) =>
        (await Fetch(ApiName.TeamUpdate, new TeamUpdateRequestEntity(teamId, unitIds, sisters))).result;

    /// <summary>Lets the server form the team and save it.</summary>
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
        return (await Fetch(ApiName.TeamAuto, request)).result;
    }

    protected virtual ApiName RenameEndpoint => ApiName.TeamNameChange;

    public Task Rename(int teamId, string name) =>
        Fetch(RenameEndpoint, new ChangeTeamNameEntity { team_id = teamId, team_name = VEMCodeConverter.ChangeUnicodeEscaped(name) });
}
