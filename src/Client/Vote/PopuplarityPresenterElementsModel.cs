namespace VEM.Vote;

/// <summary>The parameters with which the player returns to the vote or its result.</summary>
public sealed record PopuplarityPresenterElementsModel(HomePopuplarityIconPhase Type) : IPresenterElementsModel;
