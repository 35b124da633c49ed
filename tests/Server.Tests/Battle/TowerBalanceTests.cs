using VEM.Network.Domain;
using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of the towers on auto and without sisters.</summary>
public sealed class TowerBalanceTests
{
    const int Battles = 5;

    [Theory]
    [InlineData(0, 1.5, 2.4)]
    [InlineData(25, 2.8, 3)]
    public void The_third_star_asks_for_more_than_the_recommended_team(int levelsAbove, double leastStars, double mostStars)
    {
        IEnumerable<int> ranks = TowerTable
            .FloorsOf(TowerTable.Normal)
            .Take(20)
            .SelectMany(floor =>
                WinningScores(floor, Teams.Usual(floor.Stage.Opposition().RecommendedLevel + levelsAbove, Teams.FirstFive))
                    .Select(floor.RankOf)
            );

        Assert.InRange(ranks.Average() - TowerFloor.Unranked, leastStars, mostStars);
    }

    [Fact]
    public void Every_floor_falls_to_the_recommended_team() =>
        Assert.All(TowerTable.FloorsOf(TowerTable.Normal), floor =>
            Assert.True(WinningScores(floor, Teams.Recommended(floor.Stage.Opposition(), Teams.FirstFive)).Skip(1).Any(), floor.Stage.Name)
        );

    [Fact]
    public void Every_floor_of_an_attribute_tower_falls_to_its_own_characters_at_the_recommended_power() =>
        Assert.All(TowerTable.Lasting.Where(tower => !tower.HasRanks).SelectMany(TowerTable.FloorsOf), floor =>
        {
            int[] own = [.. CharacterTable.All.Where(who => who.Attribute == floor.Tower.Attribute).Select(who => who.Id).Take(5)];
            Assert.True(WinningScores(floor, Teams.Recommended(floor.Stage.Opposition(), own)).Any(), floor.Stage.Name);
        });

    static IEnumerable<int> WinningScores(TowerFloor floor, BattleTeam team)
    {
        for (int seed = 1; seed <= Battles; seed++)
        {
            BattleStartResultEntity setup = BattleSetup.Of(team, floor.Stage.Opposition(), seed);
            int[] enemies = [.. setup.wave_list.Select(wave => wave.enemy_team_position_list.Length)];
            var start = new OpenBattle(
                new(),
                IsPractice: false,
                "",
                (BattleMode)setup.battle_mode,
                enemies,
                [],
                setup.player_team_hp,
                [],
                []
            );
            if (InstantBattle.Play(setup) is { Status: BattleEndStatus.Win } won)
                yield return new BattleReport(start, new() { battle_data = won.Statistics }).ScoreRows().Sum(row => row.point);
        }
    }
}
