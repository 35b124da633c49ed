namespace VEM.Events;

/// <summary>Whose count a track follows. The protocol sends the tracks in this order.</summary>
public enum CollectionRewardsType
{
    Person = 0,
    All = 1,
}
