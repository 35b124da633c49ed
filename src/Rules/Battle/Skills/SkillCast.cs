namespace VEM.Rules.Battle;

/// <summary>Under which circumstances an effect is executed on one target.</summary>
/// <param name="DefenderIndex">The lane of the main target. Only there does a hit stun, and a push weakens with the distance from it.</param>
readonly record struct SkillCast(ZORBattleNote Attacker, int DefenderIndex, int TargetCount = 1)
{
    /// <summary>The attacker's rush when the skill began.</summary>
    public int RushCount { get; init; }

    /// <summary>Which EX skill this is, by its number; null when it is none.</summary>
    public int? SelectIndex { get; init; }

    /// <summary>Of the attacker and the main target. It is only shown.</summary>
    public AbilityCompatibility Compatibility { get; init; }

    /// <summary>A single hit counts as a rush only on the first target of an EX skill's effect.</summary>
    public bool CountsRush { get; init; }

    /// <summary>One of the targets is collapsing, so a rush deepens that.</summary>
    public bool IsCollapse { get; init; }

    /// <summary>The effect has already reached another target in this use.</summary>
    public bool IsLaterTarget { get; init; }

    /// <summary>It comes from a passive or an ability, whose heals get no bonus for allies.</summary>
    public bool IsInborn { get; init; }

    public ZORBattleTeam Team => Attacker.Team;
}
