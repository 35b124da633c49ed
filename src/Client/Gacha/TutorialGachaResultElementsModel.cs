namespace VEM.Gacha;

/// <summary>Shows a draw of the tutorial that the player has not yet taken.</summary>
public sealed record TutorialGachaResultElementsModel(GachaExecutionRepository TutorialGachaExecutionRepository) : IPresenterElementsModel;
