namespace VEM.Vote;

/// <summary>The parameters that open the vote or its result.</summary>
public sealed record PopuplarityElementsModel(HomePopuplarityIconPhase Phase) : IPresenterElementsModel;
