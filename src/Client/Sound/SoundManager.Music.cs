namespace VEM.Sound;

public sealed partial class SoundManager
{
    /// <summary>The pairs of music channels, each by its first one.</summary>
    public enum BgmChannel
    {
        Bgm1 = 0,
        Bgm2 = 2,
        Home = 4,
    }

    BgmChannel currentBgmChannel = BgmChannel.Bgm1;

    public int CurrentBgmChannel => (int)currentBgmChannel;

    /// <summary>The music that the home screen plays.</summary>
    public string HomeBgmId = "";

    public Task PlayBgm(string introId, string loopId, int channel, float fade) => Task.CompletedTask;

    public void PlayBgm(int introId, int loopId, int channel, float fade) { }

    public void PlayBgm(int id, bool intro, int channel, float fade) { }

    public void PlayBgm(string id, bool loop, bool intro, int channel, float fade) { }

    public void PlayBgm(string id, int channel, float fade) { }

    public void PlayBgm(SoundClip clip, float fade, bool loop) { }

    public void PlayBgm(SoundClip[] clips) { }

    public void PlayBgmScheduled(SoundClip clip) { }

    public Task PlayHomeBgm() => PlayHomeBgm(HomeBgmId, "", 0.5f);

    public Task PlayHomeBgm(string introId, string loopId, float fade) => Task.CompletedTask;

    public Task PlayMusic(string introId, string loopId, float fade) => Task.CompletedTask;

    public void SetPlayingHomeBgm(bool value) { }

    public void PauseHomeBgm() { }

    public void StopHomeBgm() { }

    public void ReleseMusic(string id) { }

    public void ReleseAllMusic() { }

    public void StopBgm(int channel, float fadeTime) { }

    public void StopAllBgm() { }

    public void PauseBgm() { }

    public void ReStartBgm() { }

    public void SetBgmCrossFade(int id, float fadeTime) { }

    public void SetBgmCrossFade(SoundClip clip, float fadeTime) { }

    public void SetBgmCrossFade(SoundClip[] clips, float fadeTime) { }

    public Task FadeBgm(float fadeTime, int channel, SoundFadeType type, Action? callback = null) => Task.CompletedTask;
}
