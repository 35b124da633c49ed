/*
 * Checks that a Latecomer is left out of its first frames only if the renderer is told that
 * latecomers follow. Each expected value stands for one frame, which is stepped, drawn and sampled
 * in its middle.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public class LatecomerTests : GameTest
{
    [Theory]
    [InlineData(true, new[] { false, false, true })]
    [InlineData(false, new[] { true, true, true })]
    public void It_stays_out_of_its_first_frames_where_others_follow(bool othersFollow, bool[] seen)
    {
        SceneObject plate = Box("Plate", 0, 0, 400, 200);
        plate.Add(new Shape { Color = SKColors.White });
        // With two frames to wait, the plate is first seen in the third. Without HasLatecomers the
        // number has no effect.
        plate.Add<Latecomer>().Frames = 2;
        using var renderer = new StageRenderer(Host.Loop.Stage) { HasLatecomers = othersFollow };
        using var picture = new SKBitmap(128, 72);
        using var canvas = new SKCanvas(picture);
        Assert.Equal(seen, seen.Select(_ => IsSeen()));

        bool IsSeen()
        {
            Host.Step();
            renderer.Draw(canvas, picture.Width, picture.Height);
            return picture.GetPixel(picture.Width / 2, picture.Height / 2) == SKColors.White;
        }
    }
}
