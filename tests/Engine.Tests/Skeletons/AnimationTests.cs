/*
 * Checks the poses that animations give to the bones of a small arm. Place sets animations on
 * tracks, moves them to a time, applies the state to a new skeleton and returns where a bone has
 * come to. The tests of fading and clearing keep one state and one skeleton instead, because they
 * depend on what was applied before. Figure.Arm scales by 0.01, so the arm rests at 1 and the hand
 * at 1.5.
 */
using System.Numerics;
using Xunit;

namespace VEM.Engine.Tests.Skeletons;

public sealed class AnimationTests
{
    /// <summary>
    /// The number is the share of the way covered after a quarter of the time. For the sine it is
    /// (1 - cos 45°) / 2 = 0.1464.
    /// </summary>
    [Theory]
    [InlineData("\"linear\"", 0.25f)]
    [InlineData("\"stepped\"", 0)]
    [InlineData("\"sine\"", 0.1464f)]
    [InlineData("[0.42, 0, 0.58, 1]", 0.1291f)]
    public void A_curve_shapes_the_way_to_the_next_key(string curve, float shareAfterOneQuarter)
    {
        using SkeletonData data = Figure.Arm(
            $$"""
            { "move": { "duration": 3, "bones": { "arm": {
                "translate": [{ "time": 1, "x": 10, "curve": {{curve}} }, { "time": 2, "x": 30 }] } } } }
            """
        );
        // Before the first key its value already holds, and after the last key the last one does:
        // (100 + 10) * 0.01 = 1.1 and (100 + 30) * 0.01 = 1.3.
        Assert.Equal(1.1f, Place(data, "arm", ("move", 0f)).X, 4);
        Assert.Equal(1.1f + 0.2f * shareAfterOneQuarter, Place(data, "arm", ("move", 1.25f)).X, 4);
        Assert.Equal(1.3f, Place(data, "arm", ("move", 3f)).X, 4);
    }

    [Fact]
    public void Two_keys_at_one_time_are_a_jump()
    {
        using SkeletonData data = Figure.Arm(
            """
            { "jump": { "duration": 2, "bones": { "arm": { "translate": [
                { "time": 0, "y": 0 }, { "time": 1, "y": 0 }, { "time": 1, "y": 100 }, { "time": 2, "y": 100 }] } } } }
            """
        );
        // Nothing is blended between the two keys at time 1: just before it the first one holds,
        // and at that very time the second one does.
        Assert.Equal(0, Place(data, "arm", ("jump", 0.99f)).Y, 4);
        Assert.Equal(1, Place(data, "arm", ("jump", 1f)).Y, 4);
    }

    [Fact]
    public void A_child_follows_its_parents_turn_and_size()
    {
        using SkeletonData data = Figure.Arm(
            """{ "lift": { "bones": { "arm": { "rotate": [{ "time": 0, "value": 90 }], "scale": [{ "time": 0, "x": 2, "y": 1 }] } } } }"""
        );
        Vector2 hand = Place(data, "hand", ("lift", 0f));
        // The hand is 0.5 from the arm. The scale doubles this to 1, and the turn points it
        // upwards, so the hand is at (1, 0 + 1).
        Assert.Equal(1, hand.X, 4);
        Assert.Equal(1, hand.Y, 4);
    }

    [Fact]
    public void A_higher_track_goes_over_a_lower_one_and_a_single_play_holds_its_last_pose()
    {
        using SkeletonData data = Figure.Arm(
            """
            { "wait": { "duration": 1, "bones": { "arm": { "translate": [{ "time": 0, "x": 0, "y": 10 }] },
                                                  "hand": { "translate": [{ "time": 0, "x": 0, "y": 20 }] } } },
              "reach": { "duration": 1, "bones": { "hand": { "translate": [{ "time": 0, "x": 0 }, { "time": 1, "x": 40 }] } } } }
            """
        );
        Vector2 hand = Place(data, "hand", ("wait", 5.5f), ("reach", 5.5f));
        // The reach ends at 40: (100 + 50 + 40) * 0.01 = 1.9. Had it looped, time 5.5 would be
        // half way and give 1.7. The height comes from the arm's 10 alone, as the upper track
        // replaces the hand's 20.
        Assert.Equal(1.9f, hand.X, 4);
        Assert.Equal(0.1f, hand.Y, 4);
    }

    [Fact]
    public void A_new_animation_fades_over_the_one_before_it_even_when_that_is_still_fading()
    {
        using SkeletonData data = Figure.Arm(
            """
            { "low": { "duration": 1 },
              "high": { "duration": 1, "bones": { "arm": { "translate": [{ "time": 0, "y": 100 }] } } } }
            """
        );
        var state = new AnimationState(data) { MixTime = 1 };
        var skeleton = new Skeleton(data);
        // Every call moves the time on by these seconds, so the order of the calls below matters.
        float HeightAfter(float seconds)
        {
            state.Update(seconds);
            state.Apply(skeleton);
            return skeleton.Transforms[data.FindBone("arm")!.Index].Translation.Y;
        }

        state.SetAnimation(0, "low", true);
        state.SetAnimation(0, "high", true);
        Assert.Equal(0.5f, HeightAfter(0.5f), 4);
        state.SetAnimation(0, "low", true);
        // The change itself must not make the arm jump: it begins at the height the unfinished
        // fade had reached.
        Assert.Equal(0.5f, HeightAfter(0), 4);
        // The older fade goes on while the new one begins. "high" has a weight of 0.75 by now, and
        // "low" has taken a quarter away from that. "low" does not move the arm, so it pulls it to
        // its setup height of 0.
        Assert.Equal(0.75f * 0.75f, HeightAfter(0.25f), 4);
        Assert.Equal(0, HeightAfter(0.75f), 4);
    }

    [Fact]
    public void A_cleared_track_leaves_the_setup_pose()
    {
        using SkeletonData data = Figure.Arm("""{ "lift": { "bones": { "arm": { "rotate": [{ "value": 90 }] } } } }""");
        var state = new AnimationState(data);
        var skeleton = new Skeleton(data);
        state.SetAnimation(2, "lift", false);
        // This first Apply turns the arm, so the second one has something to undo.
        state.Apply(skeleton);
        state.ClearTrack(2);
        state.Apply(skeleton);
        Assert.Equal(new Vector2(1.5f, 0), skeleton.Transforms[data.FindBone("hand")!.Index].Translation);
    }

    /// <summary>Returns the position of a bone after each track has played its animation for the given number of seconds.</summary>
    static Vector2 Place(SkeletonData data, string bone, params (string Animation, float Time)[] tracks)
    {
        var state = new AnimationState(data);
        // The position in the array is the track, so later animations go over earlier ones. The
        // time is set directly, without an Update, and so may lie beyond the end of an animation.
        for (int i = 0; i < tracks.Length; i++)
            state.SetAnimation(i, tracks[i].Animation, loop: false).TrackTime = tracks[i].Time;
        var skeleton = new Skeleton(data);
        state.Apply(skeleton);
        return skeleton.Transforms[data.FindBone(bone)!.Index].Translation;
    }
}
