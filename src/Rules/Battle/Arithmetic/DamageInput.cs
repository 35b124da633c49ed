namespace VEM.Rules.Battle;

/// <summary>What the damage formula needs besides the attacker and the target.</summary>
readonly record struct DamageInput(AttackType Kind, int RushCount, float SkillValue = 1f, int TargetCount = 1)
{
    /// <summary>The bonus to the factor of a critical hit, per 10,000.</summary>
    public int CriticalUp { get; init; }

    /// <summary>How many hits of the same series came before this one.</summary>
    public int MultipleCount { get; init; }
}
