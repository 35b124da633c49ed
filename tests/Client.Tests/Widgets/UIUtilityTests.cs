/*
 * Tests the shared motions for panels: scaling, sliding, fading, emphasis and blinking. Each test
 * starts a motion on one panel with a canvas group, lets simulated time pass with After and
 * compares alpha, scale, position and whether End was called. The times given to After add up
 * within a test, and ended is never reset, so later checks build on earlier ones.
 */
namespace VEM.Tests.Widgets;

public sealed class UIUtilityTests : ClientTestBase
{
    readonly SceneObject scene;
    readonly CanvasGroup group;
    bool ended;

    public UIUtilityTests()
    {
        scene = new SceneObject("Panel", Root);
        group = scene.Add<CanvasGroup>();
        // Short frames let the tests look at a motion at nearly exact times.
        Host.FrameTime = 0.01;
    }

    void End() => ended = true;

    /// <summary>Waits, and returns how the panel looks after this time, and whether the motion has reported its end.</summary>
    (float Alpha, float Scale, float X, bool Ended) After(double seconds)
    {
        Host.Run(seconds);
        return (Round(group.Alpha), Round(scene.Place.LocalScale.X), Round(scene.Place.LocalPosition.X), ended);
    }

    static float Round(float value) => MathF.Round(value, 2);

    [Fact]
    public void Scaling_in_overshoots_and_settles_with_the_fade()
    {
        UIUtility.CommonScaleIn(scene, End, startScale: 0.5f);
        // Right after the call the alpha is 0, but the scale still reads 1. At 0.05 s it is 1.1,
        // and by 0.16 s it is back at 1 and the end is reported.
        Assert.Equal((0, 1, 0, false), After(0));
        Assert.Equal((0.11f, 1.1f, 0, false), After(0.05));
        Assert.Equal((1, 1, 0, true), After(0.11));
    }

    [Fact]
    public void The_delay_of_scaling_out_holds_back_its_last_step_alone()
    {
        UIUtility.CommonScaleOut(scene, End, delay: 0.3f);
        // The end is reported before the delay is over. The panel, already invisible, keeps the
        // scale 1.1 at 0.39 s and drops to 0 by 0.46 s.
        Assert.Equal((0, 1.1f, 0, true), After(0.16));
        Assert.Equal((0, 1.1f, 0, true), After(0.23));
        Assert.Equal((0, 0, 0, true), After(0.07));
    }

    [Theory]
    [InlineData(1, -255)]
    [InlineData(-1, 255)]
    public void Slides_come_from_and_leave_to_the_same_side(int dir, float side)
    {
        UIUtility.CommonSlideInHorizontal(scene, End, dir);
        Assert.Equal(Math.Sign(side), Math.Sign(After(0.02).X));
        Assert.Equal((1, 1, 0, true), After(0.2));
        UIUtility.CommonSlideOutHorizontal(scene, dir: dir);
        // The slide out gets no callback; the true is left from the slide in.
        Assert.Equal((0, 1, side, true), After(0.2));
    }

    [Fact]
    public void In_a_paused_game_slides_move_and_fades_stand_still()
    {
        Clock.Scale = 0;
        UIUtility.CommonSlideInVertical(scene, End, alpha: 0.25f);
        Host.Run(0.07);
        Assert.True(scene.Place.LocalPosition.Y is < 0 and > -255);
        // The slide has arrived, but the fade keeps its starting alpha, and so the end is not
        // reported while the clock stands.
        Assert.Equal((0.25f, 1, 0, false), After(0.2));
        UIUtility.Fade(scene, 0.1f, 0, 1, End, ignoreTimescale: true);
        Assert.Equal((1, 1, 0, true), After(0.11));
    }

    [Fact]
    public void A_banner_crosses_the_screen()
    {
        UIUtility.CommonSlideInOutHorizontal(scene, End);
        // The banner is at -42.5 after 0.15 s, drifts slowly to 42.5 by 0.6 s and then leaves
        // quickly to 255.
        Assert.Equal((1, 1, -42.5f, false), After(0.15));
        Assert.Equal((1, 1, 42.5f, false), After(0.45));
        Assert.Equal((0, 1, 255, true), After(0.16));
    }

    [Fact]
    public void Emphasis_lasts_half_a_second_and_comes_to_rest()
    {
        UIUtility.CommonEnhance(scene, UIEnhanceType.FocusShake, 0.8f, End);
        Assert.Equal((1, 0.9f), (After(0.2).Alpha, After(0).Scale));
        // The shake is random, so one of its places can be the middle.
        float[] places = [.. Enumerable.Range(0, 5).Select(_ => After(0.01).X)];
        Assert.Contains(places, place => place != 0);
        Assert.Equal((0.8f, 1, 0, true), After(0.27));
    }

    [Fact]
    public void A_quick_blink_takes_a_second_and_a_half()
    {
        UIUtility.CommonBlink(scene, UIBlinkType.Quick);
        Assert.Equal(1, After(0.5).Alpha);
        Assert.Equal(1, After(0.5).Alpha);
        // The samples lie at 0.5, 1, 1.52 and 2.04 s from the start; the third meets the darkest
        // point.
        Assert.Equal(0.1f, After(0.52).Alpha, 0.02);
        Assert.Equal(1, After(0.52).Alpha, 0.02);
    }

    [Fact]
    public void Without_anything_to_fade_nothing_starts()
    {
        var bare = new SceneObject("Bare", Root);
        UIUtility.Fade(bare, 0.1f, 0, 1, End);
        // Nothing calls End here, even after five times the fade's length, so a caller must not
        // wait for it on an object without anything to fade.
        Assert.False(After(0.5).Ended);
    }
}
