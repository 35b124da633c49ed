using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>The colours of materials in a painted figure. Shades are warmer and fuller than the material, and lines take its colour.</summary>
public static class Dye
{
    static readonly SKColor gold = SKColor.Parse("#ffeeb4"),
        sky = SKColor.Parse("#f4f4ff"),
        plum = SKColor.Parse("#3a1838"),
        violet = SKColor.Parse("#ccb0db"),
        ember = SKColor.Parse("#e6bc98"),
        glow = SKColor.Parse("#e8ebfa"),
        cream = SKColor.Parse("#f8ecde");

    public static Tone Cloth(string color) => Cloth(SKColor.Parse(color));

    public static Tone Cloth(SKColor c)
    {
        // Shade is violet, but gold and red would get muddy in it, and white has to glow: cold white like the sky, warm white like cream.
        float white = Math.Clamp((MathF.Min(c.Red, MathF.Min(c.Green, c.Blue)) - 170) / 60f, 0, 1);
        SKColor dusk = Tone.Mix(Tone.Mix(violet, ember, Warmth(c)), Tone.Mix(glow, cream, Math.Clamp((c.Red - c.Blue) / 24f, 0, 1)), white),
            shade = Full(Multiply(c, dusk), 0.2f);
        return new(
            Lit(c, 0.25f, 0.22f),
            c,
            shade,
            Full(Multiply(shade, dusk), 0.1f),
            Tone.Mix(Full(Tone.Multiply(c, 0.46f, 0.30f, 0.42f), 0.2f), plum, 0.3f)
        )
        {
            Sheen = Sheen.Cloth,
        };
    }

    public static Tone Leather(string color) => Cloth(color) with { Sheen = Sheen.Leather };

    public static Tone Hair(string color)
    {
        SKColor c = SKColor.Parse(color);
        return new(
            Lit(c, 0.4f, 0.5f),
            c,
            Tone.Multiply(Own(c, 0.6f), 0.91f, 0.83f, 0.92f),
            Tone.Multiply(Own(c, 1), 0.76f, 0.66f, 0.79f),
            Tone.Mix(Tone.Multiply(Own(c, 1), 0.5f, 0.36f, 0.48f), plum, 0.25f)
        );
    }

    public static Tone Skin(string kind)
    {
        SKColor c = SKColor.Parse(
            kind switch
            {
                "pale" => "#fff0ea",
                "fair" => "#ffe9dc",
                "tan" => "#fbd3b1",
                _ => throw new InvalidDataException($"No skin is called '{kind}'."),
            }
        );
        // Rosy shades would get brown and muddy on tanned skin, so it has golden ones.
        bool isTan = kind == "tan";
        return new(
            Tone.Mix(c, SKColors.White, 0.5f),
            c,
            isTan ? Tone.Multiply(c, 0.99f, 0.86f, 0.79f) : Tone.Multiply(c, 0.97f, 0.84f, 0.82f),
            isTan ? Tone.Multiply(c, 0.92f, 0.7f, 0.63f) : Tone.Multiply(c, 0.89f, 0.68f, 0.66f),
            Tone.Mix(Tone.Multiply(c, 0.70f, 0.37f, 0.34f), plum, 0.12f)
        );
    }

    public static Tone Metal(string color)
    {
        Tone cloth = Cloth(color);
        return cloth with
        {
            Light = Tone.Mix(cloth.Base, SKColor.Parse("#fffbe6"), 0.72f),
            // In the full shade of cloth, small pieces of gold would look like copper.
            Shade = Tone.Mix(cloth.Shade, cloth.Base, 0.4f * Warmth(cloth.Base)),
            Sheen = Sheen.Metal,
        };
    }

    /// <summary>Returns a colour in the light: brighter in its own hue, and then towards gold if it is warm and towards the sky if it is cold.</summary>
    static SKColor Lit(SKColor c, float own, float lamp) => Tone.Mix(Tone.Mix(c, Hue(c), own), Tone.Mix(sky, gold, Warmth(c)), lamp);

    /// <summary>Returns 1 for red, brown and gold, and 0 for blue, green and grey.</summary>
    static float Warmth(SKColor c) => Math.Clamp((c.Red - c.Blue) / 100f, 0, 1);

    static SKColor Multiply(SKColor c, SKColor by) => Tone.Multiply(c, by.Red / 255f, by.Green / 255f, by.Blue / 255f);

    /// <summary>Returns a colour in its own light: darker, and fuller. Yellow gets golden and pink gets rosy, where a grey shade would dirty them.</summary>
    static SKColor Own(SKColor c, float much)
    {
        SKColor hue = Hue(c);
        float By(byte channel) => 1 + (channel / 255f - 1) * much;
        return Tone.Multiply(c, By(hue.Red), By(hue.Green), By(hue.Blue));
    }

    /// <summary>Returns the brightest colour of the same hue and fullness.</summary>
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
