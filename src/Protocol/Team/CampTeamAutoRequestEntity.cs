namespace VEM.Network.Domain;

public class CampTeamAutoRequestEntity : IRequest<TeamAutoRepository>
{
    public int team_id;
    public int[] attr_type_list = [];
    public int[] camp_list = [];
    public int[] equip_type_list = [];
    public int[] affiliation_list = [];

    /// <summary>Prefers characters with a bonus in the quest.</summary>
    public int is_effect;
}
