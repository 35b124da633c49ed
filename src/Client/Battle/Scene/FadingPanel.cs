namespace VEM.Battle;

/// <summary>A panel that fades and slides in and out, in real time. It can change direction at any time.</summary>
public sealed class FadingPanel : Component
{
    CanvasGroup group = null!;
    Vector2 rest;
    float share;

    public float Seconds { get; set; } = 0.2f;

    /// <summary>The position of the hidden panel, relative to the visible one.</summary>
    public Vector2 Slide { get; set; }

    /// <summary>Whether the panel's contents are paused while it is hidden.</summary>
    public bool Sleeps { get; set; }

    public bool Shown
    {
        get;
        set
        {
            field = value;
            if (value && Object is not null)
                Object.SetActive(true);
        }
    }

    protected override void Awake()
    {
        group = Object.GetOrAdd<CanvasGroup>();
        rest = Place.AnchoredPosition;
        Draw();
    }

    protected override void Update()
    {
        float next = Math.Clamp(share + (Shown ? 1 : -1) * Clock.RealDelta / Seconds, 0, 1);
        if (next != share)
        {
            share = next;
            Draw();
        }
        if (share == 0 && Sleeps && !Shown)
            Object.SetActive(false);
    }

    void Draw()
    {
        group.Alpha = share;
        group.CatchesHits = Shown;
        Place.AnchoredPosition = rest + Slide * (1 - Easing.At(Ease.OutCubic, share));
    }
}
