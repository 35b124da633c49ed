namespace VEM.Gacha;

/// <summary>
/// The parameters that open the gacha scene with the result of a draw that the player has made in the tutorial, but not accepted yet.
/// </summary>
public sealed record TutorialGachaResultElementsModel(GachaExecutionRepository TutorialGachaExecutionRepository) : IPresenterElementsModel;
