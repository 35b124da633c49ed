/*
 * Start makes the canvas group transparent, and Update then raises its alpha in step with game
 * time until timer reaches FadeTime, after which it returns early.
 */
namespace VEM.Widgets;

/// <summary>Fades in its canvas group once.</summary>
public sealed class ChangeAlpha : Component
{
    CanvasGroup group = null!;
    float timer;

    public float FadeTime { get; set; } = 1;

    protected override void Start()
    {
        group = Object.GetOrAdd<CanvasGroup>();
        group.Alpha = 0;
    }

    protected override void Update()
    {
        if (timer >= FadeTime)
            return;
        timer += Clock.Delta;
        group.Alpha = Math.Min(1, timer / FadeTime);
    }
}
