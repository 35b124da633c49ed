namespace VEM.Team;

/// <summary>The question whether one team's members replace those of another.</summary>
public sealed class PopupTeamSaveCheckModel(PopupSubTeamListItemModel source, PopupSubTeamListItemModel target) : PopupQuestionModel
{
    public PopupSubTeamListItemModel Source => source;
    public PopupSubTeamListItemModel Target => target;
}

[FromTemplate]
public sealed class PopupTeamSaveCheckView : PopupViewBase
{
    PopupTeamListItemView PreTeamContent = null!;
    PopupTeamListItemView UpdateTeamContent = null!;

    public void SetTeam(PopupSubTeamListItemModel source, PopupSubTeamListItemModel target)
    {
        PreTeamContent.UpdateView(source);
        UpdateTeamContent.UpdateView(target);
    }
}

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
