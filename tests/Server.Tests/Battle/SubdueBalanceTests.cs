using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests of the subdue events with the recommended team, on auto and without a boost.</summary>
public sealed class SubdueBalanceTests
{
    const int Battles = 3;

    static double UsualDamage(EventStage stage, int levelsAbove = 0) =>
        Enumerable
            .Range(1, Battles)
            .Select(seed => BattleSetup.Of(Teams.Usual(stage.Level + levelsAbove, Teams.FirstFive), stage.Opposition(), seed))
            .Average(setup => InstantBattle.Play(setup).Statistics.wave_result.Sum(wave => wave.total_damage));

    [Theory]
    [InlineData(300001)]
    [InlineData(300002)]
    public void The_first_boss_falls_at_once_and_the_last_after_a_few_battles(int quest)
    {
        EventStage[] ladder = EventTable.Get(quest).Tabs[0].Stages;
        Assert.InRange(ladder[0].MaxHp / UsualDamage(ladder[0]), 0, 1);
        Assert.InRange(ladder[^1].MaxHp / UsualDamage(ladder[^1]), 1.3, 5);
    }

    [Theory]
    [InlineData(300001)]
    [InlineData(300002)]
    public void The_last_step_of_the_challenge_asks_for_a_grown_team(int quest)
    {
        EventStage stage = EventTable.Get(quest).Tabs[1].Stages[0];
        Assert.InRange(UsualDamage(stage), stage.Steps[1].Need, stage.Steps[^2].Need);
        Assert.True(UsualDamage(stage, levelsAbove: 45) >= stage.Steps[^1].Need);
    }
}
