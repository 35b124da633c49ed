namespace VEM.Quest;

/// <summary>The teams with which other players have cleared a stage.</summary>
/// <param name="owned">All characters and sisters who can join the player's team.</param>
public sealed class PopupExFinisTeamModel(StageClearTeamListRequestEntity request, TeamModel currentTeam, TeamUnitListEntity owned)
    : ReadingPopupModel
{
    public StageClearTeamListRequestEntity Request => request;
    public ListModel TeamList { get; private set; } = new();

    /// <summary>The team that the player has decided to use; null for none.</summary>
    public PopupExFinisTeamListItemModel? UseTeam { get; set; }

    public void Inject(StageClearTeamListRepository repository) =>
        TeamList = ListModel.OfClickable((repository.result.stage_clear_team_list ?? []).Select(PopupExFinisTeamListItemModel.Of));

    public PopupExFinisTeamUseModel QuestionFor(int row) =>
        new(currentTeam, ((PopupExFinisTeamListItemModel)TeamList.ListItems[row]).AsOwned(owned));
}
