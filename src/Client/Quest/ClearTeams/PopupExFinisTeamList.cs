namespace VEM.Quest;

[FromTemplate]
public sealed class PopupExFinisTeamListView : ScrollingPopupView
{
    ButtonWrapper updateButton = null!;

    [FromTemplate]
    public PopupStageListView Teams { get; private set; } = null!;

    public Observable<Unit> OnClickUpdate => updateButton.OnClick;

    /// <summary>
    /// Shows the teams, and makes the window as high as they need. The window keeps this height when other teams are fetched.
    /// </summary>
    public override Task UpdateView(IModel model)
    {
        ListModel teams = ((PopupExFinisTeamModel)model).TeamList;
        Teams.UpdateList(teams);
        if (teams.ListItems.Count > 0)
            FitWindow(Teams.List);
        return base.UpdateView(model);
    }
}

/// <summary>Lists teams with which other players have cleared a stage, and lets the player use one of them.</summary>
public sealed class PopupExFinisTeamListPresenter()
    : PopupPresenterBase<PopupExFinisTeamModel, PopupExFinisTeamListView>(
        "Assets/Prefabs/Popup/Quest/Tower/PopupExFinisTeamListView.prefab"
    )
{
    protected override Task Setup(PopupExFinisTeamModel model, PopupExFinisTeamListView view)
    {
        On(view.Teams.OnClickList, touch => Use(model, touch.Id), Se.Select);
        On(view.OnClickUpdate, () => Update(model, view), Se.Select);
        return view.UpdateView(model);
    }

    async Task Update(PopupExFinisTeamModel model, PopupExFinisTeamListView view)
    {
        model.Inject(await Fetch(ApiName.StageClearTeamList, model.Request));
        view.Teams.UpdateList(model.TeamList);
    }

    async Task Use(PopupExFinisTeamModel model, int row)
    {
        PopupExFinisTeamUseModel question = model.QuestionFor(row);
        if (question.UseTeam.UnitModels is [])
        {
            OpenSimplePopup("この編成の仲間は、まだひとりも旅団にいません");
            return;
        }
        if ((await Ask<PopupExFinisTeamUsePresenter>(question)).BtnId != DialogButton.Yes)
            return;
        model.UseTeam = question.UseTeam;
        Answer(DialogButton.Yes);
    }
}
