/*
 * Sets a team for one stage of a quest. Unlike AttributeFinisTeamUpdateRequestEntity, it sends no
 * separate list of sister ids.
 */
namespace VEM.Network.Domain;

public class SoloRaidTeamUpdateRequestEntity : IRequest<TeamUpdateRepository>
{
    public int quest_id;
    public int stage_id;
    public int team_id;
    public int[] unit_id_list = [];
    public SisterRequestEntity[] sister_unit_list = [];
}
