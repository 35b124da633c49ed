namespace VEM.Team;

/// <summary>A team's row in the popups for copying teams.</summary>
/// <param name="isCurrent">Whether this is the team that is copied.</param>
public sealed class PopupSubTeamListItemModel(TeamModel team, bool isCurrent) : PlainListItemModel(team.Id)
{
    public TeamModel Team => team;
    public bool IsCurrent => isCurrent;
}
