/*
 * Builds the answers about teams from what the player has saved, so a change must be saved before
 * it is described. DescribeTeams calls DescribeTeam for the set's numbers, while
 * DescribeCandidates lists the choices from the same sources against which SaveTeam checks a team.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Converts the teams of any set into the entities of the protocol.</summary>
public static class TeamEntities
{
    public static TeamListEntity DescribeTeams(this Call call, TeamSet set) =>
        new()
        {
            remain_sister_rental_count = SisterRentals.Values.LeftFor(call),
            max_sister_rental_count = SisterRentals.Values.PerDay,
            team_list = [.. set.Ids.Select(id => call.DescribeTeam(set, id))],
        };

    public static TeamListItemEntity DescribeTeam(this Call call, TeamSet set, int id)
    {
        var saved = call.Player.Get<TeamBook>();
        // Members who can't be found are left out of the answer but stay in the saved team, so a
        // team saved with five characters can show four.
        Team team = saved.Get(set, id);
        return new TeamListItemEntity
        {
            team_id = id,
            team_name = saved.NameOf(set, id),
            unit_list = [.. call.MembersOf(team).Select(call.Describe)],
            sister_unit_list = [.. team.Sisters.Where(sister => call.Find(sister) is not null).Select(sister => Describe(call, sister))],
        };
    }

    /// <summary>All characters who can join.</summary>
    public static TeamUnitListEntity DescribeCandidates(this Call call, TeamSet set) =>
        new()
        {
            sister_exchange_shop_id = SisterRentals.Values.Shop,
            unit_list = [.. call.Candidates(set).Select(call.Describe)],
            sister_unit_list = [.. call.Player.Get<SisterBook>().Sisters.Select(call.Describe)],
            rental_sister_unit_list =
            [
                .. SisterRentals.Values.Sisters.Select(sister => Describe(call, new Team.Supporter(sister.Id, IsBorrowed: true))),
            ],
        };

    /// <summary>
    /// The sister must be one that Find knows: DescribeTeam filters out the others first, and the
    /// rental list marks its sisters as borrowed so that Find looks them up among the rentals.
    /// </summary>
    static SisterEntity Describe(Call call, Team.Supporter sister)
    {
        SisterEntity entity = call.Describe(call.Find(sister)!);
        entity.is_rental = sister.IsBorrowed.AsFlag();
        return entity;
    }
}
