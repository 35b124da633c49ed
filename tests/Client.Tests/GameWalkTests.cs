using VEM.Server;

namespace VEM.Tests;

public class GameWalkTests
{
    [Theory]
    [InlineData(Start.New, 1000)]
    [InlineData(Start.Seasoned, 1000)]
    public void The_whole_game_bears_any_touches_a_bad_line_and_a_jumping_clock(Start start, int taps)
    {
        List<string> findings = [];
        foreach (int seed in GameWalk.Seeds)
        {
            using var walk = new GameWalk(start, seed);
            walk.Take(taps);
            findings.AddRange(walk.Report.Findings);
        }
        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }
}
