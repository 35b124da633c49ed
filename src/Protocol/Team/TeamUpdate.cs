namespace VEM.Network.Domain;

/// <summary>Saves the members of a team.</summary>
public class TeamUpdateRequestEntity : IRequest<TeamUpdateRepository>
{
    public int team_id;
    public int[] unit_id_list = [];

    /// <summary>The ids of <see cref="sister_unit_list"/>, in the same order.</summary>
    public int[] sister_unit_id_list = [];
    public SisterRequestEntity[] sister_unit_list = [];

    public TeamUpdateRequestEntity() { }

    public TeamUpdateRequestEntity(int teamId, int[] unitIds, SisterRequestEntity[] sisters)
    {
        team_id = teamId;
        unit_id_list = unitIds;
        sister_unit_id_list = [.. sisters.Select(sister => sister.sister_unit_id)];
        sister_unit_list = sisters;
    }
}

public class TeamUpdateRepository : TeamRepository;
