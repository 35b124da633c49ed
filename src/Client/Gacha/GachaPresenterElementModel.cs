namespace VEM.Gacha;

/// <summary>The parameters that open the gacha scene: the id of the gacha to show first, or -1 for none in particular.</summary>
public sealed record GachaPresenterElementModel(int GachaId = -1) : IPresenterElementsModel;
