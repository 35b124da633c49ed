namespace VEM.Team;

public sealed class PopupTeamSaveCheckView : PopupViewBase
{
    [FromTemplate]
    PopupTeamListItemView PreTeamContent = null!;

    [FromTemplate]
    PopupTeamListItemView UpdateTeamContent = null!;

    public void SetTeam(PopupSubTeamListItemModel source, PopupSubTeamListItemModel target)
    {
        PreTeamContent.UpdateView(source);
        UpdateTeamContent.UpdateView(target);
    }
}
