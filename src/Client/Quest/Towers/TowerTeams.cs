namespace VEM.Quest;

/// <summary>The teams for a tower. Attribute towers have their own; the normal and the extra tower use the ordinary ones.</summary>
sealed class TowerTeams(ActionPresenter owner, eFinisGateType tower) : Teams(owner)
{
    bool IsExtra => tower == eFinisGateType.Extra;
    int Type => (int)(IsExtra ? eFinisGateType.Normal : tower);
    AttributeFinisTeamListRequestEntity Own => new() { quest_type = Type };

    protected override ApiName RenameEndpoint => tower.HasRanks() ? base.RenameEndpoint : ApiName.TeamNameChage_Tower;

    public override async Task<TeamListRepository> List()
    {
        TeamListRepository list = await (tower.HasRanks() ? base.List() : Fetch<TeamListRepository>(ApiName.AttributeTowerTeamList, Own));
        // In the extra tower, sisters can be borrowed without limit. The server's answer doesn't say so, because it is about the ordinary
        // teams.
        if (IsExtra)
            list.result.unlimited_sister_rental_flg = 1;
        return list;
    }

    public override Task<TeamUnitListRepository> Members() =>
        IsExtra ? base.Members() : Fetch<TeamUnitListRepository>(ApiName.AttributeTowerTeamUnitList, Own);

    public override async Task<TeamListItemEntity> Save(int teamId, int[] unitIds, SisterRequestEntity[] sisters)
    {
        if (IsExtra)
            return await base.Save(teamId, unitIds, sisters);
        var request = new AttributeFinisTeamUpdateRequestEntity(teamId, unitIds, sisters, Type);
        return (await Fetch(ApiName.AttributeTowerTeamUpdate, request)).result;
    }

    public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria)
    {
        var request = new AttributeTowerTeamAutoRequestEntity { quest_type = Type, team_id = teamId };
        (request.attr_type_list, request.camp_list) = (criteria.Attributes, criteria.Camps);
        (request.equip_type_list, request.affiliation_list) = (criteria.AttackTypes, criteria.Affiliations);
        return (await Fetch(ApiName.AttributeTowerTeamAuto, request)).result;
    }
}
