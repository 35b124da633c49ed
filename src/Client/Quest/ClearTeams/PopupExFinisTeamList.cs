namespace VEM.Quest;

public sealed class PopupExFinisTeamListView : ScrollingPopupView
{
    [FromTemplate]
    ButtonWrapper updateButton = null!;

    [FromTemplate]
    public PopupStageListView Teams { get; private set; } = null!;

    public Observable<Unit> OnClickUpdate => updateButton.OnClick;
}

/// <summary>Lists clear teams, until the player has taken one over or has seen enough.</summary>
public sealed class PopupExFinisTeamListPresenter()
    : PopupPresenterBase<PopupExFinisTeamModel, PopupExFinisTeamListView>(
        "Assets/Prefabs/Popup/Quest/Tower/PopupExFinisTeamListView.prefab"
    )
{
    protected override Task Setup(PopupExFinisTeamModel model, PopupExFinisTeamListView view)
    {
        view.Teams.UpdateList(model.TeamList);
        On(view.Teams.OnClickList, touch => Use(model, touch.Id), Se.Select);
        On(view.OnClickUpdate, () => Update(model, view), Se.Select);
        return Task.CompletedTask;
    }

    async Task Update(PopupExFinisTeamModel model, PopupExFinisTeamListView view)
    {
        model.Inject(await Fetch(ApiName.StageClearTeamList, model.Request));
        view.Teams.UpdateList(model.TeamList);
    }

    async Task Use(PopupExFinisTeamModel model, int row)
    {
        PopupExFinisTeamUseModel question = model.QuestionFor(row);
        if ((await Ask<PopupExFinisTeamUsePresenter>(question)).BtnId != DialogButton.Yes)
            return;
        model.UseTeam = question.UseTeam;
        Answer(DialogButton.Yes);
    }
}
