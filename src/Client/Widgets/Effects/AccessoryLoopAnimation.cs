namespace VEM.Widgets;

/// <summary>Plays a sequence of pictures in a loop.</summary>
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

    /// <summary>The time in seconds for which each picture is shown.</summary>
    public float Interval { get; set; } = 1 / 30f;

    /// <summary>The time in seconds after which the object is hidden; 0 to play without end.</summary>
    public float Duration { get; set; }

    /// <summary>The delay in seconds of game time before the first picture is shown.</summary>
    public float Delay { get; set; }

    /// <summary>Whether the animation continues while the game is paused.</summary>
    public bool UnscaledTime { get; set; }

    protected override void OnEnable()
    {
        Idx = 0;
        PlayTime = 0;
        delayCount = Delay;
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
