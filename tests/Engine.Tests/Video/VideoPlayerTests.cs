using Xunit;

namespace VEM.Engine.Tests;

public sealed class VideoPlayerTests : GameTestBase
{
    readonly Template movie = Templates.Read(
        "Test/Movie",
        """<VideoClip length="1"><Image><With.Track x="0:0 1:100"/></Image><Emitter seconds="1.5"/></VideoClip>"""
    );
    readonly List<string> news = [];

    VideoPlayer Player()
    {
        VideoPlayer player = new SceneObject("Screen", Root).Add<VideoPlayer>();
        player.Clip = movie;
        player.Prepared += () => news.Add("prepared");
        player.Started += () => news.Add("started");
        player.Ended += () => news.Add("ended");
        return player;
    }

    [Fact]
    public void Neither_a_stop_nor_hiding_cancels_the_preparation()
    {
        VideoPlayer player = Player();
        player.Prepare();
        player.Stop();
        player.Object.SetActive(false);
        Host.Step();
        player.Pause();
        SceneObject prepared = Assert.Single(player.Object.Children);
        player.Object.SetActive(true);
        Assert.Equal((true, false), (player.IsPrepared, prepared.IsActive));
        player.Play();
        Assert.True(prepared.IsActive);
        Assert.Equal(["prepared", "started"], news);
    }

    [Fact]
    public void The_next_cut_begins_where_the_last_one_ended()
    {
        (VideoPlayer first, VideoPlayer second) = (Player(), Player());
        first.Ended += second.Play;
        Host.FrameTime = 0.3;
        first.Play();
        Host.Run(1.2);
        Assert.Equal(0.2f, second.Time, 0.001f);
    }

    [Fact]
    public void Paused_at_its_wrap_a_loop_keeps_its_last_picture_and_all_in_it_stands_still()
    {
        VideoPlayer player = Player();
        player.Loop = true;
        player.Ended += player.Pause;
        player.Play();
        Host.Run(3);
        Assert.Equal(100, player.Object.GetInChildren<Image>()!.Place.AnchoredPosition.X);
        Assert.True(player.Object.GetInChildren<Emitter>()!.IsAlive);
        player.Play();
        Host.Run(3);
        Assert.Equal(["started", "ended", "ended"], news);
    }

    [Fact]
    public void Hidden_or_robbed_of_its_clip_it_tells_of_no_end()
    {
        (VideoPlayer hidden, VideoPlayer robbed) = (Player(), Player());
        hidden.Play();
        robbed.Play();
        robbed.Prepare();
        hidden.Object.SetActive(false);
        robbed.Clip = null;
        Host.Run(2);
        Assert.Equal(["started", "started"], news);
    }
}
