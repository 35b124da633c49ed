namespace VEM.Tests;

public sealed class VoiceTests : SoundTestBase
{
    const int Unit = Kohaku;

    [Fact]
    public void A_voice_ends_when_the_next_begins()
    {
        Task first = Sound.PlayVoiceAsync(Unit, "first 2", 0);
        Host.Run(1);
        SoundClip? clip = Sound.Voice[0].Clip;
        Task second = Sound.PlayVoiceAsync(Unit, "second 2", 0);
        Host.Run(1.5);
        Assert.NotSame(clip, Sound.Voice[0].Clip);
        Assert.Equal(["second 2"], Clips.InUse);
        Assert.True(Sound.IsPlayVoice(0));
        Host.Run(1);
        Assert.True(first.IsCompletedSuccessfully && second.IsCompletedSuccessfully);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_voice_that_loads_too_late_is_not_heard(bool another)
    {
        Action load = Clips.Hold("slow");
        Task slow = Sound.PlayVoiceAsync(Unit, "slow", 0);
        if (another)
            Sound.PlayVoice(Unit, "fast", 0);
        else
            Sound.StopVoice(0);
        load();
        Host.Run(0.1);
        Assert.True(slow.IsCompleted || another);
        Assert.Equal(another ? ["fast"] : [], Clips.InUse);
        Assert.Equal(another, Sound.IsPlayVoice(0));
    }

    [Theory]
    [InlineData(88, Unit, 0, 10)]
    [InlineData(88, 999_999, 0, 0)]
    [InlineData(88, 4_000_000, 0, 0)]
    [InlineData(88, Unit, 10, 0)]
    [InlineData(88, Unit, -1, 0)]
    public void A_voice_tells_its_end_also_in_a_pause(int id, int unit, int channel, double length)
    {
        Clock.Scale = 0;
        double start = Clock.RealNow;
        var ends = new List<double>();
        Sound.PlayVoice(id, unit, channel, () => ends.Add(Clock.RealNow - start));
        Host.Run(11);
        Assert.Equal(length, Assert.Single(ends), 0.05);
    }

    [Fact]
    public void A_missing_voice_is_over_at_once()
    {
        Clips.Missing = "vo_f2000001_12345";
        bool isOver = false;
        Sound.PlayVoice(12345, 2000001, 0, () => isOver = true);
        Assert.True(isOver);
        Assert.True(Sound.PlayVoiceAsync(12345, 2000001, 0).IsCompletedSuccessfully);
    }

    [Fact]
    public void Cancelling_ends_the_wait_and_not_the_voice()
    {
        using var leaving = new CancellationTokenSource();
        Task voice = Sound.PlayVoiceAsync(Silence(5), 3, leaving.Token);
        Host.Run(1);
        leaving.Cancel();
        Host.Run(0.1);
        Assert.True(voice.IsCanceled);
        Assert.True(Sound.IsPlayVoice(3));
    }

    [Fact]
    public void Voices_behind_a_scene_give_way_to_speech()
    {
        Sound.PlayBgVoice(BgSoundType.BgVoice, "crowd", 0, true);
        Host.Run(0.1);
        Sound.BgvVolumeAdjust(true);
        Assert.Equal([0.05f, 0.5f], Sound.BgVoice.Select(channel => channel.Volume));
        Sound.BgvVolumeAdjust(false);
        Assert.Equal(0.5f, Sound.BgVoice[0].Volume);
    }
}
