using VEM.Server;

namespace VEM.Tests;

public class GameWalkTests
{
    /// <param name="leastViews">Fewer mean that the walk has lost its way, and proves nothing.</param>
    [Theory]
    [InlineData(Start.New, 300, 6)]
    [InlineData(Start.Seasoned, 500, 25)]
    public void The_whole_game_bears_any_touches_a_bad_line_and_a_jumping_clock(Start start, int taps, int leastViews)
    {
        List<string> findings = [];
        foreach (int seed in GameWalk.Seeds)
        {
            using var walk = new GameWalk(start, seed);
            walk.Take(taps);
            findings.AddRange(walk.Report.Findings);
            if (walk.Report.Reached.Count < leastViews)
                findings.Add($"WALK_SEED={seed} has reached only {string.Join(", ", walk.Report.Reached)}.");
        }
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }
}
