/*
 * Pins the battle's arithmetic: damage, attack, guards, knock back, gauge, resistance and the
 * judging of taps. Most tests build a Bout from plain fighters, put effects on a unit with Give,
 * and then ask the calculation or the unit for one figure, so no turn has to be played. A few go
 * through Use or Tick, because the figure depends on lost HP, a limit or a cool time. Rates are in
 * ten-thousandths, so 10_000 is the whole, and a plain fighter has an attack of 1000.
 */
namespace VEM.Rules.Tests;

public sealed class FormulaTests
{
    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    [InlineData(4, false)]
    public void A_marked_weak_point_is_critical_for_those_who_strike_the_weakness(int attacker, bool isCritical)
    {
        // Attribute 2 is strong against 1, 3 is weak against it and 4 is neutral. With the rate at
        // the full 10_000, only the attribute can decide the outcome.
        var bout = new Bout(Fighter().With(unit => unit.attr_type = attacker), Fighter().With(unit => unit.attr_type = 1));
        bout.Give(bout.Foe, EffectOf(WeakPoint, 10_000));
        Assert.Equal(
            isCritical,
            bout.Fight.Calculation.CaluculationNormalDamage(bout.Hero, bout.Foe, new DamageInput(AttackType.Ex, 0, 1)).IsCritical
        );
    }

    [Theory]
    [InlineData(2, 1, true, AbilityCompatibility.Week)]
    [InlineData(3, 2, false, AbilityCompatibility.Week)]
    [InlineData(1, 3, true, AbilityCompatibility.Week)]
    [InlineData(1, 2, true, AbilityCompatibility.Resist)]
    [InlineData(3, 1, false, AbilityCompatibility.Resist)]
    [InlineData(5, 4, true, AbilityCompatibility.Week)]
    [InlineData(5, 4, false, AbilityCompatibility.None)]
    [InlineData(9, 1, true, AbilityCompatibility.None)]
    public void Attributes(int attacker, int target, bool byPlayer, AbilityCompatibility expected)
    {
        // Attributes 1, 2 and 3 form a ring: 2 beats 1, 3 beats 2 and 1 beats 3, whichever side
        // strikes. Attribute 5 beats 4 only when the player's side strikes, which is why the row
        // for 5 against 4 stands there twice.
        var (first, second) = (Fighter().With(unit => unit.attr_type = attacker), Fighter().With(unit => unit.attr_type = target));
        var bout = byPlayer ? new Bout(first, second) : new Bout(second, first);
        var (from, to) = byPlayer ? (bout.Hero, bout.Foe) : (bout.Foe, bout.Hero);
        Assert.Equal(expected, ZORBattleUtility.GetAbilityCompatibility(from, to));
        // The same pair is asked again, so a forced weakness must win over resistance, over
        // neutral pairs and over the unknown attribute 9.
        bout.Give(to, EffectOf(ForceWeak));
        Assert.Equal(AbilityCompatibility.Week, ZORBattleUtility.GetAbilityCompatibility(from, to));
    }

    /// <summary>With numbers this large, another order of the factors or a higher precision would give another result.</summary>
    [Fact]
    public void Damage_is_the_product_in_single_precision_of_a_critical_roll_and_then_a_fluctuation()
    {
        // Still exact as a float, but 1.5 times it is 18_518_515.5, where floats are 2 apart, so
        // the product already rounds to 18_518_516. That makes each rounding step visible in the
        // result.
        const int attack = 12_345_677;
        for (int seed = 0; seed < 40; seed++)
        {
            var hero = Fighter().With(unit => (unit.attack, unit.critical, unit.attr_type) = (attack, 5000, 2));
            var setUp = SetUp([hero], [Fighter()]).With(s => (s.battle_seed, s.base_rush_correction) = (seed, 11_300));
            var bout = new Bout(setUp);
            bout.Foe.SetStun();
            // The twin has the fight's seed and is moved on to the same number of draws, so its
            // next values are those that the hit is about to use. This must be done before the hit
            // is calculated.
            var twin = new VEMRandom(seed);
            while (twin.Draws < bout.Fight.Random.Draws)
                twin.Roll();

            var hit = bout.Fight.Calculation.CaluculationNormalDamage(
                bout.Hero,
                bout.Foe,
                new DamageInput(AttackType.Ex, RushCount: 1, SkillValue: 1.7f)
            );

            // The twin has to draw in the order of the formula, critical first and fluctuation
            // second. Swapped, both would read the wrong numbers.
            float critical = twin.Roll() < 5000 ? 1.5f : 1f;
            // The upper bound is exclusive, so the draw is 0 to 100 and the factor 1.00 to 1.01.
            // The division is in double precision and the sum in single.
            float fluctuation = (float)(twin.Range(0, 101) / 10_000.0) + 1f;
            // Inside out: weakness 1.5, attack, critical and skill value, then the rush correction
            // of 11_300 as 1.13, the fluctuation, and 2 for the stunned target. Only the end
            // result is rounded up.
            Assert.Equal((long)MathF.Ceiling(2f * (fluctuation * (1.13f * (1.5f * attack * critical * 1.7f)))), hit.Damage);
            // Equal counts prove that a hit takes exactly two draws. One more or less would shift
            // each later event of a battle.
            Assert.Equal(twin.Draws, bout.Fight.Random.Draws);
        }
    }

    [Theory]
    [InlineData(0, 1f)]
    [InlineData(1, 1.05f)]
    [InlineData(7, 1.45f)]
    [InlineData(50, 1.75f)]
    public void Rush_tiers(int rush, float factor)
    {
        // Each tier pays for the hits that fall into it, and the parts add up. A rush of 7 gives 1
        // + 5 × 0.05 + 2 × 0.10 = 1.45. Hits past the last tier add nothing, so 50 gives the same
        // 1.75 as 10 would.
        var bout = new Bout();
        bout.Fight.SetUp.rush_correction_list =
        [
            new()
            {
                min_rush_count = 1,
                max_rush_count = 5,
                rising_value = 500,
            },
            new()
            {
                min_rush_count = 6,
                max_rush_count = 10,
                rising_value = 1000,
            },
        ];
        Assert.Equal(factor, bout.Fight.Calculation.RushOffset(rush, bout.Hero));
    }

    /// <summary>
    /// Percentages are added before they meet the attack of 1000: Charge 50, plus 20, minus 5 gives
    /// 1650, where multiplying would give 1725. A full AtkDown still leaves a fifth. Two equal
    /// AttackBuffEffectTimeUp count once: 3346 × 1.5 is 5019, so 1501.9 becomes 1502. An inborn
    /// buff is not strengthened at all.
    /// </summary>
    public static TheoryData<int, Effect[]> Attacks =>
        new()
        {
            { 1650, [EffectOf(Charge), EffectOf(AtkUp, 2000), EffectOf(AtkDown, 500)] },
            { 200, [EffectOf(AtkDown, 10_000)] },
            { 1050, [EffectOf(AtkUpAtkRate, 500)] },
            { 1200, [EffectOf(ModeChangeB, 2000)] },
            { 1000, [EffectOf(ModeChange, 2000)] },
            { 1502, [EffectOf(AtkUp, 3346), EffectOf(AttackBuffEffectTimeUp, 5000), EffectOf(AttackBuffEffectTimeUp, 5000)] },
            { 1100, [EffectOf(AtkUp, 1000, v4: Inborn), EffectOf(AttackBuffEffectTimeUp2, 5000)] },
        };

    [Theory]
    [MemberData(nameof(Attacks))]
    public void Attack_values(int expected, Effect[] effects)
    {
        var bout = new Bout();
        bout.Give(bout.Hero, effects);
        Assert.Equal(expected, bout.Hero.GetAttack());
    }

    [Fact]
    public void An_attack_grows_as_the_other_side_falls()
    {
        // The hit takes 70 percent of the enemy's 100_000 HP, and a value of 1 gives one percent
        // of attack for each percent lost, hence 1700.
        var bout = new Bout();
        bout.Give(bout.Hero, EffectOf(PassiveHpDownAtkUp, 1));
        bout.Use(Fixed(70_000));
        Assert.Equal(1700, bout.Hero.GetAttack());
    }

    [Fact]
    public void Where_enemies_are_beaten_one_by_one_it_grows_with_each_of_them()
    {
        // In this mode the share of beaten enemies counts and not the lost HP. A scratch of 1
        // changes nothing, and one beaten enemy out of two gives half as much again.
        var bout = new Bout(SetUp([Fighter()], Fighters(2)).In(BattleMode.DefeatAttack));
        bout.Give(bout.Hero, EffectOf(PassiveHpDownAtkUp, 1));
        bout.Use(Fixed(1));
        Assert.Equal(1000, bout.Hero.GetAttack());
        bout.Use(Fixed(1000));
        Assert.Equal(1500, bout.Hero.GetAttack());
    }

    /// <summary>
    /// Rises and falls add up: 30 - 10 - 5 percent makes 11_500. The cuts in the last row add as
    /// well, since multiplying 0.75 by 0.75 would leave 5625. However strong the guard, at least 1
    /// remains. PassiveDamageCutMultipleAttack loses its second value for each target after the
    /// first, so against three it cuts 3000 - 2 × 1000 and leaves 9000.
    /// </summary>
    public static TheoryData<long, Effect[]> Guards =>
        new()
        {
            { 11_500, [EffectOf(DmgUp, 3000), EffectOf(DamageDown, 1000), EffectOf(PassiveDamageDownRaceOut, 500, 2)] },
            { 1, [EffectOf(DamageDown, 20_000)] },
            { 15_000, [EffectOf(DmgUp, 2500), EffectOf(Purgatory, 2000), EffectOf(Stigmata, 9000)] },
            { 7500, [EffectOf(PassiveDamageDownTypeOutCount2, 500)] },
            { 7000, [EffectOf(PassiveDamageCutRace, 3000)] },
            { 10_000, [EffectOf(PassiveDamageCutRace, 3000, 1, 2)] },
            { 9000, [EffectOf(PassiveDamageCutMultipleAttack, 3000, 1000)] },
            { 7500, [EffectOf(PassiveDamageCutType, 2500, 1, 1), EffectOf(PassiveDamageCutAttackType, 2500, 1, 2)] },
            { 5000, [EffectOf(PassiveDamageCutUnison, 2500), EffectOf(PassiveDamageCutNoCritical, 2500)] },
        };

    [Theory]
    [MemberData(nameof(Guards))]
    public void What_is_left_of_ten_thousand_against_three_targets(long expected, Effect[] effects)
    {
        var bout = new Bout();
        bout.Give(bout.Foe, effects);
        // Two stages in a fixed order: the rates are applied first, and the cuts then work on what
        // the rates have left.
        long rated = bout.Foe.GetDamageRateValue(10_000, AttackType.Ex, isCharged: false, bout.Hero);
        Assert.Equal(expected, bout.Foe.GetDamageCutValue(rated, bout.Hero, targetCount: 3, isCritical: false, multipleCount: 0));
    }

    [Fact]
    public void A_guard_that_was_broken_rests_for_its_cool_time()
    {
        var bout = new Bout();
        bout.Give(bout.Foe, EffectOf(PassiveDamageDownNormalAttack, 3000, 1000, 2));
        long Of(AttackType kind) => bout.Foe.GetDamageRateValue(10_000, kind, isCharged: false, bout.Hero);
        // The elements are evaluated from left to right, and each call may change the guard. The
        // first EX attack is reduced, the normal attack breaks the guard and does 10 percent more,
        // and the next EX attack meets no guard.
        Assert.Equal([7000, 11_000, 10_000], [Of(AttackType.Ex), Of(AttackType.Normal), Of(AttackType.Ex)]);
        bout.Tick(2);
        Assert.Equal(7000, Of(AttackType.Ex));
    }

    [Fact]
    public void The_smallest_limit_caps_a_hit_after_the_boost()
    {
        var bout = new Bout(SetUp([Fighter()], [Fighter()]).With(setUp => setUp.boost_setting = 8));
        bout.Give(bout.Foe, EffectOf(PassiveDamageLimit, 5000), EffectOf(PassiveDamageLimit, 3000));
        // Without the boost this hit does about 1000, below both limits. A cap applied before the
        // boost would therefore let more than 3000 through.
        bout.Use(EffectOf(Attack, 10_000));
        Assert.Equal(3000, bout.Dealt);
        Assert.Equal(["BE_15009_1"], bout.Flashes);
    }

    /// <summary>
    /// With neutral attributes the push is 150 divided by the target's weight: 150 / 30 is 5, and
    /// 150 / 140 comes down to 1. A weight of 0 counts as 1 and gives 150 instead of a failed
    /// division.
    /// </summary>
    [Theory]
    [InlineData(1, 30, false, 5)]
    [InlineData(2, 30, false, 7)]
    [InlineData(3, 30, false, 3)]
    [InlineData(1, 30, true, 10)]
    [InlineData(1, 140, false, 1)]
    [InlineData(1, 0, false, 150)]
    public void Knock_back_of_a_normal_attack(int attribute, int weight, bool isCharged, int cells)
    {
        var bout = new Bout(Fighter().With(unit => unit.attr_type = attribute), Fighter().With(unit => unit.weight = weight));
        // The charge is on the unit that is struck, not on the attacker, and it doubles the push
        // from 5 to 10.
        if (isCharged)
            bout.Give(bout.Foe, EffectOf(Charge));
        Assert.Equal(cells, ZORBattleCalculationManager.CaluculationKnockBack(bout.Hero, bout.Foe));
    }

    /// <summary>
    /// Each row fits members - targets + 1, so five members against two targets push 4 cells, and
    /// against five targets still 1.
    /// </summary>
    [Theory]
    [InlineData(2, 1, 2)]
    [InlineData(5, 1, 5)]
    [InlineData(5, 2, 4)]
    [InlineData(5, 3, 3)]
    [InlineData(5, 5, 1)]
    public void A_unison_pushes_further_with_more_members_and_less_with_more_targets(int members, int targets, int cells)
    {
        var bout = new Bout();
        Assert.Equal(cells, ZORBattleCalculationManager.CalculateUnisonKnockBack(bout.Hero, bout.Foe, members, targets));
    }

    /// <summary>
    /// Four times the rate gives only twice the points, 80 instead of 160, so the unit's own rate
    /// is capped. Effects can lift the result beyond that cap, to 120 here.
    /// </summary>
    [Theory]
    [InlineData(50, 0, 40)]
    [InlineData(200, 0, 80)]
    [InlineData(50, 900, 120)]
    public void Ex_gauge_of_a_normal_attack(int rate, int byEffects, int points)
    {
        var bout = new Bout(Fighter().With(unit => unit.ex_gauge_rate = rate));
        bout.Give(bout.Hero, EffectOf(ExRateUp, byEffects));
        Assert.Equal(points, bout.Fight.Calculation.CaluculationSkillGauge(SkillGaugeUpType.NormalAttack, bout.Hero));
    }

    /// <summary>
    /// Both resistances are subtracted from the grade, so a negative one raises it. The factor is
    /// half of what the grade exceeds 1 by, held between 0 and 2: 3 - 1 gives 0.5, 3 + 1 gives 1.5,
    /// and 5 + 3 stops at 2. AtkDown has no grade in this set-up and stays at 1.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 0, 0.5f)]
    [InlineData(3, 2, 0, 0f)]
    [InlineData(3, 0, -1, 1.5f)]
    [InlineData(0, 0, 0, 0f)]
    [InlineData(5, 0, -3, 2f)]
    public void Resistance_grades(int grade, int againstPoison, int againstAll, float factor)
    {
        var bout = new Bout(Fighter().With(unit => unit.resist_data.poison = grade));
        bout.Give(bout.Hero, EffectOf(PoisonResistance, againstPoison), EffectOf(AllResistance, againstAll));
        Assert.Equal((factor, 1f), (bout.Hero.BadStatusResistanceRate(Poison), bout.Hero.BadStatusResistanceRate(AtkDown)));
    }

    /// <summary>
    /// Each pair of rows lies on the two sides of a bound. The better judgement includes its bound:
    /// 1.24 is still GOOD, and 1.07 and 0.93 are still PREFECT. A ring that has run to its end
    /// counts as OK.
    /// </summary>
    [Theory]
    [InlineData(1.2401f, Timing.OK)]
    [InlineData(1.24f, Timing.GOOD)]
    [InlineData(1.0701f, Timing.GOOD)]
    [InlineData(1.07f, Timing.PREFECT)]
    [InlineData(0.93f, Timing.PREFECT)]
    [InlineData(0.9299f, Timing.GOOD)]
    [InlineData(0.78f, Timing.GOOD)]
    [InlineData(TimingTap.EndScale, Timing.OK)]
    public void The_tap_is_judged_by_the_ring(float scale, Timing timing) => Assert.Equal(timing, TimingTap.Judge(scale));

    [Fact]
    public void Field_effects_hold_for_one_side_and_those_who_meet_their_condition()
    {
        Unit[] players = [.. new[] { 1, 2, 3 }.Select(attribute => Fighter().With(unit => unit.attr_type = attribute))];
        // The mask 0b101 has the bits for attributes 1 and 3, so players 0 and 2 move 20 percent
        // less, 8 instead of 10. The enemy keeps 10 because the effect belongs to the player's
        // side, whatever its attribute.
        var bout = new Bout(SetUp(players, [Fighter()]).Under(TeamType.Player, FieldEffectType.NoteMoveRate, 2000));
        bout.Fight.Field.FieldEffect[0]
            .With(effect => (effect.condition_type, effect.condition_value_1) = ((int)FieldConditionType.Attribute, 0b101));
        Assert.Equal([8, 10, 8, 10], bout.Player.Units.Append(bout.Foe).Select(note => bout.Fight.Field.GetNoteMoveCount(note, 10)));
    }
}
