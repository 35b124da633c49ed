namespace VEM.ContentBuilding.Portraits;

/// <summary>The colours of materials in a painted figure. Shades are warmer and fuller than the material, and lines take its colour.</summary>
static class Dye
{
    static readonly SKColor sunlit = SKColor.Parse("#fff7e8"),
        plum = SKColor.Parse("#3a1838");

    public static Tone Cloth(string color) => Cloth(SKColor.Parse(color));

    public static Tone Cloth(SKColor c) =>
        new(
            Tone.Mix(c, sunlit, 0.34f),
            c,
            Full(Tone.Multiply(c, 0.80f, 0.71f, 0.86f), 0.14f),
            Full(Tone.Multiply(c, 0.58f, 0.46f, 0.70f), 0.14f),
            Tone.Mix(Full(Tone.Multiply(c, 0.46f, 0.30f, 0.42f), 0.2f), plum, 0.3f)
        );

    public static Tone Leather(string color) => Cloth(color) with { Finish = Finish.Leather };

    public static Tone Hair(string color)
    {
        SKColor c = SKColor.Parse(color);
        return new(
            Tone.Mix(c, sunlit, 0.6f),
            c,
            Tone.Multiply(Own(c, 0.6f), 0.91f, 0.83f, 0.92f),
            Tone.Multiply(Own(c, 1), 0.72f, 0.60f, 0.75f),
            Tone.Mix(Tone.Multiply(Own(c, 1), 0.5f, 0.36f, 0.48f), plum, 0.25f)
        );
    }

    public static Tone Skin(string kind)
    {
        SKColor c = Tone.Skin(kind).Base;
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
        Tone old = Tone.Metal(color);
        return old with { Line = Tone.Mix(Full(Tone.Multiply(old.Base, 0.42f, 0.26f, 0.30f), 0.1f), plum, 0.25f), Finish = Finish.Metal };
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
