using VEM.Rules.Battle;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>The subdue events on auto, by the recommended team and without a boost.</summary>
public class SubdueBalanceTests
{
    const int Battles = 3;

    static double UsualDamage(EventStage stage, int levelsAbove = 0) =>
        Enumerable
            .Range(1, Battles)
            .Select(seed => BattleSetup.Of(Teams.Usual(stage.Level + levelsAbove, Teams.FirstFive), stage.Opposition(), seed))
            .Average(setup => InstantBattle.Play(setup).Statistics.wave_result.Sum(wave => wave.total_damage));

    [Fact]
    public void Print() => File.WriteAllLines("/tmp/subdue/bal", EventTable.Of(EventKind.Subdue).SelectMany(e => e.Stages).Select(s => $"{s.Id} L{s.Level} {s.MaxHp} {UsualDamage(s):0} +15: {UsualDamage(s, 15):0} +40: {(s.IsDamageChallenge ? UsualDamage(s, 40) : 0):0}"));
}
