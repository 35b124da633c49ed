namespace VEM.Character;

/// <summary>The way back to the roster as it was left.</summary>
/// <param name="VerticleNormalizedPosition">From 1 at the top to 0.</param>
public sealed record UnitListPresenterElementsModel(UnitType UnitType, float VerticleNormalizedPosition) : IPresenterElementsModel;
