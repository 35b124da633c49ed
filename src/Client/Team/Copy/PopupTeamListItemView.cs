namespace VEM.Team;

/// <summary>A team in one line: its name, its members' faces and its totals. The team that is copied can't be tapped.</summary>
[FromTemplate]
public sealed class PopupTeamListItemView : ListItemViewBase<PopupSubTeamListItemModel>
{
    CommonIconView[] icons = [];
    VEMTextLabel TeamName = null!;
    VEMTextLabel Power = null!;
    VEMTextLabel HP = null!;
    SceneObject TeamSetIcon = null!;

    protected override void Draw(PopupSubTeamListItemModel row)
    {
        TeamModel team = row.Team;
        foreach (var (place, icon) in icons.Index())
            icon.ShowMember(team.Members.ElementAtOrDefault(place));
        TeamName.SetText(team.Name);
        Power.SetText($"{team.GetPower()}");
        HP.SetText($"{team.GetHp()}");
        TeamSetIcon.SetActive(row.IsCurrent);
        eventView.UpdateInteractable(!row.IsCurrent);
    }
}
