namespace VEM.Rules.Battle;

/// <summary>The result of one blow.</summary>
/// <param name="Rate">How much higher the damage is than that of a plain blow, in percent. It determines how the number looks.</param>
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
