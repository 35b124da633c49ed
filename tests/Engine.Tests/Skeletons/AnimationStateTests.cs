/*
 * Checks which events and ends an AnimationState tells as its time moves on. Listened creates a
 * state whose listeners write the names of events, and "end" for a completed pass, to a log. The
 * tests set an animation on a track, call Update with chosen steps, and compare the log. The state
 * hears all of its tracks, while listeners on a TrackEntry belong to that one play.
 */
using Xunit;

namespace VEM.Engine.Tests.Skeletons;

public sealed class AnimationStateTests
{
    const string Animations = """
        { "swing": { "duration": 1,
                     "events": [{ "time": 0, "name": "start" }, { "time": 0.5, "name": "hit" }, { "time": 1, "name": "last" }] },
          "pose": { "duration": 0, "events": [{ "time": 0, "name": "start" }] },
          "wait": { "duration": 2 } }
        """;

    /// <summary>
    /// An event at time 0 is told even by a step of 0, and one at the very end comes before "end".
    /// A step of 2.5 passes two whole rounds and half of a third. An animation without length ends
    /// once, even when it is looped.
    /// </summary>
    [Theory]
    [InlineData("swing", false, new[] { 0f }, "start")]
    [InlineData("swing", false, new[] { 0.5f, 0.25f }, "start hit")]
    [InlineData("swing", false, new[] { 0.25f, 5f, 5f }, "start hit last end")]
    [InlineData("swing", true, new[] { 0.75f, 0.5f }, "start hit last end start")]
    [InlineData("swing", true, new[] { 2.5f }, "start hit last end start hit last end start hit")]
    [InlineData("pose", false, new[] { 0f, 1f }, "start end")]
    [InlineData("pose", true, new[] { 0f, 1f }, "start end")]
    public void Each_event_and_end_is_told_once_when_passed(string animation, bool loop, float[] steps, string told)
    {
        (AnimationState state, List<string> log) = Listened();
        state.SetAnimation(0, animation, loop);
        foreach (float step in steps)
            state.Update(step);
        Assert.Equal(told, string.Join(' ', log));
    }

    [Fact]
    public void Many_small_steps_miss_and_repeat_nothing()
    {
        (AnimationState state, List<string> log) = Listened();
        state.SetAnimation(0, "swing", loop: true);
        // The additional step takes the sum beyond 1000 seconds, so that rounding in 1 / 30f
        // cannot leave the last end untold.
        for (int i = 0; i < 30 * 1000 + 1; i++)
            state.Update(1 / 30f);
        Assert.Equal(1000, log.Count(word => word == "hit"));
        Assert.Equal(1000, log.Count(word => word == "end"));
    }

    [Fact]
    public void A_jump_in_time_tells_nothing_of_what_it_left_out()
    {
        (AnimationState state, List<string> log) = Listened();
        TrackEntry entry = state.SetAnimation(0, "swing", loop: false);
        // Setting the time by hand skips "start" and "hit". The animation's time then stays at its
        // length of 1, while the track's time runs on to 0.75 + 0.5 = 1.25.
        entry.TrackTime = 0.75f;
        state.Update(0.5f);
        Assert.Equal(["last", "end"], log);
        Assert.Equal(1, entry.AnimationTime);
        Assert.Equal(1.25f, entry.TrackTime);
    }

    [Fact]
    public void The_end_of_one_animation_may_start_the_next()
    {
        (AnimationState state, List<string> log) = Listened();
        state.SetAnimation(0, "swing", loop: false).Complete += _ =>
        {
            state.SetAnimation(0, "wait", loop: true);
            // An Update within a listener must neither tell the finished animation's events again
            // nor disturb the outer Update.
            state.Update(0);
        };
        state.Update(1);
        state.TimeScale = 0.5f;
        state.Update(5);
        Assert.Equal("wait", state.Current(0)!.Animation.Name);
        // Half of 5 is 2.5 seconds, which is 0.5 into the second round of "wait". The end of its
        // first round is the second "end" in the log.
        Assert.Equal(0.5f, state.Current(0)!.AnimationTime);
        Assert.Equal(["start", "hit", "last", "end", "end"], log);
    }

    [Fact]
    public void An_entry_has_its_own_speed_and_listeners_that_die_with_it()
    {
        var state = new AnimationState(Figure.Arm(Animations));
        var log = new List<string>();
        TrackEntry entry = state.SetAnimation(2, "swing", loop: false);
        entry.TimeScale = 10;
        entry.Start += _ => log.Add("begun");
        entry.Complete += _ => log.Add("end");
        entry.Event += (_, passed) =>
        {
            log.Add($"{passed.Name} {entry.AnimationTime}");
            if (passed.Name == "hit")
                state.SetAnimation(2, "swing", loop: false);
        };
        state.Update(0.2f);
        state.Update(2);
        // The step of 0.2 at tenfold speed passes the whole animation, and listeners already see
        // the final time of 1. Replacing the entry at "hit" drops its "last" and its end, and the
        // new entry has no listeners of its own.
        Assert.Equal(["begun", "start 1", "hit 1"], log);
        Assert.Equal(2, state.LastTrack);
    }

    static (AnimationState, List<string> Log) Listened()
    {
        var state = new AnimationState(Figure.Arm(Animations));
        var log = new List<string>();
        state.Event += (_, passed) => log.Add(passed.Name);
        state.Complete += _ => log.Add("end");
        return (state, log);
    }
}
