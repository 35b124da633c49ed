namespace VEM.Loading;

/// <summary>
/// A loading animation on top of a fade, because the fade hides the loading overlay. It doesn't appear during short waits.
/// </summary>
[FromTemplate]
public sealed class LoadingSign : Component
{
    const float DelaySeconds = 0.15f;
    const float FadeSeconds = 0.15f;

    CanvasGroup sign = null!;

    float waited;

    protected override void OnEnable() => waited = sign.Alpha = 0;

    protected override void Update()
    {
        bool isWaiting = LoadingController.IsCovering && !FadeManager.Instance.IsFading;
        waited = isWaiting ? waited + Clock.RealDelta : 0;
        float step = Clock.RealDelta / FadeSeconds;
        sign.Alpha = Math.Clamp(sign.Alpha + (waited > DelaySeconds ? step : -step), 0, 1);
    }
}
