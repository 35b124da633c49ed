namespace VEM.Rules.Battle;

/// <summary>One blow, in numbers.</summary>
/// <param name="Rate">By how many percent the damage exceeds that of a plain blow. It chooses the look of the number.</param>
public readonly record struct Hit(
    long Damage,
    long Rate = 0,
    bool IsCritical = false,
    AbilityCompatibility Compatibility = AbilityCompatibility.None
)
{
    public const int BlockedRate = -100;

    internal Hit Blocked => this with { Damage = 0, Rate = BlockedRate };
}
