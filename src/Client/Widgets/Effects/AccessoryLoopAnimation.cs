namespace VEM.Widgets;

/// <summary>Plays pictures one after the other, again and again.</summary>
[FromTemplate]
public sealed class AccessoryLoopAnimation : Component
{
    int Idx;
    float Count;
    float PlayTime;
    float delayCount;

    [FromTemplate]
    Sprite[] Srcs = [];

    Image Render = null!;

    /// <summary>Seconds for each picture.</summary>
    public float Interval { get; set; } = 1 / 30f;

    /// <summary>Seconds after which the object hides; it plays without end for 0.</summary>
    public float Duration { get; set; }

    /// <summary>Seconds of game time before the first picture shows.</summary>
    public float Delay { get; set; }

    /// <summary>Whether it plays on while the game stands still.</summary>
    public bool UnscaledTime { get; set; }

    protected override void OnEnable()
    {
        (Idx, PlayTime, delayCount) = (0, 0, Delay);
        Render.Sprite = Srcs[0];
        Render.Enabled = false;
    }

    protected override void Update()
    {
        if (delayCount > 0)
        {
            delayCount -= Clock.Delta;
            return;
        }
        if (Duration > 0 && PlayTime > Duration)
        {
            Object.SetActive(false);
            return;
        }
        Render.Enabled = true;
        Count += UnscaledTime ? Clock.RealDelta : Clock.Delta;
        if (Count <= Interval)
            return;
        Render.Sprite = Srcs[Idx];
        Idx = (Idx + 1) % Srcs.Length;
        PlayTime += Interval;
        Count = 0;
    }
}
