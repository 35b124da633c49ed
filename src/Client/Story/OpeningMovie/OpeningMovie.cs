namespace VEM.Story;

[FromTemplate]
public sealed class OpeningMovieView : Component
{
    readonly EarlyTapGuard guard = new();

    VideoPlayer videoPlayer = null!;

    /// <summary>Reports taps anywhere on the screen. Those that were meant for the story before it don't count.</summary>
    CustomEventView trigger = null!;

    public Observable<CustomEventData> OnClick => trigger.OnClick.Where(_ => guard.HasPaused);

    protected override void Awake()
    {
        trigger.Initialize(CustomeEventType.Click);
        videoPlayer.Prepare();
    }

    /// <param name="ended">Called when the movie has ended. Its last picture remains visible.</param>
    public void VideoPlay(Action ended)
    {
        videoPlayer.Volume = SoundManager.Instance.GetBgmVolume;
        videoPlayer.Ended += ended;
        videoPlayer.Play();
        guard.Begin();
    }

    public void Pause() => videoPlayer.Pause();

    public void Resume() => videoPlayer.Play();
}

/// <summary>The movie that a new player sees in the tutorial. After a tap, the player is asked whether to skip it.</summary>
public sealed class OpeningMoviePresenter : ActionPresenter
{
    const string ViewPath = "Assets/Prefabs/View/Tutorial/OpeningMovieView.prefab";

    readonly TaskCompletionSource end = new();
    OpeningMovieView? view;

    /// <returns>Whether there is a movie to play.</returns>
    public async Task<bool> Initialize(SceneObject parent)
    {
        view = (await Load<Template>(ViewPath))?.Instantiate<OpeningMovieView>(parent);
        return view is not null;
    }

    /// <summary>
    /// Plays the movie. The task ends when the movie has ended or was skipped. The last picture remains visible until this presenter is
    /// disposed of.
    /// </summary>
    public Task MovieStart()
    {
        On(view!.OnClick, AskToSkip, Se.Select);
        view.VideoPlay(() => end.TrySetResult());
        return end.Task;
    }

    async Task AskToSkip()
    {
        if (end.Task.IsCompleted)
            return;
        view!.Pause();
        if (await CheckDialogPopup("確認", "スキップしますか？"))
            end.TrySetResult();
        else
            view.Resume();
    }

    public override void Dispose()
    {
        view?.Object.DestroyNow();
        base.Dispose();
    }
}
