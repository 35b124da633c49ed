namespace VEM.Team;

/// <summary>The way back to the detail page of a character or a sister.</summary>
/// <param name="VerticleNormalizedPosition">Where the list behind the page stands, from 1 at its top to 0.</param>
public sealed record PreparetionDetailPresenterElementsModel(
    int Type,
    int CharaId,
    IReadOnlyList<int> IdList,
    UnitType UnitType,
    float VerticleNormalizedPosition = 1
) : PreparetionTopPresenterElementsModel(Type, CharaId, IdList);
