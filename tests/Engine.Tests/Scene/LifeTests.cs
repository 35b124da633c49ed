/*
 * Checks the order in which a component's callbacks come, and how delays, motions and eases end.
 * Witness writes its callbacks to a static log, which Log returns and empties, so an assertion
 * sees just what has happened since the last reading. The constructor clears the log too, because
 * xUnit creates a new instance for each test while the list lives on. Host.Step runs one frame,
 * and Host.Run a span of time.
 */
using Xunit;

namespace VEM.Engine.Tests;

public sealed class LifeTests : GameTestBase
{
    static readonly List<string> log = [];

    public LifeTests() => log.Clear();

    sealed class Witness : Component
    {
        public string Name = "";
        public Action? OnStart;

        protected internal override void Awake() => log.Add($"awake {Object.Name}");

        protected internal override void OnEnable() => log.Add($"enable {Object.Name}");

        protected internal override void Start()
        {
            log.Add($"start {Object.Name}");
            OnStart?.Invoke();
        }

        protected internal override void Update() => log.Add($"update {Object.Name}");

        protected internal override void LateUpdate() => log.Add($"late {Object.Name}");

        protected internal override void OnDisable() => log.Add($"disable {Object.Name}");

        protected internal override void OnDestroy() => log.Add($"destroy {Object.Name}");
    }

    static string Log()
    {
        string all = string.Join(", ", log);
        log.Clear();
        return all;
    }

    [Fact]
    public void Callbacks_come_in_their_order()
    {
        var scene = new SceneObject("a", Root);
        scene.Add<Witness>();
        Assert.Equal("awake a, enable a", Log());
        Host.Step();
        Assert.Equal("start a, update a, late a", Log());
        scene.ActiveSelf = false;
        Host.Step();
        Assert.Equal("disable a", Log());
        scene.ActiveSelf = true;
        Host.Step();
        // Waking and starting happen once, so a second activation brings neither of them again.
        Assert.Equal("enable a, update a, late a", Log());
        scene.Destroy();
        // Destroy does not act at once. The object gets one more update in the next frame, and is
        // disabled and destroyed after its late update.
        Assert.Equal("", Log());
        Host.Step();
        Assert.Equal("update a, late a, disable a, destroy a", Log());
        Assert.True(scene.IsDestroyed);
        Assert.True(scene.Gone.IsCancellationRequested);
    }

    [Fact]
    public void An_inactive_object_wakes_at_its_first_activation()
    {
        var parent = new SceneObject("parent", Root) { ActiveSelf = false };
        // The component does not wake here, because an inactive parent keeps its children inactive
        // as well.
        new SceneObject("child", parent).Add<Witness>();
        Host.Step();
        Assert.Equal("", Log());
        parent.ActiveSelf = true;
        Assert.Equal("awake child, enable child", Log());
    }

    [Fact]
    public void What_a_start_creates_starts_before_any_update()
    {
        var scene = new SceneObject("a", Root);
        // The object b is created while the frame is already starting its components, and must
        // still be started before a gets its update.
        scene.Add<Witness>().OnStart = () => new SceneObject("b", Root).Add<Witness>();
        log.Clear();
        Host.Step();
        Assert.Equal("start a, awake b, enable b, start b, update a, update b, late a, late b", Log());
    }

    [Fact]
    public void A_delay_ends_in_its_clock_and_not_in_a_pause()
    {
        double scaled = -1;
        double real = -1;
        Clock.Scale = 0;
        Note(Clock.Delay(100), now => scaled = now);
        Note(Clock.DelayReal(100), now => real = now);
        Host.Run(0.2);
        Assert.Equal(0.1, real, 0.02);
        Assert.Equal(-1, scaled);
        Clock.Scale = 2;
        // At a scale of 2 the 100 ms take 50 ms of real time, so the delay ends at 0.2 + 0.05 =
        // 0.25.
        Host.Run(0.1);
        Assert.Equal(0.25, scaled, 0.02);

        // As an async void it returns at its first await, so both delays are running before the
        // clock moves.
        static async void Note(Task task, Action<double> note)
        {
            await task;
            note(Clock.RealNow);
        }
    }

    [Fact]
    public void A_delay_of_zero_ends_in_the_next_frame()
    {
        long ended = 0;
        // The start runs in frame 1, and both delays of zero take a frame: 1 + 1 + 1 = 3. A delay
        // that was over at once would give 1.
        new SceneObject("a", Root).Add<Witness>().OnStart = async () =>
        {
            await Clock.Delay(0);
            await Clock.Delay(0);
            ended = Host.Loop.FrameCount;
        };
        Host.Run(0.2);
        Assert.Equal(3, ended);
    }

    [Fact]
    public void A_motion_ends_on_its_value_and_with_its_object()
    {
        SceneObject scene = Box("a", 0, 0, 10, 10);
        float value = 0;
        int completed = 0;
        var settings = new TweenSettings(0.5f, 0.1f, Ease.InOutBack, OnComplete: () => completed++);
        Host.Loop.Motion.Play(scene, 2f, 5f, settings, now => value = now);
        Host.Run(0.08);
        // The motion is still in its delay of 0.1, so even its first value, 2, has not been set.
        Assert.Equal(0, value);
        Host.Run(1);
        // InOutBack overshoots on its way, but the last value must be exactly 5.
        Assert.Equal((5, 1), (value, completed));

        Host.Loop.Motion.Play(scene, 0f, 1f, settings, now => value = now);
        scene.Destroy();
        Host.Run(1);
        Assert.Equal((5, 1), (value, completed));
    }

    [Theory]
    [MemberData(nameof(Eases))]
    public void Every_ease_begins_at_nothing_and_ends_in_place(Ease ease)
    {
        Assert.Equal(0, Easing.At(ease, 0));
        Assert.Equal(ease == Ease.Punch ? 0 : 1, Easing.At(ease, 1));
        // Close to both ends the value must be within 0.04 of the end itself, so that a motion
        // does not begin or finish with a jump.
        Assert.Equal(0, Easing.At(ease, 0.0005f), 0.04);
        Assert.Equal(Easing.At(ease, 1), Easing.At(ease, 0.9995f), 0.04);
    }

    public static TheoryData<Ease> Eases() => [.. Enum.GetValues<Ease>()];
}
