namespace VEM.SeasonPass;

/// <summary>Names the season pass to open.</summary>
public sealed record SeasonPassPresenterElementsModel(int SeasonPassId, SeasonPassType SeasonPassType) : IPresenterElementsModel;
