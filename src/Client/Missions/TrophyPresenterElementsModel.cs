namespace VEM.Missions;

/// <summary>The parameters for showing the trophies of another player. Without them, the screen shows the player's own.</summary>
public record TrophyPresenterElementsModel(string OpenId) : IPresenterElementsModel;
