namespace VEM.SeasonPass;

/// <summary>The parameters that open the screen of a season pass.</summary>
public sealed record SeasonPassPresenterElementsModel(int SeasonPassId, SeasonPassType SeasonPassType) : IPresenterElementsModel;
