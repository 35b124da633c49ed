/*
 * Gives each target filter a fixed number, so that adding or reordering members doesn't shift the
 * others.
 */
namespace VEM.Rules.Battle;

/// <summary>The filters by which the AI chooses its target.</summary>
public enum AITargetType
{
    /// <summary>
    /// Differs from None, which is what an unset field holds.
    /// </summary>
    Blank = -1,
    None = 0,
    NearNote = 1,
    HPRate = 2,
    HPFixed = 3,
    ATK = 4,
    SPD = 5,
    SkillGauge = 6,
    Random = 7,
    Weak = 8,
    Down = 9,
    Unison = 10,
    Rumble = 11,
    Charge = 12,
    Debuff = 13,
    Buff = 14,
    NotRumble = 15,
    Poison = 16,
    Paralysis = 17,
    Panic = 18,
    Atrophy = 19,
    Sealed = 20,
    Burn = 21,
    Frostbite = 22,
}
