namespace VEM.Rules.Tests;

public class DefenceTests
{
    /// <summary>
    /// Each defence with the damage that it lets through, the damage that it reflects, and its effects on the screen. It is hit twice for
    /// 1,000, at cell 25, while the enemies lack 5,000 HP.
    /// </summary>
    public static TheoryData<Effect, long, long, string> Defences =>
        new()
        {
            { Fx(Barrier, 1), 1000, 0, "BE_15018_2" },
            { Fx(Barrier, 3), 0, 0, "BE_15018_1 BE_15018_1" },
            { Fx(HPBarrierValue, 1001), 0, 0, "BE_15025_1 BE_15025_2" },
            { Fx(HPBarrier, 1000), 1000, 0, "BE_15025_2" },
            { Fx(Aura, 1000), 0, 0, "BE_15011_1 BE_15011_1" },
            { Fx(Aura, 999), 2000, 0, "BE_15011_2" },
            { Fx(Aura, 999, 2), 2000, 0, "" },
            { Fx(AuraDamageOver, 1000), 0, 0, "BE_15011_1 BE_15011_1" },
            { Fx(AuraNoteUnder, 25, v3: 1), 0, 0, "BE_15011_1 BE_15011_1" },
            { Fx(AuraNoteUnder, 24, v3: 2), 2000, 0, "BE_15011_2" },
            { Fx(DamageDrain, 2500), 1500, 0, "BE_15014_1 BE_15014_1" },
            { Fx(DamageReflection, 5000, 300), 2000, 600, "BE_15016_1 BE_15016_1" },
            { Fx(PassiveDamageReflection, 5000, 300), 2000, 1000, "BE_15016_1 BE_15016_1" },
            { Fx(StunBarrier, v2: 2, v3: 1), 2000, 0, "BE_15028_1 BE_15028_1" },
            { Fx(StunBarrier, v2: 2, v3: 3), 2000, 0, "" },
        };

    [Theory]
    [MemberData(nameof(Defences))]
    public void EachDefenceHasItsWayAndItsFlash(Effect defence, long lost, long reflected, string flashes)
    {
        var bout = new Bout();
        bout.Enemy.SetSlipDamage(5000);
        bout.Give(bout.Foe, defence);
        bout.Use(Fx(AttackValue, 1000, 2));
        bout.Use(Fx(AttackValue, 1000, 2));
        Assert.Equal((lost, reflected, flashes), (EnemyHp - 5000 - bout.Enemy.HP, bout.Taken, string.Join(' ', bout.Flashes)));
    }

    [Fact]
    public void ABarrierLosesOneHitToAnEffectOnManyAndKeepsChargeGaugeAndRush()
    {
        var bout = new Bout(enemies: 3);
        bout.Give(bout.Foe, Fx(Barrier, 3).For(3), Fx(Charge));
        bout.Use(Fixed(100, stun: 1).On(Aim.EnemyAll));
        bout.Turn(bout.Hero);
        Assert.Equal(
            (1, 0, true, 5, 0),
            (bout.Enemy.BarrierSkill!.Value, bout.Dealt, bout.Foe.IsCharge, bout.Enemy.StunGauge, bout.Player.RushCount)
        );
        bout.Tick(3);
        Assert.Null(bout.Enemy.BarrierSkill);
    }

    [Fact]
    public void BreakingABarrierThatIsNotThereShowsNothing()
    {
        var bout = new Bout();
        bout.Use(Fx(BarrierBrake));
        bout.Give(bout.Foe, Fx(HPBarrierValue, 9));
        bout.Use(Fx(BarrierBrake));
        Assert.Equal(["BE_15025_2"], bout.Flashes);
    }

    [Fact]
    public void TwoCountersAnswerEachOtherUntilOneIsSpent()
    {
        static Effect[] Counter(int hits) => [Fx(CounterBarrier, hits).OnSelf(), Fixed(700)];
        var bout = new Bout(Fighter(Ex(0, Counter(1))), Fighter(Ex(0, Counter(2))));
        bout.Use(Counter(1));
        bout.Use(bout.Foe, bout.Hero, Counter(2));
        bout.Use(Fixed(100));
        Assert.Equal((0, 700, false, false), (bout.Dealt, bout.Taken, bout.Player.IsBarrierSkill, bout.Enemy.IsBarrierSkill));
    }

    [Fact]
    public void ACounterAgainstAReflectionEnds()
    {
        Effect[] counter = [Fx(CounterBarrier, 1).OnSelf(), Fx(AttackValue, 700, 2)];
        var bout = new Bout(Fighter(Ex(0, counter)));
        bout.Use(counter);
        bout.Give(bout.Foe, Fx(DamageReflection, 10_000));
        bout.Turn(bout.Foe);
        Assert.Equal((700, 700), (bout.Dealt, bout.Taken));
    }

    [Fact]
    public void AHitBuffAnswersAsOftenAsItHasCharges()
    {
        Effect[] thorns = [Fx(HitBuff, 2).OnSelf(), Fx(AtkUp, 1000).OnSelf(), Fixed(300)];
        var bout = new Bout(SetUp([null, Fighter()], [Fighter(Ex(0, thorns))]));
        bout.Use(bout.Foe, bout.Hero, thorns);
        Assert.Equal(0, bout.Taken);
        for (int hit = 0; hit < 3; hit++)
            bout.Use(Fixed(1));
        Assert.Equal((600, 1200, false), (bout.Taken, bout.Foe.GetAttack(), bout.Foe.Effects.Has(HitBuff)));
    }

    [Theory]
    [InlineData(10_000, 0, 6)]
    [InlineData(0, 0, 4)]
    [InlineData(10_000, 1, 0)]
    public void ADefenderSavesTheRushUnlessTheEnemyHasOne(int retention, int enemyRush, int left)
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
        Assert.Equal((left, 2 * enemyRush, 5), (bout.Player.RushCount, bout.Enemy.RushCount, bout.Player.StunGauge));
    }

    [Fact]
    public void TheLastSharpeningOfTheOtherSideAddsToEveryStun()
    {
        var bout = new Bout(players: 2);
        bout.Use(bout.P[0], bout.Foe, Fx(StunGaugeUp, 1, 1).OnSelf());
        bout.Use(bout.P[1], bout.Foe, Fx(StunGaugeUp, 1, 2).OnSelf());
        bout.Turn(bout.Hero);
        Assert.Equal(2, bout.Enemy.StunGauge);
    }
}
