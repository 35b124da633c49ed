namespace VEM.Vote;

/// <summary>Opens the vote, or its results.</summary>
public sealed record PopuplarityElementsModel(HomePopuplarityIconPhase Phase) : IPresenterElementsModel;
