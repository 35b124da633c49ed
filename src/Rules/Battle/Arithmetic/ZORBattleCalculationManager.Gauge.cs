/*
 * Works out how many EX gauge points an attack, a charge, a unison or a rumble is worth.
 * Single-note actions scale a base amount by the note's gauge rate and then add its enchants,
 * while unisons and rumbles add up a fixed amount and an enchant for each member. Single actions
 * and unisons then pass through ApplyFieldEffect, but rumbles don't. The results are only
 * returned, so the caller must add them to a gauge.
 */
using static VEM.Rules.Battle.SkillGaugeUpType;

namespace VEM.Rules.Battle;

// The points that actions add to the EX gauge.
public sealed partial class ZORBattleCalculationManager
{
    const int PointsForAttacking = 40;
    const int PointsForClashing = 15;
    const float NeutralGaugeRate = 50f;
    const int MostGaugeRateByEffects = 300;

    /// <summary>The points for an action of one note, including its enchants and the field's effects.</summary>
    internal int CaluculationSkillGauge(SkillGaugeUpType deed, ZORBattleNote note)
    {
        // Each deed other than the three named ones counts as clashing or being hit.
        var (points, enchant) = deed switch
        {
            NormalAttack => (PointsForAttacking, SkillType.None),
            ChargeCommand => (note.UnitData.ChargeExRate, SkillType.None),
            ChargeAttack => (note.UnitData.ChargeAttackExRate, SkillType.EnchantChargeExUp),
            _ => (PointsForClashing + (note.DefenderBonuses?.taken_damage_ex_gauge_increase ?? 0), SkillType.EnchantDamageGetExUp),
        };
        int byEffects = note.Effects.Sum(SkillType.ExRateUp) + note.Effects.SumEffectValue(SkillType.ExRateUpAllyCount);
        // A rate of 50 is neutral, and each 150 above it adds the base once more. With a base rate
        // of 50 and effects of 75, the factor is 1.5, so an attack gives 60 points. The cap covers
        // the effects only, not the base rate.
        float factor = (Math.Min(byEffects, MostGaugeRateByEffects) + note.GetBaseExGaugeRate() - NeutralGaugeRate) / 150f + 1f;
        return ApplyFieldEffect(deed, (int)MathF.Ceiling(factor * points) + note.Effects.Sum(enchant), note);
    }

    internal (int Attackers, int Target) CalculateUnisonGauge(IReadOnlyList<ZORBattleNote> members, ZORBattleNote target)
    {
        int given = GroupPoints(members, PointsForAttacking, SkillType.EnchantUnisonGetExUp);
        // Only the leader's effects count, and each one raises the total that the previous ones
        // have already raised.
        foreach (var effect in members[0].Effects.Of(SkillType.UnisonAttackExUp))
            given += PerTenThousand.Truncated(effect.SkillValue1, given);
        int taken = members.Count * PointsForClashing + target.Effects.Sum(SkillType.EnchantDamageGetExUp);
        return (ApplyFieldEffect(UnisonAttack, given, members[0]), ApplyFieldEffect(UnisonDamage, taken, target));
    }

    internal static (int Winners, int Losers) CalculateRumbleGauge(Rumble rumble) =>
        (
            GroupPoints(rumble.Winners, PointsForClashing, SkillType.EnchantRumbleWinExUp),
            GroupPoints(rumble.Losers, PointsForClashing, SkillType.EnchantDamageGetExUp)
        );

    static int GroupPoints(IReadOnlyList<ZORBattleNote> group, int each, SkillType enchant) =>
        group.Sum(note => each + note.Effects.Sum(enchant));

    int ApplyFieldEffect(SkillGaugeUpType deed, int points, ZORBattleNote note)
    {
        // Value 2 of an effect is a bit mask of the deeds that it covers, with the numeric value
        // of SkillGaugeUpType as the bit.
        int rate = fight
            .Field.GetFieldEffect(FieldEffectType.ExGaugeUp, note)
            .Where(effect => IntegerMath.HasBit(effect.effect_value_2, (int)deed))
            .Sum(effect => effect.effect_value_1);
        if (deed is NormalAttack or ChargeAttack)
            rate -= fight.Field.Value1(FieldEffectType.NormalAttackExGaugeDown, note);
        // The rate can be negative here. Rounding up then makes the loss smaller: -1,300 on 40
        // points is -5.2, so 5 are lost.
        return points + PerTenThousand.Ceiling(rate, points);
    }
}
