namespace VEM.Quest;

public sealed class PopupExFinisTeamUseView : PopupViewBase
{
    [FromTemplate]
    PopupExFinisTeamListItemView currentTeam = null!;

    [FromTemplate]
    PopupExFinisTeamListItemView useTeam = null!;

    [FromTemplate]
    VEMTextLabel confirmText = null!;

    [FromTemplate]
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
