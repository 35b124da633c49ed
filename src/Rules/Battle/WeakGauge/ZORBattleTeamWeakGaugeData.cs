using static VEM.Rules.Battle.WeakGaugeDecrease;
using Check = VEM.Rules.Battle.WeakGaugeDecreaseCheckType;

namespace VEM.Rules.Battle;

/// <summary>One phase of a weak gauge: what starts it, what lowers the gauge, and how long the player has.</summary>
public sealed class ZORBattleTeamWeakGaugeData(BattleStartWeakGaugeData data)
{
    public string Detail => data.detail;

    /// <summary>The value of the full gauge.</summary>
    public long Count => data.gauge_count;

    /// <summary>The count ticks from the warning to the SP skill; null if that never comes.</summary>
    public int? Countdown =>
        data.great_technique_trigger is [{ great_technique_trigger_type: (int)ActiveTrigger.CT } technique, ..]
            ? technique.great_technique_trigger_value_1
            : null;

    /// <summary>The HP at which the phase starts; null if its trigger is another.</summary>
    public long? HpMarker => Trigger == PreTrigger.HP ? data.trigger[0].warning_trigger_value_1 : null;

    internal int WeakSkillId => data.weak_skill_id;
    internal int SpecialSkillId => data.special_skill_id;
    internal int RecoveryTime => data.gauge_recovery_time;
    internal bool HasWarned { get; set; }
    internal PreTrigger? Trigger => !HasWarned && data.trigger is [var first, ..] ? (PreTrigger)first.warning_trigger_type : null;

    internal bool IsDue(long hp, int turnCount, int enemyActions, int playerActions) =>
        Trigger switch
        {
            PreTrigger.HP => hp <= HpMarker,
            PreTrigger.CT => turnCount >= data.trigger[0].warning_trigger_value_1,
            PreTrigger.EnemyActionCount => enemyActions >= data.trigger[0].warning_trigger_value_1,
            PreTrigger.PlayerActionCount => playerActions >= data.trigger[0].warning_trigger_value_1,
            _ => false,
        };

    /// <summary>
    /// The rule for a blow. If several match, it is the one that lowers the gauge most; for a unison, it is the last one.
    /// </summary>
    internal BattleStartWeakGaugeDecrease? RuleFor(ZORBattleNote attacker, Check check, long damage) =>
        check == Check.Unison
            ? LastRule(UnisonDamage)
            : data.decrease.Where(rule => Admits(rule, attacker, check)).MaxBy(rule => Amount(rule, check, damage));

    internal BattleStartWeakGaugeDecrease? LastRule(WeakGaugeDecrease type) =>
        Array.FindLast(data.decrease, rule => rule.decrease_type == (int)type);

    internal long Wear(BattleStartWeakGaugeDecrease rule, Check check, long damage, int targetCount)
    {
        long amount = Amount(rule, check, damage);
        foreach (var coefficient in targetCount > 0 ? data.decrease_coefficient : [])
            amount = (long)
                Math.Ceiling(Math.Pow(targetCount, CommonConstants.BattleRate(coefficient.decrease_coefficient_value_1)) * amount);
        return Math.Min(amount, data.decrease_limit);
    }

    static long Amount(BattleStartWeakGaugeDecrease rule, Check check, long damage) =>
        check == Check.AttackActionCount
            ? rule.decrease_value_1
            : IntegerMath.Quotient(damage + rule.decrease_value_1 - 1, rule.decrease_value_1);

    static bool Admits(BattleStartWeakGaugeDecrease rule, ZORBattleNote attacker, Check check)
    {
        int mask = rule.decrease_value_2;
        var kind = (WeakGaugeDecrease)rule.decrease_type;
        if (Counts(DamageType, NormalDamageType, SkillDamageType, DamageTypeValue))
            return attacker.IsDeity || attacker.IsAny(Trait.Attribute, mask) || attacker.IsAny(Trait.MainAttribute, mask);
        if (Counts(DamageRace, NormalDamageRace, SkillDamageRace, DamageRaceValue))
            return attacker.IsAny(Trait.Race, mask);
        return Counts(WeakGaugeDecrease.DamageAttackType, NormalDamageAttackType, SkillDamageAttackType, DamageAttackTypeValue)
            && attacker.IsAny(Trait.AttackType, mask);

        bool Counts(WeakGaugeDecrease anyDamage, WeakGaugeDecrease normal, WeakGaugeDecrease skill, WeakGaugeDecrease action) =>
            check switch
            {
                Check.NormalDamage => kind == anyDamage || kind == normal,
                Check.Skill => kind == anyDamage || kind == skill,
                Check.AttackActionCount => kind == action,
                _ => false,
            };
    }
}
