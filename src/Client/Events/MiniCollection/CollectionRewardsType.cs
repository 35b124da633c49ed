namespace VEM.Events;

/// <summary>
/// Whether a reward track is for the player's own count, or for the count of all players. The server sends the tracks in this order.
/// </summary>
public enum CollectionRewardsType
{
    Person = 0,
    All = 1,
}
