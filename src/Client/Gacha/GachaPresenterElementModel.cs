namespace VEM.Gacha;

/// <summary>Opens the gacha scene. The id is that of the gacha to show first; -1 for none in particular.</summary>
public sealed record GachaPresenterElementModel(int GachaId = -1) : IPresenterElementsModel;
