namespace VEM.Widgets;

/// <summary>Makes a badge spring up whenever it appears, and hop now and then so that it isn't overlooked.</summary>
public sealed class PopIn : Component
{
    const float Growth = 0.35f;
    const float Pause = 4;
    float time;

    protected override void OnEnable()
    {
        time = 0;
        Place.LocalScale = Vector3.Zero;
    }

    protected override void Update()
    {
        time += Clock.RealDelta;
        if (time > Growth + Pause)
            time -= Pause;
        Place.LocalScale = new Vector3(time < Growth ? Easing.At(Ease.OutBack, time / Growth) : Hop(time - Growth));
    }

    static float Hop(float since) => since > Pause - 0.4f ? 1 + 0.16f * MathF.Sin((Pause - since) / 0.4f * MathF.PI) : 1;
}
