namespace VEM.Network.Domain;

/// <summary>Copies a team to another one.</summary>
public class TeamSaveEntity : IRequest<TeamSaveRepository>
{
    public int team_id;

    /// <summary>The team whose members are replaced.</summary>
    public int target_team_id;
}

public class TeamSaveRepository : TeamRepository;
