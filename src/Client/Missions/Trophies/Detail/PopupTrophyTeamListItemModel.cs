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
