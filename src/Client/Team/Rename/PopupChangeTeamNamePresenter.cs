namespace VEM.Team;

/// <summary>Asks for a team's new name. A blank or an unchanged one can't be confirmed.</summary>
public sealed class PopupChangeTeamNamePresenter()
    : PopupPresenterBase<PopupChangeTeamNameModel, PopupChangeTeamNameView>(
        "Assets/Prefabs/Popup/Preaparation/Team/PopupChangeTeamName.prefab"
    )
{
    protected override Task Setup(PopupChangeTeamNameModel model, PopupChangeTeamNameView view)
    {
        view.Show(model);
        Bind(view.OnEdit, text =>
        {
            model.TeamName = text;
            view.Show(model);
        });
        On(view.OnSubmit.Where(_ => model.CanDecide), () => Answer(DialogButton.Yes), Se.Decide);
        view.Focus();
        return Task.CompletedTask;
    }
}
