namespace VEM.Team;

/// <summary>Asks for the conditions for forming a team automatically.</summary>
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
        Bind(view.OnChange, Switch, Se.Select);
        return Task.CompletedTask;

        void Switch(FilterGroupView row)
        {
            model.Take(row.Apply(model.Selected));
            view.Show(model.Selected);
        }
    }
}
