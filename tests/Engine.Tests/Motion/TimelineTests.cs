/*
 * Checks how curves are read and sampled, and how a TimelinePlayer and a VideoPlayer play, end and
 * stop. The constructor builds the banner while it is inactive and subscribes to its events, so
 * that a test hears the first play when it activates the object. Host.Run then moves the time on,
 * and the tests compare the children's place, alpha and activity with the tracks, and the news
 * with the expected order of events.
 */
using System.Numerics;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class TimelineTests : GameTestBase
{
    /// <summary>
    /// The values of an x track are added to the authored place: at time 0 the image stands at 5 -
    /// 100 = -95. The two keys at time 2 make a jump from 0 to 50.
    /// </summary>
    const string Banner = """
        <TimelinePlayer size="10 10" active="false" playsOnEnable="true">
          <Image at="5 0"><With.Track x="0:-100 1:0 2:0 2:50" alpha="0:0 1:1" scale="0:2 0.5:1"/></Image>
          <Group active="false"><With.Track shown="0:0 0.5:1 1.5:0"/></Group>
          <TimelinePlayer><Image><With.Track x="0:0 1:100"/></Image></TimelinePlayer>
        </TimelinePlayer>
        """;

    readonly TimelinePlayer player;
    readonly List<string> news = [];

    public TimelineTests()
    {
        player = Templates.Read("Test/Banner", Banner).Instantiate<TimelinePlayer>(Host.Loop.Stage.Root);
        player.Played += () => news.Add("played");
        player.Stopped += () => news.Add("stopped");
    }

    SceneObject Child(int index) => player.Object.Children[index];

    /// <summary>
    /// Outside the keys the nearest value holds. InQuad has covered 0.25 of 8 at half the time,
    /// which is 2, and of two keys at one time the later one counts.
    /// </summary>
    [Theory]
    [InlineData("0:1", -5, 1)]
    [InlineData("1:10 3:20", 0, 10)]
    [InlineData("1:10 3:20", 2, 15)]
    [InlineData("1:10 3:20", 9, 20)]
    [InlineData("0:0 2:8:InQuad", 1, 2)]
    [InlineData("0:0 1:4 1:8 2:8", 1, 8)]
    public void A_curve_leads_through_its_keys(string keys, float time, float value) =>
        Assert.Equal(value, Curve.Parse(keys).At(time), 0.001f);

    [Theory]
    [InlineData("")]
    [InlineData("2:0 1:0")]
    [InlineData("1")]
    [InlineData("0:0:Nowhere")]
    public void A_curve_that_makes_no_sense_is_refused(string keys) => Assert.ThrowsAny<Exception>(() => Curve.Parse(keys));

    [Fact]
    public void It_plays_when_it_appears_and_stays_at_its_end()
    {
        player.Object.SetActive(true);
        Assert.Equal((new Vector2(-95, 0), 0), (Child(0).Place.AnchoredPosition, Child(0).Get<Image>()!.Alpha));
        Assert.False(Child(1).ActiveSelf);
        Host.Run(1.02);
        // The x track is flat from 1 to 2, so the place can be compared exactly although the run
        // ends a little after 1.
        Assert.Equal((new Vector2(5, 0), 1), (Child(0).Place.AnchoredPosition, Child(0).Get<Image>()!.Alpha));
        Assert.True(Child(1).ActiveSelf);
        Host.Run(1.1);
        Assert.Equal((new Vector2(55, 0), false), (Child(0).Place.AnchoredPosition, player.IsPlaying));
        Assert.False(Child(1).ActiveSelf);
        // A timeline inside this one has a time of its own.
        Assert.Equal(Vector2.Zero, Child(2).Children[0].Place.AnchoredPosition);
        Assert.Equal(["played", "stopped"], news);
    }

    [Fact]
    public void Stopped_or_begun_anew_it_forgets_how_far_it_was()
    {
        player.Object.SetActive(true);
        Host.Run(0.2);
        player.Play();
        Host.Run(0.2);
        player.Stop();
        // Stopping brings back the authored values. The tracks had the image near -75 at this
        // time, with a scale of about 1.6.
        Assert.Equal((new Vector2(5, 0), Vector3.One), (Child(0).Place.AnchoredPosition, Child(0).Place.LocalScale));
        Assert.Equal(1, Child(0).Get<Image>()!.Alpha);
        Assert.Equal(["played", "played", "stopped"], news);
    }

    [Fact]
    public void Hidden_it_stops_and_disabled_it_does_not_begin()
    {
        player.Object.SetActive(true);
        player.Object.SetActive(false);
        Assert.Equal(["played", "stopped"], news);
        player.Enabled = false;
        player.Object.SetActive(true);
        player.Play();
        Assert.Equal(2, news.Count);
    }

    [Fact]
    public void A_movie_tells_of_its_end_but_not_of_being_stopped()
    {
        Template movie = Templates.Read("Test/Movie", """<VideoClip anchor="Stretch" length="1"><Image/></VideoClip>""");
        var screen = new SceneObject("Screen", Host.Loop.Stage.Root).Add<VideoPlayer>();
        int ends = 0;
        screen.Ended += () => ends++;
        screen.Play(movie);
        Host.Run(0.5);
        screen.Play(movie);
        Host.Run(0.7);
        // The second Play began the movie anew and replaced the first one: 0.5 + 0.7 is more than
        // its length of 1, yet no end has come and one child is there.
        Assert.Equal((0, true, 1), (ends, screen.IsPlaying, screen.Object.Children.Count));
        Host.Run(0.5);
        Assert.Equal((1, false), (ends, screen.IsPlaying));
        screen.Play(movie);
        screen.Stop();
        Host.Run(2);
        Assert.Equal((1, 0), (ends, screen.Object.Children.Count));
    }
}
