/*
 * Serves the team menu's requests for the ordinary set and saves a new player's first teams. The
 * handlers read the team number from the request, let TeamEditing check and save the change, then
 * describe the team from the TeamBook, so the answer shows what was really stored. Update, Rename
 * and the longer Form take a set, so that they work for other sets too.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The ordinary teams. Every change returns the team as it was saved.</summary>
sealed class TeamEndpoints : IEndpoints, IStartPart
{
    /// <summary>
    /// A parameter of the same name hides this field in the methods that take a set.
    /// </summary>
    static readonly TeamSet set = TeamSet.Ordinary;
    static readonly Dictionary<Start, Team[]> atFirst = Enum.GetValues<Start>()
        .ToDictionary(start => start, start => Tables.Read<Team[]>($"World/Starts/{start}/Teams"));

    public void Add(EndpointTable table)
    {
        table.On<TeamListRequest, TeamListEntity>(ApiName.TeamList, (call, _) => call.DescribeTeams(set));
        table.On(ApiName.TeamUnitList, call => call.DescribeCandidates(set));
        table.On<TeamUpdateRequestEntity, TeamListItemEntity>(ApiName.TeamUpdate, (call, request) => Update(call, set, request));
        table.On<TeamAutoRequestEntity, TeamListItemEntity>(ApiName.TeamAuto, Form);
        table.On<ChangeTeamNameEntity, TeamListItemEntity>(ApiName.TeamNameChange, (call, request) => Rename(call, set, request));
        table.On<TeamSaveEntity, TeamListItemEntity>(ApiName.TeamSave, Copy);
    }

    public void Prepare(Call call, Start start)
    {
        // Zip stops at the shorter list, so starting teams beyond the set's ten would be dropped
        // silently. SaveTeam accepts only owned characters and available sisters, so the player
        // must have them before this runs.
        foreach (var (id, team) in set.Ids.Zip(atFirst[start]))
            call.SaveTeam(set, id, team);
    }

    internal static TeamListItemEntity Update(Call call, TeamSet set, TeamUpdateRequestEntity request)
    {
        call.SaveTeam(set, request.team_id, Team.Of(request.unit_id_list, request.sister_unit_list));
        return call.DescribeTeam(set, request.team_id);
    }

    static TeamListItemEntity Form(Call call, TeamAutoRequestEntity request)
    {
        call.FormTeam(
            set,
            request.team_id,
            new TeamWish(request.attr_type_list, request.camp_list, request.equip_type_list, request.affiliation_list)
        );
        return call.DescribeTeam(set, request.team_id);
    }

    /// <param name="bonus">The event bonus, for requests that prefer characters with one.</param>
    internal static TeamListItemEntity Form(Call call, TeamSet set, CampTeamAutoRequestEntity request, EventBonus bonus)
    {
        var wish = new TeamWish(request.attr_type_list, request.camp_list, request.equip_type_list, request.affiliation_list);
        // A bonus of 20 makes FormTeam compare the character's power times 120 instead of 100;
        // without the flag, power alone decides among those who fit the filter equally.
        call.FormTeam(set, request.team_id, wish, who => request.is_effect.IsSet() ? bonus.OfCharacter(who.Id) : 0);
        return call.DescribeTeam(set, request.team_id);
    }

    internal static TeamListItemEntity Rename(Call call, TeamSet set, ChangeTeamNameEntity request)
    {
        // The name is saved under the key of the given set, but NameOf reads the ordinary one for
        // a set that shares names, so such a set's names must be saved with TeamSet.Ordinary.
        call.RenameTeam(set, request.team_id, request.team_name);
        return call.DescribeTeam(set, request.team_id);
    }

    /// <summary>Copies the members, but neither the name nor a borrowed sister, whom the team menu doesn't show.</summary>
    static TeamListItemEntity Copy(Call call, TeamSaveEntity request)
    {
        // Copying a team onto itself would remove its borrowed sister.
        if (request.team_id == request.target_team_id)
            throw Refusal.Notice("同じチームにはコピーできません。");
        Team team = call.Player.Get<TeamBook>().Get(set, request.team_id);
        // A team that was never saved reads as empty, and copying it would wipe the target's
        // members.
        if (team.Characters.Length == 0)
            throw Refusal.Notice("コピーするメンバーがいません。");
        call.SaveTeam(set, request.target_team_id, team with { Sisters = [.. team.Sisters.Where(sister => !sister.IsBorrowed)] });
        return call.DescribeTeam(set, request.target_team_id);
    }
}
