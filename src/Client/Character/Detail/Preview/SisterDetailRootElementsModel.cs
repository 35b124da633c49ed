namespace VEM.Character;

/// <summary>The parameters that open the screen with the details of one sister.</summary>
public sealed record SisterDetailRootElementsModel(int SisterUnitId) : IPresenterElementsModel;
