namespace VEM.Rules.Battle;

/// <summary>What the damage formula must know of a blow besides its attacker and its target.</summary>
readonly record struct Blow(AttackType Kind, int RushCount, float SkillValue = 1f, int TargetCount = 1)
{
    /// <summary>Added to the factor of a critical hit, per 10,000.</summary>
    public int CriticalUp { get; init; }

    /// <summary>The hits of the same series that came before it.</summary>
    public int MultipleCount { get; init; }
}
