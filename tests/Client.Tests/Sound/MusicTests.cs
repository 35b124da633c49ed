namespace VEM.Tests;

public sealed class MusicTests : SoundTestBase
{
    const float Full = 0.2f;
    const float Close = 1e-4f;

    /// <summary>Returns the numbers of the channels on which music can be heard.</summary>
    static string Heard() =>
        string.Join(
            ' ',
            Sound
                .Bgm.Select((channel, i) => channel is { IsPlaying: true, Volume: > 0, Position: > 0 } ? $"{i}" : "")
                .Where(each => each != "")
        );

    void Play(string intro, string loop = "") => Host.Await(Sound.PlayBgm(intro, loop, -1, 0));

    [Fact]
    public void An_intro_runs_into_its_loop()
    {
        Play("intro 2", "loop 3");
        Host.Run(1);
        Assert.Equal("0", Heard());
        Host.Run(1.5);
        Assert.Equal("1", Heard());
        double place = Sound.Bgm[1].Position;
        Assert.Equal(Host.Loop.Sound.Mixer.Time - 2, place, 0.1);
        Host.Run(3);
        Assert.Equal(place, Sound.Bgm[1].Position, Close);
        Assert.Equal("1", Heard());
    }

    [Fact]
    public void A_missing_loop_leaves_the_intro_and_a_missing_piece_silence()
    {
        Play("intro 2", "missing");
        Host.Run(1);
        Assert.Equal("0", Heard());
        Host.Run(2);
        Assert.Equal("", Heard());
        Play("music");
        Play("missing");
        Assert.Equal("", Heard());
        Assert.Empty(Clips.InUse);
    }

    [Fact]
    public void Home_goes_on_in_silence_and_comes_back_where_it_is()
    {
        Host.Await(Sound.PlayHomeBgm("home 60", "", 0.5f));
        Host.Run(1);
        Play("quest");
        Host.Run(0.25);
        Assert.InRange(Sound.Bgm[4].Volume, Full * 0.4f, Full * 0.6f);
        Host.Run(1);
        Assert.Equal("0", Heard());
        Host.Await(Sound.PlayHomeBgm());
        Host.Run(1);
        Assert.Equal("4", Heard());
        Assert.Equal(Full, Sound.Bgm[4].Volume, Close);
        Assert.Equal(Host.Loop.Sound.Mixer.Time, Sound.Bgm[4].Position, 0.1);
    }

    /// <summary>
    /// If the intro has ended before the player returns to the home screen, only the loop continues. The intro must not start again over
    /// it.
    /// </summary>
    [Fact]
    public void Home_with_an_intro_comes_back_in_its_loop()
    {
        Host.Await(Sound.PlayHomeBgm("intro 1", "loop", 0));
        Host.Run(2);
        Sound.PauseHomeBgm();
        Host.Run(1);
        Host.Await(Sound.PlayHomeBgm());
        Host.Run(1);
        Assert.Equal("5", Heard());
    }

    [Theory]
    [InlineData("slow", "fast", "0 fast")]
    [InlineData("slow", "home", "4 home")]
    [InlineData("home", "fast", "0 fast")]
    [InlineData("slow", "stop", "")]
    [InlineData("home", "pause", "")]
    [InlineData("fast", "fade out and slow", "0 slow")]
    [InlineData("fast", "cross-fade and slow", "0 slow")]
    public void The_newest_start_wins(string first, string second, string heard)
    {
        Action[] loads = [Clips.Hold("slow"), Clips.Hold("home"), Clips.Hold("BGM_V019")];
        Start(first);
        Start(second);
        Host.Run(0.1);
        foreach (Action load in second == "home" ? loads.Reverse() : loads)
        {
            load();
            Host.Run(0.1);
        }
        Host.Run(2);
        Assert.Equal(heard.Split(' ')[0], Heard());
        Assert.Equal(heard.Length == 0 ? [] : [heard.Split(' ')[1]], Clips.InUse.Except(["fast 10"]));
    }

    void Start(string what)
    {
        switch (what)
        {
            case "home":
                Sound.PlayHomeBgm(what, "", 0.5f).Forget();
                break;
            case "stop":
                Sound.StopBgm(-1, 0);
                break;
            case "pause":
                Sound.PauseHomeBgm();
                break;
            case "fade out and slow":
                Sound.StopBgm(-1, 1);
                Start("slow");
                break;
            case "cross-fade and slow":
                Sound.SetBgmCrossFade((int)SoundData.Bgm.BGM_V019, 1);
                Start("slow");
                break;
            default:
                Sound.PlayBgm(what, "", -1, 0).Forget();
                break;
        }
    }

    /// <summary>The last request decides, even if an earlier piece is still loading.</summary>
    [Theory]
    [InlineData("slow fast loaded slow", "slow")]
    [InlineData("fast slow fast loaded", "fast")]
    [InlineData("slow stop loaded slow", "slow")]
    public void A_screen_has_the_music_that_it_asks_for(string steps, string expected)
    {
        Action load = Clips.Hold("slow");
        foreach (string step in steps.Split(' '))
        {
            if (step == "loaded")
                load();
            else if (step == "stop")
                ScreenMusic.Stop();
            else
                ScreenMusic.PlayFile(step).Forget();
            Host.Run(0.1);
        }
        Assert.Equal(("0", expected), (Heard(), Assert.Single(Clips.InUse)));
    }

    /// <summary>Loading a piece can take seconds on a busy machine. The old music must continue until then.</summary>
    [Theory]
    [InlineData("home", "slow", "0")]
    [InlineData("fast", "slow", "0")]
    [InlineData("fast", "home", "4")]
    public void What_is_left_is_heard_until_the_next_screen_has_its_music(string left, string next, string heard)
    {
        Start(left);
        Host.Run(1);
        string before = Heard();
        Action load = Clips.Hold(next);
        ScreenMusic.Leave();
        Start(next);
        Host.Run(10);
        Assert.Equal(before, Heard());
        load();
        Host.Run(0.8);
        Assert.Equal(heard, Heard());
    }

    /// <summary>When the old music has faded out, this must not stop the load of the new music on the same channels.</summary>
    [Theory]
    [InlineData("fast", "leave", "slow", "0")]
    [InlineData("home", "leave", "home", "4")]
    [InlineData("fast", "go home", "slow", "0")]
    public void Music_is_heard_though_it_loads_for_longer_than_the_old_one_fades(string left, string way, string next, string heard)
    {
        Start(left);
        Host.Run(1);
        if (way == "leave")
            ScreenMusic.Leave();
        else
            Host.Await(Sound.PlayHomeBgm("music", "", 0.5f));
        Action load = Clips.Hold(next);
        Start(next);
        Host.Run(31);
        load();
        Host.Run(0.8);
        Assert.Equal(heard, Heard());
    }

    [Theory]
    [InlineData("home")]
    [InlineData("fast")]
    public void What_is_left_ends_when_the_title_has_its_music(string left)
    {
        Start(left);
        Host.Run(1);
        ScreenMusic.Leave();
        Sound.PlayBgm(Silence(20), fade: 0.8f, loop: true);
        Host.Run(0.5);
        Assert.Equal("2", Heard());
    }

    [Fact]
    public void A_cross_fade_changes_the_pair()
    {
        Play("first");
        Sound.SetBgmCrossFade((int)SoundData.Bgm.BGM_V019, 1);
        Host.Run(0.5);
        Assert.Equal("0 2", Heard());
        Assert.Equal(Full, Sound.Bgm[0].Volume + Sound.Bgm[2].Volume, Close);
        Host.Run(1);
        Assert.Equal("2", Heard());
        Assert.Equal((2, Full), (Sound.CurrentBgmChannel, Sound.Bgm[2].Volume));
    }

    public static TheoryData<string> Meanwhile =>
        ["nothing", "cancel", "stop", "stop all", "another jingle", "other music", "home", "louder", "cross-fade"];

    [Theory]
    [MemberData(nameof(Meanwhile))]
    public void A_jingle_lowers_the_music_and_gives_it_back(string meanwhile)
    {
        using var leaving = new CancellationTokenSource();
        Play("music 60");
        Sound.PlayJingle(Silence(2), leaving.Token);
        Host.Run(0.1);
        Assert.Equal(Full * 0.6f, Sound.Bgm[0].Volume, Close);

        float level = Full;
        switch (meanwhile)
        {
            case "cancel":
                leaving.Cancel();
                break;
            case "stop":
                Sound.StopJingle(0);
                break;
            case "stop all":
                Sound.AllStopJingle();
                break;
            case "another jingle":
                Sound.PlayJingle(Silence(3));
                Host.Run(2.5);
                Assert.Equal(Full * 0.6f, Sound.Bgm[0].Volume, Close);
                break;
            case "other music":
                Sound.StopAllBgm();
                Play("another");
                break;
            case "home":
                Host.Await(Sound.PlayHomeBgm("home", "", 0.5f));
                break;
            case "louder":
                Sound.SetBgmVolume(level = 0.8f, [0, 1]);
                break;
            case "cross-fade":
                Sound.SetBgmCrossFade(Silence(20), 1);
                break;
        }
        Host.Run(3);
        SoundChannel heard = Assert.Single(Sound.Bgm, channel => channel is { IsPlaying: true, Volume: > 0 });
        Assert.Equal(level, heard.Volume, Close);
    }
}
