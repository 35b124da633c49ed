/*
 * Carries one member's normal attack from calculation to consequences. SetDamageNormal fixes the
 * hit and the gauge gains, OnCutinInterrupt offers a skill and plays the effect, and Land applies
 * the result at the damage signal. Land corrects the damage for the target's defences first, since
 * the rush, the statistics and the reactions all depend on the corrected amount. The next signal
 * tries an EX skill and otherwise goes on to the next attack.
 */
namespace VEM.Rules.Battle;

// One member's normal or charged attack.
sealed partial class ZORBattleAttack
{
    void SetDamageNormal(ZORBattleNote attacker)
    {
        var target = Target;
        // The rush and charge states are read once, before sisters can react, so that the
        // calculation, the gauge gains and the conditions raised at landing all treat the blow
        // alike.
        int rushCount = attacker.Team.RushCount;
        bool isCharged = attacker.IsCharge;
        // Stun reactions test IsStunNow, so a flag left from an earlier blow would set them off
        // again.
        ClearStunFlags();
        if (!attacker.IsPlayer)
            fight.Sisters.TriggerInRush([SisterSkillTrigger.EnemyAttackBefor], target, attacker);
        bool canSkill = attacker.CanAnySkill();
        var hit = fight.Calculation.CaluculationNormalDamage(attacker, target, new DamageInput(AttackType.Normal, rushCount));
        if (hit.IsCritical && attacker.IsPlayer)
            attacker.SpecificSkillData.CheckAddCondition(AddCondition.AllyCriticalNormalAttack);

        var attack = new NormalBlow(attacker, target, hit.IsCritical, canSkill);
        // A damage value from the tutorial replaces the calculated one, but the target's defences
        // still apply to it at landing.
        var blow = new PreparedBlow(
            hit with
            {
                Damage = fight.Tutorial.NormalDamage(isCharged) ?? hit.Damage,
            },
            isCharged,
            fight.Calculation.CaluculationSkillGauge(isCharged ? SkillGaugeUpType.ChargeAttack : SkillGaugeUpType.NormalAttack, attacker),
            fight.Calculation.CaluculationSkillGauge(SkillGaugeUpType.NormalDamage, target)
        );
        if (attacker.IsPlayer || attacker.IsSpecialBoss)
            attacker.Say(
                !canSkill ? BattleVoice.Attack
                : hit.IsCritical ? BattleVoice.CriticalWithSkill
                : BattleVoice.AttackWithSkill
            );
        // Only a player's unit has a cut-in to wait for. For others the effect starts at once.
        if (attacker.IsPlayer)
            fight.Stage.NormalCutin(attack, fight.Once(() => OnCutinInterrupt(attack, blow)));
        else
            OnCutinInterrupt(attack, blow);
    }

    void OnCutinInterrupt(NormalBlow attack, PreparedBlow blow)
    {
        var attacker = attack.Attacker;
        // The offer opens before the effect starts and is closed at the next signal, so the player
        // can choose while the blow is being shown.
        var offer = attack.CanSkill && attacker.IsPlayer ? new SkillOffer(attacker) : null;
        if (offer != null)
            fight.Stage.SelectSkill(offer);
        attacker.Say(BattleVoice.Strike);
        // If UseExSkill starts a skill, NextAttack isn't called here. The signals of that skill
        // call it later, which keeps the members in turn.
        fight.Stage.NormalAttackEffect(
            attack,
            SignalsOf(() => Land(attacker, attack.Target, blow), () => UseExSkill(attacker, offer) || NextAttack())
        );
    }

    void Land(ZORBattleNote attacker, ZORBattleNote target, PreparedBlow blow)
    {
        var hit = blow.Hit with { Damage = GetSkillCorrectionDamage(blow.Hit.Damage, attacker, target, out long drain) };
        // A blow that an aura has reduced to 0 adds no rush and no knock-back, but the gauges and
        // reactions below still run.
        if (hit.Damage >= 1)
        {
            AddRushCount(attacker, target, RushKind.Normal, isCollapse: target.Effects.Has(SkillType.Collapse));
            target.AddKnockBackValue(ZORBattleCalculationManager.CaluculationKnockBack(attacker, target), attacker);
        }
        fight.Result.CountDamage(attacker, hit.Damage);
        if (attacker.IsPlayer)
            fight.Statistics.act_count++;
        target.SetDamageValue(hit, attacker);
        // The drain is healed after the damage, so it can't soften the blow that caused it.
        target.Team.HealDrained(drain);
        attacker.SendAddTeamExGauge(blow.AttackerGain);
        target.SendAddTeamExGauge(blow.TargetGain);
        target.Say(BattleVoice.Hurt);
        fight.CheckFinish(DamageAttackType.Normal, target.Team);
        TriggerAnswers(attacker, target, hit, blow.IsCharged);
        // The taunt pays for each normal blow that lands, even a blocked one. Later attacks
        // therefore look for a taunter again.
        target.Effects.SpendCharge(SkillType.SupprProvocation);
        // Comes last, so that it includes the defences queued during this blow.
        fight.Defences.ShowEffect();
    }

    /// <summary>Calls everything that reacts to a normal attack. The order matters.</summary>
    void TriggerAnswers(ZORBattleNote attacker, ZORBattleNote target, Hit hit, bool isCharged)
    {
        AnswerStun(target);
        if (hit.IsCritical)
            attacker.NorlamAttackPassiveSkill();
        // The weak gauge gets the damage after the defences, not the calculated one.
        target.Team.WeakGauge.CheckAttack(attacker, WeakGaugeDecreaseCheckType.NormalDamage, hit.Damage, targetCount: 0);
        attacker.TriggerAbilities([TriggerType.NormalAttack], other: target);
        target.TriggerAbilities([TriggerType.AllyNormalDamage], other: attacker);

        // A charged attack raises the charge conditions instead of the normal ones, never both.
        attacker.SpecificSkillData.CheckAddCondition(isCharged ? AddCondition.ChargeAttack : AddCondition.NormalAttack);
        foreach (var ally in attacker.Team.Units)
            ally.SpecificSkillData.CheckAddCondition(isCharged ? AddCondition.AllyChargeAttack : AddCondition.AllyNormalAttack);
        target.SpecificSkillData.CheckAddCondition(AddCondition.Damage);

        if (attacker.IsPlayer)
            fight.Sisters.CheckActiveSkillGauge(SisterGaugeUpTrigger.NormalAttack);
        else
            fight.Sisters.AnswerDamage(attacker, [target]);
    }

    /// <summary>What is calculated before the cut-in and used when the blow lands. The gains are points of the EX gauge.</summary>
    readonly record struct PreparedBlow(Hit Hit, bool IsCharged, int AttackerGain, int TargetGain);
}
