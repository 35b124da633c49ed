namespace VEM.Character;

/// <summary>Opens the screen with the detail of one character.</summary>
public sealed record CharaDetailRootElementsModel(int UnitId) : IPresenterElementsModel;
