namespace VEM.Team;

/// <summary>The way back into team editing, or into a detail page of the roster, as it was left.</summary>
/// <param name="Type">The sub-screen to open, by the numbers of the scene that is entered.</param>
/// <param name="CharaId">The character or sister who was shown.</param>
/// <param name="IdList">Those whom a detail page turns through.</param>
public record PreparetionTopPresenterElementsModel(int Type, int CharaId, IReadOnlyList<int> IdList) : IPresenterElementsModel
{
    public IReadOnlyList<SisterRequestEntity> SisterIdList { get; init; } = [];

    /// <summary>The detail page's tab.</summary>
    public int TabId { get; init; }

    /// <summary>The edited team's five places; 0 is an empty one.</summary>
    public IReadOnlyList<int> AssigndList { get; init; } = [];
    public IReadOnlyList<SisterRequestEntity> AssigndSisterList { get; init; } = [];
    public int SelectTeamId { get; init; }
    public BackGroundType BackGroundType { get; init; } = BackGroundType.Preparation;

    /// <summary>Where the back button leads from the opened sub-screen.</summary>
    public TeamSubPresenterType BeforeSubPresenterType { get; init; } = TeamSubPresenterType.None;

    /// <summary>The sister's place that was edited, and who stood there.</summary>
    public int SisterSelectIndex { get; init; }
    public int SelectSisterId { get; init; }
    public int SisterRentalCount { get; init; }
}
