namespace VEM.Rules.Battle;

/// <summary>The circumstances in which an effect is executed on one target.</summary>
/// <param name="DefenderIndex">The lane of the main target. Hits stun only there, and pushes get weaker with the distance from it.</param>
readonly record struct SkillCast(ZORBattleNote Attacker, int DefenderIndex, int TargetCount = 1)
{
    /// <summary>The rush of the attacker's team when the skill began.</summary>
    public int RushCount { get; init; }

    /// <summary>The number of the EX skill; null for other skills.</summary>
    public int? SelectIndex { get; init; }

    /// <summary>How effective the attacker is against the main target. It is only displayed.</summary>
    public AbilityCompatibility Compatibility { get; init; }

    /// <summary>Whether a single hit counts as a rush, which it does only on the first target of an EX skill's effect.</summary>
    public bool CountsRush { get; init; }

    /// <summary>Whether a target has a collapse, which gets stronger with each rush.</summary>
    public bool IsCollapse { get; init; }

    /// <summary>Whether the effect has already been executed on another target in this run.</summary>
    public bool IsLaterTarget { get; init; }

    /// <summary>Whether the effect comes from a passive or an ability. Then its heals have no bonus for allies.</summary>
    public bool IsFromAbility { get; init; }

    public ZORBattleTeam Team => Attacker.Team;
}
