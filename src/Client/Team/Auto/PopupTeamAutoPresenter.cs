namespace VEM.Team;

/// <summary>Asks by which conditions a team is to be formed.</summary>
public sealed class PopupTeamAutoPresenter()
    : PopupPresenterBase<PopupTeamAutoModel, PopupTeamAutoView>("Assets/Prefabs/Popup/Preaparation/Team/PopupTeamAuto_SP.prefab")
{
    protected override Task Setup(PopupTeamAutoModel model, PopupTeamAutoView view)
    {
        view.UpdateType(model.Rows);
        view.Show(model.Selected);
        view.OpenedCallBack += model.Opened;
        if (model.IsTutorial)
            view.InitTutorial();
        if (model.IsInvalidAttrBtn)
            view.LockRows();
        // A toggle has switched by itself already, so it counts also while the popup is still opening.
        Bind(view.OnChange, row =>
        {
            PlaySe(Se.Select);
            model.Take(row.Apply(model.Selected));
            view.Show(model.Selected);
        });
        return Task.CompletedTask;
    }
}
