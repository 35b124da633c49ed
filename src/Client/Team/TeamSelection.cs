namespace VEM.Team;

/// <summary>The part of a scene's model that the sub-screens of a team share, whichever scene hosts them.</summary>
public abstract class TeamSelection : CharaSelection, ITeamSelectable
{
    public ReactiveProperty<int> TeamId { get; } = new(0);
    public ReactiveProperty<IReadOnlyList<int>> SelectTeamUnitIds { get; } = new([]);
    public ReactiveProperty<IReadOnlyList<SisterRequestEntity>> SelectTeamSisterIds { get; } = new([]);
    public eSelectListType SelectListType { get; set; }
    public int StartCost { get; set; }

    /// <summary>The member whom the next one chosen replaces; 0 for none.</summary>
    public int ReplacedUnitId { get; set; }

    /// <summary>Where the list of members stood, from 1 at its top to 0, when one of them was looked at; null once it is back there.</summary>
    public float? MembersPosition { get; set; }

    /// <summary>The sister's place that is edited, and who stands there.</summary>
    public int SelectSisterIndex { get; set; }
    public int SelectSisterId { get; set; }

    public UnitType SelectUnitType
    {
        get => UnitType;
        set => UnitType = value;
    }
}
