namespace VEM.Missions;

/// <summary>Whose trophies are to be shown; without it the player's own.</summary>
public record TrophyPresenterElementsModel(string OpenId) : IPresenterElementsModel;
