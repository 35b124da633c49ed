using Xunit;

namespace VEM.Engine.Tests;

[Collection("Game")]
public sealed class OrderTests
{
    const string Attack = """
        <TimelinePlayer length="0.43">
          <With.Listener/>
          <With.Signal at="0.11 0.2 0.21" call="Hit"/>
        </TimelinePlayer>
        """;

    [Theory]
    [InlineData(30, 1)]
    [InlineData(30, 1.5f)]
    [InlineData(30, 2)]
    [InlineData(60, 0.25f)]
    [InlineData(60, 2)]
    [InlineData(7, 2)]
    [InlineData(300, 1)]
    public void Steps_waits_and_signals_come_in_one_order_at_every_frame_rate_and_speed(int frames, float speed) =>
        Assert.Equal(Battle(60, 1), Battle(frames, speed));

    /// <summary>
    /// Simulates a battle, and returns its events in order. A turn plays an attack, and then pauses. When a turn is over, the game loop's
    /// next step starts another. Each hit of an attack starts a delay that runs beside the turn.
    /// </summary>
    static List<string> Battle(int frames, float speed)
    {
        using var host = new VirtualHost(frames);
        var attack = GameTestBase.Build<TimelinePlayer>(Attack);
        Listener log = attack.Object.Get<Listener>()!;
        Task turn = Task.CompletedTask;
        log.OnHit = () => After(20, "number").Forget();
        log.OnStep = () =>
        {
            log.Hear("step");
            if (turn.IsCompleted)
                turn = Turn();
        };
        Clock.Scale = speed;
        host.RunUntil(() => log.Heard.Count >= 300, seconds: 60);
        Assert.Empty(host.Faults);
        return log.Heard[..300];

        async Task Turn()
        {
            await Task.Yield();
            log.Hear("turn");
            await attack.PlayToEnd();
            await After(350, "rested");
            await After(200, "ready");
        }

        async Task After(int milliseconds, string word)
        {
            await Clock.Delay(milliseconds);
            log.Hear(word);
        }
    }

    [Fact]
    public void A_pause_set_in_one_step_holds_the_rest_of_the_frame()
    {
        using var host = new VirtualHost(framesPerSecond: 5);
        var log = GameTestBase.Build<Listener>("<Listener/>");
        Task wait = Clock.Delay(100);
        log.OnStep = () =>
        {
            log.Hear("step");
            Clock.Scale = log.Heard.Count == 2 ? 0 : 1;
        };
        host.Run(1);
        Assert.Equal((2, false), (log.Heard.Count, wait.IsCompleted));
        Clock.Scale = 1;
        host.Step();
        Assert.Equal((8, true), (log.Heard.Count, wait.IsCompleted));
    }

    [Fact]
    public void A_wait_of_a_millisecond_is_one_of_a_frame()
    {
        using var host = new VirtualHost();
        host.Await(Wait());
        Assert.Equal(10, host.Loop.FrameCount);

        static async Task Wait()
        {
            for (int i = 0; i < 10; i++)
                await Clock.Delay(1);
        }
    }

    /// <summary>The frame in which a result arrives must not depend on the speed of the machine.</summary>
    [Theory]
    [InlineData("before it is awaited")]
    [InlineData("in the same frame")]
    [InlineData("after the frame")]
    public void The_result_of_outside_work_arrives_between_two_frames(string end)
    {
        using var host = new VirtualHost();
        var work = new TaskCompletionSource<int>();
        Task<int> returned = Task.FromResult(0);
        host.Loop.Context.Post(_ => Begin(), null);
        host.Step();
        Assert.False(returned.IsCompleted);
        work.TrySetResult(0);
        host.Step();
        Assert.True(returned.IsCompleted);

        void Begin()
        {
            if (end == "before it is awaited")
                work.SetResult(0);
            returned = host.Loop.Context.Outside(work.Task);
            if (end == "in the same frame")
                Task.Run(() => work.SetResult(0)).Wait();
        }
    }

    [Fact]
    public void Outside_work_that_begins_between_two_frames_returns_with_the_next_step()
    {
        using var host = new VirtualHost();
        host.Step();
        Task<int> returned = host.Loop.Context.Outside(Task.FromResult(0));
        Assert.False(returned.IsCompleted);
        host.Step();
        Assert.True(returned.IsCompleted);
    }
}
