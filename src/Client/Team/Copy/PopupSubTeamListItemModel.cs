namespace VEM.Team;

/// <summary>A team as a row of the popups that copy one. The team stays its owner's.</summary>
/// <param name="isCurrent">It is the one that is copied.</param>
public sealed class PopupSubTeamListItemModel(TeamModel team, bool isCurrent) : PlainListItemModel(team.Id)
{
    public TeamModel Team => team;
    public bool IsCurrent => isCurrent;
}
