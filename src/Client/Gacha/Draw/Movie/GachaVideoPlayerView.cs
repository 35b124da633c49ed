namespace VEM.Gacha;

/// <summary>Plays the movie of a gacha draw: three clips with their sounds, and the cut-in over the last clip.</summary>
[FromTemplate]
public sealed class GachaVideoPlayerView : Component
{
    const string RiseSe = "SE_2201";
    const string BurstSe = "SE_2202";
    const string FallSe = "SE_2203";
    const string CutInSe = "SE_2204";
    const string OpenSe = "SE_2205";

    static readonly TimeSpan riseTime = TimeSpan.FromSeconds(0.8);
    static readonly TimeSpan burstTime = TimeSpan.FromSeconds(4.5);

    /// <summary>
    /// The maximum loading time. A movie that takes longer is left out, because the player has paid for the draw and must see its result.
    /// </summary>
    static readonly TimeSpan timeOut = TimeSpan.FromSeconds(14);

    static readonly (int Who, string Line)[] singleVoice = [(1008001, "0004")];
    static readonly (int Who, string Line)[] allVoices = [(1008001, "0005"), (1002001, "0003"), (1011001, "0003")];

    VideoPlayer[] videoPlayerList = [];
    GachaCutinAnim gachaCutinAnims = null!;

    CancellationTokenSource? running;

    /// <summary>The seconds from the start of the last clip to the cut-in.</summary>
    public float CutInDelay { get; set; }

    /// <summary>
    /// Loads and plays a movie until it ends or is skipped. Its last picture stays visible until <paramref name="onEnd"/> has covered it.
    /// </summary>
    /// <param name="onStart">Called when the movie starts. Not called if it can't be loaded, or is skipped before.</param>
    public async Task MoviePlay(GachaMovieData movie, Action onStart, Func<Task> onEnd, CancellationToken stop)
    {
        using var shown = CancellationTokenSource.CreateLinkedTokenSource(stop, Gone);
        using CancellationTokenSource skip = running = CancellationTokenSource.CreateLinkedTokenSource(shown.Token);
        try
        {
            Object.SetActive(true);
            await Play(movie, onStart, shown.Token, skip.Token).IsCanceled();
            shown.Token.ThrowIfCancellationRequested();
            skip.Cancel();
            await onEnd();
            SoundManager.Instance.AllStopVoice();
            SoundManager.Instance.AllStopSE();
        }
        finally
        {
            running = null;
            if (!IsDestroyed)
                SoftReset();
            shown.Cancel();
        }
    }

    public void SkipAction() => running?.Cancel();

    async Task Play(GachaMovieData movie, Action onStart, CancellationToken shown, CancellationToken skipped)
    {
        (int Who, string Line)[] voices = movie.CutInPt switch
        {
            GachaCutInPattern.Single => singleVoice,
            GachaCutInPattern.All => allVoices,
            _ => [],
        };
        Task<bool> load = LoadMovie(movie, cutInCount: voices.Length, shown);
        double deadline = Clock.Now + timeOut.TotalSeconds;
        await Clock.Until(() => load.IsCompleted || Clock.Now > deadline, skipped);
        if (!load.IsCompleted || !await load)
            return;
        onStart();
        await PlayCut(0, skipped, async cut =>
        {
            await Clock.Delay(riseTime, cut);
            SoundManager.Instance.PlaySe(RiseSe);
            await Clock.Delay(burstTime - riseTime, cut);
            SoundManager.Instance.PlaySe(BurstSe);
        });
        SoundManager.Instance.PlaySe(FallSe);
        await PlayCut(1, skipped);
        await PlayCut(2, skipped, cut => PlayCutIn(voices, cut));
    }

    /// <returns>Whether all clips were loaded.</returns>
    async Task<bool> LoadMovie(GachaMovieData movie, int cutInCount, CancellationToken shown)
    {
        var assets = new BattleLoadManager(shown);
        Task cutIn = cutInCount > 0 ? gachaCutinAnims.SetData(cutInCount, shown) : Task.CompletedTask;
        Template?[] clips = await Task.WhenAll(movie.Paths.Take(videoPlayerList.Length).Select(assets.Load<Template>));
        await cutIn;
        foreach ((VideoPlayer player, Template? clip) in videoPlayerList.Zip(clips))
        {
            player.Clip = clip;
            player.Prepare();
        }
        return videoPlayerList.All(player => player.Clip is not null);
    }

    /// <param name="beside">A function that runs while the clip plays. It is cancelled when the clip ends.</param>
    async Task PlayCut(int cut, CancellationToken skipped, Func<CancellationToken, Task>? beside = null)
    {
        using var lasting = CancellationTokenSource.CreateLinkedTokenSource(skipped);
        videoPlayerList.ElementAtOrDefault(cut - 1)?.Stop();
        videoPlayerList[cut].Play();
        beside?.Invoke(lasting.Token).Forget();
        await Clock.Until(() => !videoPlayerList[cut].IsPlaying, skipped);
        lasting.Cancel();
    }

    async Task PlayCutIn((int Who, string Line)[] voices, CancellationToken stop)
    {
        await Clock.Delay(TimeSpan.FromSeconds(CutInDelay), stop);
        if (voices.Length > 0)
            SoundManager.Instance.PlaySe(CutInSe);
        foreach ((int channel, (int who, string line)) in voices.Index())
            SoundManager.Instance.PlayVoice(who, $"vo_g{who}_{line}", channel);
        await gachaCutinAnims.PlayCutin(stop);
        SoundManager.Instance.PlaySe(OpenSe);
    }

    void SoftReset()
    {
        gachaCutinAnims.SoftReset();
        foreach (VideoPlayer player in videoPlayerList)
            player.Clip = null;
        Object.SetActive(false);
    }
}
