namespace VEM.Missions;

/// <summary>Names the player whose shelf is opened. The friend list derives one with what it needs to come back.</summary>
public record TrophyPresenterElementsModel(string OpenId) : IPresenterElementsModel;
