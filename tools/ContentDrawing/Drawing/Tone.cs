using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>One material's colours: lit, in shade, in deep shade, and the ink of its outline.</summary>
public readonly record struct Tone(SKColor Light, SKColor Base, SKColor Shade, SKColor Deep, SKColor Line)
{
    public static readonly SKColor Ink = SKColor.Parse("#2a2244");

    /// <summary>How the material shines, on sheets that are painted.</summary>
    public Finish Finish { get; init; }

    public static Tone Cloth(string color) => Cloth(SKColor.Parse(color));

    public static Tone Cloth(SKColor color) =>
        new(
            Mix(color, SKColors.White, 0.28f),
            color,
            Multiply(color, 0.77f, 0.73f, 0.90f),
            Multiply(color, 0.56f, 0.50f, 0.74f),
            Mix(Multiply(color, 0.32f, 0.26f, 0.40f), Ink, 0.55f)
        );

    public static Tone Hair(string color)
    {
        SKColor c = SKColor.Parse(color);
        return new(
            Mix(c, SKColor.Parse("#fffaf0"), 0.55f),
            c,
            Multiply(c, 0.78f, 0.69f, 0.86f),
            Multiply(c, 0.58f, 0.47f, 0.70f),
            Mix(Multiply(c, 0.36f, 0.26f, 0.42f), Ink, 0.35f)
        );
    }

    public static Tone Skin(string kind)
    {
        SKColor c = SKColor.Parse(
            kind switch
            {
                "pale" => "#fff0ea",
                "tan" => "#f9d3b4",
                _ => "#ffe9dc",
            }
        );
        return new(
            Mix(c, SKColors.White, 0.5f),
            c,
            Multiply(c, 0.965f, 0.80f, 0.78f),
            Multiply(c, 0.88f, 0.64f, 0.64f),
            Mix(Multiply(c, 0.55f, 0.30f, 0.30f), Ink, 0.12f)
        );
    }

    public static Tone Metal(string color)
    {
        SKColor c = SKColor.Parse(color);
        return new(
            Mix(c, SKColor.Parse("#fffbe6"), 0.72f),
            c,
            Multiply(c, 0.74f, 0.60f, 0.62f),
            Multiply(c, 0.50f, 0.36f, 0.42f),
            Mix(Multiply(c, 0.30f, 0.20f, 0.26f), Ink, 0.4f)
        );
    }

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

public enum Finish
{
    Cloth,
    Silk,
    Leather,
    Metal,
}

public static class Colors
{
    public static SKColor Alpha(this SKColor color, float alpha) => color.WithAlpha((byte)(255 * alpha));
}
