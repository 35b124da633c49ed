using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class SlicedImageTests : GameTestBase
{
    /// <summary>
    /// A badge can be so small that only its edges are drawn. They can meet anywhere within a pixel, and no gap may be visible there.
    /// </summary>
    [Fact]
    public void A_picture_of_nothing_but_edges_has_no_gap_in_its_middle()
    {
        using var red = new SKBitmap(20, 20);
        red.Erase(SKColors.Red);
        var sprite = new Sprite(SKImage.FromBitmap(red), border: new SKRect(10, 10, 10, 10));
        Box("Badge", 0.5f, 0.5f, 20, 20).Add(new Image { Sprite = sprite });

        Assert.All(ColorsAlongMiddle(-5, 0, 5), color => Assert.Equal(SKColors.Red, color));
    }
}
