using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class ShapeTests : GameTestBase
{
    [Theory]
    [InlineData("0 0", 1, 0, "#12163fa0", "#12163f50")]
    [InlineData("0 0", 1, 30, "#4a54a0", "#232548")]
    [InlineData("20.4 -10.7", 0.773, 18, "#ffffff00", "#2c2460ff")]
    public void A_large_gradient_looks_as_its_shader_draws_it(string at, float scale, float corner, string above, string below)
    {
        // Compare the shape with one that is turned upside down: the shader draws the whole turned shape, but only the edges of an upright
        // one.
        var pictures = new[] { (Turn: 0, Colors: (above, below)), (Turn: 180, Colors: (below, above)) }.Select(each =>
        {
            var shape = Build<Shape>(
                $"""
                <Shape size="900 500" at="{at}" scale="{scale}" turn="{each.Turn}" corner="{corner}" color="{each.Colors.Item1}" colorBelow="{each.Colors.Item2}"/>
                """
            );
            Host.Step();
            using SKImage picture = Host.Picture();
            using SKBitmap pixels = SKBitmap.FromImage(picture);
            shape.Object.DestroyNow();
            return pixels.Pixels;
        });
        SKColor[][] both = [.. pictures];
        // The smoothed pixels of round corners differ a little when they are turned.
        Assert.InRange(both[0].Zip(both[1], Difference).Max(), 0, 12);
    }

    static int Difference(SKColor one, SKColor other) =>
        new[] { one.Red - other.Red, one.Green - other.Green, one.Blue - other.Blue }.Max(Math.Abs);
}
