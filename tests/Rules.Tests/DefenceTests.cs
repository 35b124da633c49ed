/*
 * Checks how defences change a hit: barriers, auras, drains, reflections and counters, and also
 * what protects the rush and the stun gauge. A defence is put on a note with Give, or by using a
 * skill, and then hits follow through Use or Turn. The tests read the HP lost on both sides, the
 * charges that are left and the flashes on the screen. Several defences strike back, so some cases
 * exist to show that the exchange of blows comes to an end.
 */
namespace VEM.Rules.Tests;

public sealed class DefenceTests
{
    /// <summary>
    /// Each defence with the damage that it lets through, the damage that it reflects, and its effects on the screen. Each is hit twice for
    /// 1,000, on cell 25, after the enemies have lost 5,000 HP.
    /// </summary>
    public static TheoryData<Effect, long, long, string> Defences =>
        new()
        {
            { EffectOf(Barrier, 1), 1000, 0, "BE_15018_2" },
            { EffectOf(Barrier, 3), 0, 0, "BE_15018_1 BE_15018_1" },
            { EffectOf(HPBarrierValue, 1001), 0, 0, "BE_15025_1 BE_15025_2" },
            { EffectOf(HPBarrier, 1000), 1000, 0, "BE_15025_2" },
            { EffectOf(Aura, 1000), 0, 0, "BE_15011_1 BE_15011_1" },
            { EffectOf(Aura, 999), 2000, 0, "BE_15011_2" },
            { EffectOf(Aura, 999, 2), 2000, 0, "" },
            { EffectOf(AuraDamageOver, 1000), 0, 0, "BE_15011_1 BE_15011_1" },
            { EffectOf(AuraNoteUnder, 25, v3: 1), 0, 0, "BE_15011_1 BE_15011_1" },
            { EffectOf(AuraNoteUnder, 24, v3: 2), 2000, 0, "BE_15011_2" },
            { EffectOf(DamageDrain, 2500), 1500, 0, "BE_15014_1 BE_15014_1" },
            { EffectOf(DamageReflection, 5000, 300), 2000, 600, "BE_15016_1 BE_15016_1" },
            { EffectOf(PassiveDamageReflection, 5000, 300), 2000, 1000, "BE_15016_1 BE_15016_1" },
            { EffectOf(StunBarrier, v2: 2, v3: 1), 2000, 0, "BE_15028_1 BE_15028_1" },
            { EffectOf(StunBarrier, v2: 2, v3: 3), 2000, 0, "" },
        };

    /// <summary>
    /// A barrier of 1 stops the first hit only, so 1,000 get through. A value barrier of 1001 has 1
    /// left after the first hit and still swallows the whole second one. A drain of 2500 saves 25%
    /// of each hit: 2 × 750 are lost. A reflection of 50% would return 500 a hit, but its second
    /// value caps it at 300, while the passive kind has no such cap and returns 1,000 in all.
    /// </summary>
    [Theory]
    [MemberData(nameof(Defences))]
    public void Each_defence_has_its_way_and_its_flash(Effect defence, long lost, long reflected, string flashes)
    {
        var bout = new Bout();
        // With HP missing, the side has room to heal, so anything that a defence gave back would
        // show in the loss.
        bout.Enemy.SetSlipDamage(5000);
        bout.Give(bout.Foe, defence);
        bout.Use(EffectOf(AttackValue, 1000, 2));
        bout.Use(EffectOf(AttackValue, 1000, 2));
        Assert.Equal((lost, reflected, flashes), (EnemyHp - 5000 - bout.Enemy.HP, bout.Taken, string.Join(' ', bout.Flashes)));
    }

    [Fact]
    public void A_barrier_loses_one_hit_to_an_effect_on_many_and_keeps_charge_gauge_and_rush()
    {
        var bout = new Bout(enemies: 3);
        bout.Give(bout.Foe, EffectOf(Barrier, 3).For(3), EffectOf(Charge));
        bout.Use(Fixed(100, stun: 1).On(Aim.EnemyAll));
        bout.Turn(bout.Hero);
        // The skill strikes three enemies but costs one charge, and the normal attack costs
        // another, so 1 of 3 is left. A blocked blow touches neither the stun gauge nor the
        // charge, and the attacker gains no rush.
        Assert.Equal(
            (1, 0, true, 5, 0),
            (bout.Enemy.BarrierSkill!.Value, bout.Dealt, bout.Foe.IsCharge, bout.Enemy.StunGauge, bout.Player.RushCount)
        );
        // The barrier also ends by time: it was given for three ticks and goes although a charge
        // remains.
        bout.Tick(3);
        Assert.Null(bout.Enemy.BarrierSkill);
    }

    [Fact]
    public void Breaking_a_barrier_that_is_not_there_shows_nothing()
    {
        var bout = new Bout();
        bout.Use(EffectOf(BarrierBrake));
        bout.Give(bout.Foe, EffectOf(HPBarrierValue, 9));
        bout.Use(EffectOf(BarrierBrake));
        // The only flash comes from the second attempt, when there was a barrier to break.
        Assert.Equal(["BE_15025_2"], bout.Flashes);
    }

    [Fact]
    public void Two_counters_answer_each_other_until_one_is_spent()
    {
        // The Fixed(700) after the barrier is not dealt when the skill is used. It is the answer
        // that is kept for a hit.
        static Effect[] Counter(int hits) => [EffectOf(CounterBarrier, hits).OnSelf(), Fixed(700)];
        var bout = new Bout(Fighter(Ex(0, Counter(1))), Fighter(Ex(0, Counter(2))));
        bout.Use(Counter(1));
        bout.Use(bout.Foe, bout.Hero, Counter(2));
        bout.Use(Fixed(100));
        // The hit of 100 takes the enemy's first charge, and the answer takes the player's only
        // one. The player's own answer takes the enemy's last charge, and the final 700 meets no
        // barrier. So the enemy loses nothing and the player loses 700.
        Assert.Equal((0, 700, false, false), (bout.Dealt, bout.Taken, bout.Player.IsBarrierSkill, bout.Enemy.IsBarrierSkill));
    }

    [Fact]
    public void A_counter_against_a_reflection_ends()
    {
        Effect[] counter = [EffectOf(CounterBarrier, 1).OnSelf(), EffectOf(AttackValue, 700, 2)];
        var bout = new Bout(Fighter(Ex(0, counter)));
        bout.Use(counter);
        // A reflection of 100% sends the whole answer back.
        bout.Give(bout.Foe, EffectOf(DamageReflection, 10_000));
        bout.Turn(bout.Foe);
        // The attack spends the counter, which deals 700, and the same 700 return. Another round
        // of blows would make either number larger.
        Assert.Equal((700, 700), (bout.Dealt, bout.Taken));
    }

    [Fact]
    public void A_hit_buff_answers_as_often_as_it_has_charges()
    {
        Effect[] thorns = [EffectOf(HitBuff, 2).OnSelf(), EffectOf(AtkUp, 1000).OnSelf(), Fixed(300)];
        var bout = new Bout(SetUp([null, Fighter()], [Fighter(Ex(0, thorns))]));
        bout.Use(bout.Foe, bout.Hero, thorns);
        Assert.Equal(0, bout.Taken);
        for (int hit = 0; hit < 3; hit++)
            bout.Use(Fixed(1));
        // Two of the three hits are answered, with 300 each. The two AtkUp effects add up to 20%
        // of the base attack, and the third hit finds no charge.
        Assert.Equal((600, 1200, false), (bout.Taken, bout.Foe.GetAttack(), bout.Foe.Effects.Has(HitBuff)));
    }

    /// <summary>
    /// With full retention the rush of 6 stays, and without it the defender loses only
    /// rush_decrease_count, 2. When the enemy already has a rush, the player's is lost entirely,
    /// whatever the retention says.
    /// </summary>
    [Theory]
    [InlineData(10_000, 0, 6)]
    [InlineData(0, 0, 4)]
    [InlineData(10_000, 1, 0)]
    public void A_defender_saves_the_rush_unless_the_enemy_has_one(int retention, int enemyRush, int left)
    {
        var bout = new Bout(Fighter().With(unit => unit.role = 3));
        bout.Fight.SetUp.def_type_correction_list = new()
        {
            rush_retention_rate = retention,
            rush_decrease_count = 2,
            stun_resist_rate = 10_000,
        };
        (bout.Player.RushCount, bout.Enemy.RushCount) = (6, enemyRush);
        bout.Turn(bout.Foe);
        // The enemy's rush goes from 1 to 2 only if it had one, and stays 0 otherwise. The full
        // resist rate keeps the stun gauge at 5.
        Assert.Equal((left, 2 * enemyRush, 5), (bout.Player.RushCount, bout.Enemy.RushCount, bout.Player.StunGauge));
    }

    [Fact]
    public void The_last_sharpening_of_the_other_side_adds_to_every_stun()
    {
        var bout = new Bout(players: 2);
        bout.Use(bout.PlayerNotes[0], bout.Foe, EffectOf(StunGaugeUp, 1, 1).OnSelf());
        bout.Use(bout.PlayerNotes[1], bout.Foe, EffectOf(StunGaugeUp, 1, 2).OnSelf());
        bout.Turn(bout.Hero);
        // The gauge goes from 5 to 2: the attack takes 1 and the later effect adds 2, although the
        // attacker's own effect says 1. The two effects are not summed.
        Assert.Equal(2, bout.Enemy.StunGauge);
    }
}
