using System.Diagnostics;
using VEM.Rules.Battle;
using VEM.Server;

namespace VEM.Bench;

/// <summary>Measures how long the battle rules take to play every encounter on auto, with fully grown teams.</summary>
static class BattleRules
{
    const int Level = 80;
    const int ShownSeconds = 180;

    public static void Measure()
    {
        // In the first run, the rules are still being compiled, as in a player's first battle. Its slowest step is reported separately.
        double coldest = Play().Steps.Max();
        (List<double> steps, double seconds) = Play();
        double forThreeMinutes = steps.Sum() * ShownSeconds / seconds;
        Report.Line(
            $"three minutes of battle by the rules alone ({ShownSeconds * 1000 / forThreeMinutes:N0} times faster than shown)",
            forThreeMinutes,
            ShownSeconds
        );
        steps.Sort();
        Report.Line(
            $"a fixed step of the battle, the slowest in a thousand (the slowest of all, still compiling: {coldest:0} ms)",
            steps[steps.Count * 999 / 1000],
            1
        );
    }

    /// <summary>Returns the milliseconds that each step took, and the seconds that the battles would have lasted on the screen.</summary>
    static (List<double> Steps, double Seconds) Play()
    {
        (List<double> steps, double seconds) = ([], 0);
        foreach ((int number, Encounter encounter) in EncounterTable.All.Index())
        {
            var battle = new InstantBattle(BattleSetup.Of(Team(number), encounter.At(Level), seed: number));
            for (bool goesOn = true; goesOn; )
            {
                long start = Stopwatch.GetTimestamp();
                goesOn = battle.Step();
                steps.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
            seconds += battle.PlayToEnd().Seconds;
        }
        return (steps, seconds);
    }

    static BattleTeam Team(int number)
    {
        var chance = new Chance(number);
        return new BattleTeam(
            [.. chance.Shuffled(CharacterTable.All).Take(5).Select(who => new BattleTeam.Member(OwnedCharacter.FullyGrown(who.Id)))],
            [.. chance.Shuffled(SisterTable.All).Take(2).Select(who => OwnedSister.FullyGrown(who.Id))]
        );
    }
}
