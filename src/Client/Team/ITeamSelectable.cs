namespace VEM.Team;

/// <summary>What the player chooses in the list of members.</summary>
public enum eSelectListType
{
    Main = 0,
    Sister = 1,

    /// <summary>The player's own characters, to lend one of them to friends.</summary>
    Rental = 2,
}

/// <summary>The part of a scene's model that the list of members and the detail pages need to edit a team.</summary>
public interface ITeamSelectable
{
    ReactiveProperty<int> TeamId { get; }

    /// <summary>The ids of the team's five characters; 0 for an empty place.</summary>
    ReactiveProperty<IReadOnlyList<int>> SelectTeamUnitIds { get; }
    ReactiveProperty<IReadOnlyList<SisterRequestEntity>> SelectTeamSisterIds { get; }

    /// <summary>The kind of member that the detail page shows.</summary>
    UnitType SelectUnitType { get; set; }
    eSelectListType SelectListType { get; set; }

    /// <summary>The cost of starting the stage.</summary>
    int StartCost { get; set; }
}
