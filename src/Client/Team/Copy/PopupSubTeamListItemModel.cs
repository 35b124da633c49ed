namespace VEM.Team;

/// <summary>A team as a row of the popups that copy one.</summary>
/// <param name="units">Its places; they stay their owner's.</param>
public sealed class PopupSubTeamListItemModel(int id, string teamName, IEnumerable<UnitModel> units) : PlainListItemModel(id)
{
    public string TeamName => teamName;
    public IReadOnlyList<UnitModel> Members { get; } = [.. units.Where(unit => unit.GetIdValue() != 0)];

    /// <summary>The team that is copied.</summary>
    public bool IsCurrent { get; set; }
}
