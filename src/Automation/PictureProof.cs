using SkiaSharp;
using VEM.Engine;

namespace VEM.Automation;

/// <summary>
/// Compares what the window shows with what it should show: the stage as it is, drawn once more without OpenGL. That finds confused colours,
/// and gaps where only parts of the picture were drawn.
/// </summary>
static class PictureProof
{
    /// <summary>Up to this share of a picture may differ: OpenGL rounds edges, and blends thin lines, in another way.</summary>
    public const double Least = 0.04;

    /// <summary>The pictures are compared at this size, at which a single shifted line doesn't count.</summary>
    static readonly SKImageInfo small = new(160, 90);

    /// <summary>From this difference on, of 255, a pixel has another colour.</summary>
    const int Visible = 40;

    public static SKImage DrawAnew(GameLoop loop, int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var renderer = new StageRenderer(loop.Stage);
        TextureMemory? textures = loop.Textures;
        // Pictures that OpenGL holds can't be drawn without it.
        textures?.DropAll();
        loop.Textures = null;
        renderer.Draw(surface.Canvas, width, height);
        loop.Textures = textures;
        return surface.Snapshot();
    }

    /// <returns>Which share of the pictures has another colour.</returns>
    public static double Difference(SKImage one, SKImage other)
    {
        SKColor[] colors = Shrink(one);
        SKColor[] others = Shrink(other);
        return colors.Zip(others).Count(pair => Distance(pair.First, pair.Second) > Visible) / (double)colors.Length;
    }

    static SKColor[] Shrink(SKImage picture)
    {
        using var shrunk = new SKBitmap(small);
        using SKPixmap pixels = shrunk.PeekPixels();
        picture.ScalePixels(pixels, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return shrunk.Pixels;
    }

    static int Distance(SKColor one, SKColor other) =>
        Math.Max(Math.Abs(one.Red - other.Red), Math.Max(Math.Abs(one.Green - other.Green), Math.Abs(one.Blue - other.Blue)));
}
