/*
 * Carries out the joint attack that follows the single attacks of a group. SetDamageUnison settles
 * the taunter, the rush count and the gauge gains before the animation, and LandUnison applies
 * everything at its damage signal. StrikeEach works out a hit for each visible enemy and adds them
 * up, and the team then takes the sum as one damage. Stun, healing, drain, gauges and sister
 * reactions follow once for the whole attack.
 */
namespace VEM.Rules.Battle;

// The joint attack of a group on the whole enemy team.
sealed partial class ZORBattleAttack
{
    bool IsFullUnison => members.Count == ZORBattleTeam.LaneCount;

    void SetDamageUnison()
    {
        int rushCount = Leader.Team.RushCount;
        var taunter = Target.Team.GetSupprProvocationNote();
        // From here on Target is the taunter, if there is one, so the stun, the gauge gain and the
        // spent taunt charge all go to it.
        targetNote = taunter ?? Target;
        ClearStunFlags();
        if (Leader.IsPlayer)
            fight.Result.CountUnison(members);
        else
            fight.Sisters.TriggerInRush([SisterSkillTrigger.EnemyAttackBefor], Target, Leader);

        var gains = fight.Calculation.CalculateUnisonGauge(members, Target);
        // Nothing follows a unison attack, so there is no next step, and the end signal goes
        // straight to the caller's callback without the closing voice lines of EndAction.
        var signals = new EffectSignals(fight, () => LandUnison(taunter, rushCount, gains), onNext: null, onEnd);
        (Leader.IsPlayer ? Leader : members.Find(note => note.IsSpecialBoss))?.Say(BattleVoice.Unison);
        if (Leader.IsPlayer)
            fight.Stage.UnisonCutin(members, fight.Once(Play));
        else
            Play();

        void Play() => fight.Stage.UnisonEffect(Leader, members.Count, signals);
    }

    void LandUnison(ZORBattleNote? taunter, int rushCount, (int Attackers, int Target) gains)
    {
        var team = Target.Team;
        var total = StrikeEach(team.Units, taunter, rushCount, out long drain);
        // A full group adds as much stun as the whole gauge holds. A smaller one adds one less
        // than its size, so three members add 2.
        Target.CheckStun(Leader, IsFullUnison ? team.MaxStunGauge : members.Count - 1);
        AnswerStun(Target);
        // Each enchantment counts with its own bearer's MaxHP, and the leader then receives the
        // sum as a single heal.
        long heal = members.Sum(note =>
            note.Effects.Of(SkillType.EnchantUnisonAttackHpRecovery).Sum(enchant => PerTenThousand.Ceiling(enchant.SkillValue1, note.MaxHP))
        );
        if (heal > 0)
            Leader.SetHeal(heal, canOverHeal: true);
        team.Units.ForEach(note => note.TriggerStunGaugeWatchers());

        team.SetDamage(total, HpChange.Drop);
        team.HealDrained(drain);
        Leader.SendAddTeamExGauge(gains.Attackers);
        Target.SendAddTeamExGauge(gains.Target);
        fight.Listener?.CompatibilityShown(team, ZORBattleUtility.GetAbilityCompatibility(Leader, Target));
        team.WeakGauge.CheckAttack(Leader, WeakGaugeDecreaseCheckType.Unison, total.Damage, team.Units.Count);
        if (Leader.IsPlayer)
        {
            fight.Sisters.TriggerInRush([SisterSkillTrigger.AllyUnisonAttackAfter], Leader, Target);
            fight.Sisters.CheckActiveSkillGauge(SisterGaugeUpTrigger.UnisonAttack);
        }
        else
            fight.Sisters.AnswerDamage(Leader, [Target]);
        fight.CheckFinish(IsFullUnison ? DamageAttackType.FullUnison : DamageAttackType.UnisonRumble, team);
        // One charge pays for the whole attack, however many hits the taunter has taken.
        Target.Effects.SpendCharge(SkillType.SupprProvocation);
        members.ForEach(note => note.SpecificSkillData.CheckAddCondition(AddCondition.UnisonAttack));
        fight.Defences.ShowEffect();
    }

    /// <summary>Returns the total damage with the average rate. The whole attack counts as one rush.</summary>
    Hit StrikeEach(List<ZORBattleNote> targets, ZORBattleNote? taunter, int rushCount, out long drained)
    {
        var field = fight.Field.GetUnisonFieldEffect(members);
        long damage = 0;
        long rates = 0;
        drained = 0;
        HashSet<int> voices = [];
        foreach (var aimedAt in targets.Where(note => !note.IsStealth))
        {
            // A taunter takes the hit meant for each visible ally, so with three visible targets
            // it is struck three times.
            var struck = taunter ?? aimedAt;
            var hit = fight.Calculation.CaluculationUnisonDamage(members, struck, targets.Count, rushCount);
            long corrected = GetSkillCorrectionDamage(
                hit.Damage + PerTenThousand.Ceiling(field.Damage, hit.Damage),
                Leader,
                struck,
                out long drain
            );
            // The tutorial value replaces the result after the defences, but they have already
            // run, with their recoil and drain.
            hit = hit with { Damage = fight.Tutorial.UnisonDamage() ?? corrected };
            if (hit.Damage > 0)
            {
                // The sum is still 0 until a hit does damage, so just the first such hit adds to
                // the rush. If an aura blocks the first target, the second one counts.
                if (damage == 0)
                    AddRushCount(Leader, Target, RushKind.Unison, isCollapse: targets.Exists(note => note.Effects.Has(SkillType.Collapse)));
                // The distance is worked out for the note aimed at, but the struck note is the one
                // that is pushed.
                int cells = ZORBattleCalculationManager.CalculateUnisonKnockBack(Leader, aimedAt, members.Count, targets.Count);
                struck.AddKnockBackValue(cells + PerTenThousand.Truncated(field.KnockBack, cells), Leader);
            }
            damage += hit.Damage;
            rates += hit.Rate;
            drained += drain;
            struck.SetUnisonDamageValue(hit);
            // A taunter is struck repeatedly, so its check waits until after the loop and runs
            // once.
            if (taunter == null)
                struck.CheckHitDamageSkill();
            // Notes that share a voice cry out only once between them.
            if (voices.Add(struck.UnitData.VoiceId))
                struck.Say(BattleVoice.HurtByUnison);
        }
        taunter?.CheckHitDamageSkill();
        return new Hit(damage, rates / targets.Count);
    }
}
