namespace VEM.Title;

/// <summary>The entrance of the logo: it fades in, and grows with a spring.</summary>
public sealed class TitleLogoEntrance : Component
{
    const float Way = 0.9f;
    float time;

    protected override void OnEnable()
    {
        time = 0;
        Move();
    }

    protected override void Update()
    {
        time += Clock.RealDelta;
        Move();
    }

    void Move()
    {
        float part = Math.Min(1, time / Way);
        Place.LocalScale = new Vector3(0.7f + 0.3f * Easing.At(Ease.OutBack, part));
        Object.GetOrAdd<CanvasGroup>().Alpha = Math.Min(1, part * 2);
    }
}
