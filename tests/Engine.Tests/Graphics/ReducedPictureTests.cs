/*
 * Checks that a sprite cut from a larger page keeps its place when a reduced copy of the page is
 * drawn. The uploader supplies the page in three sizes, each red on the left and blue on the
 * right, so a wrongly scaled cut-out would show.
 */
using SkiaSharp;
using Xunit;

namespace VEM.Engine.Tests;

public sealed class ReducedPictureTests : GameTest
{
    [Fact]
    public void A_small_picture_from_a_page_is_taken_from_the_same_part_of_the_halved_page()
    {
        using var memory = new TextureMemory(graphics: null) { IsSoftware = true, Uploader = new Halving() };
        Host.Loop.Textures = memory;
        using var page = new Texture(new SKSizeI(64, 64), () => HalfBlue(64));
        // The right half, 32 by 64, is shown at 8 by 16, a quarter. In the copy 16 pixels wide it
        // must start at 32 / 4 = 8.
        Box("Right", 0.5f, 0.5f, 8, 16).Add(new Image { Sprite = new Sprite(page, 1, border: default, SKRectI.Create(32, 0, 32, 64)) });

        Assert.All(ColorsAlongMiddle(-3, 0, 3), color => Assert.Equal(SKColors.Blue, color));
    }

    /// <summary>Red on the left, blue on the right.</summary>
    static SKImage HalfBlue(int size)
    {
        using var pixels = new SKBitmap(size, size);
        pixels.Erase(SKColors.Red);
        pixels.Erase(SKColors.Blue, SKRectI.Create(size / 2, 0, size / 2, size));
        return SKImage.FromBitmap(pixels);
    }

    sealed class Halving() : TextureUploader(graphics: null!)
    {
        public override SKImage[]? Upload(SKImage pixels, bool withMipmaps, bool isPage, Func<SKImage> read) =>
            [pixels, HalfBlue(32), HalfBlue(16)];
    }
}
