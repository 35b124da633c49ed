/*
 * Checks that an exception in one component's painting does not spoil the rest of the frame. One
 * component fails as a graphic and one as a clip, next to plain shapes whose colours show what was
 * still drawn. Host.Excuse then has to yield exactly one exception.
 */
using System.Numerics;
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class PaintFaultTests : GameTestBase
{
    sealed class Faulty : Graphic
    {
        protected internal override void Paint(Painter painter)
        {
            // The canvas is left saved and clipped to nothing, so the red shape after it is seen
            // only if the engine restores the canvas after the failure.
            painter.Canvas.Save();
            painter.Canvas.ClipRect(SKRect.Empty);
            throw new InvalidDataException("Its picture is damaged.");
        }
    }

    [Fact]
    public void A_graphic_that_fails_is_reported_once_and_all_others_are_drawn()
    {
        SceneObject box = Box("Box", 0, 0, 100, 100);
        box.Add(new Faulty());
        box.Add(new Shape { Color = SKColors.Red });
        Assert.Equal([SKColors.Red, SKColors.Red], ColorsAlongMiddle(0, 1));
        Assert.Equal(1, Host.Excuse<InvalidDataException>());
    }

    sealed class FaultyClip : Component, IClip
    {
        public void Clip(Painter painter) => throw new InvalidDataException("Its picture is damaged.");

        public bool Accepts(Vector2 point) => true;
    }

    [Fact]
    public void A_clip_that_fails_is_reported_once_and_leaves_out_what_it_contains()
    {
        SceneObject clip = Box("Clip", 0, 0, 100, 100);
        clip.Add(new FaultyClip());
        Box("Inside", 0, 0, 100, 100, clip).Add(new Shape { Color = SKColors.Blue });
        Box("Behind", 0, 0, 10, 10).Add(new Shape { Color = SKColors.Red });
        // Black at 20 shows that the blue box is left out: it would reach that far, while the red
        // one is only 10 wide.
        Assert.Equal([SKColors.Red, SKColors.Black], ColorsAlongMiddle(0, 20));
        Assert.Equal(1, Host.Excuse<InvalidDataException>());
    }
}
