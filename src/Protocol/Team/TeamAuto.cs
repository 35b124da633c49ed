namespace VEM.Network.Domain;

/// <summary>Lets the server form a team from the selected kinds. An empty list allows all of them.</summary>
public class TeamAutoRequestEntity : IRequest<TeamAutoRepository>
{
    public int team_id;
    public int[] attr_type_list = [];
    public int[] camp_list = [];
    public int[] equip_type_list = [];
    public int[] affiliation_list = [];
}

public class EventTeamAutoRequestEntity : IRequest<TeamAutoRepository>
{
    public int quest_id;
    public int stage_id;
    public int team_id;
    public int[] attr_type_list = [];
    public int[] camp_list = [];
    public int[] equip_type_list = [];
    public int[] affiliation_list = [];

    /// <summary>Prefers characters with a bonus in the event.</summary>
    public int is_effect;
    public int is_priority_theme_unit;
}

public class AttributeTowerTeamAutoRequestEntity : IRequest<TeamAutoRepository>
{
    public int quest_type;
    public int team_id;
    public int[] attr_type_list = [];
    public int[] camp_list = [];
    public int[] equip_type_list = [];
    public int[] affiliation_list = [];
}

public class TeamAutoRepository : TeamRepository;
