/*
 * Checks the boss's weak gauge: which trigger starts a warning, what wears the gauge off, and how
 * a phase ends, either in a break or in the special skill. Most cases build a boss with one or
 * more phases, run the bout to the warning through Warned, and then hit the boss or let ticks
 * pass. Each phase leaves the gauge's Phases once it is over, so the count there shows how far the
 * boss has come.
 */
namespace VEM.Rules.Tests;

public sealed class BossTests
{
    /// <summary>
    /// The hero stands at 500, too far away to arrive during the countdowns. The boss is on the
    /// third lane, so it is found at EnemyNotes[2].
    /// </summary>
    static Bout Against(Unit boss) => new(SetUp([Fighter().At(500)], [null, null, boss]));

    /// <summary>
    /// Lets the bout run until the warning scene and settles it. Hits have to come after this call
    /// if they are to wear the gauge off.
    /// </summary>
    static ZORBattleTeamWeakGauge Warned(Bout bout)
    {
        bout.Until(MainScene.BossSpSkillWarning);
        bout.Settle();
        return bout.Enemy.WeakGauge;
    }

    [Fact]
    public void A_boss_of_a_later_wave_stops_at_its_marker_and_can_be_broken()
    {
        var boss = Boss([Phase(PreTrigger.HP, 40_000)], SkillOf(SkillDataType.WeakGauge, EffectOf(DmgUp).OnSelf(), Fixed(500).OnSelf()));
        // The boss flag belongs to the second wave, which has index 1 in wave_list.
        var bout = new Bout(SetUp([Fighter().At(500)], [Fighter()], [null, null, boss]).With(setUp => setUp.wave_list[1].is_boss = 1));
        bout.Use(Fixed(EnemyHp));
        bout.Until(() => bout.Fight.NowWave == 2 && bout.Main.Scene == MainScene.Move);

        bout.Use(Fixed(EnemyHp));
        // The blow could have taken all HP, but the marker of the waiting phase stops it at
        // 40,000.
        Assert.Equal(40_000, bout.Enemy.HP);
        var gauge = Warned(bout);
        bout.Use(Fixed(1901));
        // During the warning the damage goes to the gauge, and the HP do not move.
        Assert.Equal((40_000, 10), (bout.Enemy.HP, gauge.WeakGaugeValue));
        bout.Use(Fixed(90_000));
        // What exceeds the gauge is lost and does not reach the HP. The 500 missing there come
        // from the boss's own WeakGauge skill, which runs at the break.
        Assert.Equal((true, 0, 39_500, 1), (gauge.IsBreak, gauge.WeakGaugeValue, bout.Enemy.HP, bout.Main.Statistics.break_count));
        Assert.True(bout.EnemyNotes[2].Effects.Has(DmgUp));
        // The break lasts three ticks: after two it still holds, and the third ends it and removes
        // the phase.
        bout.Tick(2);
        Assert.True(gauge.IsBreak, "The boss has recovered from its break too early.");
        bout.Tick();
        Assert.Equal((false, 0), (gauge.IsBreak, gauge.Phases.Count));
    }

    [Fact]
    public void The_sp_skill_comes_one_tick_after_the_countdown_has_shown_one()
    {
        var special = SkillOf(
            SkillDataType.WeakGaugeSp,
            Fixed(800).On(Aim.EnemyAll),
            EffectOf(AtkDown).On(Aim.Target1),
            EffectOf(CrtUp).OnSelf()
        );
        var bout = Against(Boss([Phase(PreTrigger.CT, 3, countdown: 12)], special));
        var gauge = Warned(bout);
        Assert.Equal(12, gauge.TicksLeft);
        bout.Tick(11);
        // After 11 of 12 ticks the countdown shows 1 and nothing has happened yet. The skill needs
        // the twelfth tick.
        Assert.Equal((1, 0), (gauge.TicksLeft, bout.Taken));
        bout.Tick();
        bout.Settle();
        Assert.Equal((800, 0, 0), (bout.Taken, gauge.Phases.Count, bout.Main.Statistics.break_count));
        Assert.True(bout.Hero.Effects.Has(AtkDown) && bout.EnemyNotes[2].Effects.Has(CrtUp));
    }

    [Fact]
    public void A_hit_after_slip_damage_has_passed_the_marker_does_not_heal()
    {
        var bout = Against(Boss([Phase(PreTrigger.HP, 40_000)]));
        bout.Enemy.SetSlipDamage(70_000);
        bout.Use(Fixed(100));
        // Slip damage is not stopped by the marker at 40,000. A later hit must not lift the HP
        // back up to it, so it deals 0.
        Assert.Equal((30_000, 0), (bout.Enemy.HP, bout.Dealt));
    }

    [Fact]
    public void Phases_that_hold_at_the_start_are_skipped_and_a_warning_takes_only_its_own_marker()
    {
        // Without a great_technique_trigger the warning has no countdown: TicksLeft is null and 50
        // ticks do not end it.
        var endless = Phase(PreTrigger.CT, 2).With(phase => phase.great_technique_trigger = []);
        var bout = Against(Boss([Phase(PreTrigger.HP, EnemyHp), endless, Phase(PreTrigger.HP, 40_000)]));
        var gauge = Warned(bout);
        bout.Tick(50);
        Assert.Equal((true, null), (gauge.IsWarning, gauge.TicksLeft));
        // The first phase held from the start, at full HP, and is gone. The CT phase has no marker
        // and shows null, and the one at 40,000 is still waiting.
        Assert.Equal([null, 40_000], gauge.Phases.Select(phase => phase.HpMarker));
    }

    /// <summary>
    /// The mask in the third column must fit the attacker, so 0b110 wears nothing off where 0b001
    /// does. A normal-damage rule ignores a skill, and a value of 0 also gives 0. With a value of 1
    /// the wear would be far more than the 70 for 100, and the limit of 80 cuts it.
    /// </summary>
    [Theory]
    [InlineData(WeakGaugeDecrease.DamageRace, 100, 0b001, 70)]
    [InlineData(WeakGaugeDecrease.SkillDamageAttackType, 100, 0b001, 70)]
    [InlineData(WeakGaugeDecrease.SkillDamageType, 1, 0b001, 80)]
    [InlineData(WeakGaugeDecrease.SkillDamageType, 100, 0b110, 0)]
    [InlineData(WeakGaugeDecrease.NormalDamageType, 100, 0b001, 0)]
    [InlineData(WeakGaugeDecrease.DamageTypeValue, 10, 0b001, 18)]
    [InlineData(WeakGaugeDecrease.DamageType, 0, 0b001, 0)]
    public void What_a_skill_on_three_wears_off(WeakGaugeDecrease type, int value, int mask, int worn)
    {
        var phase = Phase(PreTrigger.CT, 1, gauge: 500);
        phase.decrease =
        [
            new()
            {
                decrease_type = (int)type,
                decrease_value_1 = value,
                decrease_value_2 = mask,
            },
        ];
        (phase.decrease_coefficient, phase.decrease_limit) = ([new() { decrease_coefficient_value_1 = 5000 }], 80);
        var bout = new Bout(SetUp([Fighter()], [Fighter(), Boss([phase]), Fighter()]));
        var gauge = Warned(bout);
        bout.Use(Fixed(1333).On(Aim.EnemyAll));
        Assert.Equal(worn, 500 - gauge.WeakGaugeValue);
    }

    [Fact]
    public void A_blow_that_wears_nothing_off_shows_that_it_does_not_count()
    {
        var phase = Phase(PreTrigger.CT, 2, gauge: 500).With(phase => phase.decrease[0].decrease_value_2 = 0b010);
        var bout = Against(Boss([phase]));
        Warned(bout);

        bout.Use(Fixed(1000));
        bout.Turn(bout.Hero);
        bout.Turn(bout.Hero, bout.EnemyNotes[2]);

        // A skill, a normal attack and a rumble each show one number, a 0 with its flag set,
        // because the mask 0b010 does not fit the attacker.
        Assert.Equal([(0, true), (0, true), (0, true)], bout.Numbers);
    }

    [Fact]
    public void The_players_actions_in_earlier_waves_do_not_call_the_warning()
    {
        var bout = new Bout(SetUp([Fighter().At(500)], [Fighter()], [null, null, Boss([Phase(PreTrigger.PlayerActionCount, 2)])]));
        // These two actions would meet the trigger of 2 if the count were carried over from the
        // first wave.
        bout.Turn(bout.Hero);
        bout.Turn(bout.Hero);
        bout.Use(Fixed(EnemyHp));
        bout.Until(() => bout.Fight.NowWave == 2 && bout.Main.Scene == MainScene.Move);

        bout.Turn(bout.Hero);
        Assert.False(bout.Enemy.WeakGauge.IsWarning);
        bout.Turn(bout.Hero);
        Assert.True(bout.Enemy.WeakGauge.IsWarning);
    }

    [Fact]
    public void A_share_is_worn_off_a_warning_gauge_whatever_its_rules_are_and_breaks_it()
    {
        var phase = Phase(PreTrigger.CT, 2, gauge: 500).With(phase => phase.decrease = []);
        var bout = Against(Boss([phase]));

        bout.Use(EffectOf(WeakGaugeDown, 9000));
        var gauge = Warned(bout);
        // Before the warning the effect has nothing to act on, so the gauge starts full.
        Assert.Equal(500, gauge.WeakGaugeValue);
        bout.Use(EffectOf(WeakGaugeDown, 9000));
        Assert.Equal((50, false), (gauge.WeakGaugeValue, gauge.IsBreak));
        // The share is taken from the full 500 and not from what is left: 450 is more than the
        // remaining 50, so the gauge breaks. A share of the rest would leave 5.
        bout.Use(EffectOf(WeakGaugeDown, 9000));
        Assert.Equal((0, true), (gauge.WeakGaugeValue, gauge.IsBreak));
    }
}
