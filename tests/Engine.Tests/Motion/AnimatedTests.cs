using Xunit;

namespace VEM.Engine.Tests;

[Collection("Game")]
public sealed class AnimatedTests
{
    [Fact]
    public void Some_may_hide_others_or_fail_and_the_rest_still_move()
    {
        using var host = new VirtualHost();
        MotionPlayer motion = host.Loop.Motion;
        int moved = 0;
        var last = new Mover(() => moved++);
        var hidden = new Mover(() => moved += 100);
        var failing = new Mover(() => throw new InvalidOperationException("lost"));
        var hiding = new Mover(() =>
        {
            motion.Remove(hidden);
            motion.Remove(failing);
        });
        foreach (Mover mover in (Mover[])[failing, hiding, hidden, last])
            motion.Add(mover);

        host.Step();
        host.Step();

        Assert.Equal(2, moved);
        Assert.Single(host.Faults);
    }

    sealed class Mover(Action move) : IAnimated
    {
        public void Advance(float gameSeconds, float realSeconds) => move();
    }
}
