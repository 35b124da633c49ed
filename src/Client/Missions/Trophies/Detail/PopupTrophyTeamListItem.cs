namespace VEM.Missions;

/// <summary>A team's members, to be looked at only.</summary>
public sealed class PopupTrophyTeamListItemView : ListItemViewBase<PopupTrophyTeamListItemModel>
{
    [FromTemplate]
    List<UnitListItemView> m_MainUnits = [];

    [FromTemplate]
    List<UnitListItemView> m_SisterUnits = [];

    protected override void Draw(PopupTrophyTeamListItemModel model)
    {
        Fill(m_MainUnits, model.UnitModels);
        Fill(m_SisterUnits, model.SisterModels);
    }

    static void Fill(List<UnitListItemView> cells, RosterEntry[] members)
    {
        foreach (var (place, cell) in cells.Index())
        {
            if (place < members.Length)
                cell.UpdateView(members[place]);
            else
                cell.UpdateBlank();
        }
    }
}
