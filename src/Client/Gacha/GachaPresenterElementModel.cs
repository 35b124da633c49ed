namespace VEM.Gacha;

/// <summary>Names the gacha that is shown first; -1 for none.</summary>
public sealed record GachaPresenterElementModel(int GachaId = -1) : IPresenterElementsModel;
