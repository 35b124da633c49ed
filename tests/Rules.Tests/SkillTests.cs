/*
 * Plays whole skills through Bout.Use and checks what they leave behind: damage, rush, stun,
 * gauges, HP and the effects on the units. The effects of a skill run in the order in which they
 * are passed, and several tests depend on that order. Tables hold the cases that differ only in
 * numbers, while rules about sequence or about several targets have tests of their own. A plain
 * fighter has an attack of 1000, the player's side has 10_000 HP, and a stun gauge starts at 5.
 */
namespace VEM.Rules.Tests;

public sealed class SkillTests
{
    /// <summary>
    /// Attacks with the damage that they must do. The user has a rush of 5 and has spent 250 points of the gauge, and the enemy is on cell
    /// 30.
    /// </summary>
    public static TheoryData<long, Effect> Blows =>
        new()
        {
            { 2000, EffectOf(Attack, 20_000) },
            { 3000, EffectOf(MultiAttack, 10_000, 3) },
            { 10_000, EffectOf(MaxHpRateAttack, 1000) },
            { 1500, EffectOf(AttackRushRate, 10_000, 1000, v4: 9000) },
            { 2600, EffectOf(MultiAttackRushRate, 10_000, 1000, 2, 3000) },
            { 2500, EffectOf(AttackExGaugeRate, 100) },
            { 4000, EffectOf(MultiAttackExGaugeRate, 10_000, 2, v4: 100) },
            { 2000, EffectOf(MultiAttackExGaugeRate, 10_000, 2, v4: 0) },
            { 2500, EffectOf(MultiAttackExGauge, 10_000, 2, v4: 10) },
            { 1966, EffectOf(AttackNotePosition, 10_000, 20_000) },
            { 1000, EffectOf(AttackSkillCount, 10_000, 5000, v4: 90_000) },
            { 1000, EffectOf(AttackOverHealRate, 10_000, 500) },
            { 1000, EffectOf(AttackCostOverHeal, 10_000, 5, v4: 10_000) },
        };

    [Theory]
    [MemberData(nameof(Blows))]
    public void Damage_kinds(long plain, Effect effect)
    {
        // An effect of 10_000 does 1000 damage. AttackRushRate adds 1000 for each of the 5 rushes,
        // which makes 1500. MultiAttackRushRate would add 5000 too but is capped at 3000, so two
        // rounds of 1300 make 2600. The two over-heal kinds do plain damage here because nothing
        // is healed past full.
        var bout = new Bout(Fighter(), Fighter().At(30));
        bout.Player.RushCount = 5;
        bout.Player.SpendSkillGauge(250);
        bout.Use(effect);
        // The expected figure leaves out the fluctuation of up to one percent, so it can be met
        // only roughly.
        Bout.AssertAbout(plain, bout.Dealt);
    }

    [Fact]
    public void Over_heal_pays_for_heavier_blows()
    {
        var bout = new Bout();
        // The side is already at its full 10_000, and a heal can exceed that by a fifth at the
        // most, so 5000 brings only 2000.
        bout.Player.SetHeal(5000, canOverHeal: true);
        bout.Use(EffectOf(AtkUpOverHealRate, 1000, 50).OnSelf());
        Assert.Equal((12_000, 1200), (bout.Player.HP, bout.Hero.GetAttack()));
        // The blow pays half of the 2000 extra HP, as its last value of 5000 says, and never
        // touches the normal HP here.
        bout.Use(EffectOf(AttackCostOverHeal, 10_000, 3, v4: 5000));
        Assert.Equal(11_000, bout.Player.HP);
        Assert.InRange(bout.Dealt, 4200, 4213);
    }

    [Theory]
    [InlineData(1, 1000)]
    [InlineData(2, 0)]
    [InlineData(3, 0)]
    [InlineData(4, 500)]
    public void A_fixed_value_says_whether_guards_and_barriers_count(int kind, long damage)
    {
        var bout = new Bout();
        bout.Give(bout.Foe, EffectOf(DamageDown, 5000), EffectOf(Barrier, 1));
        // Kind 1 passes both guard and barrier, kind 4 passes the barrier but is halved by the
        // guard, and kinds 2 and 3 are swallowed by the barrier. The barrier is used up only when
        // it stops the blow, so it is still there whenever damage was done. A fixed value takes no
        // random draw.
        Assert.Equal(0, bout.DrawsOf(() => bout.Use(EffectOf(AttackValue, 1000, kind))));
        Assert.Equal((damage, damage > 0), (bout.Dealt, bout.Enemy.IsBarrierSkill));
    }

    [Fact]
    public void An_effect_on_many_stuns_only_the_main_target_counts_one_rush_and_misses_the_hidden()
    {
        var bout = new Bout(enemies: 4);
        bout.Give(bout.EnemyNotes[3], EffectOf(Stealth));
        // Three of the four enemies are reached for 100 each. The stun of 2 is taken once, from 5
        // to 3. Counted for each target, it would have emptied the gauge.
        bout.Use(bout.Hero, bout.EnemyNotes[1], Fixed(100, stun: 2).On(Aim.EnemyAll));
        Assert.Equal((300, 3, 1), (bout.Dealt, bout.Enemy.StunGauge, bout.Player.RushCount));
    }

    [Fact]
    public void A_series_on_many_shows_one_number_and_counts_one_rush_a_round()
    {
        var bout = new Bout(enemies: 3);
        bout.Give(bout.Foe, EffectOf(Barrier, 1));
        // Each of the three rounds gives one entry, the sum over its targets. The barrier swallows
        // the whole first round, which therefore shows 0 and earns no rush, so the rush ends at 2.
        bout.Use(EffectOf(MultiAttack, 10_000, 3, 2).On(Aim.EnemyAll).If(ApplyType.TargetDown));
        Assert.Equal((3, 0, 2, 3), (bout.Series.Count, bout.Series[0].Damage, bout.Player.RushCount, bout.Enemy.StunGauge));
        Assert.Equal(bout.Dealt, bout.Series.Sum(hit => hit.Damage));
    }

    [Fact]
    public void A_series_needs_not_the_defender_among_its_targets()
    {
        var bout = new Bout(enemies: 3);
        // The user stands on lane 0 and aims at lane 2, but the effect goes to the lane opposite,
        // which is 0. The stun of 5 empties the whole gauge and must land there, although the
        // aimed unit is not struck.
        bout.Use(bout.Hero, bout.EnemyNotes[2], EffectOf(MultiAttack, 10_000, 2, 5).On(Aim.EnemyLaneOpposite));
        Assert.True(bout.EnemyNotes[0].IsStun);
    }

    [Theory]
    [InlineData(Attack)]
    [InlineData(MultiAttack)]
    public void A_taunt_draws_a_whole_skill_for_one_charge(SkillType type)
    {
        var bout = new Bout(SetUp([Fighter()], [null, Fighter(), null, Fighter(), Fighter()]));
        bout.Give(bout.EnemyNotes[4], EffectOf(SupprProvocation, 3), EffectOf(DamageDown, 5000));
        // The blows meant for three enemies all fall on the one who taunts, who takes half of
        // each: 3 × 500 is 1500. The second effect is drawn to it as well and lands there three
        // times, yet both effects together cost one charge of the three.
        bout.Use(bout.Hero, bout.EnemyNotes[4], EffectOf(type, 10_000, 1).On(Aim.EnemyAll), EffectOf(AtkDown).On(Aim.EnemyAll));
        Bout.AssertAbout(1500, bout.Dealt);
        Assert.Equal(
            (2, 3),
            (bout.EnemyNotes[4].Effects.First(SupprProvocation)!.SkillValue1, bout.EnemyNotes[4].Effects.Of(AtkDown).Count())
        );
    }

    [Fact]
    public void Overwrites_change_the_effect_that_they_name()
    {
        var bout = new Bout(enemies: 3);
        // Only the enemy on lane 1 is down, which is what tells the two kinds of overwrite apart.
        bout.EnemyNotes[1].SetStun();
        // The last value names the effect to change, counted from 1. OverWrite changes it for
        // everyone as soon as one target meets the condition, so all get 7. IndividualOverWrite
        // changes it only for those who meet it, so lane 1 alone gets 8. The third effect keeps
        // its 1, because the user is not charged.
        bout.Use(
            EffectOf(AtkDown, 1).On(Aim.EnemyAll),
            EffectOf(CrtDown, 1).On(Aim.Target1),
            EffectOf(SpdDown, 1).On(Aim.Target1),
            EffectOf(OverWrite, 7, v4: 1).If(ApplyType.TargetDown),
            EffectOf(IndividualOverWrite, 8, v4: 2).If(ApplyType.TargetDown),
            EffectOf(OverWrite, 9, v4: 3).If(ApplyType.SelfCharge)
        );
        Assert.Equal(
            ["711", "781", "711"],
            bout.Enemy.Units.Select(note => string.Concat(note.Effects.Select(effect => effect.SkillValue1)))
        );
    }

    [Theory]
    [InlineData(OverWrite, 1)]
    [InlineData(IndividualOverWrite, 1)]
    [InlineData(OverWriteInApply, 2)]
    [InlineData(IndividualOverWriteInApply, 2)]
    public void Only_two_kinds_of_overwrite_also_change_the_condition(SkillType type, int reached)
    {
        var bout = new Bout(SetUp([Fighter()], [Fighter().At(10), Fighter().At(30)]));
        // At first only the enemy on cell 30 meets the bound of 20. If the condition is
        // overwritten along with the value, the bound falls to 0 and the one on cell 10 is reached
        // too.
        bout.Use(
            EffectOf(AtkDown, 1).On(Aim.EnemyAll).If(ApplyType.TargetCtOver, 20),
            EffectOf(type, 7, v4: 1).If(ApplyType.TargetCtOver, 0)
        );
        Assert.Equal(reached, bout.Enemy.Units.Count(note => note.Effects.Has(AtkDown)));
    }

    [Fact]
    public void A_passive_boosts_one_figure_of_one_effect()
    {
        var bout = new Bout();
        bout.Give(bout.Hero, EffectOf(PassiveExUp, 1, 2, 6, 2), EffectOf(PassiveExUp, 2, 2, 1, 50));
        bout.Use(EffectOf(AtkDown, 1).For(3), EffectOf(CrtDown, 1).For(3));
        // The first passive lengthens the second effect by 2, both the time left and the greatest
        // time, and leaves the first effect at 3. The other passive shows no result, as both
        // values are still 1.
        Assert.Equal([(1, 3, 3), (1, 5, 5)], bout.Foe.Effects.Select(effect => (effect.SkillValue1, effect.Time, effect.TimeMax)));
    }

    [Fact]
    public void A_later_effect_knows_of_a_stun_by_an_earlier_one()
    {
        var bout = new Bout();
        // The same condition stands before and after the blow that stuns. The first check comes
        // too early and fails, so only CrtDown is applied.
        bout.Use(EffectOf(AtkDown).If(ApplyType.ThisSkillStun), Fixed(1, stun: 5), EffectOf(CrtDown).If(ApplyType.ThisSkillStun));
        Assert.Equal(CrtDown, bout.Foe.Effects.Single().Type);
    }

    /// <summary>
    /// For each effect: the EX gauge that must be left to the other side, the EX gauge that the user's side must have gained, and the
    /// effect. The other side begins with 60 points, and a stun gauge of 5. The user has two allies of its own attribute.
    /// </summary>
    public static TheoryData<int, int, Effect> Drains =>
        new()
        {
            { 0, 30, EffectOf(ExGaugeDrain, 100, 5000) },
            { 30, 15, EffectOf(ExGaugeDrainType, 10, 5000, 1) },
            { 0, 150, EffectOf(ExGaugeDrainAffiliatCount, 50, 10_000, 0) },
            { 35, 50, EffectOf(ExGaugeDrainAtk, 5, 100, 3, 20_000, 25) },
            { 60, 3, EffectOf(ExGaugeDrainStunGauge, 30, 50) },
        };

    /// <summary>
    /// What is taken stops at what is there: asked for 100, the other side loses its 60, and half
    /// of that is gained. ExGaugeDrainType takes 10 for each of three units.
    /// ExGaugeDrainAffiliatCount gains the full 3 × 50 although only 60 could be taken.
    /// ExGaugeDrainAtk is capped at 25 and pays double, hence 50.
    /// </summary>
    [Theory]
    [MemberData(nameof(Drains))]
    public void Gauge_drains(int left, int gained, Effect effect)
    {
        var bout = new Bout(players: 3);
        bout.Enemy.AddExGague(60);
        bout.Use(effect);
        Assert.Equal((left, gained), (bout.Enemy.SkillGauge, bout.Player.SkillGauge));
    }

    [Fact]
    public void A_cure_earns_gauge_up_to_its_cap_which_atrophy_then_shrinks()
    {
        var bout = new Bout(players: 2);
        // The enemy is the user here, so EnemyAll means the two players.
        bout.Use(
            bout.Foe,
            bout.Hero,
            EffectOf(AtkDown).On(Aim.EnemyAll),
            EffectOf(Poison).On(Aim.EnemyAll),
            EffectOf(Atrophy, 2000, v4: 3),
            EffectOf(Atrophy, 100, v4: 3)
        );
        // Two debuffs on each of two units would earn 40 at 10 apiece. The cap makes that 25, and
        // Atrophy then takes a fifth, leaving 20. In the other order, 32 would be capped to 25.
        bout.Use(EffectOf(DebuffReleaseExGaugeUp, 10, 25).On(Aim.AllyAll));
        Assert.Equal(20, bout.Player.SkillGauge);
    }

    /// <summary>
    /// For each case: the skill's listed price, the price that the player must pay, an effect of the skill, and an effect on the user. The
    /// user's side lacks 2 points of stun gauge, and has 250 of EX gauge.
    /// </summary>
    public static TheoryData<int, int, Effect, Effect> Costs =>
        new()
        {
            { 300, 150, EffectOf(Attack), EffectOf(ExCostDown, 5000) },
            { 300, 0, EffectOf(Attack), EffectOf(ExCostDownValue, 400) },
            { 300, 270, EffectOf(Attack), EffectOf(ExCostDownValueType, 30, v3: 1) },
            { 300, 240, EffectOf(ExCostDownStunValue, 30, 100), EffectOf(ExCostDown, 5000) },
            { 300, 280, EffectOf(ExCostDownStunValue, 30, 280), EffectOf(AtkUp) },
            { ZORBattleNote.WholeGaugeCost, 250, EffectOf(Attack), EffectOf(ExCostDown, 5000) },
        };

    /// <summary>
    /// Prices do not fall below 0. ExCostDownStunValue takes 30 for each of the 2 lacking stun
    /// points, but not below its second value: 240, or 280 where that is the floor. It also
    /// displaces the user's own ExCostDown, which would have halved the price. A skill that costs
    /// the whole gauge takes the 250 that are there, without a reduction.
    /// </summary>
    [Theory]
    [MemberData(nameof(Costs))]
    public void What_a_skill_costs(int listed, int due, Effect ofSkill, Effect onUser)
    {
        var bout = new Bout(Fighter(Ex(listed, ofSkill)).With(unit => unit.init_ex_gauge = 250));
        bout.Player.SubStunGauge(2);
        bout.Give(bout.Hero, onUser);
        Assert.Equal((due, due <= 250), (bout.Hero.GetSkillCost(0), bout.Hero.CanSkill(0)));
    }

    /// <summary>
    /// The main gauge pays first, each sub gauge adds 100, and the change from an opened one is
    /// lost. With 300 and two sub gauges, a cost of 350 is 50 short, so one is used up and 100 is
    /// left, not 150. A cost of 250 opens none and leaves 50 + 200.
    /// </summary>
    [Theory]
    [InlineData(300, 2, 250, 250)]
    [InlineData(300, 2, 350, 100)]
    [InlineData(300, 2, 400, 100)]
    [InlineData(300, 3, 500, 100)]
    [InlineData(400, 1, 450, 0)]
    public void Sub_gauges_pay_in_whole_hundreds(int main, int subGauges, int cost, int left)
    {
        var team = new Bout().Player;
        team.AddExGague(main);
        // One sub gauge fewer is set directly, and the field effect supplies the last, so both
        // ways of getting them are covered.
        team.SetSubSkillGauge(subGauges - 1);
        team.AddFieldEffextSubSkillGauge(most: 1);
        team.SpendSkillGauge(cost);
        Assert.Equal(left, team.GetNowSkillGauge());
    }

    [Theory]
    [InlineData(5, 9000, 12_000)]
    [InlineData(1, 9000, 10_000)]
    [InlineData(1, 1000, 5800)]
    public void Only_a_healer_heals_past_full(int role, int before, int after)
    {
        var bout = new Bout(SetUp([Fighter().With(unit => unit.role = role), Fighter()], [Fighter()]));
        // The heal is worth 4800, as the last case shows. From 9000 it would reach 13_800, which
        // is cut to the full 10_000, or to 12_000 for role 5.
        bout.Player.SetSlipDamage(PlayerHp - before);
        bout.Give(bout.Hero, EffectOf(HealSkillUp, 2000));
        bout.Use(EffectOf(TeamHpRecovery, 3000, 1, 500).OnSelf());
        Assert.Equal(after, bout.Player.HP);
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(1, 4)]
    [InlineData(0, 0)]
    public void A_regeneration_heals_before_it_counts_down(int cycle, int heals)
    {
        // One point above a round number makes the rounding visible: 20 percent of 10_001 is
        // 2000.2, and each heal gives 2001.
        var bout = new Bout(SetUp(Fighters(4), [Fighter()]).With(setUp => setUp.player_team_hp = 10_001));
        bout.Player.SetSlipDamage(10_000);
        bout.Use(EffectOf(HpContinuationRecovery, 5, v3: 500, v4: cycle).For(4).OnSelf());
        // Longer than the effect's time of 4, so it must also be gone at the end. A cycle of 1
        // heals four times only if the last turn still heals before the time runs out. A cycle of
        // 0 never heals and must not fail.
        bout.Tick(9);
        Assert.Equal((1 + heals * 2001, null), (bout.Player.HP, bout.Player.RegeneSkill));
    }

    [Fact]
    public void A_rising_regeneration_gives_more_each_time_and_begins_anew_when_it_is_used_again()
    {
        var bout = new Bout(SetUp(Fighters(4), [Fighter()]).With(setUp => setUp.player_team_hp = 100_000));
        bout.Player.SetSlipDamage(90_000);
        // Of 100_000 HP, 100 gives 1000 and the rise of 200 adds 2000 each time. With a time of 8
        // and a cycle of 2, the effect is still running when it is used again after three heals.
        Effect dough = EffectOf(HpContinuationRecoveryRise, 100, 200, v4: 2).For(8).OnSelf();

        bout.Use(dough);
        Assert.Equal([1000, 3000, 5000], Heals(3));
        bout.Use(dough);
        Assert.Equal([1000, 3000], Heals(2));

        // Each element drives the battle on to the next heal, so a call also moves time forward.
        long[] Heals(int count) => [.. Enumerable.Range(0, count).Select(_ => NextHeal())];

        long NextHeal()
        {
            long before = bout.Player.HP;
            bout.Until(() => bout.Player.HP > before);
            return bout.Player.HP - before;
        }
    }
}
