namespace VEM.Gacha;

/// <summary>A character who can be chosen as a pick-up.</summary>
public sealed class PickUpCandidate(bool isHave) : UnitModel, IMaybeOwned
{
    public bool IsHave { get; } = isHave;
}
