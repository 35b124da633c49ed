namespace VEM.Character;

/// <summary>Somebody whom the player may have or not: a member of another's team, or a candidate for a choice.</summary>
public interface IMaybeOwned
{
    bool IsHave { get; }
}
