namespace VEM.Character;

/// <summary>The parameters that open the roster on a certain tab and at a certain scroll position.</summary>
/// <param name="VerticleNormalizedPosition">From 1 at the top to 0 at the bottom.</param>
public sealed record UnitListPresenterElementsModel(UnitType UnitType, float VerticleNormalizedPosition) : IPresenterElementsModel;
