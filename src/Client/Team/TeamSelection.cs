namespace VEM.Team;

/// <summary>
/// The part of the model that the sub-screens for editing a team share. The models of all scenes that host these sub-screens derive from
/// it.
/// </summary>
public abstract class TeamSelection : CharaSelection, ITeamSelectable
{
    public ReactiveProperty<int> TeamId { get; } = new(0);
    public ReactiveProperty<IReadOnlyList<int>> SelectTeamUnitIds { get; } = new([]);
    public ReactiveProperty<IReadOnlyList<SisterRequestEntity>> SelectTeamSisterIds { get; } = new([]);
    public eSelectListType SelectListType { get; set; }
    public int StartCost { get; set; }

    /// <summary>The id of the member that the next chosen character replaces; 0 for none.</summary>
    public int ReplacedUnitId { get; set; }

    /// <summary>
    /// Whether the team was empty when the player opened the list of characters. It is kept while a detail page is open, and null before
    /// the list opens.
    /// </summary>
    public bool? WasEmpty { get; set; }

    /// <summary>
    /// The scroll position of the list of members, from 1 at the top to 0 at the end. It is kept while a detail page is open; otherwise it
    /// is null.
    /// </summary>
    public float? MembersPosition { get; set; }

    /// <summary>Which of the team's two places for sisters is edited. <see cref="SelectSisterId"/> is the sister who is in it.</summary>
    public int SelectSisterIndex { get; set; }
    public int SelectSisterId { get; set; }

    public UnitType SelectUnitType
    {
        get => UnitType;
        set => UnitType = value;
    }
}
