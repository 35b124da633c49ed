using System.Numerics;
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class SignalTests : GameTestBase
{
    const string Attack = """
        <TimelinePlayer length="1">
          <With.Listener/>
          <With.Signal at="0" call="Hear" text="start"/>
          <With.Signal at="0.5 0.25" call="Hit" track="Damage Track"/>
          <With.Note at="0.5" word="note"/>
          <With.Signal at="1" call="Hear" text="last"/>
          <Image><With.Track x="0:0 1:100"/></Image>
        </TimelinePlayer>
        """;

    static readonly string[] whole = ["start", "hit", "hit", "note", "last", "stopped"];

    readonly TimelinePlayer player;
    readonly Listener listener;

    public SignalTests()
    {
        player = Build<TimelinePlayer>(Attack);
        listener = player.Object.Get<Listener>()!;
        player.Stopped += () => listener.Hear("stopped");
    }

    float X => player.Object.Children[0].Place.AnchoredPosition.X;

    [Theory]
    [InlineData(1 / 60.0)]
    [InlineData(0.25)]
    [InlineData(3)]
    public void Each_comes_once_and_in_order_however_long_a_frame_is(double frame)
    {
        Host.FrameTime = frame;
        player.Play();
        Assert.Empty(listener.Heard);
        Host.Run(3);
        Assert.Equal(whole, listener.Heard);
    }

    [Fact]
    public void One_comes_in_the_frame_that_passes_it_and_finds_the_picture_of_its_moment()
    {
        Host.FrameTime = 0.2;
        var seen = new List<(long Frame, float X)>();
        listener.OnHit = () => seen.Add((Host.Loop.FrameCount, X));
        player.Play();
        Host.Run(1);
        Assert.Equal([(2, 25), (3, 50)], seen);
    }

    [Theory]
    [InlineData(0.3f, "hit note last stopped")]
    [InlineData(0.5f, "last stopped")]
    [InlineData(9, "stopped")]
    [InlineData(0, "start hit hit note last stopped")]
    public void Setting_the_time_passes_none(float time, string heard)
    {
        player.Play();
        player.Time = time;
        Assert.Equal(Math.Min(time, 1) * 100, X, 0.001f);
        Host.Run(1);
        Assert.Equal(heard.Split(' '), listener.Heard);
    }

    [Fact]
    public void Paused_by_one_it_holds_back_the_rest_of_a_long_frame()
    {
        Host.FrameTime = 2;
        listener.OnHit = player.Pause;
        Task played = player.PlayToEnd();
        Host.Run(4);
        Assert.Equal((2, 0.25f, false), (listener.Heard.Count, player.Time, played.IsCompleted));
        listener.OnHit = null;
        player.Play();
        Host.Step();
        Assert.Equal(whole, listener.Heard);
        Assert.True(played.IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData(true, 1, 100)]
    [InlineData(false, 0, 0)]
    public void At_its_end_it_holds_or_stops(bool hold, float time, float x)
    {
        player.Hold = hold;
        Host.Await(player.PlayToEnd());
        Assert.Equal((time, x, false), (player.Time, X, player.IsPlaying));
    }

    [Fact]
    public void A_loop_passes_them_in_every_round()
    {
        (player.Loop, Host.FrameTime) = (true, 2.3);
        player.Wrapped += () => listener.Hear("stopped");
        player.Play();
        Host.Step();
        Assert.Equal([.. whole, .. whole, "start", "hit"], listener.Heard);
        Assert.Equal(30, X, 0.01f);
    }

    [Fact]
    public void Length_and_markers_are_known_before_it_plays() =>
        Assert.Equal((1, 2, 0), (player.Duration, player.CountMarkers("Damage"), player.CountMarkers("Sound")));

    [Fact]
    public void Another_clip_gives_back_what_the_last_one_moved()
    {
        var duel = Build<TimelinePlayer>(
            """
            <TimelinePlayer clip="Win">
              <With.Track in="Win" x="0:0 1:10"/>
              <With.Track in="Lose" y="0:0 1:10" delay="1"/>
            </TimelinePlayer>
            """
        );
        Host.Await(duel.PlayToEnd());
        Assert.Equal(new Vector2(10, 0), duel.Place.AnchoredPosition);
        duel.Play("Lose");
        Host.Run(1.5);
        Assert.Equal((2, 0, 5), (duel.Duration, duel.Place.AnchoredPosition.X, MathF.Round(duel.Place.AnchoredPosition.Y)));
    }

    [Fact]
    public void Any_value_moves_and_comes_back()
    {
        var gauge = Build<TimelinePlayer>(
            """
            <Image fillAmount="0.1">
              <With.TimelinePlayer/>
              <With.ValueTrack of="fillAmount" keys="0:0 2:1"/>
              <With.ValueTrack of="Image.color" keys="0:#000000 2:#c86400"/>
              <With.ValueTrack of="keepShape" keys="0:false 0.9:true 1.1:false"/>
            </Image>
            """
        );
        Image image = gauge.Object.Get<Image>()!;
        gauge.Time = 1;
        Assert.Equal((0.5f, new SKColor(100, 50, 0), true), (image.FillAmount, image.Color, image.KeepShape));
        gauge.Stop();
        Assert.Equal((0.1f, SKColors.White, false), (image.FillAmount, image.Color, image.KeepShape));
    }

    [Theory]
    [InlineData("""<With.Signal at="1" call="Nobody"/>""", "Nobody")]
    [InlineData("""<With.Signal call="Pause"/>""", "At")]
    [InlineData("""<With.ValueTrack of="nothing" keys="0:1"/>""", "nothing")]
    [InlineData("""<With.ValueTrack of="speed" keys="0:fast"/>""", "fast")]
    [InlineData("""<With.Track in="Typo" x="0:1"/>""", "Typo")]
    public void The_check_of_templates_finds_names_that_lead_nowhere(string part, string word)
    {
        Templates.Read("Test/Wrong", $"<Animator>{part}</Animator>");
        Assert.Contains(word, Assert.Single(TemplateCheck.Run("Test/Wrong", new SceneObject())));
    }
}
