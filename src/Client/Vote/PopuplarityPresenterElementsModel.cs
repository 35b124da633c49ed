namespace VEM.Vote;

/// <summary>The way back to the vote, or to its result.</summary>
public sealed record PopuplarityPresenterElementsModel(HomePopuplarityIconPhase Type) : IPresenterElementsModel;
