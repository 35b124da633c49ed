namespace VEM.Sound;

// Home has a pair of channels of its own: its music goes on in silence while other music plays, and comes back where it is.
public sealed partial class SoundManager
{
    /// <summary>The pairs of music channels, each by its first one.</summary>
    public enum BgmChannel
    {
        Bgm1 = 0,
        Bgm2 = 2,
        Home = 4,
    }

    const float HomeFade = 0.5f;

    /// <summary>A piece that is stopped fades under the next one instead of breaking off in mid-note.</summary>
    const double MusicFadeOut = 0.4;

    /// <summary>Seconds in which music is gone when no other follows it.</summary>
    const float LeavingFade = 3;

    /// <summary>The same while another one loads: that may take long, and would be heard as a silence.</summary>
    const float LoadingFade = 30;

    MusicPair[] pairs = [];

    /// <summary>Home's music is there, if only in silence.</summary>
    bool isPlayHomeBgm;

    /// <summary>Home's music is heard.</summary>
    bool isPlayingHomeBgm;

    /// <summary>The music that the home screen plays.</summary>
    public string HomeBgmId { get; private set; } = "";

    /// <summary>The pair that other music than home's plays on.</summary>
    public BgmChannel currentBgmChannel { get; private set; } = BgmChannel.Bgm1;

    public int CurrentBgmChannel => (int)currentBgmChannel;

    MusicPair Current => Pair(CurrentBgmChannel);
    MusicPair Home => Pair((int)BgmChannel.Home);

    /// <param name="channel">Either channel of the pair; -1 for the current one.</param>
    MusicPair Pair(int channel) => pairs[(channel < 0 ? CurrentBgmChannel : channel) / 2];

    // Screens' music -----------------------------------------------------------------------------------------------

    /// <summary>Plays an intro once and then its loop; without a loop the intro repeats. Ends when the music has begun.</summary>
    /// <param name="channel">The first channel of a pair; -1 for the current one.</param>
    /// <param name="fade">Seconds of its fade-in.</param>
    public Task PlayBgm(string introId, string loopId, int channel, float fade) => Play(new Music(introId, loopId), channel, fade);

    /// <param name="introId">A number of <see cref="SoundData.Bgm"/>.</param>
    /// <param name="loopId">-1 for none.</param>
    public void PlayBgm(int introId, int loopId, int channel, float fade) =>
        Play(new Music(NameOf(introId), loopId == -1 ? "" : NameOf(loopId)), channel, fade).Forget();

    /// <param name="intro">Whether the next number is the loop.</param>
    public void PlayBgm(int id, bool intro, int channel, float fade) => PlayBgm(id, intro ? id + 1 : -1, channel, fade);

    /// <param name="intro">Whether a loop follows, which has the same name and a 1.</param>
    public void PlayBgm(string id, bool loop, bool intro, int channel, float fade) =>
        Play(new Music(id, intro ? id + "1" : "", loop), channel, fade).Forget();

    /// <summary>Home's music goes on beside this one.</summary>
    public void PlayBgm(string id, int channel, float fade) => Play(new Music(id), channel, fade, besideHome: true).Forget();

    static string NameOf(int id) => ((SoundData.Bgm)id).ToString();

    async Task Play(Music music, int channel, float fade, bool besideHome = false)
    {
        MusicPair pair = Pair(channel);
        CancelLoads(alsoHome: !besideHome);
        int first = channel < 0 ? CurrentBgmChannel : channel;
        if (!await Load(pair, music))
            return;
        if (!besideHome)
            LeaveHome();
        Begin(pair, fade);
        if (first % 2 == 0)
            currentBgmChannel = (BgmChannel)first;
    }

    Task<bool> Load(MusicPair pair, Music music)
    {
        foreach (MusicPair left in pairs.Where(each => each.IsLeaving))
            left.Leave(LoadingFade);
        return pair.Load(music);
    }

    /// <summary>The newest order counts: music that still loads must not play over it later.</summary>
    void CancelLoads(bool alsoHome = true)
    {
        foreach (MusicPair pair in pairs)
        {
            if (alsoHome || pair != Home)
                pair.CancelLoad();
        }
    }

    void Begin(MusicPair pair, float fade, double delay = 0)
    {
        foreach (MusicPair other in pairs)
        {
            if (other.IsLeaving)
                other.Stop();
        }
        pair.SetLevel(MusicLevel);
        pair.Fade(0, 1, fade);
        pair.Start(delay);
    }

    // Home's music -------------------------------------------------------------------------------------------------

    public Task PlayHomeBgm() => PlayHomeBgm(HomeBgmId, "", HomeFade);

    /// <summary>Starts home's music or brings it back. Nothing changes while it is heard, whatever is asked for.</summary>
    public async Task PlayHomeBgm(string introId, string loopId, float fade)
    {
        CancelLoads();
        if (isPlayingHomeBgm)
            return;
        if (!isPlayHomeBgm)
        {
            HomeBgmId = introId;
            if (!await Load(Home, new Music(introId, loopId)))
                return;
            Begin(Home, fade);
        }
        else
        {
            Home.SetLevel(MusicLevel);
            Home.Fade(Home.Share, 1, fade);
        }
        // Its clips stay, but what nobody will hear need not be decoded.
        MusicPair left = Current;
        left.Fade(left.Share, 0, fade, left.Stop);
        SetPlayingHomeBgm(true);
    }

    /// <summary>Tries a piece on home's channels.</summary>
    public async Task PlayMusic(string introId, string loopId, float fade)
    {
        CancelLoads();
        Current.Fade(Current.Share, 0, fade);
        HomeBgmId = introId;
        if (await Home.Load(new Music(introId, loopId)))
            Begin(Home, fade);
    }

    public void SetPlayingHomeBgm(bool value) => isPlayHomeBgm = isPlayingHomeBgm = value;

    /// <summary>Fades home's music to silence, where it goes on.</summary>
    public void PauseHomeBgm()
    {
        Home.CancelLoad();
        if (!isPlayHomeBgm)
            return;
        Home.Fade(Home.Share, 0, HomeFade);
        isPlayingHomeBgm = false;
    }

    /// <summary>For other music, which begins now.</summary>
    void LeaveHome()
    {
        if (isPlayHomeBgm)
            PauseHomeBgm();
        else
            Home.Stop();
    }

    public void StopHomeBgm()
    {
        Home.CancelLoad();
        Home.Stop();
        SetPlayingHomeBgm(false);
    }

    /// <summary>Gives back a piece that was tried; what plays goes on.</summary>
    public void ReleseMusic(string id) => Home.Release($"{SOUND_PATH}{id}.ogg");

    public void ReleseAllMusic() => Home.Release(null);

    // Stopping -----------------------------------------------------------------------------------------------------

    /// <param name="channel">The first channel of a pair; -1 for the current one.</param>
    public void StopBgm(int channel, float fadeTime)
    {
        CancelLoads(alsoHome: false);
        MusicPair pair = Pair(channel);
        pair.Fade(pair.Share, 0, fadeTime, pair.Clear);
    }

    public void StopAllBgm()
    {
        CancelLoads();
        foreach (MusicPair pair in pairs)
            pair.Stop();
        SetPlayingHomeBgm(false);
    }

    /// <summary>
    /// Lets all music fade slowly. The next piece ends it: loading that takes a while, above all on a busy machine, and would be
    /// heard as a silence.
    /// </summary>
    public void FadeAllBgm()
    {
        CancelLoads();
        foreach (MusicPair pair in pairs)
            pair.Leave(LeavingFade);
        SetPlayingHomeBgm(false);
    }

    public void PauseBgm()
    {
        foreach (AudioSource channel in Bgm)
            channel.Pause();
    }

    public void ReStartBgm()
    {
        foreach (AudioSource channel in Bgm)
            channel.Resume();
    }

    // Cross-fades --------------------------------------------------------------------------------------------------

    BgmChannel NextChannel => currentBgmChannel == BgmChannel.Bgm1 ? BgmChannel.Bgm2 : BgmChannel.Bgm1;

    /// <param name="id">A number of <see cref="SoundData.Bgm"/>.</param>
    public void SetBgmCrossFade(int id, float fadeTime) => CrossFade(new Music(NameOf(id)), fadeTime).Forget();

    async Task CrossFade(Music music, float fadeTime)
    {
        BgmChannel next = NextChannel;
        CancelLoads();
        if (!await Pair((int)next).Load(music))
            return;
        Current.Fade(Current.Share, 0, fadeTime);
        currentBgmChannel = next;
        Begin(Current, fadeTime);
    }

    public void SetBgmCrossFade(SoundClip clip, float fadeTime) => SetBgmCrossFade([clip], fadeTime);

    /// <param name="clips">An intro and its loop, or one clip that repeats.</param>
    public void SetBgmCrossFade(SoundClip[] clips, float fadeTime)
    {
        Current.Fade(Current.Share, 0, fadeTime);
        PlayNext(clips, fadeTime);
    }

    /// <param name="loop">Makes no difference: music repeats.</param>
    public void PlayBgm(SoundClip clip, float fade, bool loop) => PlayNext([clip], fade);

    /// <param name="clips">An intro and its loop.</param>
    public void PlayBgm(SoundClip[] clips) => PlayNext(clips, 0);

    void PlayNext(SoundClip[] clips, float fade, double delay = 0)
    {
        CancelLoads();
        currentBgmChannel = NextChannel;
        Current.Take(clips[0], clips.ElementAtOrDefault(1));
        Begin(Current, fade, delay);
    }

    /// <summary>Starts a clip on the other pair as much later as it is long.</summary>
    public void PlayBgmScheduled(SoundClip clip) => PlayNext([clip], 0, clip.Length);

    /// <summary>Fades a pair of channels; a newer fade, start or stop ends this one, which then does not call back.</summary>
    public void FadeBgm(float fadeTime, int channel, SoundFadeType type, Action? callback = null)
    {
        MusicPair pair = Pair(channel);
        if (type == SoundFadeType.FadeOut)
        {
            pair.Fade(pair.Share, 0, fadeTime, callback);
            return;
        }
        if (!pair.IsPlaying)
            pair.Start();
        pair.SetLevel(MusicLevel);
        pair.Fade(0, 1, fadeTime, callback);
    }
}
