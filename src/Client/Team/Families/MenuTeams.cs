namespace VEM.Team;

/// <summary>The ordinary teams in the team menu. The menu hides borrowed sisters, so their places look empty.</summary>
sealed class MenuTeams(ActionPresenter owner) : Teams(owner)
{
    /// <summary>
    /// Forms a team automatically. The server would keep a borrowed sister, whom this menu hides. So she is removed, and the team is formed
    /// again.
    /// </summary>
    public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria)
    {
        TeamListItemEntity formed = await base.Auto(teamId, criteria);
        SisterEntity[] sisters = formed.sister_unit_list ?? [];
        if (!sisters.Any(sister => sister.is_rental.IsSet()))
            return formed;
        SisterRequestEntity[] own =
        [
            .. sisters.Where(sister => sister.is_rental <= 0).Select(sister => new SisterRequestEntity(sister.sister_unit_id, isRental: 0)),
        ];
        await Save(teamId, [.. formed.unit_list.Select(unit => unit.unit_id)], own);
        return await base.Auto(teamId, criteria);
    }
}
