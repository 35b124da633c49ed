namespace VEM.Rules.Battle;

/// <summary>How a skill's hit reaches the HP of the side.</summary>
enum SkillDelivery
{
    /// <summary>Added to the other hits of its effect, which land as one.</summary>
    Collected,

    /// <summary>The same, but no barrier stops it.</summary>
    PastBarrier,

    /// <summary>At once, as one hit of many.</summary>
    Series,

    /// <summary>At once and without a number: a reflection, or the price of a skill.</summary>
    Recoil,
}
