/*
 * Checks the two questions that the skill rules ask before an effect is applied: whom it reaches,
 * and whether its condition holds for a target. Reached writes the units found as a string of lane
 * numbers, so that a table row can name them briefly, and the condition tests call CheckSkillApply
 * directly. Each test also watches the random draws, or counts outcomes over many tries, because a
 * draw too many would change the rest of a battle.
 */
using static VEM.Rules.Battle.Target;

namespace VEM.Rules.Tests;

/// <summary>
/// Tests of which units a skill affects, always in the same battle. The user is on lane 2 and aims at lane 1. Allies are on cells 4, 9, 0,
/// 4 and 15; enemies are on 10, 13, 17 and 6, with lane 4 empty. On both sides attribute, role, HP and attack rise with the lane.
/// </summary>
public sealed class TargetTests
{
    /// <summary>
    /// xUnit creates the class anew for each case, so effects and places from one case do not reach
    /// another.
    /// </summary>
    readonly Bout bout = new(SetUp(Row(5), Row(4)));

    public TargetTests()
    {
        // The cells are given in lane order, and lanes 0 and 3 of the allies share cell 4 to test
        // ties.
        Bout.Place(bout.PlayerNotes, 4, 9, 0, 4, 15);
        Bout.Place(bout.EnemyNotes, 10, 13, 17, 6);
    }

    /// <summary>
    /// The lanes are expected in the order in which they are found. Some kinds take a number and
    /// others a mask whose lowest bit is 1: AllyTargetType 4 is lane 3, while 0b00001 with 0b010
    /// means attribute 1 or camp 2, which gives lanes 0, 1 and 4. Speed is not set by Row, so
    /// AllySpdOver shows that the first lane wins a tie. No kind may draw, not even EnemyRandom4,
    /// since all four enemies are taken anyway.
    /// </summary>
    [Theory]
    [InlineData(Self, "2")]
    [InlineData(AllyAll, "01234")]
    [InlineData(AllyOtherSelf, "0134")]
    [InlineData(AllyHpOver, "4")]
    [InlineData(AllyAtkUnder, "0")]
    [InlineData(AllySpdOver, "0")]
    [InlineData(AllyTargetLeft1, "1")]
    [InlineData(AllyTargetLeft4, "01")]
    [InlineData(AllyTargetRight1, "3")]
    [InlineData(AllyTargetRight2, "34")]
    [InlineData(AllyNoteAdjacent, "13", 1)]
    [InlineData(DefencePlayerNote, "123", 1)]
    [InlineData(AllyTargetLane, "03", 0b01001)]
    [InlineData(AllyTargetRightOrLeft, "4", 1)]
    [InlineData(AllyTargetNoteFront, "03")]
    [InlineData(AllyTargetNoteFront2, "1")]
    [InlineData(AllyTargetNoteFront3, "1")]
    [InlineData(AllyTargetNoteLast, "4")]
    [InlineData(AllyTargetNoteFrontN, "03", 2)]
    [InlineData(AllyTargetNoteFrontN, "4", 9)]
    [InlineData(AllyNoteAfterN, "14", 2)]
    [InlineData(AllyNoteAfterN, "", 4)]
    [InlineData(AllyUnison, "2")]
    [InlineData(AllyTargetType, "3", 4)]
    [InlineData(AllyTargetTypeOrRace, "014", 0b00001, 0b010)]
    [InlineData(AllyTargetTypeAndAttackType, "1", 0b00011, 0b00110)]
    [InlineData(AllyTargetRaceAndType, "3", 0b001, 0b01000)]
    [InlineData(AllyTargetRaceAndType, "", 0, 0b00011)]
    [InlineData(EnemySingle, "1")]
    [InlineData(EnemyAll, "0123")]
    [InlineData(EnemyHpUnder, "0")]
    [InlineData(EnemyAtkOver, "3")]
    [InlineData(EnemyNoteNear, "01")]
    [InlineData(EnemyNoteNear6, "012")]
    [InlineData(EnemyNoteAdjacent, "012")]
    [InlineData(EnemyNoteAdjacent4, "0123")]
    [InlineData(EnemyLaneOpposite, "2")]
    [InlineData(EnemyTargetNoteFrontN, "3", 2)]
    [InlineData(EnemyRandom4, "0123")]
    [InlineData(HitTarget, "")]
    public void Lanes(Aim kind, string lanes, int x = 0, int y = 0) =>
        Assert.Equal(0, bout.DrawsOf(() => Assert.Equal(lanes, Reached(kind, x, y))));

    [Fact]
    public void Random_targets_are_drawn_among_those_who_show_themselves()
    {
        // Three out of four takes one draw for each place, and the result is still in lane order.
        Assert.Equal(3, bout.DrawsOf(() => Assert.Matches("^(012|013|023|123)$", Reached(EnemyRandom3))));
        bout.Give(bout.EnemyNotes[0], EffectOf(Stealth));
        Assert.Equal("123", Reached(EnemyRandom3));
        // The effects pile up: lane 0 stays hidden, and the provocation on lane 2 then draws the
        // whole choice to itself.
        bout.Give(bout.EnemyNotes[2], EffectOf(Provocation));
        Assert.Equal("2", Reached(EnemyRandom3));
    }

    [Fact]
    public void There_is_nobody_behind_a_lone_candidate()
    {
        // Only lane 4 is left on a cell other than the user's.
        Bout.Place(bout.PlayerNotes, 0, 0, 0, 0, 15);
        Assert.Equal("", Reached(AllyTargetNoteFront3));
    }

    /// <summary>The condition is checked for the enemy on lane 3.</summary>
    [Theory]
    [InlineData(true, ApplyType.AllyHpOver, 10_000)]
    [InlineData(true, ApplyType.AllyHpUnder, 10_000)]
    [InlineData(true, ApplyType.EnemyHpOver, 10_000)]
    [InlineData(true, ApplyType.EnemyHpUnder, 10_000)]
    [InlineData(false, ApplyType.EnemyHpUnder, 9999)]
    [InlineData(true, ApplyType.AllyStanGaugeOver, 5)]
    [InlineData(true, ApplyType.AllyStanGaugeUnder, 5)]
    [InlineData(true, ApplyType.EnemyStanGaugeOver, 5)]
    [InlineData(true, ApplyType.EnemyStanGaugeUnder, 5)]
    [InlineData(true, ApplyType.TargetType, 4)]
    [InlineData(false, ApplyType.TargetTypeOut, 4)]
    [InlineData(true, ApplyType.TargetCtOver, 6)]
    [InlineData(true, ApplyType.TargetCtUnder, 6)]
    [InlineData(false, ApplyType.NormalTargetCTUnder, 12)]
    [InlineData(true, ApplyType.NormalTargetCTUnder, 13)]
    [InlineData(true, ApplyType.NormalTargetCTOver, 13)]
    [InlineData(true, ApplyType.MainTargetNearNote, 7)]
    [InlineData(false, ApplyType.MainTargetNearNote, 6)]
    [InlineData(true, ApplyType.TargetFacingLane, 1)]
    [InlineData(true, ApplyType.MainTargetType, 0b01000)]
    [InlineData(false, ApplyType.MainTargetType, 0b00101)]
    [InlineData(true, ApplyType.TargetTypeOrRace, 0, 0b001)]
    [InlineData(false, ApplyType.TeamFormationType, 1, 1, 2)]
    [InlineData(true, ApplyType.AllyRaceOver, 1, 2)]
    [InlineData(true, ApplyType.AllyRaceCount, 0b011, 2)]
    [InlineData(false, ApplyType.AllyRaceCount, 0b111, 2)]
    [InlineData(true, ApplyType.AllyRaceCount, 0, 9)]
    [InlineData(false, ApplyType.AllyTeamEachAttackType, 0)]
    [InlineData(true, ApplyType.DifferentType, 5)]
    [InlineData(true, ApplyType.AllyTypeOrRaceInAttackType, 0b00100, 0b001, 3)]
    [InlineData(true, ApplyType.VeryBackCondition, 1, 5)]
    [InlineData(false, ApplyType.VeryBackCondition, 2, 1)]
    [InlineData(true, ApplyType.TargetNotSpecifiedSkill, 0, 500)]
    [InlineData(false, ApplyType.TargetNotSpecifiedSkill, 0)]
    [InlineData(false, ApplyType.AllyUnisonCount, 0)]
    [InlineData(true, ApplyType.AllyTeamUnisonCount, 1)]
    [InlineData(false, ApplyType.ThisSkillStun, 0)]
    [InlineData(true, (ApplyType)59, 0)]
    public void Conditions(bool holds, ApplyType condition, int a1, int a2 = 0, int a3 = 0)
    {
        // The user is on lane 2, the enemy checked on lane 3 (cell 6), and the main target on lane
        // 1 (cell 13). So TargetCtOver and TargetCtUnder both hold at 6, as the bounds are
        // inclusive, while NormalTargetCTUnder needs 13. MainTargetNearNote measures the 7 cells
        // between the two enemies. Exactly one draw is made whether the condition holds or not,
        // and even for the unknown type 59, which counts as met.
        var effect = new ZORBattleSkillData(EffectOf(AtkDown).If(condition, a1, a2, a3));
        Assert.Equal(
            1,
            bout.DrawsOf(() =>
                Assert.Equal(holds, bout.Fight.Skills.CheckSkillApply(effect, bout.PlayerNotes[2], bout.EnemyNotes[3], bout.EnemyNotes[1]))
            )
        );
    }

    [Fact]
    public void Whoever_has_acted_more_often_is_ahead()
    {
        var two = new Bout();
        // A tie counts as not ahead: the condition holds at the start, fails once the enemy has
        // had one turn more, and holds again when the user has caught up.
        var effect = new ZORBattleSkillData(EffectOf(AtkDown).If(ApplyType.TargetNotAhead));

        Assert.True(IsMet());
        two.Turn(two.Foe);
        Assert.False(IsMet());
        two.Turn(two.Hero);
        Assert.True(IsMet());

        bool IsMet() => two.Fight.Skills.CheckSkillApply(effect, two.Hero, two.Foe, two.Foe);
    }

    /// <summary>
    /// The rate is multiplied by the resistance factor. Of 2000 tries at 6000, about 1200 pass at
    /// grade 3 and about 600 at grade 2. Grade 1 makes the rate 0, and only a rare draw of zero
    /// passes. None ignores the rate. AllyAffiliatRate passes about half at 1000, five times its
    /// face value in this team of five. The bounds leave room for chance.
    /// </summary>
    [Theory]
    [InlineData(ApplyType.None, 0, 3, 2000, 2000)]
    [InlineData(ApplyType.Any, 6000, 3, 1130, 1270)]
    [InlineData(ApplyType.Any, 6000, 2, 540, 660)]
    [InlineData(ApplyType.Any, 10_000, 1, 0, 3)]
    [InlineData(ApplyType.AllyAffiliatRate, 1000, 3, 930, 1070)]
    public void Chances_in_two_thousand_tries(ApplyType condition, int rate, int grade, int fewest, int most)
    {
        bout.Foe.UnitData.ResistData.poison = grade;
        var poison = new ZORBattleSkillData(EffectOf(Poison).If(condition, rate: rate));
        Assert.InRange(
            Enumerable.Range(0, 2000).Count(_ => bout.Fight.Skills.CheckSkillApply(poison, bout.Hero, bout.Foe, bout.Foe)),
            fewest,
            most
        );
    }

    [Fact]
    public void A_rate_of_zero_passes_on_a_draw_of_zero() =>
        Assert.InRange(Enumerable.Range(0, 200_000).Count(_ => bout.Fight.Skills.RollAgainst(bout.Foe, AtkDown, rate: 0)), 5, 40);

    string Reached(Aim kind, int x = 0, int y = 0) =>
        string.Concat(
            bout.Fight.Skills.SkillTarget(new ZORBattleSkillData(EffectOf(Attack).On(kind, x, y)), bout.PlayerNotes[2], bout.EnemyNotes[1])
                .Select(note => note.LaneId)
        );

    /// <summary>
    /// Attribute and role are the lane plus 1, and the camps repeat as 1, 2, 3, 1, 2. The expected
    /// lanes and masks in the tables rest on these numbers.
    /// </summary>
    static Unit[] Row(int count) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(lane =>
                    Fighter()
                        .With(unit =>
                            (unit.attr_type, unit.role, unit.camp, unit.hp, unit.attack) = (
                                lane + 1,
                                lane + 1,
                                lane % 3 + 1,
                                100 + lane,
                                100 + lane
                            )
                        )
                ),
        ];
}
