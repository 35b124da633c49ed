using VEM.Novel;

namespace VEM.Tests;

/// <summary>What she reads.</summary>
public sealed class StoryHandTests : HandTestBase
{
    /// <summary>The choices appear where she taps through the pages.</summary>
    [Theory]
    [InlineData(0.25)]
    [InlineData(0.5)]
    [InlineData(0.6)]
    public void Steady_taps_leave_time_to_read_the_choices(double pause)
    {
        play.Add(
            new Dictionary<string, string>
            {
                ["Assets/AssetBundles/Adventure/Test.chapter.asset"] = "@scenario Test\n一\n二\n/wait 0.2\n? はい\n? いいえ\n三",
            }
        );
        play.Read("Test", "*test").Forget();
        play.Settle();
        ChoiceBox choices = play.Novel.Choices;
        var page = new Vector2(0, -10);
        TapUntil(() => choices.Offered.Count > 0, page, pause);
        double offered = Clock.RealNow;
        TapUntil(() => choices.Offered.Count == 0, page, pause);
        Assert.InRange(Clock.RealNow - offered, 1.5, 2.2);
    }
}
