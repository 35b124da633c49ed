namespace VEM.Team;

/// <summary>Shows the team that is copied above the one that it would replace.</summary>
public sealed class PopupTeamSaveCheckPresenter()
    : PopupPresenterBase<PopupTeamSaveCheckModel, PopupTeamSaveCheckView>(
        "Assets/Prefabs/Popup/Preaparation/Team/PopupTeamSaveCheck.prefab"
    )
{
    protected override Task Setup(PopupTeamSaveCheckModel model, PopupTeamSaveCheckView view)
    {
        view.SetTeam(model.Source, model.Target);
        return Task.CompletedTask;
    }
}
