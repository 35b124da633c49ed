/*
 * Computes the damage of single attacks, unison attacks and rumbles as a Hit for each target. Each
 * formula multiplies attack power by factors for fluctuation, rush and the kind of attack, and
 * rounds up to a whole number. Then the target's rates, the player's boost and the damage limits
 * apply, with damage cuts and the field's cut only outside rumbles. The formulas draw from the
 * fight's shared random generator, so the order and number of calls affect all later draws. They
 * don't take HP, but they do update statistics, raise sister skills and record limits that took
 * effect.
 */
using static VEM.Rules.Battle.CommonConstants;

namespace VEM.Rules.Battle;

/// <summary>
/// The damage formulas. Every product is rounded to single precision, so the order of the operations matters: changing it changes the
/// outcome of battles.
/// </summary>
public sealed partial class ZORBattleCalculationManager(Fight fight)
{
    static ReadOnlySpan<float> AttributeFactors => [1.0f, 1.5f, 0.5f];
    static ReadOnlySpan<float> UnisonFactors => [1.0f, 1.1f, 1.2f, 1.3f, 1.5f];
    static ReadOnlySpan<float> RumbleFactors => [1.0f, 0.5f, 0.33f, 0.24f, 0.18f];

    /// <summary>
    /// The damage of a normal attack, a charged attack or a skill. Draws a number for the critical hit, then one for the fluctuation.
    /// </summary>
    internal Hit CaluculationNormalDamage(ZORBattleNote attack, ZORBattleNote defence, DamageInput input)
    {
        // The roll goes from 0 to 9,999, so a total chance of 10,000 or more is a certain critical
        // hit and 0 is never one.
        bool isCritical = fight.Random.Roll() < attack.GetCritical() + ExposedBy(attack, defence);
        if (isCritical && attack.IsPlayer)
            fight.Sisters.Raise(SisterSkillTrigger.AnyAllyCritical, attack, defence);
        var compatibility = ZORBattleUtility.GetAbilityCompatibility(attack, defence);
        if (compatibility == AbilityCompatibility.Week && attack.IsPlayer)
            fight.Statistics.weak_attack_count++;

        float fluctuation = FluctuationOffset();
        float rush = RushOffset(input.RushCount, attack);
        float critical = isCritical ? CriticalOffset(attack, input.CriticalUp) : 1f;
        float power = AttributeOffset(compatibility, attack) * attack.GetAttack() * critical * input.SkillValue;
        // The brackets fix the order of the float products. Regrouping them can change the last
        // bits, and rounding up can turn that into a whole point of damage.
        long damage = RoundUp(DownOffset(defence, attack) * (fluctuation * (rush * power)));

        damage = Boosted(defence.GetDamageRateValue(damage, input.Kind, attack.IsCharge, attack), attack.IsPlayer);
        // Limits come after the boost and the cuts, so a boosted blow can't exceed them.
        damage = Limited(defence.GetDamageCutValue(damage, attack, input.TargetCount, isCritical, input.MultipleCount), defence);
        // The plain blow has the same fluctuation and skill value but leaves out rush, attribute,
        // critical and stun factors, so these show up in the rate.
        long rate = DamageRate(damage, plain: fluctuation * (attack.GetBaseAttack() * input.SkillValue));
        // The field's cut comes last and lowers the damage only. The rate still describes the
        // damage before it.
        return new Hit(fight.Field.GetFieldCutDamage(damage, attack), rate, isCritical, compatibility);
    }

    /// <summary>How much a marked weak point raises the chance of a critical hit, for attackers whose attribute is effective.</summary>
    static int ExposedBy(ZORBattleNote attack, ZORBattleNote defence) =>
        defence.Effects.First(SkillType.WeakPoint) is { } mark
        && ZORBattleUtility.GetAbilityCompatibility(attack, defence) == AbilityCompatibility.Week
            ? mark.SkillValue1
            : 0;

    /// <summary>The damage to one target of a unison attack. The leader is the first member. It is never critical.</summary>
    internal Hit CaluculationUnisonDamage(IReadOnlyList<ZORBattleNote> members, ZORBattleNote defence, int defenceCount, int rushCount)
    {
        var leader = members[0];
        var compatibility = ZORBattleUtility.GetAbilityCompatibility(leader, defence);
        // The bonuses of all members add up, while attribute, rush and stun bonuses come from the
        // leader alone.
        int unisonUp = members.Sum(note => note.Effects.SumEffectValue(SkillFamilies.UnisonDamageUps));

        float fluctuation = FluctuationOffset();
        float unison = IntegerMath.Nearest(UnisonFactors, members.Count - 1) + BattleRate(unisonUp);
        float power = AttributeOffset(compatibility, leader) * members.Sum(note => (long)note.GetAttack());
        // The damage is divided among the targets before it is rounded up, so the parts can add up
        // to slightly more than the whole.
        long damage = RoundUp(
            fluctuation * (RushOffset(rushCount, leader) * (unison * power)) * DownOffset(defence, leader) / defenceCount
        );

        bool isCharged = members.Any(note => note.IsCharge);
        damage = Boosted(defence.GetDamageRateValue(damage, AttackType.UnisonRumble, isCharged, leader), leader.IsPlayer);
        damage = Limited(defence.GetDamageCutValue(damage, leader, defenceCount, isCritical: false, multipleCount: 0), defence);
        // Divided like the damage, so that the rate compares one target's share with one target's
        // share.
        long baseAttack = IntegerMath.Quotient(members.Sum(note => (long)note.GetBaseAttack()), defenceCount);
        long rate = DamageRate(damage, plain: unison * (fluctuation * baseAttack));
        return new Hit(fight.Field.GetFieldCutDamage(damage, leader), rate, Compatibility: compatibility);
    }

    /// <summary>The damage to one loser of a rumble. Attributes and damage cuts don't apply.</summary>
    internal Hit CaluculationRumbleDamage(Rumble rumble, ZORBattleNote defence, bool isCharge)
    {
        var attack = rumble.Winners[0];
        float fluctuation = FluctuationOffset();
        float unison = IntegerMath.Nearest(UnisonFactors, rumble.Winners.Count - 1);
        // Each loser takes this part of the power: all of it when alone, half when there are two,
        // and 0.18 from five on.
        float spread = IntegerMath.Nearest(RumbleFactors, rumble.Losers.Count - 1);
        int enchants = attack.Team.Units.Where(note => note.IsRumble).Sum(note => note.Effects.Sum(SkillType.EnchantRumbleDamageRateUp));
        float power = unison * rumble.WinningAttack * spread * RushOffset(rumble.RushCount, attack);
        // Rumbles deal double damage before enchants. Enchants that sum to 5,000 make the factor
        // 2.5.
        long damage = RoundUp(fluctuation * power * (BattleRate(enchants) + 2f));

        damage = defence.GetDamageRateValue(damage, AttackType.UnisonRumble, isCharge, attacker: null);
        // Taken before the boost and the limits, unlike in the other two formulas, so neither
        // affects the rate of a rumble.
        long rate = DamageRate(damage, plain: fluctuation * (2 * rumble.WinningBaseAttack) * unison * spread);
        return new Hit(Limited(Boosted(damage, attack.IsPlayer), defence), rate);
    }

    /// <summary>Adds up all tiers below the one that contains the count, and the part of that one.</summary>
    internal float RushOffset(int rush, ZORBattleNote note)
    {
        // Without a rush, even the base correction and the rush enchants are skipped.
        if (rush == 0)
            return 1f;
        float rate = fight.SetUp.base_rush_correction;
        foreach (var tier in fight.SetUp.rush_correction_list)
        {
            bool holdsCount = tier.min_rush_count <= rush && rush <= tier.max_rush_count;
            // Both ends of a tier count, hence the + 1. With a base of 10,000, tiers of 1 to 10 at
            // 100 and 11 to 20 at 50, a rush of 12 gives 10,000 + 1,000 + 100 = 11,100, a factor
            // of 1.11. The tiers must be in ascending order, because the loop stops at the one
            // that holds the count. A count above the last tier gets all tiers in full.
            rate += tier.rising_value * ((holdsCount ? rush : tier.max_rush_count) - tier.min_rush_count + 1);
            if (holdsCount)
                break;
        }
        // This effect scales with the rate reached so far, while the enchant below adds a fixed
        // amount.
        float raise = rate * BattleRate(note.Effects.Sum(SkillType.RushDamageRateUp));
        return BattleRate(rate + (raise + note.Effects.Sum(SkillType.EnchantRushDamageRateAdd)));
    }

    /// <summary>
    /// From 1.00 to 1.01, because the upper bound of the range is exclusive.
    /// </summary>
    float FluctuationOffset() => BattleRate(fight.Random.Range(0, 101)) + 1f;

    static float AttributeOffset(AbilityCompatibility compatibility, ZORBattleNote note)
    {
        float offset = AttributeFactors[(int)compatibility];
        // Advantage bonuses count only for effective attacks. An effect of 1,000 raises the factor
        // from 1.5 to 1.6.
        if (compatibility != AbilityCompatibility.Week)
            return offset;
        foreach (
            var effect in note.Effects.Of(SkillType.AdvantagDamageUpType).Concat(note.Effects.Of(SkillType.EnchantAdvantagDamageUpTypeEnc))
        )
            offset += BattleRate(effect.SkillValue1);
        return offset;
    }

    static float CriticalOffset(ZORBattleNote note, int criticalUp) =>
        1.5f + BattleRate(criticalUp) + BattleRate(note.Effects.SumEffectValue(SkillFamilies.CriticalDamageUps));

    /// <summary>
    /// A stunned target takes at least double damage if the bonuses aren't negative, and they add
    /// to the 2 instead of multiplying it.
    /// </summary>
    float DownOffset(ZORBattleNote defence, ZORBattleNote attack) =>
        defence.IsStun
            ? BattleRate(
                fight.Field.Value1(FieldEffectType.StunDamageUpKBUp, attack) + attack.Effects.Sum(SkillType.EnchantStunDamgeRateUp)
            ) + 2f
            : 1f;

    long Boosted(long damage, bool byPlayer) => byPlayer && fight.SetUp.boost_setting >= 1 ? damage * fight.SetUp.boost_setting : damage;

    long Limited(long damage, ZORBattleNote defence)
    {
        // Each limit that lowers the damage is recorded for display. For 500 damage, limits of 400
        // and then 300 are both recorded, but in the opposite order only 300 is.
        foreach (var limit in defence.Effects.Of(SkillType.PassiveDamageLimit))
        {
            if (damage <= limit.SkillValue1)
                continue;
            fight.Defences.AddEffectData(limit.Type, defence);
            damage = limit.SkillValue1;
        }
        return damage;
    }

    /// <summary>
    /// Truncated to whole percent: 300 damage against a plain 200.7 gives 50. A plain value below 1
    /// gives 0, which avoids a division by zero.
    /// </summary>
    static long DamageRate(long damage, float plain) =>
        (int)plain is not 0 and var whole ? (long)((damage - whole) / (double)whole * 100) : 0;

    static long RoundUp(float damage) => (long)MathF.Ceiling(damage);
}
