namespace VEM.Team;

/// <summary>The list of teams that the player can overwrite with a copy of the current team.</summary>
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

    /// <summary>Whether a team was copied. The caller must then fetch the teams again.</summary>
    public bool IsCopied { get; set; }

    public PopupSubTeamListItemModel Find(int teamId) => rows.First(row => row.GetIdValue() == teamId);
}

[FromTemplate]
public sealed class PopupTeamListView : PopupViewBase
{
    ListView list = null!;

    public Observable<CustomEventData> OnClickList => list.OnClick;

    public void InitializeList(IListModel rows) => list.Initialize(rows);
}

/// <summary>Copies the current team over the one that the player taps, and then closes.</summary>
public sealed class PopupTeamListPresenter()
    : PopupPresenterBase<PopupTeamListModel, PopupTeamListView>("Assets/Prefabs/Popup/Preaparation/Team/PopupTeamList.prefab")
{
    protected override Task Setup(PopupTeamListModel model, PopupTeamListView view)
    {
        view.InitializeList(model.Teams);
        On(view.OnClickList, row => CopyOver(model, row.Id), Se.Decide);
        return Task.CompletedTask;
    }

    async Task CopyOver(PopupTeamListModel model, int targetId)
    {
        var check = new PopupTeamSaveCheckModel(model.Current, model.Find(targetId));
        if ((await Ask<PopupTeamSaveCheckPresenter>(check)).BtnId != DialogButton.Yes)
            return;
        var request = new TeamSaveEntity { team_id = model.Current.GetIdValue(), target_team_id = targetId };
        await Fetch(ApiName.TeamSave, request);
        model.IsCopied = true;
        await OpenDialogPopup("チームコピー完了", "チームをコピーしました");
        Answer(DialogButton.Close);
    }
}
