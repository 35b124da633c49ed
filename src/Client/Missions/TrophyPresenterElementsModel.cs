namespace VEM.Missions;

/// <summary>The id of the player whose trophies the screen shows. Without these parameters it shows the player's own.</summary>
public record TrophyPresenterElementsModel(string OpenId) : IPresenterElementsModel;
