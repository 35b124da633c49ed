namespace VEM.Rules.Battle;

/// <summary>How the damage of a skill's hit is applied to the team's HP.</summary>
enum SkillDelivery
{
    /// <summary>Together with the other hits of its effect, as one blow.</summary>
    Collected,

    /// <summary>Like <see cref="Collected"/>, but it ignores barriers.</summary>
    PastBarrier,

    /// <summary>Immediately, as one hit of a series.</summary>
    Series,

    /// <summary>Immediately and without showing a number: for reflected damage and the HP cost of skills.</summary>
    Recoil,
}
