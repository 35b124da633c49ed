namespace VEM.Character;

/// <summary>Names the sister that the screen of one sister shows.</summary>
public sealed record SisterDetailRootElementsModel(int SisterUnitId) : IPresenterElementsModel;
