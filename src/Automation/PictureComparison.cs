using SkiaSharp;
using VEM.Engine;

namespace VEM.Automation;

/// <summary>
/// Compares the window's picture with the one that it should show: the current stage, drawn again without OpenGL. This finds wrong colours,
/// and gaps if only parts of the picture were drawn.
/// </summary>
static class PictureComparison
{
    /// <summary>The fraction of a picture that may differ, because OpenGL draws edges and thin lines a little differently.</summary>
    public const double Least = 0.04;

    /// <summary>The pictures are compared at this size, at which a single shifted line doesn't count.</summary>
    static readonly SKImageInfo comparedSize = new(160, 90);

    /// <summary>If a colour differs by more than this, from 0 to 255, the pixel counts as different.</summary>
    const int Visible = 40;

    public static SKImage DrawAnew(GameLoop loop, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var renderer = new StageRenderer(loop.Stage);
        TextureMemory? textures = loop.Textures;
        // Drop the pictures that OpenGL holds, because they can't be drawn without it.
        textures?.DropAll();
        loop.Textures = null;
        renderer.Draw(surface.Canvas, width, height);
        loop.Textures = textures;
        return surface.Snapshot();
    }

    /// <returns>The fraction of the pixels that have different colours.</returns>
    public static double Difference(SKImage one, SKImage other)
    {
        SKColor[] colors = Shrink(one);
        SKColor[] others = Shrink(other);
        return colors.Zip(others).Count(pair => Distance(pair.First, pair.Second) > Visible) / (double)colors.Length;
    }

    static SKColor[] Shrink(SKImage picture)
    {
        using var shrunk = new SKBitmap(comparedSize);
        using SKPixmap pixels = shrunk.PeekPixels();
        picture.ScalePixels(pixels, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return shrunk.Pixels;
    }

    static int Distance(SKColor one, SKColor other) =>
        Math.Max(Math.Abs(one.Red - other.Red), Math.Max(Math.Abs(one.Green - other.Green), Math.Abs(one.Blue - other.Blue)));
}
