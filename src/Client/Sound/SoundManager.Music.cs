namespace VEM.Sound;

// Plays the music. The home screen's music has its own pair of channels. It continues silently while other music plays, and is faded in
// again when the player returns.
public sealed partial class SoundManager
{
    /// <summary>The pairs of music channels. The value is the index of the pair's first channel.</summary>
    public enum BgmChannel
    {
        Bgm1 = 0,
        Bgm2 = 2,
        Home = 4,
    }

    const float HomeFade = 0.5f;

    /// <summary>The seconds in which stopped music fades out under the next piece, so that it doesn't end abruptly.</summary>
    const double MusicFadeOut = 0.4;

    /// <summary>The seconds in which music fades out if no other piece follows.</summary>
    const float LeavingFade = 3;

    /// <summary>
    /// The seconds in which music fades out while another piece is loading. Loading can take long, and must not cause a silence.
    /// </summary>
    const float LoadingFade = 30;

    MusicPair[] pairs = [];

    /// <summary>Whether the home screen's music is playing, even if it can't be heard.</summary>
    bool isPlayHomeBgm;

    /// <summary>Whether the home screen's music can be heard.</summary>
    bool isPlayingHomeBgm;

    public string HomeBgmId { get; private set; } = "";

    /// <summary>The pair of channels for all music except the home screen's.</summary>
    public BgmChannel currentBgmChannel { get; private set; } = BgmChannel.Bgm1;

    public int CurrentBgmChannel => (int)currentBgmChannel;

    MusicPair Current => Pair(CurrentBgmChannel);
    MusicPair Home => Pair((int)BgmChannel.Home);

    /// <param name="channel">One of the pair's two channels; -1 for the current pair.</param>
    MusicPair Pair(int channel) => pairs[(channel < 0 ? CurrentBgmChannel : channel) / 2];

    // The screens' music -------------------------------------------------------------------------------------------

    /// <summary>
    /// Plays an intro once, and then repeats the loop. Without a loop, the intro is repeated. The task ends when the music has started.
    /// </summary>
    /// <param name="channel">The first channel of a pair; -1 for the current pair.</param>
    /// <param name="fade">The duration of the fade-in, in seconds.</param>
    public Task PlayBgm(string introId, string loopId, int channel, float fade) => Play(new Music(introId, loopId), channel, fade);

    /// <param name="introId">The intro, as a value of <see cref="SoundData.Bgm"/>.</param>
    /// <param name="loopId">The loop, as a value of <see cref="SoundData.Bgm"/>; -1 for none.</param>
    public void PlayBgm(int introId, int loopId, int channel, float fade) =>
        Play(new Music(NameOf(introId), loopId == -1 ? "" : NameOf(loopId)), channel, fade).Forget();

    /// <param name="intro">Whether this is an intro. If so, the next number is that of its loop.</param>
    public void PlayBgm(int id, bool intro, int channel, float fade) => PlayBgm(id, intro ? id + 1 : -1, channel, fade);

    /// <param name="intro">Whether this is an intro. If so, its loop has the same name with a 1 at the end.</param>
    public void PlayBgm(string id, bool loop, bool intro, int channel, float fade) =>
        Play(new Music(id, intro ? id + "1" : "", loop), channel, fade).Forget();

    /// <summary>Plays a piece in a loop, without fading out the home screen's music.</summary>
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

    /// <summary>Cancels all music that is still loading. Otherwise it would start later, and replace the newest piece.</summary>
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

    // The home screen's music --------------------------------------------------------------------------------------

    public Task PlayHomeBgm() => PlayHomeBgm(HomeBgmId, "", HomeFade);

    /// <summary>
    /// Starts the home screen's music, or fades it in again. If it can be heard already, nothing changes, even if another piece is
    /// requested.
    /// </summary>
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
        // Stop the other music after its fade, because decoding it costs time. Its clips stay loaded.
        MusicPair left = Current;
        left.Fade(left.Share, 0, fade, left.Stop);
        SetPlayingHomeBgm(true);
    }

    /// <summary>Plays a piece as a preview, while the player is choosing the home screen's music.</summary>
    public async Task PlayMusic(string introId, string loopId, float fade)
    {
        CancelLoads();
        Current.Fade(Current.Share, 0, fade);
        HomeBgmId = introId;
        if (await Home.Load(new Music(introId, loopId)))
            Begin(Home, fade);
    }

    public void SetPlayingHomeBgm(bool value) => isPlayHomeBgm = isPlayingHomeBgm = value;

    /// <summary>Fades out the home screen's music. It continues silently.</summary>
    public void PauseHomeBgm()
    {
        Home.CancelLoad();
        if (!isPlayHomeBgm)
            return;
        Home.Fade(Home.Share, 0, HomeFade);
        isPlayingHomeBgm = false;
    }

    /// <summary>Silences the home screen's music, because other music is starting.</summary>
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

    /// <summary>Releases a piece that the player has listened to as a preview. The music that is playing continues.</summary>
    public void ReleseMusic(string id) => Home.Release($"{SOUND_PATH}{id}.ogg");

    public void ReleseAllMusic() => Home.Release(null);

    // Stopping -----------------------------------------------------------------------------------------------------

    /// <param name="channel">The first channel of a pair; -1 for the current pair.</param>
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

    /// <summary>Fades out all music slowly, so that there is no silence while the next piece loads. The next piece ends the fade.</summary>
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

    /// <param name="id">A value of <see cref="SoundData.Bgm"/>.</param>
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

    /// <param name="clips">An intro and its loop, or one clip that is repeated.</param>
    public void SetBgmCrossFade(SoundClip[] clips, float fadeTime)
    {
        Current.Fade(Current.Share, 0, fadeTime);
        PlayNext(clips, fadeTime);
    }

    /// <param name="loop">Not used: music is always repeated.</param>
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

    /// <summary>Starts a clip on the other pair of channels, with a delay that is as long as the clip.</summary>
    public void PlayBgmScheduled(SoundClip clip) => PlayNext([clip], 0, clip.Length);

    /// <summary>
    /// Fades a pair of channels in or out. A newer fade, start or stop cancels this one, and then <paramref name="callback"/> isn't called.
    /// </summary>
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
