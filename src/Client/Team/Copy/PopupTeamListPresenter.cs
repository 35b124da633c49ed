namespace VEM.Team;

/// <summary>Copies the shown team over the one that the player taps, and closes when that is done.</summary>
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
