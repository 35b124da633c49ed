namespace VEM.Core;

/// <summary>
/// Opens and closes the <see cref="IFade"/> on the same object. The given time is for the whole way from open to closed: a fade that starts
/// half-way takes half of it.
/// </summary>
public sealed class Fade : Component
{
    readonly LatestOperation running = new();
    IFade? fade;

    public float CutoutRange { get; set; }

    /// <summary>Whether the fade continues while the game is paused.</summary>
    public bool RealTime { get; set; }

    double Now => RealTime ? Clock.RealNow : Clock.Now;

    protected override void Start() => Initialize();

    public void Initialize()
    {
        fade = Object.Get<IFade>();
        if (fade is not null)
            fade.Range = CutoutRange;
    }

    /// <summary>Covers the screen. The task ends when the screen is covered, or when another fade starts.</summary>
    public Task FadeOut(float time, Action? action = null) => Run(time, 0, action);

    public Task FadeIn(float time, Action? action = null) => Run(time, 1, action);

    async Task Run(float time, float target, Action? action)
    {
        CancellationToken stop = running.Begin(Gone);
        double end = Now + time * MathF.Abs(target - CutoutRange);
        while (Now < end)
        {
            float left = (float)(end - Now) / time;
            Set(target == 0 ? left : 1 - left);
            if (await Clock.NextFrame(stop).IsCanceled())
                return;
        }
        Set(target);
        action?.Invoke();
    }

    void Set(float range)
    {
        CutoutRange = range;
        if (fade is not null)
            fade.Range = range;
    }
}

/// <summary>Opens a <see cref="Fade"/> when its object starts.</summary>
[FromTemplate]
public sealed class FadeTransStart : Component
{
    public Fade fade = null!;

    protected override void Start() => fade.FadeIn(0.5f, () => VEMDebug.Log("Fade in completed")).Forget();
}

/// <summary>Closes a <see cref="Fade"/> when its object starts.</summary>
[FromTemplate]
public sealed class FadeTransEnd : Component
{
    public Fade fade = null!;

    protected override void Start() => fade.FadeOut(0.5f, () => VEMDebug.Log("Fade out completed")).Forget();
}
