namespace VEM.Missions;

/// <summary>The trophies that a player has of one event.</summary>
/// <param name="Trophies">At least one, the best last.</param>
public sealed record TrophyEventDataModel(string EventName, string BannerId, TrophyEntity[] Trophies)
{
    /// <summary>The one that stands on the shelf.</summary>
    public TrophyEntity Best => Trophies[^1];
}
