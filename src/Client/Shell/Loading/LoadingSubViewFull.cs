namespace VEM.Loading;

/// <summary>
/// The full overlay: a picture covers the screen around a star-shaped hole that closes, while the loading animation fades in.
/// </summary>
public class LoadingSubViewFull : Component, ILoadingBaseSubView
{
    const float maskWaitTime = 1;
    const float textWaitTime = 0.2f;

    [FromTemplate]
    CanvasGroup canvasGroup = null!;
    Fade fade = null!;

    public void Initialize()
    {
        canvasGroup.Alpha = 0;
        fade = Object.GetInChildren<Fade>()!;
        fade.Initialize();
    }

    public Task Show(CancellationToken stop)
    {
        Object.SetActive(true);
        fade.FadeOut(maskWaitTime).Forget();
        LoadingFade.To(canvasGroup, 1, textWaitTime);
        return Clock.DelayReal(TimeSpan.FromSeconds(maskWaitTime), stop);
    }

    public async Task Hide(CancellationToken stop)
    {
        fade.FadeIn(maskWaitTime).Forget();
        LoadingFade.To(canvasGroup, 0, textWaitTime);
        await Clock.DelayReal(TimeSpan.FromSeconds(maskWaitTime), stop);
        Object.SetActive(false);
    }
}
