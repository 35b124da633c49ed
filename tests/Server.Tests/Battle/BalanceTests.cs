using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>
/// Tests of how hard the battles are. In most of them, the five characters with whom a player begins fight on auto. They are grown as usual
/// for their level.
/// </summary>
public sealed class BalanceTests
{
    const int Battles = 20;

    static readonly EncounterAtLevel[] story =
    [
        .. MainQuestTable.Stages.Select(main => EncounterTable.Get(main.Stage.Encounter).At(main.Stage.Level)),
    ];

    sealed record Result(string Name, double Wins, double Seconds, bool RanOutOfTime)
    {
        public override string ToString() => $"{Name, -28} {Wins, 5:P0} {Seconds, 4:0} s";
    }

    [Theory]
    [InlineData("harbour-1")]
    [InlineData("harbour-2")]
    [InlineData("harbour-3")]
    public void A_new_player_wins_the_first_battles_in_about_a_minute(string key)
    {
        Result result = Play(story.Where(stage => stage.Encounter.Key == key).MinBy(stage => stage.Level)!, teamLevel: 1);

        Assert.Equal(1, result.Wins);
        Assert.InRange(result.Seconds, 30, 100);
    }

    [Fact]
    public void The_recommended_power_wins_and_no_battle_drags_on()
    {
        EncounterAtLevel[] others =
        [
            .. BattleWorld
                .Encounters.Except(story.Select(stage => stage.Encounter))
                .Where(encounter =>
                    encounter.Mode is not (BattleMode.DamageAttack or BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge)
                )
                .Select(encounter => encounter.At(50)),
        ];

        Result[] results = [.. story.Concat(others).Select(opposition => Play(opposition, opposition.RecommendedLevel))];

        if (Environment.GetEnvironmentVariable("PELLORAN_BALANCE") is { } file)
            File.WriteAllLines(file, results.Select(result => $"{result}"));
        Assert.All(results, result => Assert.True(result is { Wins: >= 0.6, Seconds: < 300, RanOutOfTime: false }, $"{result}"));
        Assert.InRange(results.Average(result => result.Wins), 0.9, 1);
    }

    [Fact]
    public void Two_thirds_of_the_recommended_power_are_too_little()
    {
        Result[] results =
        [
            .. story
                .Where(stage => stage.RecommendedLevel >= 20)
                .Select(stage => Play(stage, Teams.LevelFor(stage.RecommendedPower * 2 / 3, Teams.FirstFive))),
        ];

        Assert.All(results, result => Assert.True(result.Wins < 1, $"{result}"));
        Assert.InRange(results.Average(result => result.Wins), 0, 0.5);
    }

    [Fact]
    public void The_recommended_power_is_that_of_such_a_team() =>
        Assert.All(story, stage =>
            Assert.InRange((double)Teams.Usual(stage.RecommendedLevel, Teams.FirstFive).Power() / stage.RecommendedPower, 0.85, 1.15)
        );

    /// <summary>
    /// The stage after a boss may be easier, as a rest. If two stages in a row were easier, the one before them would be too hard.
    /// </summary>
    [Theory]
    [InlineData(Difficulty.Normal)]
    [InlineData(Difficulty.Hard)]
    public void No_step_is_harder_than_the_one_after_the_next(Difficulty difficulty)
    {
        MainStage[] steps = [.. MainQuestTable.Stages.Where(main => main.Difficulty == difficulty && !main.Stage.IsChallenge)];

        Assert.All(steps.Zip(steps.Skip(2), (step, later) => (step, later)), pair =>
            Assert.True(PowerFor(pair.step) <= PowerFor(pair.later), $"{pair.step.Label} and {pair.later.Label}")
        );

        static int PowerFor(MainStage main) => main.Stage.Opposition().RecommendedPower;
    }

    /// <summary>The team is just strong enough for the stage before the boss.</summary>
    [Fact]
    public void Bosses_need_growth_or_a_players_hand()
    {
        (EncounterAtLevel Before, EncounterAtLevel Boss)[] bosses =
        [
            .. story.Zip(story.Skip(1)).Where(pair => pair.Second.Encounter.Mode == BattleMode.Boss),
        ];

        double onAuto = bosses.Average(pair => Play(pair.Boss, pair.Before.RecommendedLevel).Wins);
        double byHand = bosses.Average(pair => Play(pair.Boss, pair.Before.RecommendedLevel, Hands.Careful).Wins);

        Assert.InRange(onAuto, 0.2, 0.65);
        Assert.InRange(byHand, onAuto + 0.15, 1);
    }

    /// <summary>At level 85, the second skills of all characters are unlocked.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(85)]
    public void Auto_battle_uses_no_fewer_skills_when_the_gauge_is_full(int level)
    {
        var blows = new List<(bool IsFull, int Skills, int Acts)>();
        foreach (int seed in Enumerable.Range(1, Battles))
        {
            BattleTeam team = Teams.Usual(level, Teams.Akari, Teams.Kohaku, Teams.Jin, Teams.Kureha);
            var battle = new Witness(BattleSetup.Of(team, Witness.Sparring(Foes.Jelly), seed));
            (int gauge, int skills, int acts) = (0, 0, 0);
            while (battle.Until(_ => true))
            {
                (int nowSkills, int nowActs) = (
                    battle.Main.Statistics.ex_skill_data.Sum(each => each.count),
                    battle.Main.Statistics.act_count
                );
                if (nowActs > acts && gauge >= 100)
                    blows.Add((gauge >= 200, nowSkills - skills, nowActs - acts));
                gauge = battle.Player.SkillGauge;
                skills = nowSkills;
                acts = nowActs;
            }
        }

        Assert.True(Share(isFull: true) > Share(isFull: false));

        double Share(bool isFull) =>
            (double)blows.Where(each => each.IsFull == isFull).Sum(each => each.Skills)
            / blows.Where(each => each.IsFull == isFull).Sum(each => each.Acts);
    }

    static Result Play(EncounterAtLevel opposition, int teamLevel, PlayerInput? hand = null)
    {
        BattleTeam team = Teams.Usual(teamLevel, Teams.FirstFive) with { Sisters = [Teams.FirstSister] };
        BattleOutcome[] outcomes =
        [
            .. Enumerable.Range(1, Battles).Select(seed => InstantBattle.Play(BattleSetup.Of(team, opposition, seed), input: hand)),
        ];
        return new Result(
            $"{opposition.Encounter.Key} at {opposition.Level}, team {teamLevel}",
            outcomes.Average(outcome => (outcome.Status == BattleEndStatus.Win).AsFlag()),
            outcomes.Average(outcome => outcome.Seconds),
            outcomes.Any(outcome => outcome.Status == BattleEndStatus.TimeOver)
        );
    }
}
