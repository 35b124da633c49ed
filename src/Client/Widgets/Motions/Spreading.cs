namespace VEM.Widgets;

/// <summary>Lets a picture spread and fade whenever it appears, also while the game stands still; then it hides.</summary>
public sealed class Spreading : Component
{
    Graphic graphic = null!;
    float time;

    /// <summary>How long it is seen.</summary>
    public float Seconds { get; set; } = 0.4f;

    /// <summary>The part of its size with which it begins.</summary>
    public float From { get; set; } = 0.25f;

    protected override void Awake() => graphic = Object.Get<Graphic>()!;

    protected override void OnEnable()
    {
        time = 0;
        Show();
    }

    protected override void Update()
    {
        time += Clock.RealDelta;
        if (time >= Seconds)
            Object.SetActive(false);
        else
            Show();
    }

    void Show()
    {
        float part = time / Seconds;
        Place.LocalScale = new Vector3(float.Lerp(From, 1, Easing.At(Ease.OutCubic, part)));
        graphic.Alpha = 1 - part * part;
    }
}
