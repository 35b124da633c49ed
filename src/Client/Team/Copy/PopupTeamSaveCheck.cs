namespace VEM.Team;

/// <summary>The question whether to replace one team's members with those of another.</summary>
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

/// <summary>Asks for confirmation. It shows the copied team, and below it the team that would be replaced.</summary>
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
