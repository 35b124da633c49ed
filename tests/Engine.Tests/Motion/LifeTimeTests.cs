using Xunit;

namespace VEM.Engine.Tests;

/// <summary>Tests of animations and other work that ends after a while, or that runs only while its object is visible.</summary>
public sealed class LifeTimeTests : GameTestBase
{
    [Fact]
    public void A_tween_waits_while_its_object_is_hidden()
    {
        SceneObject picker = Box("Picker", 0, 0, 10, 10);
        picker.SetActive(false);
        float value = -1;
        Host.Loop.Motion.Play(picker, 0f, 1f, new TweenSettings(1, Ease: Ease.Linear), now => value = now);
        Host.Run(0.8);
        Assert.Equal(-1, value);
        picker.SetActive(true);
        Host.Run(0.5);
        Assert.Equal(0.5f, value, 0.001f);
    }

    [Theory]
    [InlineData(30, 150)]
    [InlineData(60, 500)]
    [InlineData(60, 300)]
    public void One_whose_object_is_hidden_as_its_time_ends_leaves_nothing_for_later(int frames, int milliseconds)
    {
        Host.FrameTime = 1.0 / frames;
        SceneObject panel = Box("Panel", 0, 0, 10, 10);
        float alpha = 1;
        Host.Loop.Motion.Play(panel, 1f, 0f, new TweenSettings(milliseconds / 1000f, Ease: Ease.Linear), now => alpha = now);
        Host.Await(Hide());
        Assert.Equal(0, alpha);
        alpha = 1;
        panel.SetActive(true);
        Host.Run(1);
        Assert.Equal(1, alpha);

        async Task Hide()
        {
            await Clock.Delay(milliseconds);
            panel.SetActive(false);
        }
    }

    [Theory]
    [InlineData("hide")]
    [InlineData("destroy")]
    [InlineData("stop")]
    public void A_routine_begins_at_once_and_ends_for_good(string way)
    {
        var owner = Build<Listener>("<Group><Listener/></Group>");
        int rounds = 0;
        Routine routine = owner.StartRoutine(async stop =>
        {
            for (rounds++; ; rounds++)
                await Clock.Delay(100, stop);
        });
        Assert.Equal(1, rounds);
        Host.Run(0.25);
        SceneObject parent = owner.Object.Parent!;
        if (way == "hide")
            parent.SetActive(false);
        else if (way == "destroy")
            parent.DestroyNow();
        else
            routine.Stop();
        parent.SetActive(true);
        Host.Run(1);
        Assert.Equal((3, false), (rounds, routine.IsRunning));
    }

    [Theory]
    [InlineData("""seconds="0.5" """, 0.5)]
    [InlineData("""seconds="0.5" delay="0.2" over="1" """, 1.7)]
    [InlineData("""seconds="0.5" loop="true" """, 2.5)]
    public void Particles_report_once_when_the_last_is_gone(string settings, double end)
    {
        var emitter = Build<Emitter>($"<Emitter {settings}/>");
        var reports = new List<double>();
        emitter.Stopped += () => reports.Add(Clock.Now);
        emitter.Pause();
        Host.Run(1);
        emitter.Resume();
        Host.Run(2);
        emitter.Stop();
        Host.Run(2);
        Assert.Equal(1 + end, Assert.Single(reports), 0.02);
    }

    [Fact]
    public void Stopped_particles_stay_stopped_after_a_pause()
    {
        var emitter = Build<Emitter>("""<Emitter seconds="0.5" loop="true"/>""");
        Host.Run(1);
        emitter.Stop();
        emitter.Pause();
        Host.Run(1);
        Assert.True(emitter.IsAlive);
        emitter.Play();
        Host.Run(1);
        Assert.False(emitter.IsAlive);
    }
}
