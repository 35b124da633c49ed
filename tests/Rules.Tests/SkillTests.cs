namespace VEM.Rules.Tests;

public class SkillTests
{
    /// <summary>
    /// Attacks with the damage that they must do. The user has a rush of 5 and has spent 250 points of the gauge, and the enemy is on cell
    /// 30.
    /// </summary>
    public static TheoryData<long, Effect> Blows =>
        new()
        {
            { 2000, Fx(Attack, 20_000) },
            { 3000, Fx(MultiAttack, 10_000, 3) },
            { 10_000, Fx(MaxHpRateAttack, 1000) },
            { 1500, Fx(AttackRushRate, 10_000, 1000, v4: 9000) },
            { 2600, Fx(MultiAttackRushRate, 10_000, 1000, 2, 3000) },
            { 2500, Fx(AttackExGaugeRate, 100) },
            { 4000, Fx(MultiAttackExGaugeRate, 10_000, 2, v4: 100) },
            { 2000, Fx(MultiAttackExGaugeRate, 10_000, 2, v4: 0) },
            { 2500, Fx(MultiAttackExGauge, 10_000, 2, v4: 10) },
            { 1966, Fx(AttackNotePosition, 10_000, 20_000) },
            { 1000, Fx(AttackSkillCount, 10_000, 5000, v4: 90_000) },
            { 1000, Fx(AttackOverHealRate, 10_000, 500) },
            { 1000, Fx(AttackCostOverHeal, 10_000, 5, v4: 10_000) },
        };

    [Theory]
    [MemberData(nameof(Blows))]
    public void DamageKinds(long plain, Effect effect)
    {
        var bout = new Bout(Fighter(), Fighter().At(30));
        bout.Player.RushCount = 5;
        bout.Player.SpendSkillGauge(250);
        bout.Use(effect);
        Bout.AssertAbout(plain, bout.Dealt);
    }

    [Fact]
    public void OverHealPaysForHeavierBlows()
    {
        var bout = new Bout();
        bout.Player.SetHeal(5000, canOverHeal: true);
        bout.Use(Fx(AtkUpOverHealRate, 1000, 50).OnSelf());
        Assert.Equal((12_000, 1200), (bout.Player.HP, bout.Hero.GetAttack()));
        bout.Use(Fx(AttackCostOverHeal, 10_000, 3, v4: 5000));
        Assert.Equal(11_000, bout.Player.HP);
        Assert.InRange(bout.Dealt, 4200, 4213);
    }

    [Theory]
    [InlineData(1, 1000)]
    [InlineData(2, 0)]
    [InlineData(3, 0)]
    [InlineData(4, 500)]
    public void AFixedValueSaysWhetherGuardsAndBarriersCount(int kind, long damage)
    {
        var bout = new Bout();
        bout.Give(bout.Foe, Fx(DamageDown, 5000), Fx(Barrier, 1));
        Assert.Equal(0, bout.DrawsOf(() => bout.Use(Fx(AttackValue, 1000, kind))));
        Assert.Equal((damage, damage > 0), (bout.Dealt, bout.Enemy.IsBarrierSkill));
    }

    [Fact]
    public void AnEffectOnManyStunsOnlyTheMainTargetCountsOneRushAndMissesTheHidden()
    {
        var bout = new Bout(enemies: 4);
        bout.Give(bout.E[3], Fx(Stealth));
        bout.Use(bout.Hero, bout.E[1], Fixed(100, stun: 2).On(Aim.EnemyAll));
        Assert.Equal((300, 3, 1), (bout.Dealt, bout.Enemy.StunGauge, bout.Player.RushCount));
    }

    [Fact]
    public void ASeriesOnManyShowsOneNumberAndCountsOneRushARound()
    {
        var bout = new Bout(enemies: 3);
        bout.Give(bout.Foe, Fx(Barrier, 1));
        bout.Use(Fx(MultiAttack, 10_000, 3, 2).On(Aim.EnemyAll).If(ApplyType.TargetDown));
        Assert.Equal((3, 0, 2, 3), (bout.Series.Count, bout.Series[0].Damage, bout.Player.RushCount, bout.Enemy.StunGauge));
        Assert.Equal(bout.Dealt, bout.Series.Sum(hit => hit.Damage));
    }

    [Fact]
    public void ASeriesNeedsNotTheDefenderAmongItsTargets()
    {
        var bout = new Bout(enemies: 3);
        bout.Use(bout.Hero, bout.E[2], Fx(MultiAttack, 10_000, 2, 5).On(Aim.EnemyLaneOpposite));
        Assert.True(bout.E[0].IsStun);
    }

    [Theory]
    [InlineData(Attack)]
    [InlineData(MultiAttack)]
    public void ATauntDrawsAWholeSkillForOneCharge(SkillType type)
    {
        var bout = new Bout(SetUp([Fighter()], [null, Fighter(), null, Fighter(), Fighter()]));
        bout.Give(bout.E[4], Fx(SupprProvocation, 3), Fx(DamageDown, 5000));
        bout.Use(bout.Hero, bout.E[4], Fx(type, 10_000, 1).On(Aim.EnemyAll), Fx(AtkDown).On(Aim.EnemyAll));
        Bout.AssertAbout(1500, bout.Dealt);
        Assert.Equal((2, 3), (bout.E[4].Effects.First(SupprProvocation)!.SkillValue1, bout.E[4].Effects.Of(AtkDown).Count()));
    }

    [Fact]
    public void OverwritesChangeTheEffectThatTheyName()
    {
        var bout = new Bout(enemies: 3);
        bout.E[1].SetStun();
        bout.Use(
            Fx(AtkDown, 1).On(Aim.EnemyAll),
            Fx(CrtDown, 1).On(Aim.Target1),
            Fx(SpdDown, 1).On(Aim.Target1),
            Fx(OverWrite, 7, v4: 1).If(ApplyType.TargetDown),
            Fx(IndividualOverWrite, 8, v4: 2).If(ApplyType.TargetDown),
            Fx(OverWrite, 9, v4: 3).If(ApplyType.SelfCharge)
        );
        Assert.Equal(
            ["711", "781", "711"],
            bout.Enemy.Units.Select(note => string.Concat(note.Effects.Select(effect => effect.SkillValue1)))
        );
    }

    [Fact]
    public void APassiveBoostsOneFigureOfOneEffect()
    {
        var bout = new Bout();
        bout.Give(bout.Hero, Fx(PassiveExUp, 1, 2, 6, 2), Fx(PassiveExUp, 2, 2, 1, 50));
        bout.Use(Fx(AtkDown, 1).For(3), Fx(CrtDown, 1).For(3));
        Assert.Equal([(1, 3), (1, 5)], bout.Foe.Effects.Select(effect => (effect.SkillValue1, effect.TimeMax)));
    }

    [Fact]
    public void ALaterEffectKnowsOfAStunByAnEarlierOne()
    {
        var bout = new Bout();
        bout.Use(Fx(AtkDown).If(ApplyType.ThisSkillStun), Fixed(1, stun: 5), Fx(CrtDown).If(ApplyType.ThisSkillStun));
        Assert.Equal(CrtDown, bout.Foe.Effects.Single().Type);
    }

    /// <summary>
    /// The EX gauge that each effect must leave to the other side, and bring to the user's. The other side has 60 points, and a stun gauge
    /// of 5. The user has two allies of its own attribute.
    /// </summary>
    public static TheoryData<int, int, Effect> Drains =>
        new()
        {
            { 0, 30, Fx(ExGaugeDrain, 100, 5000) },
            { 30, 15, Fx(ExGaugeDrainType, 10, 5000, 1) },
            { 0, 150, Fx(ExGaugeDrainAffiliatCount, 50, 10_000, 0) },
            { 35, 50, Fx(ExGaugeDrainAtk, 5, 100, 3, 20_000, 25) },
            { 60, 3, Fx(ExGaugeDrainStunGauge, 30, 50) },
        };

    [Theory]
    [MemberData(nameof(Drains))]
    public void GaugeDrains(int left, int gained, Effect effect)
    {
        var bout = new Bout(players: 3);
        bout.Enemy.AddExGague(60);
        bout.Use(effect);
        Assert.Equal((left, gained), (bout.Enemy.SkillGauge, bout.Player.SkillGauge));
    }

    [Fact]
    public void ACureEarnsGaugeUpToItsCapWhichAtrophyThenShrinks()
    {
        var bout = new Bout(players: 2);
        bout.Use(
            bout.Foe,
            bout.Hero,
            Fx(AtkDown).On(Aim.EnemyAll),
            Fx(Poison).On(Aim.EnemyAll),
            Fx(Atrophy, 2000, v4: 3),
            Fx(Atrophy, 100, v4: 3)
        );
        bout.Use(Fx(DebuffReleaseExGaugeUp, 10, 25).On(Aim.AllyAll));
        Assert.Equal(20, bout.Player.SkillGauge);
    }

    /// <summary>
    /// The listed price of a skill, and what it must cost with an effect of the skill and one on the user. The user's side lacks 2 points
    /// of stun gauge, and has 250 of EX gauge.
    /// </summary>
    public static TheoryData<int, int, Effect, Effect> Costs =>
        new()
        {
            { 300, 150, Fx(Attack), Fx(ExCostDown, 5000) },
            { 300, 0, Fx(Attack), Fx(ExCostDownValue, 400) },
            { 300, 270, Fx(Attack), Fx(ExCostDownValueType, 30, v3: 1) },
            { 300, 240, Fx(ExCostDownStunValue, 30, 100), Fx(ExCostDown, 5000) },
            { 300, 280, Fx(ExCostDownStunValue, 30, 280), Fx(AtkUp) },
            { ZORBattleNote.WholeGaugeCost, 250, Fx(Attack), Fx(ExCostDown, 5000) },
        };

    [Theory]
    [MemberData(nameof(Costs))]
    public void WhatASkillCosts(int listed, int due, Effect ofSkill, Effect onUser)
    {
        var bout = new Bout(Fighter(Ex(listed, ofSkill)).With(unit => unit.init_ex_gauge = 250));
        bout.Player.SubStunGauge(2);
        bout.Give(bout.Hero, onUser);
        Assert.Equal((due, due <= 250), (bout.Hero.GetSkillCost(0), bout.Hero.CanSkill(0)));
    }

    [Theory]
    [InlineData(300, 2, 250, 250)]
    [InlineData(300, 2, 350, 100)]
    [InlineData(300, 2, 400, 100)]
    [InlineData(300, 3, 500, 100)]
    [InlineData(400, 1, 450, 0)]
    public void SubGaugesPayInWholeHundreds(int main, int subGauges, int cost, int left)
    {
        var team = new Bout().Player;
        team.AddExGague(main);
        team.SetSubSkillGauge(subGauges - 1);
        team.AddFieldEffextSubSkillGauge(most: 1);
        team.SpendSkillGauge(cost);
        Assert.Equal(left, team.GetNowSkillGauge());
    }

    [Theory]
    [InlineData(5, 9000, 12_000)]
    [InlineData(1, 9000, 10_000)]
    [InlineData(1, 1000, 5800)]
    public void OnlyAHealerHealsPastFull(int role, int before, int after)
    {
        var bout = new Bout(SetUp([Fighter().With(unit => unit.role = role), Fighter()], [Fighter()]));
        bout.Player.SetSlipDamage(PlayerHp - before);
        bout.Give(bout.Hero, Fx(HealSkillUp, 2000));
        bout.Use(Fx(TeamHpRecovery, 3000, 1, 500).OnSelf());
        Assert.Equal(after, bout.Player.HP);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(1, 4)]
    [InlineData(0, 0)]
    public void ARegenerationHealsBeforeItCountsDown(int cycle, int heals)
    {
        var bout = new Bout(SetUp(Fighters(4), [Fighter()]).With(setUp => setUp.player_team_hp = 10_001));
        bout.Player.SetSlipDamage(10_000);
        bout.Use(Fx(HpContinuationRecovery, 5, v3: 500, v4: cycle).For(4).OnSelf());
        bout.Tick(9);
        Assert.Equal((1 + heals * 2001, null), (bout.Player.HP, bout.Player.RegeneSkill));
    }

    [Fact]
    public void ARisingRegenerationGivesMoreEachTimeAndBeginsAnewWhenItIsUsedAgain()
    {
        var bout = new Bout(SetUp(Fighters(4), [Fighter()]).With(setUp => setUp.player_team_hp = 100_000));
        bout.Player.SetSlipDamage(90_000);
        Effect dough = Fx(HpContinuationRecoveryRise, 100, 200, v4: 2).For(8).OnSelf();

        bout.Use(dough);
        Assert.Equal([1000, 3000, 5000], Heals(3));
        bout.Use(dough);
        Assert.Equal([1000, 3000], Heals(2));

        long[] Heals(int count) => [.. Enumerable.Range(0, count).Select(_ => NextHeal())];

        long NextHeal()
        {
            long before = bout.Player.HP;
            bout.Until(() => bout.Player.HP > before);
            return bout.Player.HP - before;
        }
    }
}
