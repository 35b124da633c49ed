namespace VEM.Loading;

/// <summary>The small overlay: dims the screen a little, for short waits.</summary>
[FromTemplate]
public class LoadingSubViewSimple : Component, ILoadingBaseSubView
{
    const float waitTime = 0.2f;

    CanvasGroup canvasGroup = null!;

    public void Initialize() => canvasGroup.Alpha = 0;

    public Task Show(CancellationToken stop)
    {
        Object.SetActive(true);
        LoadingFade.To(canvasGroup, 1, waitTime);
        return Clock.DelayReal(TimeSpan.FromSeconds(waitTime), stop);
    }

    public async Task Hide(CancellationToken stop)
    {
        LoadingFade.To(canvasGroup, 0, waitTime);
        await Clock.DelayReal(TimeSpan.FromSeconds(waitTime), stop);
        Object.SetActive(false);
    }
}
