namespace VEM.Missions;

/// <summary>A team that has cleared a round.</summary>
public sealed class PopupTrophyTeamListItemModel(int position, TrophyGetClearTeamEntity team) : PlainListItemModel(position)
{
    public RosterEntry[] UnitModels { get; } = [.. team.unit_list.Select(Of)];
    public RosterEntry[] SisterModels { get; } = [.. team.sister_unit_list.Select(Of)];

    static UnitModel Of(UnitEntity entity)
    {
        var unit = new UnitModel();
        unit.InjectData(entity);
        return unit;
    }

    static SisterModel Of(SisterEntity entity)
    {
        var sister = new SisterModel();
        sister.InjectData(entity);
        return sister;
    }
}

/// <summary>Shows the members of a team. They don't react to taps.</summary>
[FromTemplate]
public sealed class PopupTrophyTeamListItemView : ListItemViewBase<PopupTrophyTeamListItemModel>
{
    List<UnitListItemView> m_MainUnits = [];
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
            cell.Object.SetActive(place < members.Length);
            if (place < members.Length)
                cell.UpdateView(members[place]);
        }
    }
}
