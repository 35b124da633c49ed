namespace VEM.Events;

/// <summary>The player's ordinary teams, with the bonuses that the theme gives their members.</summary>
sealed class ThemeTeams(ActionPresenter owner, ThemeEventDataModel data) : EventTeams(owner, data.QuestId)
{
    protected override EventTeamAutoRequestEntity AutoRequest(int teamId, AutoCriteria criteria)
    {
        EventTeamAutoRequestEntity request = base.AutoRequest(teamId, criteria);
        (request.is_priority_theme_unit, request.is_effect) = (request.is_effect, 0);
        return request;
    }
}
