/*
 * Saves a team's members for a stage, naming a lender with each unit, and shares
 * TeamUpdateRepository as its answer with TeamUpdateRequestEntity.
 */
namespace VEM.Network.Domain;

public class WorldRaidTeamUpdateRequestEntity : IRequest<TeamUpdateRepository>
{
    public int team_id;
    public int stage_id;
    public TeamUpdateUnitListEntity[] unit_list = [];
    public SisterRequestEntity[] sister_unit_list = [];
}
