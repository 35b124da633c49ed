/*
 * Plays short battles to check when abilities, passives, awakenings and helping sisters act and
 * when their effects end. A test builds a Bout from fighters, drives it with Turn (units act), Use
 * (a skill's effects are applied directly) and Tick (time passes), and then reads the notes'
 * effects or the totals Dealt and Taken. These calls change one shared battle, so their order is
 * part of each case. Rates are in ten-thousandths: an AtkUp of 1000 lifts an attack of 1,000 to
 * 1,100.
 */
namespace VEM.Rules.Tests;

public sealed class AbilityTests
{
    /// <summary>
    /// Serves as the visible mark of an ability: one effect on its owner, or an attack of 1,100
    /// instead of 1,000, shows that the ability has acted.
    /// </summary>
    static Effect Anger => EffectOf(AtkUp, 1000, v4: Inborn).OnSelf();

    /// <summary>
    /// The last number counts the effects still present after ten ticks. EveryCT 3 fires at 3, 6
    /// and 9 and leaves three, -1 fires on each tick, and 0 does not fire at all. A state gives one
    /// effect while it holds, so StartCT 4 is over by then and shows 0, while StartCT 11 still
    /// shows 1.
    /// </summary>
    [Theory]
    [InlineData(TriggerType.EveryCT, 3, 3)]
    [InlineData(TriggerType.EveryCT, -1, 10)]
    [InlineData(TriggerType.EveryCT, 0, 0)]
    [InlineData(TriggerType.StartCTAfter, 4, 1)]
    [InlineData(TriggerType.StartCT, 4, 0)]
    [InlineData(TriggerType.StartCT, 11, 1)]
    [InlineData(TriggerType.AllyNotBadStatus, 0, 1)]
    public void Events_fire_every_time_and_states_once(TriggerType trigger, int value, int afterTenTicks)
    {
        var bout = new Bout(Fighter(), Fighter(Ability(trigger, value, Anger)));
        bout.Tick(10);
        Assert.Equal(afterTenTicks, bout.Foe.Effects.Count());
    }

    [Fact]
    public void A_state_of_hp_comes_and_goes_also_beyond_thirty_two_bits()
    {
        // This is far above the largest int, about 2.1 billion, so a percentage worked out in 32
        // bits would go wrong.
        const long raidHp = 40_000_000_000;
        var setUp = SetUp([Fighter()], [Fighter(Ability(TriggerType.TeamHPUnder, 5000, Anger))]);
        setUp.wave_list[0].enemy_team_hp = setUp.wave_list[0].max_enemy_team_hp = raidHp;
        var bout = new Bout(setUp);
        // This takes 40% and leaves 60%, which is above the 50% that both the ability and the
        // CrtDown condition ask for.
        bout.Use(EffectOf(MaxHpRateAttack, 4000), EffectOf(CrtDown).If(ApplyType.EnemyHpUnder, 5000));
        Assert.Empty(bout.Foe.Effects);
        bout.Use(EffectOf(MaxHpRateAttack, 2000), EffectOf(CrtDown).If(ApplyType.EnemyHpUnder, 5000));
        // Now 40% is left. AtkUp stands before CrtDown, so the ability reacts between the two
        // effects of one skill and does not wait for the skill's end.
        Assert.Equal([AtkUp, CrtDown], bout.Foe.Effects.Select(effect => effect.Type));
        // Healing a quarter brings the side to 65%, which ends the state and has to take its AtkUp
        // away again.
        bout.Enemy.SetHeal(raidHp / 4, canOverHeal: false);
        Assert.Equal(1000, bout.Foe.GetAttack());
    }

    [Fact]
    public void A_rush_state_ends_with_the_rush()
    {
        var bout = new Bout(Fighter(), Fighter(Ability(TriggerType.EnemyRushCount, 2, Anger)));
        bout.Turn(bout.Hero);
        bout.Turn(bout.Hero);
        Assert.Equal(1100, bout.Foe.GetAttack());
        // The enemy's attack ends the player's rush, and with it the state that the two earlier
        // attacks had brought about.
        bout.Turn(bout.Foe);
        Assert.Equal(1000, bout.Foe.GetAttack());
    }

    [Fact]
    public void An_ability_strikes_back_but_never_answers_itself()
    {
        // The first two abilities react to skill damage, and the second also causes some, to its
        // own side. The third fires on a tick, when nobody has been hit, so its Aim.HitTarget
        // finds no target.
        var foe = Fighter(
            Ability(TriggerType.AllySkillDamage, 0, Fixed(300).On(Aim.HitTarget)),
            Ability(TriggerType.AllySkillDamage, 0, Fixed(7).OnSelf()),
            Ability(TriggerType.EveryCT, 1, Fixed(300).On(Aim.HitTarget))
        );
        var bout = new Bout(Fighter(), foe);
        bout.Use(Fixed(100));
        bout.Tick();
        // Exactly 300 means that only the first ability struck, and only once: neither the 7 on
        // its own side nor the tick set off another blow.
        Assert.Equal(300, bout.Taken);
        // At least 100 from the skill and 7 from the second ability must be there. The upper bound
        // leaves room for a few repeats but not for an endless chain.
        Assert.InRange(bout.Dealt, 107, 500);
    }

    [Fact]
    public void States_that_undo_each_other_come_to_rest()
    {
        // The first ability heals its side when it is under 50% and the second hurts it when it is
        // over 90%, so each can bring about the state that wakes the other.
        var foe = Fighter(
            Ability(TriggerType.TeamHPUnder, 5000, EffectOf(TeamHpRecovery, 10_000).OnSelf()),
            Ability(TriggerType.TeamHPOver, 9000, EffectOf(MultiAttack, 600_000, 1).OnSelf())
        );
        var fickle = SkillOf(SkillDataType.Equip, EffectOf(MultiAttack, 100, 9).If(ApplyType.TargetNotDown, rate: 5000));
        var bout = new Bout(Fighter(fickle), foe);
        for (int turn = 0; turn < 5; turn++)
            bout.Turn(bout.Hero);
        // Getting here at all is the main result, since an unlimited exchange would never return
        // from Turn.
        Assert.Equal(BattleEndStatus.None, bout.Main.EndStatus);
    }

    [Fact]
    public void Passives_hold_while_their_condition_does()
    {
        // The three CrtUp amounts are 1, 20 and 300, so their sum tells which of the conditions
        // hold.
        var worn = SkillOf(
            SkillDataType.Equip,
            Anger.If(ApplyType.AllyHpUnder, 3000),
            EffectOf(CrtUp, 1, v4: Inborn).If(ApplyType.EquipType, 1),
            EffectOf(CrtUp, 20, v4: Inborn).If(ApplyType.EquipRace, 2),
            EffectOf(CrtUp, 300, v4: Inborn).If(ApplyType.EnemyHpOver, 0)
        );
        var bout = new Bout(Fighter(worn));
        bout.Player.SetSlipDamage(6999);
        // After 6,999 damage the HP passive is still asleep. A critical of 1 means that of the
        // three others only EquipType holds.
        Assert.Equal((1000, 1), (bout.Hero.GetAttack(), bout.Hero.GetCritical()));
        bout.Player.SetSlipDamage(1);
        bout.Player.SetSlipDamage(1);
        Assert.Equal(1100, bout.Hero.GetAttack());
        // A passive is no lasting gain: the heal lifts the side above 30% again, and the attack
        // falls back at once.
        bout.Player.SetHeal(5000, canOverHeal: false);
        Assert.Equal(1000, bout.Hero.GetAttack());
    }

    [Theory]
    [InlineData(ApplyType.EquipRumbleWin, 1)]
    [InlineData(ApplyType.EquipDamge, 1)]
    [InlineData(ApplyType.EquipNormalAttackCritical, 2)]
    [InlineData(ApplyType.EquipUnisonAttack, 0)]
    public void Only_a_critical_wakes_a_worn_ability_every_time(ApplyType moment, int times)
    {
        // With this rate the hero's normal attacks are critical, so EquipNormalAttackCritical gets
        // its moment in both rounds.
        var hero = Fighter(SkillOf(SkillDataType.Equip, Anger.If(moment))).With(unit => unit.critical = 10_000);
        var bout = new Bout(hero);
        for (int round = 0; round < 2; round++)
        {
            // Each round offers a blow taken, a normal attack and a rumble, but no unison attack,
            // which is why that row expects 0. The foe must be freed from its stun, or the second
            // round would not be like the first.
            bout.Turn(bout.Foe);
            bout.Turn(bout.Hero);
            bout.Turn(bout.Hero, bout.Foe);
            bout.Foe.RecovertStun();
        }
        Assert.Equal(times, bout.Hero.Effects.Count());
    }

    [Fact]
    public void Enchants_heal_at_the_start_each_rounded_by_itself()
    {
        var enchants = SkillOf(SkillDataType.Enchant, EffectOf(EnchantFirstOverHeal, 1000), EffectOf(EnchantFirstOverHeal, 500));
        // Ten percent of 12,345 is 1,234.5 and five percent is 617.25. They count as 1,234 and
        // 617, together 1,851, while rounding the sum of 1,851.75 to the nearest number would give
        // 1,852.
        Assert.Equal(PlayerHp + 1851, new Bout(Fighter(enchants).With(unit => unit.hp = 12_345)).Player.HP);
    }

    [Fact]
    public void An_awakening_changes_skill_and_look_grows_runs_out_and_is_destroyed()
    {
        // The id ties this skill to the awakening's entries below, which name 9001 in
        // effect_value_1.
        var burst = SkillOf(SkillDataType.SpecificEx, Fixed(1000)).With(skill => skill.skill_id = 9001);
        var hero = Fighter(Ex(0, Fixed(1)), burst);
        hero.specific_gauge_data = new()
        {
            gauge_count = 2,
            effect_list = [Entry(AwakeningEffect.SpecialEffect), Entry(AwakeningEffect.Skill), Entry(AwakeningEffect.Transform)],
            increase = [new() { condition_type = (int)AddCondition.NormalAttack, value = 1 }],
            decrease =
            [
                new()
                {
                    condition_type = (int)SubCondition.Turn,
                    condition_value = 2,
                    value = 2,
                },
            ],
            resume_type = (int)ResumeType.DestructionCount,
            resume_value = 2,
            trans_cumulative_effect_type = (int)TransCumulativeType.ChangeEffectAddValue,
            trans_cumulative_effect_value_1 = 1,
            trans_cumulative_effect_value_2 = 500,
            trans_cumulative_effect_value_3 = 20_000,
        };
        var bout = new Bout(hero.With(unit => unit.attack = 0));
        List<bool> awake = [];
        for (int turn = 0; turn < 11; turn++)
        {
            bout.Turn(bout.Hero);
            awake.Add(bout.Hero.SpecificSkillData.IsAwakening);
            // After each turn, skill 0 and the transform effect must agree with the awakening:
            // both are there while it lasts, and both are gone when it ends.
            Assert.Equal((awake[^1], awake[^1]), (bout.Hero.GetSkill(0) == burst, bout.Hero.Effects.Has(PassiveTransform)));
        }
        // Two normal attacks fill the gauge of 2, so the second turn awakens. Two turns later the
        // gauge is empty, and that turn's attack does not refill it, so the next awakening comes
        // at the sixth turn. After the second awakening ends there is no third, as resume_value is
        // 2.
        Assert.Equal("-++--++----", string.Concat(awake.Select(isAwake => isAwake ? '+' : '-')));
        // Eleven attacks with an attack of 0 still deal 1 each. The burst adds 1,000 at the first
        // awakening and 1,500 at the second, which is 500 more through the cumulative values.
        Assert.Equal(11 + 1000 + 1500, bout.Dealt);

        static BattleStartSpecificEffect Entry(AwakeningEffect kind) => new() { effect_type = (int)kind, effect_value_1 = 9001 };
    }

    [Fact]
    public void Only_the_first_ready_sister_acts_and_she_needs_nobody_on_the_first_lanes()
    {
        Unit Helper(int damage) => Sister(SisterSkillTrigger.EnemyArriveAct, Fixed(damage), EffectOf(AtkUpType, 100, 1).On(Aim.AllyAll));
        // Empty first lanes on both sides make sure that a sister's skill does not rely on a unit
        // standing there.
        var bout = new Bout(SetUp([null, Fighter(), Fighter(), Fighter()], [null, null, Fighter()]).Helped(Helper(50_000), Helper(7)));
        bout.Turn(bout.Foe);
        Assert.Equal(0, bout.Dealt);
        // Before this the sisters' gauges were too low to act. Now both could, so the order in the
        // list decides.
        bout.Fight.Sisters.AddSkillGauge(13_000);
        bout.Turn(bout.Foe);
        Assert.Equal((50_000, 1), (bout.Dealt, bout.Main.Statistics.sister_skill_count));
        // The first sister has spent her gauge, while the second keeps all of hers for a later
        // chance.
        Assert.Equal([0, 130], bout.Fight.Sisters.PlayerSisterUnitList.Select(sister => sister.ActiveSkillGaugeNow));
        // AtkUpType gives 100 for each of the three matching allies, 300 in all, which is 3% of
        // 1,000.
        Assert.Equal([1030, 1030, 1030], bout.Player.Units.Select(note => note.GetAttack()));
    }

    /// <summary>Two units attack together, the first with an EX skill. Then the enemy attacks, and then it loses a rumble.</summary>
    [Theory]
    [InlineData(SisterGaugeUpTrigger.NormalAttack, 2, 0, 0)]
    [InlineData(SisterGaugeUpTrigger.ExSkill, 1, 0, 0)]
    [InlineData(SisterGaugeUpTrigger.UnisonAttack, 1, 0, 0)]
    [InlineData(SisterGaugeUpTrigger.Damage, 0, 1, 0)]
    [InlineData(SisterGaugeUpTrigger.RumbleWin, 0, 0, 1)]
    public void What_fills_a_sisters_gauge(SisterGaugeUpTrigger deed, int byAttack, int byDefence, int byRumble)
    {
        // The cost is out of reach, so the sister does not act and spend the gauge while it is
        // being measured.
        var helper = Sister(SisterSkillTrigger.EnemyStun).With(sister => sister.skill_cost = 999);
        helper.skill_data[0].increase[0].condition_type = (int)deed;
        var bout = new Bout(SetUp([Fighter(Ex(0, Fixed(1))), Fighter()], [Fighter()]).Helped(helper));
        bout.Pick = offer => offer.SelectSkill(0);

        // C# evaluates the tuple from left to right, so the attack, the defence and the rumble run
        // in this order on the same bout. Reordering the elements would change the battle.
        Assert.Equal((byAttack, byDefence, byRumble), (Filled([.. bout.Player.Units]), Filled(bout.Foe), Filled(bout.Hero, bout.Foe)));

        int Filled(params ZORBattleNote[] arriving)
        {
            var sister = bout.Fight.Sisters.PlayerSisterUnitList[0];
            int before = sister.ActiveSkillGaugeNow;
            bout.Turn(arriving);
            return (sister.ActiveSkillGaugeNow - before) / 100;
        }
    }

    [Fact]
    public void Support_reaches_the_team_once_and_each_enemy_without_a_user()
    {
        var support = SkillOf(
            SkillDataType.SisterSupport,
            EffectOf(AtkUpType, 500, 1).On(Aim.AllyAll),
            EffectOf(SpdUpValue, 4).On(Aim.AllyAll),
            EffectOf(DmgUpAlly, 1000, 1, 1).On(Aim.EnemyAll),
            EffectOf(AtkUpAtkRate, 5000).On(Aim.EnemyAll),
            EffectOf(SisterStunGaugeDown, 2).On(Aim.EnemyAll)
        );
        var bout = new Bout(SetUp(Fighters(2), Fighters(2)).Helped(new Unit { skill_data = [support] }));
        // Two matching allies give 2 × 500, hence 10% more attack, and the speed effect moves each
        // note 4 cells, from 25 to 21.
        Assert.All(bout.Player.Units, note => Assert.Equal((1100, 21), (note.GetAttack(), note.NoteCount)));
        // Support has no user whose attack or allies could be counted, so both of these effects
        // come out as 0 on the enemies.
        Assert.All(bout.Enemy.Units, note =>
            Assert.Equal((1000, 0), (note.GetAttack(), note.Effects.Of(DmgUpAlly).Single().SkillEffectValue))
        );
        // The stun effect aims at two enemies, but their side has one gauge. It goes from 5 to 3
        // and not to 1.
        Assert.Equal(3, bout.Enemy.StunGauge);
    }

    [Fact]
    public void A_sister_who_refills_the_gauge_prevents_the_stun()
    {
        var bout = new Bout(
            SetUp([Fighter()], [Fighter()])
                .Helped(Sister(SisterSkillTrigger.AllyImmediateAfterStun, EffectOf(StunGaugeRecovery, 3).OnSelf()))
        );
        // The hero's attack comes first because a sister needs a filled gauge before she can act.
        bout.Turn(bout.Hero);
        bout.Use(bout.Foe, bout.Hero, Fixed(1, stun: 5));
        // The hit of 5 empties the gauge, and the sister restores 3 before the stun takes hold.
        Assert.Equal((false, 3), (bout.Hero.IsStun, bout.Player.StunGauge));
    }

    [Fact]
    public void A_sister_who_pushes_the_only_arrival_away_lets_the_timeline_run_on()
    {
        var bout = new Bout(SetUp([Fighter()], [Fighter()]).Helped(Sister(SisterSkillTrigger.EnemyArriveAct, EffectOf(Warp, 9, 30))));
        bout.Turn(bout.Hero);
        bout.Turn(bout.Foe);
        // The enemy had arrived but was sent back to cell 9, so it did not attack, and Turn had to
        // come to an end without any unit left to act.
        Assert.Equal((9, 0), (bout.Foe.NoteCount, bout.Taken));
    }
}
