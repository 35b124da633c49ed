namespace VEM.Character;

/// <summary>
/// A character or sister that the player may not own, such as a member of another player's team or a candidate for a choice.
/// </summary>
public interface IMaybeOwned
{
    bool IsHave { get; }
}
