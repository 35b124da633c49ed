namespace VEM.Widgets;

/// <summary>Makes a picture grow and fade out whenever it appears, even while the game is paused. Then the picture is hidden.</summary>
public sealed class Spreading : Component
{
    Graphic graphic = null!;
    float time;

    /// <summary>The duration of the animation, in seconds.</summary>
    public float Seconds { get; set; } = 0.4f;

    /// <summary>The scale at which the picture starts.</summary>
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
