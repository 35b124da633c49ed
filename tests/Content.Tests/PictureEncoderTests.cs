using SkiaSharp;
using VEM.Engine;
using Xunit;

namespace VEM.ContentBuilding.Tests;

public sealed class PictureEncoderTests
{
    const int Width = 96,
        Height = 1500;

    /// <summary>A page of a figure, whose colour changes from top to bottom. The right half is empty.</summary>
    static byte[] Page()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Width, Height));
        using SKShader colours = SKShader.CreateLinearGradient(
            SKPoint.Empty,
            new SKPoint(0, Height),
            [SKColors.Black, SKColors.White],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = colours };
        surface.Canvas.DrawRect(0, 0, Width / 2, Height, paint);
        using SKImage page = surface.Snapshot();
        return PictureEncoder.Encode(page, isDense: true, isSliced: false);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.75f)]
    [InlineData(0.25f)]
    public void A_tall_page_has_no_seam_at_any_detail(float detail)
    {
        using SKData packed = SKData.CreateCopy(Page());
        using SKImage read = PackedPicture.Unpack(packed, (int)(Width * detail), (int)(Height * detail));
        using SKBitmap pixels = SKBitmap.FromImage(read);
        for (int y = 0; y < pixels.Height; y++)
        {
            Assert.InRange(pixels.GetPixel(pixels.Width / 4, y).Red - 255f * y / pixels.Height, -6, 6);
            Assert.Equal(0, pixels.GetPixel(pixels.Width * 3 / 4, y).Alpha);
        }
    }

    [Fact]
    public void A_page_that_ends_early_is_refused()
    {
        byte[] whole = Page();
        using SKData packed = SKData.CreateCopy(whole.AsSpan(0, whole.Length - 100));
        Assert.Throws<InvalidDataException>(() => PackedPicture.Unpack(packed, Width, Height));
    }
}
