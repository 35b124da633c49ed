namespace VEM.Story;

/// <summary>A movie that fills the screen. A tap shows the button that skips it.</summary>
[FromTemplate]
public sealed class AppealMovieRootView : Component, IView
{
    readonly Dictionary<string, IDisposableAsset<Template>> videoClipList = [];
    TaskCompletionSource end = new();

    VideoPlayer videoPlayer = null!;

    /// <summary>Reports taps anywhere on the screen.</summary>
    CustomEventView trigger = null!;

    CustomEventView skipTrigger = null!;

    public Observable<CustomEventData> OnClickPanel => trigger.OnClick;
    public Observable<CustomEventData> OnClickSkip => skipTrigger.OnClick;

    /// <summary>A task that ends when the current movie has ended or was skipped.</summary>
    public Task End => end.Task;

    protected override void Awake()
    {
        trigger.Initialize(CustomeEventType.Click);
        skipTrigger.Initialize(CustomeEventType.Click);
        videoPlayer.Ended += () => EndMovie();
    }

    /// <summary>Loads all movies, so that the next one always starts immediately.</summary>
    /// <returns>Whether at least one movie exists.</returns>
    public async Task<bool> LoadVideo(IEnumerable<AppealMovieDataModel> movies)
    {
        foreach (IDisposableAsset<Template> clip in await AssetWrapper<Template>.LoadList([.. movies.Select(movie => movie.Path)], Gone))
            videoClipList[clip.Path] = clip;
        return videoClipList.Count > 0;
    }

    public bool IsLoaded(AppealMovieDataModel movie) => videoClipList.ContainsKey(movie.Path);

    public void VideoPlay(AppealMovieDataModel movie)
    {
        end = new TaskCompletionSource();
        UpdateTrigger(false);
        bool isMuted = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Bgm_mute) > 0;
        videoPlayer.Volume = isMuted ? 0 : PopupConfigUtility.GetConfigNomalizeValue(SaveManager.Key.Config_Bgm);
        videoPlayer.Play(videoClipList[movie.Path].Value);
    }

    public void VideoStop() => videoPlayer.Stop();

    public void EndMovie() => end.TrySetResult();

    /// <summary>Shows the skip button, or hides it until the next tap on the screen.</summary>
    public void UpdateTrigger(bool isSkipPanel)
    {
        trigger.Object.SetActive(!isSkipPanel);
        skipTrigger.Object.SetActive(isSkipPanel);
    }

    public override void Dispose()
    {
        foreach (IDisposableAsset<Template> clip in videoClipList.Values)
            clip.Dispose();
        videoClipList.Clear();
    }
}
