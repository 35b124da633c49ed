namespace VEM.Character;

/// <summary>
/// An entry of a list that also contains characters or sisters whom the player doesn't own, such as the members of another player's team.
/// </summary>
public interface IMaybeOwned
{
    bool IsHave { get; }
}
