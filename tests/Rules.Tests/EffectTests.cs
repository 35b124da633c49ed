namespace VEM.Rules.Tests;

public class EffectTests
{
    const int Kept = (int)ReleaseKind.Kept;

    public static TheoryData<Effect[], SkillType[]> Lists =>
        new()
        {
            // New effects that replace others.
            { [Fx(AtkUp), Fx(AtkUp), Fx(StunBarrier), Fx(StunBarrier)], [AtkUp, AtkUp, StunBarrier] },
            { [Fx(ExCostDown), Fx(ExCostDownRateRace)], [ExCostDownRateRace] },
            { [Fx(Provocation), Fx(SupprProvocation), Fx(Stealth)], [Stealth] },
            { [Fx(Stealth), Fx(Provocation), Fx(SupprProvocation), Fx(SupprProvocation)], [Provocation, SupprProvocation] },
            { [Fx(HitBuff, v3: 2), Fx(HitBuff), Fx(HitBuffB, v3: 1), Fx(HitBuffB)], [HitBuff, HitBuff, HitBuffB] },
            { [Fx(AddRush), Fx(AddRushNormalAttack)], [AddRushNormalAttack] },
            { [Fx(Collapse), Fx(Poison), Fx(Collapse), Fx(AtkUp)], [Poison, AtkUp, Collapse] },
            { [Fx(ModeChange), Fx(ModeChange)], [] },
            // Effects that remove others.
            {
                [Fx(AtkDown, v4: Lasting), Fx(CrtDown, v4: Kept), Fx(Poison, v4: Lasting), Fx(Burn, v4: Lasting), Fx(DebuffRelease, 2)],
                [CrtDown, Burn]
            },
            { [Fx(AtkDown, v4: Lasting), Fx(DebuffRelease, 5, 1)], [AtkDown] },
            { [Fx(BuffReleaseBarrier, 1, v4: Lasting), Fx(AtkUp, v4: Lasting), Fx(CrtUp, v4: Inborn), Fx(BuffRelease)], [CrtUp] },
            { [Fx(AtkUpRace, v4: Lasting), Fx(CrtUp, v4: Lasting), Fx(SpdUp, v4: Lasting), Fx(SpecifyBuffRelease, 1, 3)], [CrtUp] },
            { [Fx(AtkUp, v4: Kept), Fx(Poison, v4: Inborn), Fx(TargetExSkkillRelease, (int)AtkUp, (int)Poison)], [] },
            // Effects that are never added.
            { [Fx(UnitHpRecovery), Fx(OverWrite), Fx((SkillType)406), Fx(CrtUpUnison), Fx(AtkUpUseCount), Fx(DmgUpEnemyStun)], [] },
        };

    [Theory]
    [MemberData(nameof(Lists))]
    public void WhatIsLeftOnANote(Effect[] given, SkillType[] left)
    {
        var bout = new Bout(players: 2);
        bout.Give(bout.Hero, given);
        Assert.Equal(left, bout.Hero.Effects.Select(effect => effect.Type));
    }

    [Fact]
    public void EachTimeTypeCountsItsOwnThing()
    {
        var bout = new Bout(players: 2);
        bout.Use(
            Fx(AtkUp).For(2).OnSelf(),
            Fx(CrtUp).For(1, SkillTimeType.SelfAction).On(Aim.AllyAll),
            Fx(AtkDown).For(1, SkillTimeType.TargetAction)
        );
        bout.Turn(bout.P[1]);
        Assert.Equal((2, 0, 1), (bout.Hero.Effects.Count(), bout.P[1].Effects.Count(), bout.Foe.Effects.Count()));
        bout.Turn(bout.Hero);
        Assert.Equal((1, 0), (bout.Hero.Effects.Count(), bout.Foe.Effects.Count()));
        bout.Tick(2);
        Assert.Empty(bout.Hero.Effects);
    }

    [Fact]
    public void ASequelBringsTheRestOfItsSkillWhenItsTimeIsOver()
    {
        var bout = new Bout(players: 2);
        int gauge = bout.Player.SkillGauge;
        bout.Use(Fx(AtkUp, 100).OnSelf(), Fx(Sequel).For(3).OnSelf(), Fx(AtkUp, 1000).For(9).On(Aim.AllyAll), Fx(ExGaugeUp, 70).OnSelf());
        Assert.Equal([AtkUp, Sequel], bout.Hero.Effects.Select(effect => effect.Type));
        bout.Tick(2);
        Assert.Equal((gauge, false), (bout.Player.SkillGauge, bout.P[1].Effects.Has(AtkUp)));
        bout.Tick();
        Assert.Equal((gauge + 70, 1, false), (bout.Player.SkillGauge, bout.P[1].Effects.Count(), bout.Hero.Effects.Has(Sequel)));
    }

    [Theory]
    [InlineData(60, 50, 170)]
    [InlineData(59, 79, 0)]
    public void ABarterSellsWhatTheSideCanSpareAndBuysWhatItLacks(int percent, int left, int gain)
    {
        var bout = new Bout();
        bout.Player.SetSlipDamage(bout.Player.MaxHP * (100 - percent) / 100);
        int gauge = bout.Player.SkillGauge;
        bout.Use(Fx(TeamHpBarter, 6000, 1000, 170, 2000).OnSelf());
        Assert.Equal((bout.Player.MaxHP * left / 100, gauge + gain), (bout.Player.HP, bout.Player.SkillGauge));
    }

    [Fact]
    public void AnEffectForTheNextActionStaysHeldAtTheActionLine()
    {
        var bout = new Bout(players: 2);
        var request = bout.Arrive(bout.Hero);
        bout.Use(Fx(AtkUp).For(1, SkillTimeType.SelfActionNotTimeLine0).OnSelf());
        request.Unison();
        bout.Settle();
        Assert.Empty(bout.Hero.Effects);
        bout.Turn(bout.P[1]);
        Assert.Equal((1, SkillTimeType.SelfAction), bout.Hero.Effects.Select(effect => (effect.Time, effect.TimeType)).Single());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void LentTraitsGoHoweverTheirEffectsLeave(bool isReleased)
    {
        var bout = new Bout();
        bout.Give(bout.Hero, Fx(SubRace, 3, v4: Lasting).For(1), Fx(AddDeityAttribute, v4: Lasting).For(1));
        Assert.True(bout.Hero.CheckRace(3) && bout.Hero.CheckAttribute(4));
        if (isReleased)
            bout.Give(bout.Hero, Fx(BuffRelease));
        else
            bout.Tick();
        Assert.False(bout.Hero.CheckRace(3) || bout.Hero.CheckAttribute(4) || bout.Hero.IsDeity);
    }

    [Fact]
    public void ASideCannotHideAltogether()
    {
        var bout = new Bout(players: 5);
        foreach (var (lane, time) in new[] { (0, 5), (1, 3), (3, 3), (4, 4), (2, 1) })
            bout.Give(bout.P[lane], Fx(Stealth).For(time));
        Assert.Equal([true, false, true, true, true], bout.P.Select(note => note.IsStealth));
    }

    [Fact]
    public void AThiefTakesTheNewestOrdinaryBuffs()
    {
        var bout = new Bout();
        bout.Give(bout.Foe, Fx(AtkUp, v4: Lasting), Fx(CrtUp, v4: Lasting), Fx(SpdUp, v4: Lasting), Fx(WaitUp, v4: Kept));
        bout.Use(Fx(BuffSteal, 2));
        Assert.Equal([SpdUp, CrtUp], bout.Hero.Effects.Select(effect => effect.Type));
        Assert.Equal([AtkUp, WaitUp], bout.Foe.Effects.Select(effect => effect.Type));
    }

    [Fact]
    public void OnlyDebuffsThatCountTicksAreLengthened()
    {
        var bout = new Bout();
        bout.Use(Fx(AtkDown).For(5), Fx(CrtDown).For(5, SkillTimeType.SelfAction), Fx(Poison).For(5), Fx(DebuffTimeUp, 5000));
        Assert.Equal([8, 5, 5], bout.Foe.Effects.Select(effect => effect.Time));
    }

    [Fact]
    public void TheStrongestPoisonStrikesAtItsOwnIntervalAndBeatsNobody()
    {
        var bout = new Bout();
        bout.Use(Fx(Poison, 500, 1).For(9), Fx(Poison, 800, 3).For(9));
        bout.Tick(12);
        Assert.Equal(EnemyHp - 3 * 8000, bout.Enemy.HP);
        bout.Use(Fx(Burn, 10_000, 0));
        bout.Tick();
        Assert.Equal(1, bout.Enemy.HP);
    }

    [Theory]
    [InlineData(3, 2, 2)]
    [InlineData(2, 9, 4)]
    [InlineData(0, 9, 1)]
    public void ACollapseDeepensWithEveryRush(int rushesPerLevel, int levels, int afterSeven)
    {
        var bout = new Bout();
        bout.Use(Fx(Collapse, v2: rushesPerLevel, v5: levels), Fx(MultiAttack, 100, 7));
        Assert.Equal(afterSeven, bout.Foe.Effects.CollapseLevel);
    }

    /// <summary>
    /// Effects with the strength that they must have. The user is the first of three allies of attribute 1 and race 1, at half HP and with
    /// a rush of 3.
    /// </summary>
    public static TheoryData<int, Effect> Values =>
        new()
        {
            { 300, Fx(AtkUpType, 100, 1) },
            { 100, Fx(AtkUpTypeOut, 100) },
            { 5100, Fx(AtkUpHpRate, 100) },
            { 0, Fx(AtkUpRace, 100, 2) },
            { 1000, Fx(AtkUpOverHealRate, 1000, 50) },
            { 2500, Fx(AtkUpRushRate, 1000, 500, 3000) },
            { 2000, Fx(DmgUpRushRate, 1000, 500, 2000) },
            { 280, Fx(AtkUpExDrainValueRate, 100, 7) },
            { 140, Fx(AtkUpExDrainRate, 5000, 7) },
            { 300, Fx(AtkUpTypeRace, 100, 5, 1) },
            { 0, Fx(ExRateUpAllyCount, 100, 5, 1) },
            { 300, Fx(CriticalDamageUpAllyRate, 100, 9) },
            { 0, Fx(DmgUpAlly, 100, 4, 0) },
            { 300, Fx(DmgUpAllyRateBit, 100, 2, 0b011) },
            { 100, Fx(SpdUpTypeCount, 100) },
            { 350, Fx(AtkUpStepUp, 100, 300, 9999, v5: 50) },
            { 50, Fx(AtkUpHpStepUp, 100, 0, 9999, v5: 50) },
            { 7, Fx(StunGaugeUp, 1, 7) },
            { 0, Fx(StunGaugeUp, 2, 7) },
            { 100, Fx(AtkUpNotePosition, 100, 0) },
            { 0, Fx(CrtUpTransform, 100) },
            { 200, Fx(DmgUpStunGauge, 100, 2) },
        };

    [Theory]
    [MemberData(nameof(Values))]
    public void ComputedStrengths(int expected, Effect effect)
    {
        var bout = new Bout(players: 3);
        bout.Player.SetSlipDamage(PlayerHp / 2);
        bout.Player.RushCount = 3;
        bout.Enemy.AddExGague(40);
        bout.Use(effect.OnSelf());
        Assert.Equal(expected, bout.Hero.Effects.Single().SkillEffectValue);
    }

    [Theory]
    [InlineData(AtkUpType, 200)]
    [InlineData(AtkUpRushRate, 100)]
    [InlineData(DmgUpRushRate, 110)]
    public void ARecordThatRunsAgainAddsKeepsOrStartsAfresh(SkillType type, int second)
    {
        var bout = new Bout(Fighter(), Fighter(Ability(TriggerType.EveryCT, 1, Fx(type, 100, 1, 9999).OnSelf())));
        bout.Tick();
        bout.Enemy.RushCount = 10;
        bout.Tick();
        Assert.Equal([100, second], bout.Foe.Effects.Select(effect => effect.SkillEffectValue));
    }
}
