/*
 * Checks the colours and bounds that a SkeletonRenderer gives for a skeleton. Most tests read a
 * small skeleton, set its skin, animation or colour, and let Figure.MiddleOf draw it over a
 * background and return the middle pixel. All pictures cover that pixel, so its colour tells which
 * of them was seen and how it was blended. The test of the mesh compares bounds instead, since it
 * asks for shape.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests.Skeletons;

public sealed class SkeletonRendererTests
{
    /// <summary>
    /// The eyes come after the head and so are drawn over it. The head is in the default skin
    /// alone, and must be found there while another skin is set; "face1" adds nothing, and "face2"
    /// adds the green eyes.
    /// </summary>
    const string Face = """
        { "name": "face", "scale": 1,
          "bones": [{ "name": "root" }],
          "slots": [{ "name": "head", "bone": "root", "attachment": "plain" }, { "name": "eyes", "bone": "root", "attachment": "open" }],
          "skins": {
            "default": { "head": { "plain": { "region": "red", "width": 10, "height": 10 } } },
            "face1": {},
            "face2": { "eyes": { "open": { "region": "green", "width": 10, "height": 10 } } } },
          "animations": {
            "behind": { "drawOrder": [{ "time": 0, "slots": ["eyes", "head"] }] },
            "hidden": { "slots": { "head": { "attachment": [{ "time": 0, "name": null }] } } },
            "faint": { "slots": { "head": { "color": [{ "time": 0, "color": "ffffff80" }] } } } } }
        """;

    /// <summary>
    /// Blue is the background. "faint" has an alpha of 0x80, which leaves red at 0x80 and blue at
    /// 0x7f.
    /// </summary>
    [Theory]
    [InlineData("face1", null, "#ffff0000")]
    [InlineData("face2", null, "#ff00ff00")]
    [InlineData("face2", "behind", "#ffff0000")]
    [InlineData("face1", "hidden", "#ff0000ff")]
    [InlineData("face1", "faint", "#ff80007f")]
    public void Skins_and_slot_animations_decide_what_is_seen(string skin, string? animation, string color)
    {
        using SkeletonData data = Figure.Read(Face);
        var skeleton = new Skeleton(data);
        Assert.True(skeleton.SetSkin(skin));
        // An unknown skin is refused and leaves the chosen one in place, as the colour below
        // confirms.
        Assert.False(skeleton.SetSkin("face9"));
        if (animation != null)
        {
            var state = new AnimationState(data);
            state.SetAnimation(0, animation, loop: false);
            state.Apply(skeleton);
        }
        Assert.Equal(SKColor.Parse(color), Figure.MiddleOf(skeleton, SKColors.Blue, SKColors.White));
    }

    [Fact]
    public void A_chosen_picture_outlasts_animations_that_leave_its_slot_alone()
    {
        using SkeletonData data = Figure.Read(Face);
        var skeleton = new Skeleton(data);
        var state = new AnimationState(data);
        state.SetAnimation(0, "behind", loop: false);
        // This animation changes the drawing order alone, so Apply must not bring back the head
        // that is taken away here. SetToSetupPose does.
        skeleton.SetAttachment("head", null);
        state.Apply(skeleton);
        Assert.Equal(SKColors.Blue, Figure.MiddleOf(skeleton, SKColors.Blue, SKColors.White));
        skeleton.SetToSetupPose();
        Assert.Equal(SKColors.Red, Figure.MiddleOf(skeleton, SKColors.Blue, SKColors.White));
    }

    /// <summary>
    /// The picture is pure red. A grey tint halves it, and a flash with an alpha of 0x80 moves it
    /// half way to white. Additive gives 0x10 + 0x80 = 0x90 for red, multiply keeps the
    /// background's 0x80, and screen brings red to 0xff while green and blue stay.
    /// </summary>
    [Theory]
    [InlineData("normal", "#ff804020", "#ffffffff", "#00000000", "#ffff0000")]
    [InlineData("normal", "#ff804020", "#ff808080", "#00000000", "#ff800000")]
    [InlineData("normal", "#ff804020", "#ffffffff", "#80ffffff", "#ffff8080")]
    [InlineData("additive", "#ff104020", "#ff808080", "#00000000", "#ff904020")]
    [InlineData("multiply", "#ff804020", "#ffffffff", "#00000000", "#ff800000")]
    [InlineData("screen", "#ff804020", "#ffffffff", "#00000000", "#ffff4020")]
    public void Blend_mode_tint_and_flash_make_the_colour(string blend, string background, string tint, string add, string color)
    {
        using SkeletonData data = Figure.Read(
            $$"""
            { "scale": 1, "bones": [{ "name": "root" }],
              "slots": [{ "name": "head", "bone": "root", "attachment": "plain", "blend": "{{blend}}" }],
              "skins": { "default": { "head": { "plain": { "region": "red", "width": 10, "height": 10 } } } } }
            """
        );
        SKColor seen = Figure.MiddleOf(new Skeleton(data), SKColor.Parse(background), SKColor.Parse(tint), SKColor.Parse(add));
        Assert.Equal(SKColor.Parse(color), seen);
    }

    [Fact]
    public void A_faint_figure_does_not_show_its_own_back()
    {
        using SkeletonData data = Figure.Read(Face);
        var skeleton = new Skeleton(data);
        skeleton.SetSkin("face2");
        // The figure is put together first and faded as a whole, so the red head does not shine
        // through the green eyes. Fading both pictures on their own would leave about (64, 128,
        // 63).
        Assert.Equal(new SKColor(0, 128, 127), Figure.MiddleOf(skeleton, SKColors.Blue, SKColors.White.WithAlpha(128)));
        skeleton.Color = new SKColorF(1, 1, 1, 0);
        Assert.Equal(SKColors.Blue, Figure.MiddleOf(skeleton, SKColors.Blue, SKColors.White));
    }

    [Fact]
    public void A_mesh_bends_between_its_bones()
    {
        using SkeletonData data = Figure.Read(
            """
            { "scale": 0.5, "bones": [{ "name": "root" }, { "name": "tip", "parent": "root", "y": 20 }],
              "slots": [{ "name": "strand", "bone": "root", "attachment": "strand" }],
              "skins": { "default": { "strand": { "strand": { "type": "mesh", "region": "red",
                "uvs": [0, 1, 1, 1, 0, 0, 0, 0.5], "triangles": [0, 1, 2, 2, 3, 1],
                "vertices": [["root", 0, 0, 1], ["root", 4, 0, 1], ["tip", 0, 0, 1], ["root", 0, 10, 0.5, "tip", 0, -10, 0.5]] } } } },
              "animations": { "blow": { "bones": { "tip": { "translate": [{ "time": 0, "x": 40 }] } } } } }
            """
        );
        // Heights are negative because the skeleton's y points up and the canvas's y down: the tip
        // at 20 * 0.5 = 10 becomes -10.
        Assert.Equal(new SKRect(0, -10, 2, 0), BoundsIn(data, null));
        Assert.Equal(new SKRect(0, -10, 20, 0), BoundsIn(data, "blow"));
    }

    static SKRect BoundsIn(SkeletonData data, string? animation)
    {
        var skeleton = new Skeleton(data);
        var state = new AnimationState(data);
        if (animation != null)
            state.SetAnimation(0, animation, loop: false);
        // Without an animation this leaves the setup pose.
        state.Apply(skeleton);
        using var renderer = new SkeletonRenderer();
        return renderer.Bounds(skeleton);
    }
}
