/*
 * Plays the same set-up twice, once at a stroke without a stage and once step by step against a
 * stage that behaves waywardly, and compares summaries of the two. The summary holds the end
 * status, the number of random draws and the statistics as JSON. Further tests give a fight up
 * midway, compare seeds, and pin the first numbers of the generator, on which the repeatability
 * rests.
 */
using System.Text.Json;

namespace VEM.Rules.Tests;

/// <summary>Tests that a battle depends only on its setup and its commands. The screen relies on this.</summary>
public sealed class ReplayTests
{
    const int Battles = 400;

    /// <summary>
    /// The serializer skips public fields by default. Without this option, differences in them
    /// would go unnoticed.
    /// </summary>
    static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Any_battle_ends_alike_whatever_the_stage_does(bool isAuto)
    {
        var input = isAuto ? new PlayerInput() : WildBattle.Hands;
        for (int seed = 0; seed < Battles; seed++)
        {
            var setUp = new WildBattle(seed).Make();
            // Taken before either battle runs, so that a change by the first is noticed too.
            string sent = Json(setUp);
            var instant = new InstantBattle(setUp, listener: null, input);
            instant.PlayToEnd();

            var stage = new WaywardStage(input, seed);
            var shown = new ZORBattleMain(setUp, stage, new VocabularyLog());
            shown.Fight.IsAuto = isAuto;
            // The bound turns a battle that never ends into a failed comparison instead of a
            // hanging test.
            for (int step = 0; step < 1_000_000 && shown.BattleUpdate() == BattleEndStatus.None; step++)
                stage.Step();

            Assert.Equal((seed, Summary(instant.Main)), (seed, Summary(shown)));
            Assert.True(sent == Json(setUp), $"Battle {seed} has changed its set-up.");
        }
    }

    [Fact]
    public void Another_seed_is_another_battle()
    {
        var damages = Enumerable
            .Range(0, 5)
            .Select(seed =>
                InstantBattle
                    .Play(SetUp(Fighters(3), [Fighter().At(20)]).With(setUp => setUp.battle_seed = seed))
                    .Statistics.wave_result[0]
                    .total_damage
            );
        Assert.True(damages.Distinct().Count() > 3);
    }

    [Fact]
    public void A_fight_that_was_given_up_ignores_what_the_stage_still_sends()
    {
        for (int seed = 0; seed < 50; seed++)
        {
            var stage = new WaywardStage(WildBattle.Hands, seed);
            var main = new ZORBattleMain(SetUp([Fighter().At(9), Fighter().At(9), Fighter()], [Fighter().At(12), Fighter()]), stage);
            // Gives up after 0, 10, 20 and up to 490 steps, to catch the stage at many different
            // moments.
            for (int step = 0; step < 10 * seed; step++)
            {
                main.BattleUpdate();
                stage.Step();
            }
            main.ReStart();
            string then = Summary(main);
            for (int step = 0; step < 300; step++)
                stage.Step();
            // The tuple is evaluated from left to right, so the summary is taken after one more
            // update, which must change nothing either.
            Assert.Equal((BattleEndStatus.ReStart, MainScene.End, then), (main.BattleUpdate(), main.Scene, Summary(main)));
        }
    }

    [Fact]
    public void The_sequence_of_a_seed_never_changes()
    {
        var random = new VEMRandom(seed: 0);
        Assert.Equal([8833, 4315, 264], [random.Roll(), random.Roll(), random.Roll()]);
        // Empty and reversed ranges return the lower bound but still use up a draw, hence six in
        // all.
        Assert.Equal((7, 7, 7, 6), (random.Range(7, 8), random.Range(7, 7), random.Range(7, 3), random.Draws));
    }

    static string Summary(ZORBattleMain main) => $"{main.EndStatus} after {main.Fight.Random.Draws} draws: {Json(main.Statistics)}";

    static string Json<T>(T record) => JsonSerializer.Serialize(record, WithFields);
}
