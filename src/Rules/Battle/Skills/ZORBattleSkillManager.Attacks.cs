/*
 * Deals the damage of attack effects. Strike is the way in: it gives series to MultiHit and the
 * rest to StrikeOnce, then triggers the reactions and returns the HP drained by the target.
 * StrikeOnce takes a raw number from Amount, corrects it for defences, applies it, and leaves
 * after-effects to FollowThrough. SkillValue supplies the factor of the damage formula both here
 * and in MultiHit.
 */
using static VEM.Rules.Battle.CommonConstants;
using static VEM.Rules.Battle.SkillType;

namespace VEM.Rules.Battle;

// Damage effects, 100 to 119.
sealed partial class ZORBattleSkillManager
{
    /// <summary>Lets sisters react to damage on an ally, and abilities to a skill.</summary>
    public void TriggerOnSkillDamage(ZORBattleNote attacker, IReadOnlyList<ZORBattleNote> targets)
    {
        if (!attacker.IsPlayer)
            fight.Sisters.AnswerDamage(attacker, targets);
        foreach (var target in targets)
            target.TriggerAbilities([TriggerType.AllySkillDamage], other: attacker);
    }

    long Strike(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        if (!Enum.IsDefined(effect.Type))
            return 0;
        // Disposed only when the method returns, so the reactions triggered below still run within
        // this scope.
        using var _ = target.Team.StartSkillDamage(cast.Attacker, cast.TargetCount);
        long drain = effect.Type
            is MultiAttack
                or MultiAttackRushRate
                or MultiAttackCostOverHeal
                or MultiAttackExGaugeRate
                or MultiAttackExGauge
            ? new MultiHit(fight, effect, cast).StrikeOne(target)
            : StrikeOnce(effect, target, cast);
        TriggerOnSkillDamage(cast.Attacker, [target]);
        return drain;
    }

    /// <summary>
    /// Makes one hit. The steps build on each other: the heal, the rush and the after-effects all
    /// use the damage after correction.
    /// </summary>
    long StrikeOnce(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        var (type, attacker) = (effect.Type, cast.Attacker);
        bool isSelfHit = type is Parasuicide or ParasuicideMaxHpRate;

        // The second value of a fixed damage determines whether defences (2, 4) and barriers (2, 3) apply.
        bool meetsDefences = type != AttackValue || effect.SkillValue2 is 2 or 4;
        // Other types always go through the correction, and meet a barrier unless the attacker
        // hits itself. A fixed damage with a second value of 2 meets both, and with 1 neither.
        bool meetsBarrier = type == AttackValue ? effect.SkillValue2 is 2 or 3 : !isSelfHit;

        var hit = Amount(effect, target, cast);
        target.Flinch();
        long drain = 0;
        if (meetsDefences)
        {
            // Fixed damage skips the formula in Amount, so it gets its damage rate here. The other
            // amounts go into the correction unchanged.
            long rated =
                type == AttackValue ? target.GetDamageRateValue(hit.Damage, AttackType.Ex, attacker.IsCharge, attacker) : hit.Damage;
            hit = hit with { Damage = fight.Attack.GetSkillCorrectionDamage(rated, attacker, target, out drain) };
        }
        // Against a barrier a draining attack neither heals nor raises the EX gauge, because the
        // general call further down leaves this type out.
        if (type == HpDrainAttack && !target.Team.IsBarrierSkill)
        {
            attacker.Team.SetHeal(PerTenThousand.Ceiling(effect.SkillValue2, hit.Damage), canOverHeal: attacker.UnitData.IsHealer);
            target.SetSkillDamageExGaugeUp();
        }
        // A stun attack counts its rush in FollowThrough instead, after its damage has been
        // applied. Hits on oneself count none.
        if (!isSelfHit && type != StunAttack)
            CountRush(hit, target, cast);

        // A hit on oneself passes its stun value in any lane, other attacks only in the main lane.
        // A stun attack passes 0 because FollowThrough forces its stun.
        bool stuns = isSelfHit || (type != StunAttack && target.LaneId == cast.DefenderIndex);
        target.SetSkillDamageValue(
            hit,
            attacker,
            meetsBarrier ? SkillDelivery.Collected : SkillDelivery.PastBarrier,
            stuns ? effect.SkillValue3 : 0
        );
        if (type != HpDrainAttack)
            target.SetSkillDamageExGaugeUp();
        FollowThrough(effect, hit, target, cast);
        return drain;
    }

    void FollowThrough(ZORBattleSkillData effect, Hit hit, ZORBattleNote target, SkillCast cast)
    {
        // Damage that was corrected down to 0 gives neither a rush nor a stun.
        if (effect.Type == StunAttack && hit.Damage > 0)
        {
            CountRush(hit, target, cast);
            target.SetForceStun(effect.SkillValue2, ignoreBarrier: false);
        }
        if (effect.Type == AttackOverHealRate && OverHealed(cast.Team) is > 0 and var over)
        {
            // The recoil is a percentage of the HP above the maximum. With 12500 of 10000 HP the
            // fraction is 0.25, and SkillValue4 = 20 gives 0.25 * 10000 * 20 * 0.01 = 500. The
            // fraction is read after the hit, and the attacker takes the damage itself.
            long recoil = (long)Math.Ceiling((double)over * cast.Team.MaxHP * effect.SkillValue4 * 0.01);
            cast.Attacker.SetSkillDamageValue(new Hit(recoil), cast.Attacker, SkillDelivery.Recoil);
        }
    }

    void CountRush(Hit hit, ZORBattleNote target, SkillCast cast)
    {
        if (hit.Damage > 0 && cast.CountsRush)
            fight.Attack.AddRushCount(cast.Attacker, target, RushKind.Skill, cast.IsCollapse);
    }

    /// <summary>
    /// Returns the damage before the correction. Shares of HP and fixed values return early, so
    /// they have no critical hits and don't depend on the attacker's strength.
    /// </summary>
    Hit Amount(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        switch (effect.Type)
        {
            case MaxHpRateAttack or ParasuicideMaxHpRate:
                return new Hit(PerTenThousand.Floor(effect.SkillValue1, target.Team.MaxHP));
            case CurrentHpRateAttack or Parasuicide:
                return new Hit(PerTenThousand.Floor(effect.SkillValue1, target.Team.HP));
            case AttackValue:
                return new Hit(effect.SkillValue1, Rate: 100, Compatibility: cast.Compatibility);
        }
        // The critical bonus applies only while the target bears the effect type that SkillValue2
        // names.
        bool isAimed = effect.Type == AttackSpecifiedSkillCriticalUp && target.Effects.Has((SkillType)effect.SkillValue2);
        var input = new DamageInput(AttackType.Ex, cast.RushCount, SkillValue(effect, target, cast), cast.TargetCount)
        {
            CriticalUp = isAimed ? effect.SkillValue4 : 0,
        };
        var hit = fight.Calculation.CaluculationNormalDamage(cast.Attacker, target, input);
        // The tutorial can dictate the damage of the four plain types; null keeps the calculated
        // one. A dictated number still goes through the correction in StrikeOnce.
        long damage = effect.Type switch
        {
            AttackCostOverHeal => hit.Damage + cast.Team.PayOverHeal(effect.SkillValue4) * effect.SkillValue2,
            Attack or HpDrainAttack or StunAttack or AttackSpecifiedSkillCriticalUp => fight.Tutorial.SkillDamage() ?? hit.Damage,
            _ => hit.Damage,
        };
        return hit with { Damage = damage, Compatibility = cast.Compatibility };
    }

    /// <summary>The factor for the attack in each hit of an effect that uses the damage formula.</summary>
    public static float SkillValue(ZORBattleSkillData effect, ZORBattleNote target, SkillCast cast)
    {
        var (v1, v2, v4) = (effect.SkillValue1, effect.SkillValue2, effect.SkillValue4);
        // The rush bonus uses the rush at the start of the cast and is capped by v4, so it doesn't
        // grow within a series. AttackNotePosition gives v1 on cell 1 and adds a step for each
        // further cell. AttackSkillCount gives v1 for the first use and v2 more for each later
        // one, up to v4: with 10000, 2000 and 15000, the uses give 10000, 12000, 14000 and then
        // 15000.
        return effect.Type switch
        {
            AttackOverHealRate => BattleRate(v1) + OverHealed(cast.Team) * v2 * 0.01f,
            AttackExGaugeRate => BattleRate(v1) * cast.Team.UseSkillGauge,
            MultiAttackExGauge => BattleRate(v1 + v4 * cast.Team.UseSkillGauge),
            AttackRushRate or MultiAttackRushRate => BattleRate(v1) + MathF.Min(BattleRate(v2) * cast.RushCount, BattleRate(v4)),
            AttackNotePosition => BattleRate(v1 + (target.NoteCount - 1) * ((v2 - v1) / ZORBattleNote.GridMax)),
            AttackSkillCount => BattleRate(Math.Min(v1 + Math.Max(cast.Attacker.SkillUses(effect.SkillValue5) - 1, 0) * v2, v4)),
            _ => BattleRate(v1),
        };
    }

    /// <summary>The HP above the maximum, as a fraction of the maximum.</summary>
    static float OverHealed(ZORBattleTeam team) => team.HP > team.MaxHP ? (float)team.HP / team.MaxHP - 1f : 0f;
}
