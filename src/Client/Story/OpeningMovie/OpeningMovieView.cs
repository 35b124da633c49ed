namespace VEM.Story;

public sealed class OpeningMovieView : Component
{
    [FromTemplate]
    VideoPlayer videoPlayer = null!;

    /// <summary>The whole screen.</summary>
    [FromTemplate]
    CustomEventView trigger = null!;

    public Observable<CustomEventData> OnClick => trigger.OnClick;

    protected override void Awake()
    {
        trigger.Initialize(CustomeEventType.Click);
        videoPlayer.Prepare();
    }

    /// <param name="ended">Called at its last picture, which stays.</param>
    public void VideoPlay(Action ended)
    {
        videoPlayer.Volume = SoundManager.Instance.GetBgmVolume;
        videoPlayer.Ended += ended;
        videoPlayer.Play();
    }
}
