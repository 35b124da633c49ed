namespace VEM.Team;

/// <summary>The parameters for returning to the detail page of a character or a sister.</summary>
/// <param name="VerticleNormalizedPosition">The scroll position of the list behind the page, from 1 at the top to 0 at the end.</param>
public sealed record PreparetionDetailPresenterElementsModel(
    int Type,
    int CharaId,
    IReadOnlyList<int> IdList,
    UnitType UnitType,
    float VerticleNormalizedPosition = 1
) : PreparetionTopPresenterElementsModel(Type, CharaId, IdList);
