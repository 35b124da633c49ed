namespace VEM.Quest;

/// <summary>The question whether a clear team is to replace the player's.</summary>
public sealed class PopupExFinisTeamUseModel(TeamModel currentTeam, PopupExFinisTeamListItemModel useTeam) : PopupQuestionModel
{
    public TeamModel CurrentTeam => currentTeam;
    public PopupExFinisTeamListItemModel UseTeam => useTeam;
}
