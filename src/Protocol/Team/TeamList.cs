/*
 * Lists the player's teams. TeamListRequest is declared for two answers, the teams and the
 * characters who can join them, while the tutorial's request is keyed by preset_team_id and leads
 * only to the teams.
 */
namespace VEM.Network.Domain;

public class TeamListRequest : IRequest<TeamListRepository>, IRequest<TeamUnitListRepository>
{
    /// <summary>First removes borrowed characters from the teams.</summary>
    public int is_remove_rental_unit;
}

public class TutorialTeamListRequestEntity : IRequest<TeamListRepository>
{
    public int preset_team_id;
}

public class TeamListRepository : IResult
{
    public TeamListEntity result = new();
}

public class TeamListEntity
{
    public int remain_sister_rental_count;
    public int max_sister_rental_count;
    public int unlimited_sister_rental_flg;
    public TeamListItemEntity[] team_list = [];
}
