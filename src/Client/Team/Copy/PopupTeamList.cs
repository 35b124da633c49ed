namespace VEM.Team;

/// <summary>The teams over which the shown one can be copied.</summary>
public sealed class PopupTeamListModel : ReadingPopupModel
{
    readonly PopupSubTeamListItemModel[] rows;

    public PopupTeamListModel(IEnumerable<TeamModel> teams, int currentTeamId)
    {
        rows = [.. teams.Select(team => new PopupSubTeamListItemModel(team, isCurrent: team.Id == currentTeamId))];
        Current = Find(currentTeamId);
        Teams.SetListItems([.. rows]);
    }

    public ListModel Teams { get; } = new(CustomeEventType.Click);
    public PopupSubTeamListItemModel Current { get; }

    /// <summary>The server has changed a team, so whoever has asked fetches them again.</summary>
    public bool IsCopied { get; set; }

    public PopupSubTeamListItemModel Find(int teamId) => rows.First(row => row.GetIdValue() == teamId);

    public override void Dispose()
    {
        Teams.Dispose();
        base.Dispose();
    }
}
