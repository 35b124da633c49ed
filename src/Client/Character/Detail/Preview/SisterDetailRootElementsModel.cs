namespace VEM.Character;

/// <summary>Opens the screen with the detail of one sister.</summary>
public sealed record SisterDetailRootElementsModel(int SisterUnitId) : IPresenterElementsModel;
