using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>One material's colours: lit, in shade, in deep shade, and the ink of its outline.</summary>
public readonly record struct Tone(SKColor Light, SKColor Base, SKColor Shade, SKColor Deep, SKColor Line)
{
    public static readonly SKColor Ink = SKColor.Parse("#2a2244");

    /// <summary>How the material shines on painted sheets. Large pieces of cloth and silk can also hang in folds there.</summary>
    public Sheen Sheen { get; init; }

    public static SKColor Mix(SKColor a, SKColor b, float t) =>
        new(
            (byte)(a.Red + (b.Red - a.Red) * t),
            (byte)(a.Green + (b.Green - a.Green) * t),
            (byte)(a.Blue + (b.Blue - a.Blue) * t),
            (byte)(a.Alpha + (b.Alpha - a.Alpha) * t)
        );

    public static SKColor Multiply(SKColor c, float r, float g, float b) =>
        new((byte)(c.Red * r), (byte)(c.Green * g), (byte)(c.Blue * b), c.Alpha);
}

public static class Colors
{
    public static SKColor Alpha(this SKColor color, float alpha) => color.WithAlpha((byte)(255 * alpha));
}
