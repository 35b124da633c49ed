using VEM.Server;

namespace VEM.Tests;

public sealed class GameWalkTests
{
    /// <param name="leastViews">
    /// The number of views that a walk must reach. If it reaches fewer, it has got stuck somewhere and proves nothing.
    /// </param>
    [Theory]
    [InlineData(Start.New, 1, 1, 300, 6)]
    [InlineData(Start.Seasoned, 2, 3, 170, 20)] // A complete, a poor and a rich player.
    public void The_whole_game_bears_any_touches_a_bad_line_and_a_jumping_clock(Start start, int seed, int count, int taps, int leastViews)
    {
        List<string> findings = [];
        foreach (int each in GameWalk.Seeds(seed, count))
        {
            using var walk = new GameWalk(start, each);
            walk.Take(taps);
            findings.AddRange(walk.Report.Findings);
            if (walk.Report.Reached.Count < leastViews)
                findings.Add($"WALK_SEED={each} has reached only {string.Join(", ", walk.Report.Reached)}.");
            if (walk.Jumps == 0 || (start == Start.Seasoned && each % 4 != 1 && walk.Became == ""))
                findings.Add($"WALK_SEED={each} has met no other day, or the player has stayed as the start has made them.");
        }
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }
}
