namespace VEM.Team;

/// <summary>The parameters for returning to team editing, or to a detail page in the list of characters, as the player left it.</summary>
/// <param name="Type">The sub-screen to open, as a number from the enum of the scene that is opened.</param>
/// <param name="CharaId">The id of the selected character or sister.</param>
/// <param name="IdList">The ids of all characters or sisters to which a detail page can turn.</param>
public record PreparetionTopPresenterElementsModel(int Type, int CharaId, IReadOnlyList<int> IdList) : IPresenterElementsModel
{
    public IReadOnlyList<SisterRequestEntity> SisterIdList { get; init; } = [];

    /// <summary>The open tab of the detail page.</summary>
    public int TabId { get; init; }

    /// <summary>The ids of the edited team's five characters; 0 for an empty place.</summary>
    public IReadOnlyList<int> AssigndList { get; init; } = [];

    /// <inheritdoc cref="TeamSelection.WasEmpty"/>
    public bool? WasEmpty { get; init; }
    public IReadOnlyList<SisterRequestEntity> AssigndSisterList { get; init; } = [];
    public int SelectTeamId { get; init; }
    public BackGroundType BackGroundType { get; init; } = BackGroundType.Preparation;

    /// <summary>The sub-screen that opens when the player goes back.</summary>
    public TeamSubPresenterType BeforeSubPresenterType { get; init; } = TeamSubPresenterType.None;

    /// <summary>Which of the team's two places for sisters is edited. <see cref="SelectSisterId"/> is the sister who was in it.</summary>
    public int SisterSelectIndex { get; init; }
    public int SelectSisterId { get; init; }
    public int SisterRentalCount { get; init; }
}
