namespace VEM.Events;

/// <summary>The ordinary teams, with what the theme gives their members.</summary>
sealed class ThemeTeams(ActionPresenter owner, ThemeEventDataModel data) : EventTeams(owner, data.QuestId)
{
    protected override EventTeamAutoRequestEntity AutoRequest(int teamId, AutoCriteria criteria)
    {
        EventTeamAutoRequestEntity request = base.AutoRequest(teamId, criteria);
        (request.is_priority_theme_unit, request.is_effect) = (request.is_effect, 0);
        return request;
    }

    /// <summary>The other patterns form an ordinary team. That answer knows no theme, so the team is fetched again.</summary>
    public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria)
    {
        if (data.IsPlain)
            return await base.Auto(teamId, criteria);
        await new Teams(this).Auto(teamId, criteria);
        return (await List()).result.team_list.First(team => team.team_id == teamId);
    }
}
