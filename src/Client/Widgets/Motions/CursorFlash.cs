namespace VEM.Widgets;

/// <summary>Fades its groups out and in again in a loop, with a pause at both ends.</summary>
public abstract class Flash : Component
{
    enum Phase
    {
        UpColor,
        UpWaitTime,
        DownColor,
        DownWaitTime,
    }

    Phase phase;
    float alpha = 1;
    float waited;

    // The speeds are changes of opacity per second. The waits are in seconds.

    public float UpSpeed { get; set; } = 1.9f;
    public float DownSpeed { get; set; } = 1.6f;
    public float MinAlpha { get; set; } = 0.3f;
    public float UpWait { get; set; } = 0.3f;
    public float DownWait { get; set; } = 0.3f;

    protected abstract IReadOnlyList<CanvasGroup> Groups { get; }

    /// <summary>Restarts the loop, fully visible.</summary>
    public void Initialize() => (phase, alpha, waited) = (Phase.UpColor, 1, 0);

    protected override void Update()
    {
        if (Groups.Count == 0)
            return;
        switch (phase)
        {
            case Phase.UpColor when Move(Clock.Delta * UpSpeed) >= 1:
                phase = Phase.UpWaitTime;
                break;
            case Phase.UpWaitTime when Wait() >= UpWait:
                phase = Phase.DownColor;
                break;
            case Phase.DownColor when Move(-Clock.Delta * DownSpeed) <= MinAlpha:
                phase = Phase.DownWaitTime;
                break;
            case Phase.DownWaitTime when Wait() >= DownWait:
                phase = Phase.UpColor;
                break;
        }
    }

    float Wait() => waited += Clock.Delta;

    float Move(float by)
    {
        waited = 0;
        alpha = Math.Clamp(alpha + by, MinAlpha, 1);
        foreach (CanvasGroup group in Groups)
            group.Alpha = alpha;
        return alpha;
    }
}

/// <summary>Makes a cursor blink.</summary>
public sealed class CursorFlash : Flash
{
    CanvasGroup[] groups = [];

    protected override IReadOnlyList<CanvasGroup> Groups => groups;

    /// <summary>Uses the canvas group on its own object, unless another one was set before.</summary>
    protected override void Awake()
    {
        if (groups.Length == 0 && Object.Get<CanvasGroup>() is { } own)
            groups = [own];
    }

    public void SetCanvasGroup(CanvasGroup canvasGroup) => groups = [canvasGroup];
}

/// <summary>Makes several cursors blink together.</summary>
public sealed class CursorListFlash : Flash
{
    [FromTemplate(Optional = true)]
    List<CanvasGroup> m_CanvasGroups = [];

    protected override IReadOnlyList<CanvasGroup> Groups => m_CanvasGroups;

    public void SetCanvasGroup(IEnumerable<CanvasGroup> canvasGroups) => m_CanvasGroups = [.. canvasGroups];
}
