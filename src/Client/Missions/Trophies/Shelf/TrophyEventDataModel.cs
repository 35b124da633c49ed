namespace VEM.Missions;

/// <summary>The trophies that a player has won in one event.</summary>
/// <param name="Trophies">The trophies, at least one. The best is the last.</param>
public sealed record TrophyEventDataModel(string EventName, string BannerId, TrophyEntity[] Trophies)
{
    /// <summary>The trophy that the shelf shows.</summary>
    public TrophyEntity Best => Trophies[^1];
}
