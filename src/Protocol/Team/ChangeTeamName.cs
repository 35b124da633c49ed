namespace VEM.Network.Domain;

public class ChangeTeamNameEntity : IRequest<ChangeTeamNameRepository>
{
    public int team_id;

    /// <summary>All non-ASCII characters are <c>\u</c> escapes.</summary>
    public string team_name = "";
}

public class ChangeTeamNameRepository : TeamRepository;
