/*
 * Checks the data of skills, bosses, waves and field effects by reading it, not by playing it. The
 * main test wraps each effect of each skill in a Line and holds it against the traps, whose
 * conditions lean on the lists of targets and skill types declared before them. The other tests
 * compare rows that must agree with each other: phases with their boss, conditions with the
 * effects that fulfil them, waves with their mode. Several of them collect the faults in a query
 * and pass when it comes back empty, so one run names all the faults of that query.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;
using static VEM.Rules.Battle.SkillType;
using Target = VEM.Rules.Battle.Target;

namespace VEM.Server.Tests;

/// <summary>Finds rows of the battle's tables that look right, but would do nothing in a battle, or something else than they say.</summary>
public sealed class IneffectiveRowTests
{
    /// <summary>
    /// Used in both directions: an enemy's effect that isn't fired by another must have one of
    /// these targets, and a fired one must have none of them, or it would also go off by itself.
    /// </summary>
    static readonly Target[] abilityTargets = [Target.Self, Target.EnemySingle, Target.HitTarget, Target.AbilityEnemyAll];
    /// <summary>
    /// Targets that count as one unit, so that an effect on a whole side happens once. Target1 is
    /// not among them, so an effect of the onASide list that takes over an earlier target is
    /// reported too.
    /// </summary>
    static readonly Target[] oneUnit = [Target.Self, Target.Attacker, Target.EnemySingle, Target.Defender, Target.HitTarget];
    /// <summary>
    /// The triggers at which an enemy's ability has somebody to aim at. They matter only for the
    /// targets HitTarget and EnemySingle; an ability on Self may have another trigger.
    /// </summary>
    static readonly TriggerType[] withAnOpponent = [TriggerType.NormalAttack, TriggerType.AllyNormalDamage, TriggerType.AllySkillDamage];

    /// <summary>
    /// Conditions that ask about an opponent. They are checked for Equip skills only, which have
    /// nobody to ask.
    /// </summary>
    static readonly ApplyType[] needAnOpponent =
    [
        ApplyType.EnemyHpOver,
        ApplyType.EnemyHpUnder,
        ApplyType.EnemyStanGaugeOver,
        ApplyType.EnemyStanGaugeUnder,
        ApplyType.NormalTargetCTOver,
        ApplyType.NormalTargetCTUnder,
        ApplyType.MainTargetNearNote,
    ];

    /// <summary>Skills that act on a whole side. With several targets, they would act once for each target.</summary>
    static readonly SkillType[] onASide =
    [
        TeamHpRecovery,
        TeamHpRecoveryRace,
        TeamHpRecoveryAffiliat,
        TeamHpRecoveryTypeOrRace,
        TeamHpRecoveryMultiType,
        TeamHpRecoverySister,
        TeamHpBarter,
        StunGaugeRecovery,
        ExGaugeUp,
        ExUp,
        ExGaugeDrain,
        ExGaugeDrainType,
        ExGaugeDrainStunGauge,
        ExGaugeDrainAtk,
        ExGaugeDrainAffiliatCount,
        StunGaugeDown,
        WeakGaugeDown,
        AddSisterGauge,
        AtkUpExDrainRate,
        AtkUpExDrainValueRate,
        AtkUpCostOverHeal,
        MaxHpRateAttack,
        CurrentHpRateAttack,
        Parasuicide,
        ParasuicideMaxHpRate,
    ];

    /// <summary>
    /// Barriers and healing over time. A team can have only one barrier and one such healing: a new one replaces the old one.
    /// </summary>
    static readonly SkillType[] onePerTeam =
    [
        SkillType.Barrier,
        HPBarrier,
        HPBarrierValue,
        HpContinuationRecovery,
        HpContinuationRecoveryTypeRace,
        HpContinuationRecoveryTypeType,
        HpContinuationRecoveryRise,
    ];

    /// <summary>Skills whose strength depends on the current attack.</summary>
    static readonly SkillType[] needAnAttack =
    [
        CriticalDamageUpUnisonRate,
        CriticalDamageUpAllyRate,
        CrtUpUnison,
        SpdUpTypeCount,
        DmgUpAllyRateBit,
        CriticalDamageUpAllyRateBit,
        AtkUpRaceBit,
        DmgUpRushRate,
        AtkUpUseCount,
        CriticalDamageUpUseCount,
        DmgUpUseCount,
        StunGaugeUp,
    ];

    /// <summary>
    /// Skills that enemies must not have if they are beaten one by one. Most of them need HP that the whole side shares. Stealth is here
    /// because EX skills and unisons would miss even the last enemy.
    /// </summary>
    static readonly SkillType[] idleOneByOne =
    [
        Stealth,
        HpDrainAttack,
        DamageDrain,
        DamageReflection,
        PassiveDamageReflection,
        SkillType.Barrier,
        HPBarrier,
        HPBarrierValue,
        CounterBarrier,
        TeamHpRecovery,
        TeamHpRecoveryRace,
        TeamHpRecoveryAffiliat,
        TeamHpRecoveryTypeOrRace,
        TeamHpRecoveryMultiType,
        HpContinuationRecovery,
        HpContinuationRecoveryTypeRace,
        HpContinuationRecoveryTypeType,
        HpContinuationRecoveryRise,
    ];

    /// <summary>
    /// The properties of a hit that can decide whether it empties a weak gauge. For each property: its two kinds of rules, and the mask of
    /// all its values. If a gauge's rules contain all values, any damage counts.
    /// </summary>
    static readonly (WeakGaugeDecrease Rate, WeakGaugeDecrease Amount, int Everybody)[] anyDamage =
    [
        (WeakGaugeDecrease.DamageType, WeakGaugeDecrease.DamageTypeValue, 0b11111),
        (WeakGaugeDecrease.DamageRace, WeakGaugeDecrease.DamageRaceValue, 0b111),
        (WeakGaugeDecrease.DamageAttackType, WeakGaugeDecrease.DamageAttackTypeValue, 0b111),
    ];

    /// <summary>
    /// Each key ends a sentence that starts with the skill's type, and its condition is true for a
    /// faulty effect. The order is free: an effect that falls into two traps is listed twice. A
    /// trap about the whole skill, such as the one for a free EX skill, speaks once for each
    /// effect. The stun trap multiplies as long, because 22000 over 99999 CT makes 2,199,978,000,
    /// more than an int holds. There, 2000 over 6 CT makes 12000 and is caught, since 10000 stands
    /// for 100%.
    /// </summary>
    static readonly Dictionary<string, Func<Line, bool>> traps = new()
    {
        ["acts on a side once for each of its targets"] = line => onASide.Contains(line.Type) && !oneUnit.Contains(line.Target),
        ["finds what it fires only on its owner"] = line =>
            (line.Type is HitBuff or HitBuffB or CounterBarrier) && line.Target != Target.Self,
        ["fires nothing"] = line => line.Type.HasFollowUp && line.Index == line.Skill.skill_effect.Length - 1,
        ["finds what it fires only in an EX skill"] = line =>
            (line.Type is CounterBarrier or Sequel) && line.Use is not (SkillDataType.Ex or SkillDataType.SpecificEx),
        ["counters only as a sister's first effect"] = line =>
            line.Type == SisterCounterBarrier && (line.Use, line.Index) != (SkillDataType.SisterActive, 0),
        ["explodes only from an awakened skill or an enemy's ability"] = line =>
            line.Type == SetBombNote && line.Use is not (SkillDataType.SpecificEx or SkillDataType.Enemy),
        ["is fired without a look at its condition, chance or resistance"] = line =>
            (line.IsFired || line.Use is SkillDataType.SisterSupport or SkillDataType.WeakGauge) && line.Condition != ApplyType.None,
        ["names another skill than its own"] = line =>
            line.Type == StunGaugeUp && line.Effect.effect_value_1 != line.Skill.m_skill_id % 100,
        ["has no earlier target to take"] = line =>
            line.Target == Target.Target1 && (line.Index == 0 || line.IsFired || line.Use == SkillDataType.SisterActive),
        ["reads as aimed like the effect before it, but is aimed like the first"] = line =>
            line is { Target: Target.Target1, Index: > 0 }
            && (line with { Index = line.Index - 1 }).Target is var before
            && before != Target.Target1
            && before != (line with { Index = 0 }).Target,
        ["has a target that only abilities know"] = line =>
            line.Use != SkillDataType.Enemy && line.Target is Target.HitTarget or Target.AbilityEnemyAll,
        ["has a target that abilities do not know"] = line =>
            line is { Use: SkillDataType.Enemy, IsFired: false } && !abilityTargets.Contains(line.Target),
        ["would fire by itself too"] = line => line is { Use: SkillDataType.Enemy, IsFired: true } && abilityTargets.Contains(line.Target),
        ["has no opponent at its trigger"] = line =>
            line is { Use: SkillDataType.Enemy, Target: Target.HitTarget or Target.EnemySingle }
            && !withAnOpponent.Contains((TriggerType)line.Skill.trigger.type),
        ["has a condition or a chance of its own, which abilities ignore"] = line =>
            line is { Use: SkillDataType.Enemy, IsFired: false }
            && (line.Condition > ApplyType.Any || line.Effect.apply_rate != line.Skill.trigger.rate),
        ["lands on its owner whatever it says"] = line => line.Use == SkillDataType.Equip && line.Target != Target.Self,
        ["has no opponent to ask"] = line => line.Use == SkillDataType.Equip && needAnOpponent.Contains(line.Condition),
        ["has no attack to count from"] = line =>
            (line.Use is SkillDataType.Equip or SkillDataType.Enemy) && needAnAttack.Contains(line.Type),
        ["has a condition that only passives know"] = line =>
            line.Use != SkillDataType.Equip && line.Condition is >= ApplyType.EquipNormalAttackCritical and <= ApplyType.EquipDamge,
        ["rolls its chance twice, as a passive with a condition does"] = line =>
            line is { Use: SkillDataType.Equip, Condition: > ApplyType.Any, Effect.apply_rate: < Chance.Certain },
        ["is given anew on every CT of a stun, and piles up beyond 100%"] = line =>
            line.Use == SkillDataType.Enemy
            && ((TriggerType)line.Skill.trigger.type is TriggerType.AllyStunMember or TriggerType.AllyStunLane)
            && (long)line.Effect.effect_value_1 * line.Effect.effect_time > Chance.Certain,
        ["is paid out only by an EX skill"] = line =>
            line.Type == DebuffReleaseExGaugeUp && line.Use is not (SkillDataType.Ex or SkillDataType.SpecificEx),
        ["stays until the next action or hit, whatever its CT say"] = line =>
            line.Type == Charge && (SkillTimeType)line.Effect.effect_time_type == SkillTimeType.CT,
        ["is free"] = line => line.Use == SkillDataType.Ex && line.Skill.cost_ex_gauge == 0,
        ["comes by itself, and takes the place of the barrier or healing that a companion has given"] = line =>
            line.Use == SkillDataType.SisterActive && onePerTeam.Contains(line.Type),
    };

    /// <summary>
    /// One effect, seen together with the skill around it. Everything but the skill and the index
    /// is worked out on each read, so a copy made with another Index describes that other effect
    /// completely. The traps use this to compare the target of an effect with those of its
    /// neighbours.
    /// </summary>
    sealed record Line(BattleStartSkillDatumEntity Skill, int Index)
    {
        /// <summary>
        /// Index must lie within the skill's effects, or this throws. A trap that steps back to
        /// Index - 1 therefore asks for an Index above 0 first.
        /// </summary>
        public BattleStartSkillEffectEntity Effect => Skill.skill_effect[Index];
        public SkillDataType Use => (SkillDataType)Skill.skill_data_type;
        public SkillType Type => (SkillType)Effect.effect_type;
        public Target Target => (Target)Effect.effect_target_type;
        public ApplyType Condition => (ApplyType)Effect.apply_type;
        /// <summary>
        /// Looks only at the effects before this one, so the effect that fires others is not fired
        /// by itself. If the effect at index 1 has a follow-up, those at 2 and 3 count as fired,
        /// and those at 0 and 1 don't.
        /// </summary>
        public bool IsFired => Skill.skill_effect.Take(Index).Any(earlier => ((SkillType)earlier.effect_type).HasFollowUp);
    }

    [Fact]
    public void No_effect_falls_into_one()
    {
        // Pairs each effect with each trap. A skill without effects gives no Line, so no trap
        // looks at it.
        IEnumerable<string> faults =
            from skill in BattleWorld.Skills
            from line in skill.skill_effect.Select((_, index) => new Line(skill, index))
            from trap in traps
            where trap.Value(line)
            select $"{skill.m_skill_id} {skill.skill_name}: {line.Type} {trap.Key}.";

        // Shows the whole list at once, one fault on each line, so that several rows can be
        // corrected after a single run.
        Assert.True(!faults.Any(), string.Join('\n', faults));
    }

    /// <summary>
    /// Goes through the bosses that have weak gauges and checks that each phase can start, can be
    /// emptied and has its skill. Enemies without phases are passed over.
    /// </summary>
    [Fact]
    public void Every_phase_of_a_boss_can_come_and_be_broken()
    {
        foreach (BattleStartResultEntity setup in BattleWorld.Setups)
        {
            foreach (BattleStartUnitListEntity boss in setup.enemy_unit_list.Where(unit => unit.weak_gauge_data_list.Length > 0))
            {
                // The HP marks at which the phases begin, in the order of the phases. Phases with
                // another kind of trigger are left out. Single also demands that each phase has
                // exactly one trigger; with none or two, the test stops with an exception.
                long[] markers =
                [
                    .. boss
                        .weak_gauge_data_list.Select(phase => phase.trigger.Single())
                        .Where(trigger => trigger.warning_trigger_type == (int)PreTrigger.HP)
                        .Select(trigger => trigger.warning_trigger_value_1),
                ];
                // In these modes a boss loses no HP, so a phase that waits for an HP mark would
                // never begin.
                bool losesNoHp =
                    (BattleMode)setup.battle_mode
                    is BattleMode.DefeatAttack
                        or BattleMode.DamageChallengeAtMode
                        or BattleMode.DamageChallenge;
                // Phases with other triggers are still allowed in such a mode, since they don't
                // appear among the markers.
                Assert.False(losesNoHp && markers.Length > 0, $"{setup.stage_name}: {boss.unit_name} never reaches its markers.");
                // The markers must fall strictly from phase to phase. Sorting and dropping doubles
                // must change nothing: 70, 40 passes, while 40, 70 fails by its order and 70, 70
                // by its length.
                Assert.Equal(markers.OrderDescending().Distinct(), markers);
                // A phase without a rule for its decrease could not be emptied by any hit.
                Assert.All(boss.weak_gauge_data_list, phase => Assert.NotEmpty(phase.decrease));
                // If a phase accepts all values of one property, players will expect that any blow
                // helps. Unison damage has a rule of its own, so such a phase must name it as
                // well. A phase that asks for particular hits may leave it out.
                Assert.All(boss.weak_gauge_data_list, phase =>
                    Assert.True(
                        !CountsAllDamage(phase) || phase.decrease.Any(rule => rule.decrease_type == (int)WeakGaugeDecrease.UnisonDamage),
                        $"{boss.unit_name} has a phase that yields to every blow but a unison."
                    )
                );
                // The phase refers to its special skill by id, and that skill must be among the
                // boss's own skills.
                Assert.All(boss.weak_gauge_data_list, phase =>
                    Assert.Contains(boss.skill_data, skill => skill.special_skill_id == phase.special_skill_id)
                );
            }
        }
    }

    /// <summary>
    /// Joins the masks of the rules for one property and compares the result with the full mask.
    /// Rate and amount rules count together: 0b011 in one and 0b100 in the other make 0b111, so all
    /// damage counts. Masks of different properties are never mixed, because half of the types and
    /// half of the races don't cover everybody. Without a matching rule the mask stays 0, which
    /// equals none of the full masks.
    /// </summary>
    static bool CountsAllDamage(BattleStartWeakGaugeData phase) =>
        anyDamage.Any(any =>
            phase
                .decrease.Where(rule =>
                    (WeakGaugeDecrease)rule.decrease_type == any.Rate || (WeakGaugeDecrease)rule.decrease_type == any.Amount
                )
                .Aggregate(0, (mask, rule) => mask | rule.decrease_value_2) == any.Everybody
        );

    /// <summary>
    /// Setups with the same stage name are taken as one, and so are enemies with the same id within
    /// a setup. Only the first of each is checked, so the copies must not differ in their skills.
    /// </summary>
    [Fact]
    public void Whoever_is_beaten_one_by_one_has_skills_that_work_there() =>
        Assert.Empty(
            from setup in BattleWorld.Setups.DistinctBy(setup => setup.stage_name)
            where (BattleMode)setup.battle_mode == BattleMode.DefeatAttack
            from enemy in setup.enemy_unit_list.DistinctBy(enemy => enemy.unit_id)
            from skill in enemy.skill_data
            from effect in skill.skill_effect
            where idleOneByOne.Contains((SkillType)effect.effect_type)
            select $"{setup.stage_name}: {enemy.unit_name} has {(SkillType)effect.effect_type}."
        );

    /// <summary>
    /// The effects of a broken weak gauge count for the players, who cause them, although they are listed among the boss's skills.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Somebody_brings_the_states_that_her_own_side_asks_for(bool isPlayer)
    {
        // Loaded for both cases, because the players' case also needs the weak gauge effects from
        // the enemies' list.
        BattleStartSkillDatumEntity[] enemies = SkillsOf(setup => setup.enemy_unit_list);
        // The players' side includes the sisters, so a state that only a sister brings is enough
        // for a character who asks for it.
        BattleStartSkillDatumEntity[] own = isPlayer ? SkillsOf(setup => setup.player_unit_list.Concat(setup.player_sister_list)) : enemies;
        // The types of all effects that this side can count on. For the enemies, adding the weak
        // gauge skills changes nothing, since their own list already contains them.
        HashSet<int> brought =
        [
            .. own.Concat(enemies.Where(skill => (SkillDataType)skill.skill_data_type == SkillDataType.WeakGauge))
                .SelectMany(skill => skill.skill_effect)
                .Select(effect => effect.effect_type),
        ];

        // Asks only whether the state occurs somewhere on the side, over all setups together. It
        // doesn't prove that the one who brings it and the one who asks for it meet in the same
        // battle.
        Assert.Empty(
            from skill in own
            from effect in skill.skill_effect
            from state in StatesOf(effect)
            where !brought.Contains(state)
            select $"{skill.skill_name} asks for {(SkillType)state}."
        );

        // The same skill appears in many setups, so one copy for each id is kept. This relies on
        // equal ids meaning equal effects.
        static BattleStartSkillDatumEntity[] SkillsOf(Func<BattleStartResultEntity, IEnumerable<BattleStartUnitListEntity>> side) =>
            [.. BattleWorld.Setups.SelectMany(side).SelectMany(unit => unit.skill_data).DistinctBy(skill => skill.m_skill_id)];

        // Gives the effect types that a condition names. TargetSpecifiedSkill has room for two,
        // and 0 marks an empty place, so values of 501 and 0 give only 501. The other two
        // conditions use the first value alone, and a 0 there is looked up like any state.
        // Conditions of other kinds ask for nothing.
        static IEnumerable<int> StatesOf(BattleStartSkillEffectEntity effect) =>
            (ApplyType)effect.apply_type switch
            {
                ApplyType.TargetSpecifiedSkill => new[] { effect.apply_value_1, effect.apply_value_2 }.Where(state => state != 0),
                ApplyType.SelfTargetSkill or ApplyType.TargetGrantSkill => [effect.apply_value_1],
                _ => [],
            };
    }

    /// <summary>
    /// When a character is about to act, the battle first looks for a sister who waits for a unison. If it finds one, it doesn't check
    /// whether she also waits for a charge, so that trigger would never work.
    /// </summary>
    [Fact]
    public void No_sister_waits_for_both_a_unison_and_a_charge() =>
        Assert.DoesNotContain(SisterTable.All, who =>
            SisterSkills
                .Of(who.Id)
                .When.Count(trigger => trigger.Word is SisterSkillTrigger.AllyUnisonArriveAct or SisterSkillTrigger.AnyAllyChargedAct) > 1
        );

    /// <summary>
    /// Compares what a wave says in the table with the enemies that the encounter builds at level
    /// 1.
    /// </summary>
    [Fact]
    public void Waves_fit_their_modes() =>
        Assert.All(
            BattleWorld.Encounters.SelectMany(
                encounter => encounter.Waves,
                (encounter, wave) => (encounter.Key, encounter.Mode, Wave: wave, Met: encounter.At(1).Enemies())
            ),
            each =>
            {
                // Waves without reserves pass in each mode.
                Assert.True(
                    each.Wave.Reserves is null || each.Mode == BattleMode.DefeatAttack,
                    "Reserves enter only where enemies are beaten one by one."
                );
                // These modes are built around one boss, so the wave must list one enemy and no
                // companions.
                if (each.Mode is BattleMode.OnlyBoss or BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge)
                {
                    // Fails for an empty wave as well as for one with two enemies, and gives the
                    // name for the next check.
                    string name = Assert.Single(each.Wave.Enemies);
                    // Finds the built enemy by its name, which must therefore occur exactly once
                    // in the encounter.
                    Assert.Equal(1, each.Met.Single(enemy => enemy.unit_name == name).is_boss);
                }
            }
        );

    /// <summary>
    /// Works in both directions: a unison field must have a unison's condition, and another field
    /// must not. The comparison relies on the order of FieldConditionType, where UnisonAttribute
    /// and whatever follows it count as conditions of a unison. A general condition added behind it
    /// would break this test.
    /// </summary>
    [Fact]
    public void Only_the_unison_field_has_a_unisons_condition() =>
        Assert.All(
            BattleWorld.Setups.SelectMany(setup => setup.stage_field_effect_list).SelectMany(wave => wave.field_effect_list),
            field =>
                Assert.Equal(
                    field.effect_type == (int)FieldEffectType.UnisonEffect,
                    field.condition_type >= (int)FieldConditionType.UnisonAttribute
                )
        );
}
