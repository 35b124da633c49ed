/*
 * Checks how a renderer spreads the first drawing of new things over several frames. The budget is
 * set to zero time, so what still appears in a frame is what the renderer lets through regardless.
 * Plates stand left, middle and right, and Draw steps the game, draws one small picture and
 * samples one point on each.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class FirstDrawBudgetTests : GameTestBase
{
    static readonly SKColor[] all = [SKColors.White, SKColors.Red, SKColors.Blue];

    [Fact]
    public void A_frame_without_time_leaves_new_things_to_the_next_ones()
    {
        using var renderer = new StageRenderer(Host.Loop.Stage) { FirstDrawBudget = { Time = TimeSpan.Zero } };
        Plate(-400, SKColors.White);
        Draw(renderer);
        Draw(renderer);
        Plate(0, SKColors.Red);
        Plate(400, SKColors.Blue);
        // Even without time one new plate comes per frame, so red is there and blue is still black
        // until the next Draw.
        Assert.Equal([SKColors.White, SKColors.Red, SKColors.Black], Draw(renderer));
        Assert.Equal(all, Draw(renderer));
    }

    [Fact]
    public void What_hides_others_comes_at_once()
    {
        using var renderer = new StageRenderer(Host.Loop.Stage) { FirstDrawBudget = { Time = TimeSpan.Zero } };
        Plate(-400, SKColors.White);
        Plate(0, SKColors.Red);
        Plate(400, SKColors.Blue).Add<Occluder>();
        Assert.Equal(all, Draw(renderer));
    }

    SceneObject Plate(float x, SKColor color)
    {
        SceneObject plate = Box("", x, 0, 300, 300);
        plate.Add(new Shape { Color = color });
        return plate;
    }

    /// <returns>The colours at three points of the picture, from left to right.</returns>
    SKColor[] Draw(StageRenderer renderer)
    {
        Host.Step();
        using var picture = new SKBitmap(128, 72);
        using var canvas = new SKCanvas(picture);
        renderer.Draw(canvas, picture.Width, picture.Height);
        // The picture has one pixel for 10 units: the plate at -400 has its centre at 64 - 40 =
        // 24.
        return [.. new[] { 24, 64, 104 }.Select(x => picture.GetPixel(x, 36))];
    }
}
