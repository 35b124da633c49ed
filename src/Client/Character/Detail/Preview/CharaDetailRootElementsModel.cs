namespace VEM.Character;

/// <summary>Names the character that the screen of one character shows.</summary>
public sealed record CharaDetailRootElementsModel(int UnitId) : IPresenterElementsModel;
