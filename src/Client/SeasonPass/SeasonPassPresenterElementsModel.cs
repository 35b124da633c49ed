namespace VEM.SeasonPass;

/// <summary>Opens the screen of a season pass.</summary>
public sealed record SeasonPassPresenterElementsModel(int SeasonPassId, SeasonPassType SeasonPassType) : IPresenterElementsModel;
