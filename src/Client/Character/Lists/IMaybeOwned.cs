namespace VEM.Character;

/// <summary>A member of somebody else's team, whom a cell veils unless the player has her too.</summary>
public interface IMaybeOwned
{
    bool IsHave { get; }
}
