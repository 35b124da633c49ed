namespace VEM.Network.Domain;

[Endpoint(ApiName.TeamNameChange)]
[Endpoint(ApiName.TeamNameChage_Tower)]
[Endpoint(ApiName.CampNameChange)]
public class ChangeTeamNameEntity : IRequest<ChangeTeamNameRepository>
{
    public int team_id;

    /// <summary>All non-ASCII characters are <c>\u</c> escapes.</summary>
    public string team_name = "";
}

[Endpoint(ApiName.TeamNameChange)]
[Endpoint(ApiName.TeamNameChage_Tower)]
[Endpoint(ApiName.CampNameChange)]
public class ChangeTeamNameRepository : TeamRepository;
