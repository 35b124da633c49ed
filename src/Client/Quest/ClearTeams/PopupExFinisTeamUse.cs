namespace VEM.Quest;

/// <summary>The question whether to replace the player's team with one that has cleared the stage.</summary>
public sealed class PopupExFinisTeamUseModel(TeamModel currentTeam, PopupExFinisTeamListItemModel useTeam) : PopupQuestionModel
{
    public TeamModel CurrentTeam => currentTeam;
    public PopupExFinisTeamListItemModel UseTeam => useTeam;
}

[FromTemplate]
public sealed class PopupExFinisTeamUseView : PopupViewBase
{
    PopupExFinisTeamListItemView currentTeam = null!;
    PopupExFinisTeamListItemView useTeam = null!;
    VEMTextLabel confirmText = null!;
    VEMTextLabel[] teamNames = [];

    public override Task UpdateView(IModel model)
    {
        var question = (PopupExFinisTeamUseModel)model;
        TeamModel current = question.CurrentTeam;
        currentTeam.UpdateView(new PopupExFinisTeamListItemModel(current.Members, current.Sisters));
        useTeam.UpdateView(question.UseTeam);
        foreach (VEMTextLabel name in teamNames)
            name.SetText(current.Name);
        confirmText.SetText($"{current.Name}を変更し使用しますか？");
        return base.UpdateView(model);
    }
}

/// <summary>Asks for confirmation. It shows the player's team, and below it the one that would replace it.</summary>
public sealed class PopupExFinisTeamUsePresenter()
    : PopupPresenterBase<PopupExFinisTeamUseModel, PopupExFinisTeamUseView>(
        "Assets/Prefabs/Popup/Quest/Tower/PopupExFinisTeamUseView.prefab"
    );
