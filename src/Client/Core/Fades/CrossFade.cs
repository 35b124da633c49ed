/*
 * Update moves item1's opacity once the wait is over and gives item2 the rest, so the two add up
 * to 1.
 */
namespace VEM.Core;

/// <summary>Shows two objects alternately, and fades from one to the other.</summary>
[FromTemplate]
public sealed class CrossFade : Component
{
    public CanvasGroup item1 = null!;
    public CanvasGroup item2 = null!;

    float waitCountTime;
    bool down;

    public float FadeSpeed { get; set; } = 1;
    public float WaitTime { get; set; } = 1;

    protected override void Update()
    {
        waitCountTime += Clock.Delta;
        if (waitCountTime > WaitTime)
            Turn(Clock.Delta * FadeSpeed);
        item2.Alpha = 1 - item1.Alpha;
    }

    void Turn(float speed)
    {
        item1.Alpha += down ? -speed : speed;
        if (item1.Alpha is > 0.01f and < 1)
            return;
        // Reaching 1 makes the next turn a fade-out, reaching the low end a fade-in; then the wait
        // starts again.
        down = item1.Alpha >= 1;
        item1.Alpha = down ? 1 : 0;
        waitCountTime = 0;
    }
}
