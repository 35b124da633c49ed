using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>The colours of materials in a painted figure. Shades are warmer and fuller than the material, and lines take its colour.</summary>
public static class Dye
{
    static readonly SKColor gold = SKColor.Parse("#ffeeb4"),
        sky = SKColor.Parse("#f4f4ff"),
        plum = SKColor.Parse("#3a1838");

    public static Tone Cloth(string color) => Cloth(SKColor.Parse(color));

    public static Tone Cloth(SKColor c)
    {
        // White cloth glows in its shade, where others get deep.
        float white = Math.Clamp((MathF.Min(c.Red, MathF.Min(c.Green, c.Blue)) - 170) / 60f, 0, 1);
        float Glow(float deep, float light) => deep + (light - deep) * white;
        return new(
            Lit(c, 0.25f, 0.22f),
            c,
            Full(Tone.Multiply(c, Glow(0.80f, 0.88f), Glow(0.69f, 0.87f), Glow(0.86f, 0.98f)), 0.2f),
            Full(Tone.Multiply(c, Glow(0.58f, 0.70f), Glow(0.44f, 0.66f), Glow(0.70f, 0.88f)), 0.2f),
            Tone.Mix(Full(Tone.Multiply(c, 0.46f, 0.30f, 0.42f), 0.2f), plum, 0.3f)
        );
    }

    public static Tone Leather(string color) => Cloth(color) with { Finish = Finish.Leather };

    public static Tone Hair(string color)
    {
        SKColor c = SKColor.Parse(color);
        return new(
            Lit(c, 0.4f, 0.5f),
            c,
            Tone.Multiply(Own(c, 0.6f), 0.91f, 0.83f, 0.92f),
            Tone.Multiply(Own(c, 1), 0.72f, 0.60f, 0.75f),
            Tone.Mix(Tone.Multiply(Own(c, 1), 0.5f, 0.36f, 0.48f), plum, 0.25f)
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
            Tone.Mix(c, SKColors.White, 0.5f),
            c,
            Tone.Multiply(c, 0.975f, 0.79f, 0.745f),
            Tone.Multiply(c, 0.89f, 0.60f, 0.57f),
            Tone.Mix(Tone.Multiply(c, 0.70f, 0.37f, 0.34f), plum, 0.12f)
        );
    }

    public static Tone Metal(string color)
    {
        SKColor c = SKColor.Parse(color);
        return new(
            Tone.Mix(c, SKColor.Parse("#fffbe6"), 0.72f),
            c,
            Tone.Multiply(c, 0.74f, 0.60f, 0.62f),
            Tone.Multiply(c, 0.50f, 0.36f, 0.42f),
            Tone.Mix(Full(Tone.Multiply(c, 0.42f, 0.26f, 0.30f), 0.1f), plum, 0.25f)
        )
        {
            Finish = Finish.Metal,
        };
    }

    /// <summary>A colour in the light: brighter in its own hue, and then towards gold if it is warm and towards the sky if it is cold.</summary>
    static SKColor Lit(SKColor c, float own, float lamp)
    {
        float warm = Math.Clamp((c.Red - c.Blue) / 100f, 0, 1);
        return Tone.Mix(Tone.Mix(c, Hue(c), own), Tone.Mix(sky, gold, warm), lamp);
    }

    /// <summary>A colour in its own light: darker, and fuller. Yellow gets golden and pink gets rosy, where a grey shade would dirty them.</summary>
    static SKColor Own(SKColor c, float much)
    {
        SKColor hue = Hue(c);
        float By(byte channel) => 1 + (channel / 255f - 1) * much;
        return Tone.Multiply(c, By(hue.Red), By(hue.Green), By(hue.Blue));
    }

    /// <summary>The brightest colour of the same hue and fullness.</summary>
    public static SKColor Hue(SKColor c)
    {
        float top = MathF.Max(1, MathF.Max(c.Red, MathF.Max(c.Green, c.Blue))) / 255;
        return new SKColor((byte)(c.Red / top), (byte)(c.Green / top), (byte)(c.Blue / top));
    }

    /// <summary>Moves a colour away from grey.</summary>
    static SKColor Full(SKColor c, float by)
    {
        float grey = 0.3f * c.Red + 0.59f * c.Green + 0.11f * c.Blue;
        byte Away(byte channel) => (byte)Math.Clamp(channel + (channel - grey) * by, 0, 255);
        return new SKColor(Away(c.Red), Away(c.Green), Away(c.Blue), c.Alpha);
    }
}
