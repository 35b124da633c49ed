/*
 * Lists, saves, forms and renames the teams that are used in towers. Each handler first finds the
 * team set, through SetOf when the request has a quest type and through the team's id when it is
 * renamed. Handlers that change a team describe it again afterwards, so the answer reflects the
 * change.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The teams for towers: attribute towers have their own, and the others use the ordinary teams.</summary>
sealed class TowerTeamEndpoints : IEndpoints
{
    /// <summary>The type that all extra towers share.</summary>
    const int ExtraType = 406;

    public void Add(EndpointTable table)
    {
        table.On<AttributeFinisTeamListRequestEntity, TeamListEntity>(ApiName.AttributeTowerTeamList, (call, request) =>
            call.DescribeTeams(SetOf(request.quest_type))
        );
        table.On<AttributeFinisTeamListRequestEntity, TeamUnitListEntity>(ApiName.AttributeTowerTeamUnitList, (call, request) =>
            call.DescribeCandidates(SetOf(request.quest_type))
        );
        table.On<AttributeFinisTeamUpdateRequestEntity, TeamListItemEntity>(ApiName.AttributeTowerTeamUpdate, Update);
        table.On<AttributeTowerTeamAutoRequestEntity, TeamListItemEntity>(ApiName.AttributeTowerTeamAuto, Form);
        table.On<ChangeTeamNameEntity, TeamListItemEntity>(ApiName.TeamNameChage_Tower, Rename);
    }

    /// <summary>
    /// The shared type must be tested first, because Get searches by tower id and refuses an id
    /// that it doesn't find.
    /// </summary>
    static TeamSet SetOf(int type) => type == ExtraType ? TeamSet.Ordinary : TowerTable.Get(type).Teams;

    static TeamListItemEntity Update(Call call, AttributeFinisTeamUpdateRequestEntity request)
    {
        TeamSet set = SetOf(request.quest_type);
        call.SaveTeam(set, request.team_id, Team.Of(request.unit_id_list, request.sister_unit_list));
        return call.DescribeTeam(set, request.team_id);
    }

    static TeamListItemEntity Form(Call call, AttributeTowerTeamAutoRequestEntity request)
    {
        TeamSet set = SetOf(request.quest_type);
        // The four lists of the request together form the wish that guides FormTeam in choosing
        // members.
        var wish = new TeamWish(request.attr_type_list, request.camp_list, request.equip_type_list, request.affiliation_list);
        call.FormTeam(set, request.team_id, wish);
        return call.DescribeTeam(set, request.team_id);
    }

    /// <summary>The request doesn't name the tower, so it is found by the team's id.</summary>
    static TeamListItemEntity Rename(Call call, ChangeTeamNameEntity request)
    {
        // Permanent towers are searched in order of id, and the first whose set contains the team
        // wins. If none does, the set of the normal tower is used.
        TeamSet set = (TowerTable.Lasting.FirstOrDefault(tower => tower.Teams.Ids.Contains(request.team_id)) ?? TowerTable.Normal).Teams;
        call.RenameTeam(set, request.team_id, request.team_name);
        return call.DescribeTeam(set, request.team_id);
    }
}
