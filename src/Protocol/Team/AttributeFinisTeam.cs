namespace VEM.Network.Domain;

/// <summary>Requests the teams of an attribute tower, or the characters who can join them.</summary>
public class AttributeFinisTeamListRequestEntity : IRequest<TeamListRepository>, IRequest<TeamUnitListRepository>
{
    public int quest_type;

    /// <summary>First removes borrowed characters from the teams.</summary>
    public int is_remove_rental_unit;
}

public class AttributeFinisTeamUpdateRequestEntity : IRequest<TeamUpdateRepository>
{
    public int quest_type;
    public int team_id;
    public int[] unit_id_list = [];

    /// <summary>The ids of <see cref="sister_unit_list"/>, in the same order.</summary>
    public int[] sister_unit_id_list = [];
    public SisterRequestEntity[] sister_unit_list = [];

    public AttributeFinisTeamUpdateRequestEntity() { }

    public AttributeFinisTeamUpdateRequestEntity(int teamId, int[] unitIds, SisterRequestEntity[] sisters, int questType)
    {
        quest_type = questType;
        team_id = teamId;
        unit_id_list = unitIds;
        sister_unit_id_list = [.. sisters.Select(sister => sister.sister_unit_id)];
        sister_unit_list = sisters;
    }
}
