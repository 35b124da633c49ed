namespace VEM.Character;

/// <summary>The parameters for returning to the detail page of a character or a sister.</summary>
/// <param name="VerticleNormalizedPosition">
/// The scroll position of the list from which the page was opened, from 1 at the top to 0 at the end.
/// </param>
public sealed record PreparetionDetailPresenterElementsModel(
    int Type,
    int CharaId,
    IReadOnlyList<int> IdList,
    UnitType UnitType,
    float VerticleNormalizedPosition = 1
) : PreparetionTopPresenterElementsModel(Type, CharaId, IdList);
