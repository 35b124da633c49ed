namespace VEM.Character;

/// <summary>The parameters that open the screen with the details of one character.</summary>
public sealed record CharaDetailRootElementsModel(int UnitId) : IPresenterElementsModel;
