/*
 * Checks the life of effects on a note: how they replace or remove each other, what their time
 * counts, how strong they come out and how they are stolen, lengthened or released. Tests add
 * effects directly with Give or cast them with Use, then let turns or ticks pass and read the
 * note's Effects. That list keeps an order, and many checks compare it exactly, so the order in
 * which effects are given matters.
 */
namespace VEM.Rules.Tests;

public sealed class EffectTests
{
    const int Kept = (int)ReleaseKind.Kept;

    /// <summary>
    /// Each row gives effects in order and names the types that must remain, in list order.
    /// DebuffRelease 2 takes the two oldest debuffs that can be released, AtkDown and Poison:
    /// CrtDown is of the kept kind, is passed over and does not use up the count.
    /// TargetExSkkillRelease goes by type and takes even kept and inborn effects. Collapse stays
    /// single and ends up behind effects that were given later.
    /// </summary>
    public static TheoryData<Effect[], SkillType[]> Lists =>
        new()
        {
            // A new effect can replace earlier ones.
            { [EffectOf(AtkUp), EffectOf(AtkUp), EffectOf(StunBarrier), EffectOf(StunBarrier)], [AtkUp, AtkUp, StunBarrier] },
            { [EffectOf(ExCostDown), EffectOf(ExCostDownRateRace)], [ExCostDownRateRace] },
            { [EffectOf(Provocation), EffectOf(SupprProvocation), EffectOf(Stealth)], [Stealth] },
            {
                [EffectOf(Stealth), EffectOf(Provocation), EffectOf(SupprProvocation), EffectOf(SupprProvocation)],
                [Provocation, SupprProvocation]
            },
            { [EffectOf(HitBuff, v3: 2), EffectOf(HitBuff), EffectOf(HitBuffB, v3: 1), EffectOf(HitBuffB)], [HitBuff, HitBuff, HitBuffB] },
            { [EffectOf(AddRush), EffectOf(AddRushNormalAttack)], [AddRushNormalAttack] },
            { [EffectOf(Collapse), EffectOf(Poison), EffectOf(Collapse), EffectOf(AtkUp)], [Poison, AtkUp, Collapse] },
            { [EffectOf(ModeChange), EffectOf(ModeChange)], [] },
            // Some effects remove others.
            {
                [
                    EffectOf(AtkDown, v4: Lasting),
                    EffectOf(CrtDown, v4: Kept),
                    EffectOf(Poison, v4: Lasting),
                    EffectOf(Burn, v4: Lasting),
                    EffectOf(DebuffRelease, 2),
                ],
                [CrtDown, Burn]
            },
            { [EffectOf(AtkDown, v4: Lasting), EffectOf(DebuffRelease, 5, 1)], [AtkDown] },
            {
                [
                    EffectOf(BuffReleaseBarrier, 1, v4: Lasting),
                    EffectOf(AtkUp, v4: Lasting),
                    EffectOf(CrtUp, v4: Inborn),
                    EffectOf(BuffRelease),
                ],
                [CrtUp]
            },
            {
                [
                    EffectOf(AtkUpRace, v4: Lasting),
                    EffectOf(CrtUp, v4: Lasting),
                    EffectOf(SpdUp, v4: Lasting),
                    EffectOf(SpecifyBuffRelease, 1, 3),
                ],
                [CrtUp]
            },
            { [EffectOf(AtkUp, v4: Kept), EffectOf(Poison, v4: Inborn), EffectOf(TargetExSkkillRelease, (int)AtkUp, (int)Poison)], [] },
            // These effects are never added.
            {
                [
                    EffectOf(UnitHpRecovery),
                    EffectOf(OverWrite),
                    EffectOf((SkillType)406),
                    EffectOf(CrtUpUnison),
                    EffectOf(AtkUpUseCount),
                    EffectOf(DmgUpEnemyStun),
                ],
                []
            },
        };

    [Theory]
    [MemberData(nameof(Lists))]
    public void What_is_left_on_a_note(Effect[] given, SkillType[] left)
    {
        var bout = new Bout(players: 2);
        bout.Give(bout.Hero, given);
        Assert.Equal(left, bout.Hero.Effects.Select(effect => effect.Type));
    }

    [Fact]
    public void Each_time_type_counts_its_own_thing()
    {
        var bout = new Bout(players: 2);
        // Three ways of counting are set side by side: ticks, the bearer's own actions and, for
        // the debuff on the foe, the actions of the unit that cast it.
        bout.Use(
            EffectOf(AtkUp).For(2).OnSelf(),
            EffectOf(CrtUp).For(1, SkillTimeType.SelfAction).On(Aim.AllyAll),
            EffectOf(AtkDown).For(1, SkillTimeType.TargetAction)
        );
        bout.Turn(bout.PlayerNotes[1]);
        // Only the second ally has acted, so only its own CrtUp is used up. The foe's AtkDown
        // waits for the hero, who cast it.
        Assert.Equal((2, 0, 1), (bout.Hero.Effects.Count(), bout.PlayerNotes[1].Effects.Count(), bout.Foe.Effects.Count()));
        bout.Turn(bout.Hero);
        Assert.Equal((1, 0), (bout.Hero.Effects.Count(), bout.Foe.Effects.Count()));
        // The turns have not shortened the first AtkUp, since its 2 are ticks.
        bout.Tick(2);
        Assert.Empty(bout.Hero.Effects);
    }

    [Fact]
    public void An_attack_ends_all_effects_that_last_for_one_action_and_a_rumble_none()
    {
        var bout = new Bout();
        bout.Use(EffectOf(AtkUp).For(1, SkillTimeType.SelfAction).OnSelf(), EffectOf(CrtUp).For(1, SkillTimeType.SelfAction).OnSelf());
        bout.Turn(bout.Hero, bout.Foe);
        Assert.Equal([AtkUp, CrtUp], bout.Hero.Effects.Select(effect => effect.Type));
        bout.Turn(bout.Hero);
        // Both effects must go in the same attack. A loop that removed one and then skipped its
        // neighbour would leave CrtUp behind.
        Assert.Empty(bout.Hero.Effects.Select(effect => effect.Type));
    }

    [Fact]
    public void A_sequel_brings_the_rest_of_its_skill_when_its_time_is_over()
    {
        var bout = new Bout(players: 2);
        int gauge = bout.Player.SkillGauge;
        bout.Use(
            EffectOf(AtkUp, 100).OnSelf(),
            EffectOf(Sequel).For(3).OnSelf(),
            EffectOf(AtkUp, 1000).For(9).On(Aim.AllyAll),
            EffectOf(ExGaugeUp, 70).OnSelf()
        );
        // Effects before the Sequel act at once, and those after it are held back until its time
        // is over.
        Assert.Equal([AtkUp, Sequel], bout.Hero.Effects.Select(effect => effect.Type));
        bout.Tick(2);
        Assert.Equal((gauge, false), (bout.Player.SkillGauge, bout.PlayerNotes[1].Effects.Has(AtkUp)));
        bout.Tick();
        // The third tick ends the Sequel and runs what it held: the gauge gains 70, and the ally
        // gets its AtkUp.
        Assert.Equal((gauge + 70, 1, false), (bout.Player.SkillGauge, bout.PlayerNotes[1].Effects.Count(), bout.Hero.Effects.Has(Sequel)));
    }

    /// <summary>
    /// The limit of 60% is included: at 60% the side pays 10% of its HP for 170 gauge. At 59% it
    /// gets 20% HP instead, and the gauge does not change.
    /// </summary>
    [Theory]
    [InlineData(60, 50, 170)]
    [InlineData(59, 79, 0)]
    public void A_barter_sells_what_the_side_can_spare_and_buys_what_it_lacks(int percent, int left, int gain)
    {
        var bout = new Bout();
        bout.Player.SetSlipDamage(bout.Player.MaxHP * (100 - percent) / 100);
        int gauge = bout.Player.SkillGauge;
        bout.Use(EffectOf(TeamHpBarter, 6000, 1000, 170, 2000).OnSelf());
        Assert.Equal((bout.Player.MaxHP * left / 100, gauge + gain), (bout.Player.HP, bout.Player.SkillGauge));
    }

    [Fact]
    public void An_effect_for_the_next_action_stays_held_at_the_action_line()
    {
        var bout = new Bout(players: 2);
        // The hero now stands at the action line with its action still to come, and that action
        // must not use up the new effect.
        var request = bout.Arrive(bout.Hero);
        bout.Use(EffectOf(AtkUp).For(1, SkillTimeType.SelfActionNotTimeLine0).OnSelf());
        request.Unison();
        bout.Settle();
        Assert.Empty(bout.Hero.Effects);
        bout.Turn(bout.PlayerNotes[1]);
        // The effect appears once the turn is over, with its full count, and from then on it is an
        // ordinary SelfAction effect.
        Assert.Equal((1, SkillTimeType.SelfAction), bout.Hero.Effects.Select(effect => (effect.Time, effect.TimeType)).Single());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Lent_traits_go_however_their_effects_leave(bool isReleased)
    {
        var bout = new Bout();
        bout.Give(bout.Hero, EffectOf(SubRace, 3, v4: Lasting).For(1), EffectOf(AddDeityAttribute, v4: Lasting).For(1));
        Assert.True(bout.Hero.CheckRace(3) && bout.Hero.CheckAttribute(4));
        // Both ways out, release and running out of time, have to take back the race and the
        // attribute. Otherwise the note would keep them without an effect.
        if (isReleased)
            bout.Give(bout.Hero, EffectOf(BuffRelease));
        else
            bout.Tick();
        Assert.False(bout.Hero.CheckRace(3) || bout.Hero.CheckAttribute(4) || bout.Hero.IsDeity);
    }

    [Fact]
    public void A_side_cannot_hide_altogether()
    {
        var bout = new Bout(players: 5);
        foreach (var (lane, time) in new[] { (0, 5), (1, 3), (3, 3), (4, 4), (2, 1) })
            bout.Give(bout.PlayerNotes[lane], EffectOf(Stealth).For(time));
        // The stealth on lane 2 comes last and would hide the whole side, so another has to go. It
        // is the one with the least time among the earlier ones, and lane 1 goes before lane 3
        // although both have 3 left.
        Assert.Equal([true, false, true, true, true], bout.PlayerNotes.Select(note => note.IsStealth));
    }

    [Fact]
    public void A_thief_takes_the_newest_ordinary_buffs()
    {
        var bout = new Bout();
        bout.Give(
            bout.Foe,
            EffectOf(AtkUp, v4: Lasting),
            EffectOf(CrtUp, v4: Lasting),
            EffectOf(SpdUp, v4: Lasting),
            EffectOf(WaitUp, v4: Kept)
        );
        bout.Use(EffectOf(BuffSteal, 2));
        // The theft runs from the newest back, so SpdUp comes first. WaitUp is newer still, but
        // its kept kind protects it.
        Assert.Equal([SpdUp, CrtUp], bout.Hero.Effects.Select(effect => effect.Type));
        Assert.Equal([AtkUp, WaitUp], bout.Foe.Effects.Select(effect => effect.Type));
    }

    [Fact]
    public void Only_debuffs_that_count_ticks_are_lengthened()
    {
        var bout = new Bout();
        bout.Use(
            EffectOf(AtkDown).For(5),
            EffectOf(CrtDown).For(5, SkillTimeType.SelfAction),
            EffectOf(Poison).For(5),
            EffectOf(DebuffTimeUp, 5000)
        );
        // Half of 5 is 2.5, and the new time of 7.5 becomes 8. CrtDown counts actions, and Poison
        // is left out as well, though it has the same default time type as AtkDown.
        Assert.Equal([8, 5, 5], bout.Foe.Effects.Select(effect => effect.Time));
    }

    [Fact]
    public void The_strongest_poison_strikes_at_its_own_interval_rounded_up_and_beats_nobody()
    {
        // One HP more in the maximum makes 8% come to 8,000.08, so that rounding up can be seen as
        // 8,001.
        var bout = new Bout(SetUp([Fighter()], [Fighter()]).With(setUp => setUp.wave_list[0].max_enemy_team_hp = EnemyHp + 1));
        bout.Use(EffectOf(Poison, 500, 1).For(9), EffectOf(Poison, 800, 3).For(9));
        bout.Tick(12);
        // The poison of 800 hides the weaker one, also with its interval: it strikes at ticks 3, 6
        // and 9 and then runs out.
        Assert.Equal(EnemyHp - 3 * 8001, bout.Enemy.HP);
        bout.Use(EffectOf(Burn, 10_000, 0));
        bout.Tick();
        // A burn of 100% leaves 1 HP, and its interval of 0 must not cause a division by zero.
        Assert.Equal(1, bout.Enemy.HP);
    }

    /// <summary>
    /// The level starts at 1 and rises once per full group of rushes. Seven rushes in threes would
    /// give 3, but the limit is 2, and in twos they give 1 + 3 = 4. With 0 rushes per level it
    /// stays at 1.
    /// </summary>
    [Theory]
    [InlineData(3, 2, 2)]
    [InlineData(2, 9, 4)]
    [InlineData(0, 9, 1)]
    public void A_collapse_deepens_with_every_rush(int rushesPerLevel, int levels, int afterSeven)
    {
        var bout = new Bout();
        bout.Use(EffectOf(Collapse, v2: rushesPerLevel, v5: levels), EffectOf(MultiAttack, 100, 7));
        Assert.Equal(afterSeven, bout.Foe.Effects.CollapseLevel);
    }

    /// <summary>
    /// Effects with the strength that they must have. The user is the first of three allies of attribute 1 and race 1, at half HP and with
    /// a rush of 3.
    /// </summary>
    public static TheoryData<int, Effect> Values =>
        new()
        {
            { 300, EffectOf(AtkUpType, 100, 1) },
            { 100, EffectOf(AtkUpTypeOut, 100) },
            { 5100, EffectOf(AtkUpHpRate, 100) },
            { 0, EffectOf(AtkUpRace, 100, 2) },
            { 1000, EffectOf(AtkUpOverHealRate, 1000, 50) },
            { 2500, EffectOf(AtkUpRushRate, 1000, 500, 3000) },
            { 2000, EffectOf(DmgUpRushRate, 1000, 500, 2000) },
            { 280, EffectOf(AtkUpExDrainValueRate, 100, 7) },
            { 140, EffectOf(AtkUpExDrainRate, 5000, 7) },
            { 300, EffectOf(AtkUpTypeRace, 100, 5, 1) },
            { 0, EffectOf(ExRateUpAllyCount, 100, 5, 1) },
            { 300, EffectOf(CriticalDamageUpAllyRate, 100, 9) },
            { 0, EffectOf(DmgUpAlly, 100, 4, 0) },
            { 300, EffectOf(DmgUpAllyRateBit, 100, 2, 0b011) },
            { 100, EffectOf(SpdUpTypeCount, 100) },
            { 350, EffectOf(AtkUpStepUp, 100, 300, 9999, v5: 50) },
            { 50, EffectOf(AtkUpHpStepUp, 100, 0, 9999, v5: 50) },
            { 7, EffectOf(StunGaugeUp, 1, 7) },
            { 0, EffectOf(StunGaugeUp, 2, 7) },
            { 100, EffectOf(AtkUpNotePosition, 100, 0) },
            { 0, EffectOf(CrtUpTransform, 100) },
            { 200, EffectOf(DmgUpStunGauge, 100, 2) },
        };

    /// <summary>
    /// AtkUpRushRate gives 1000 + 3 × 500 = 2500, below its limit of 3000, while DmgUpRushRate is
    /// cut from 2500 to 2000. The drain effects use the enemy's gauge: 40 × 7 = 280, and half of 40
    /// gives 20 × 7 = 140.
    /// </summary>
    [Theory]
    [MemberData(nameof(Values))]
    public void Computed_strengths(int expected, Effect effect)
    {
        var bout = new Bout(players: 3);
        bout.Player.SetSlipDamage(PlayerHp / 2);
        bout.Player.RushCount = 3;
        bout.Enemy.AddExGague(40);
        bout.Use(effect.OnSelf());
        // Single also demands that an effect with a strength of 0 is added and not dropped.
        Assert.Equal(expected, bout.Hero.Effects.Single().SkillEffectValue);
    }

    /// <summary>
    /// The same record runs on two ticks. AtkUpType adds its 100 to the first amount, and
    /// AtkUpRushRate keeps the 100 from before the rush. DmgUpRushRate is worked out anew as 100 +
    /// 10 × 1.
    /// </summary>
    [Theory]
    [InlineData(AtkUpType, 200)]
    [InlineData(AtkUpRushRate, 100)]
    [InlineData(DmgUpRushRate, 110)]
    public void A_record_that_runs_again_adds_keeps_or_starts_afresh(SkillType type, int second)
    {
        var bout = new Bout(Fighter(), Fighter(Ability(TriggerType.EveryCT, 1, EffectOf(type, 100, 1, 9999).OnSelf())));
        bout.Tick();
        // The rush has to change between the two ticks, or a kept amount could not be told from a
        // new one.
        bout.Enemy.RushCount = 10;
        bout.Tick();
        Assert.Equal([100, second], bout.Foe.Effects.Select(effect => effect.SkillEffectValue));
    }
}
