namespace VEM.Gacha;

/// <summary>The parameters that open the gacha scene with a draw of the tutorial whose result the player hasn't accepted yet.</summary>
public sealed record TutorialGachaResultElementsModel(GachaExecutionRepository TutorialGachaExecutionRepository) : IPresenterElementsModel;
