/*
 * Calculates how many cells an attack or a lost rumble moves a note, and how long a stunned note
 * needs to recover. The three attack formulas share Push, which accounts for attribute, weight and
 * charging, and then round in different ways. Rumble losses and recovery instead scale values from
 * the unit's own data. Nothing here keeps state or draws random numbers.
 */
namespace VEM.Rules.Battle;

// How far blows push a note back, and how long a stun lasts.
public sealed partial class ZORBattleCalculationManager
{
    const float NeutralWeight = 30f;
    const int NormalKnockBack = 5;

    static ReadOnlySpan<int> UnisonKnockBackByMembers => [0, 2, 3, 4, 5];
    /// <summary>
    /// Indexed by the numeric value of AbilityCompatibility, so the order must follow that enum.
    /// </summary>
    static ReadOnlySpan<int> KnockBackByCompatibility => [0, 2, -2];
    static ReadOnlySpan<float> UnisonKnockBackByTargets => [1.0f, 0.7f, 0.5f, 0.3f, 0.2f];
    static ReadOnlySpan<float> RumbleLoseKnockBackByOdds => [1.0f, 1.25f, 1.5f, 1.75f, 2.0f];

    /// <summary>One row for each recovery type, with the factors for the first, the second and all later stuns.</summary>
    static ReadOnlySpan<float> DownRecoveryFactors => [1.0f, 0.8f, 0.6f, 1.0f, 0.85f, 0.7f, 1.0f, 0.9f, 0.8f];

    /// <summary>How many cells a normal attack pushes the target back, including the attacker's effects.</summary>
    public static int CaluculationKnockBack(ZORBattleNote attack, ZORBattleNote target)
    {
        int cells = (int)MathF.Floor(Push(NormalKnockBack, attack, target)) + attack.Effects.Sum(SkillType.SisterNormalAttackKnockBackUp);
        // Each effect works on the cells that the sister bonus and earlier effects have already
        // raised.
        foreach (var effect in attack.Effects.Of(SkillType.NormalAttackKnockBackUp))
            cells += PerTenThousand.Ceiling(effect.SkillValue1, cells);
        return cells;
    }

    internal static int CalculateUnisonKnockBack(ZORBattleNote leader, ZORBattleNote target, int memberCount, int targetCount)
    {
        float cells = MathF.Floor(Push(IntegerMath.Nearest(UnisonKnockBackByMembers, memberCount - 1), leader, target));
        // Three members push 3 cells at neutral weight and attribute. With two targets, 0.7 * 3 =
        // 2.1 is rounded up to 3 for each.
        return (int)MathF.Ceiling(IntegerMath.Nearest(UnisonKnockBackByTargets, targetCount - 1) * cells);
    }

    internal static int CaluculationSkillKnockBack(int cells, ZORBattleNote attack, ZORBattleNote target) =>
        (int)Push(cells, attack, target);

    /// <summary>
    /// Three winners against one loser give index 2, a factor of 1.5. Winners who are not in the
    /// majority get 1.0.
    /// </summary>
    internal static int CaluculationRumbleLoseKnockBack(ZORBattleNote note, int atkCount, int defCount) =>
        (int)(IntegerMath.Nearest(RumbleLoseKnockBackByOdds, atkCount - defCount) * note.UnitData.RumbleLoseWt);

    internal static int CaluculationNormalDownRecovery(ZORBattleNote note)
    {
        // Types outside 1 to 3 use the nearest row. Type 2 with a StunCount of 1 reads entry 4,
        // which is 0.85.
        int row = Math.Clamp(note.UnitData.DownRecoveryType, 1, 3) - 1;
        return (int)(DownRecoveryFactors[3 * row + Math.Min(note.StunCount, 2)] * note.UnitData.DownRecoveryTime);
    }

    static float Push(int cells, ZORBattleNote attack, ZORBattleNote target)
    {
        int byAttribute = KnockBackByCompatibility[(int)ZORBattleUtility.GetAbilityCompatibility(attack, target)];
        // Charging doubles the cells but not the attribute's part: 5 cells with an effective
        // attribute become 7, or 12 against a charging target. A weight of 60 halves the result.
        return NeutralWeight / target.GetWeight() * (byAttribute + cells * (target.IsCharge ? 2 : 1));
    }
}
