namespace VEM.Team;

/// <summary>What the list of members offers.</summary>
public enum eSelectListType
{
    Main = 0,
    Sister = 1,

    /// <summary>The player's own characters, to be lent to friends.</summary>
    Rental = 2,
}

/// <summary>What the list of members and the detail pages need of a scene in which a team is edited.</summary>
public interface ITeamSelectable
{
    ReactiveProperty<int> TeamId { get; }

    /// <summary>The team's five places; 0 is an empty one.</summary>
    ReactiveProperty<IReadOnlyList<int>> SelectTeamUnitIds { get; }
    ReactiveProperty<IReadOnlyList<SisterRequestEntity>> SelectTeamSisterIds { get; }

    /// <summary>The kind that the detail page shows.</summary>
    UnitType SelectUnitType { get; set; }
    eSelectListType SelectListType { get; set; }

    /// <summary>What it costs to start the stage.</summary>
    int StartCost { get; set; }
}
