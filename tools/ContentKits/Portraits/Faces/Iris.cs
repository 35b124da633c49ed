namespace VEM.ContentBuilding.Portraits;

/// <summary>Paints irises: dark under the lid, full of colour in the middle, and bright below, where light that fell in gathers.</summary>
/// <param name="side">-1 if the sheet mirrors the eye. The lamp is on the same side of both eyes, so lights must not be mirrored.</param>
sealed class Iris(Sheet sheet, SKColor color, bool isSlit, int side)
{
    readonly SKColor night = Tone.Multiply(color, 0.3f, 0.2f, 0.38f),
        dark = Tone.Multiply(color, 0.6f, 0.46f, 0.66f),
        glow = Brighter(color);

    /// <summary>A lighter colour whose hue lies nearer to yellow, cyan or pink, as in glass with light behind it.</summary>
    static SKColor Brighter(SKColor color)
    {
        color.ToHsl(out float hue, out float full, out float light);
        float bright = 60 + 120 * MathF.Round((hue - 60) / 120),
            shift = Math.Clamp(bright - hue, -26, 26);
        return SKColor.FromHsl((hue + shift + 360) % 360, MathF.Min(100, full * 1.15f + 10), MathF.Min(82, light + 24));
    }

    /// <param name="middle">The height of the pupil, which sits in the middle of what the lids leave free. Otherwise the eye would look up.</param>
    public void Draw(float x, float y, float w, float h, float middle)
    {
        using SKPath whole = Oval(x, y, w, h);
        sheet.Fill(whole, Sheet.Gradient(whole, night, Tone.Mix(dark, color, 0.65f)));
        using SKPath inner = Oval(x, y, w - 1.5f, h - 1.7f);
        SKRect box = inner.TightBounds;
        sheet.Fill(
            inner,
            SKShader.CreateLinearGradient(
                new SKPoint(0, box.Top),
                new SKPoint(0, box.Bottom),
                [night, dark, color, Tone.Mix(color, glow, 0.7f)],
                [0.06f, 0.3f, 0.56f, 1],
                SKShaderTileMode.Clamp
            )
        );
        sheet.Inside(inner, () =>
        {
            sheet.Glow(x, y + h * 0.75f, w * 1.05f, h * 0.6f, glow.Alpha(0.95f));
            // The pupil melts into the iris, as through deep glass.
            using SKPath halo = Oval(x, middle, w * (isSlit ? 0.34f : 0.5f), h * (isSlit ? 0.66f : 0.46f)),
                pupil = Oval(x, middle, w * (isSlit ? 0.2f : 0.33f), h * (isSlit ? 0.58f : 0.34f));
            sheet.Haze(halo, dark.Alpha(0.75f), 2.2f);
            sheet.Haze(pupil, Tone.Mix(night, dark, 0.25f), 0.7f);
            Fibres(x, middle, w, h);
            // Light gathers in a sickle below the pupil.
            using SKPath bowl = Oval(x, y + h * 0.08f, w * 0.8f, h * 0.8f),
                above = Oval(x, y - h * 0.16f, w * 0.94f, h * 0.86f),
                sickle = bowl.Op(above, SKPathOp.Difference) ?? new SKPath();
            sheet.Haze(sickle, Tone.Mix(glow, SKColors.White, 0.45f).Alpha(0.85f), 0.8f);
            // The dark half mirrors the sky.
            using SKPath sky = Oval(x + w * 0.4f * side, y - h * 0.42f, w * 0.36f, h * 0.16f);
            sheet.Fill(sky, Tone.Mix(glow, SKColor.Parse("#bcd4ff"), 0.6f).Alpha(0.34f));
        });
    }

    /// <summary>Fine bright fibres, which run from the pupil to the lower edge like the rays of a gem.</summary>
    void Fibres(float x, float middle, float w, float h)
    {
        const int Count = 9;
        for (int i = 0; i < Count; i++)
        {
            (float down, float across) = MathF.SinCos(MathF.PI * (i + 0.5f) / Count);
            float far = i % 2 == 0 ? 0.92f : 0.74f;
            sheet.Trim(
                $"{x + across * w * 0.42f},{middle + down * h * 0.44f} {x + across * w * far},{middle + down * h * far}",
                Tone.Mix(glow, SKColors.White, 0.35f).Alpha(0.5f),
                1.7f,
                0.1f,
                0.3f
            );
        }
    }

    /// <summary>The lamp and its reflections. They lie above the lid's shadow.</summary>
    /// <param name="top">Where the visible part of the iris begins.</param>
    /// <param name="lights">The number of lights, up to three.</param>
    public void Spark(float x, float y, float w, float h, float top, int lights, bool stars)
    {
        float left = x - 0.42f * w * side,
            up = top + (y + h - top) * 0.27f,
            right = x + 0.44f * w * side,
            down = y + h * 0.4f;
        if (stars)
        {
            foreach ((float sx, float sy, float size) in ((float, float, float)[])[(left, up, 0.05f), (right, down, 0.028f)])
            {
                using SKPath star = Ornaments.Sign(sheet.Placed(sx, sy, size * w, size * w), "star");
                sheet.Fill(star, SKColors.White);
            }
            return;
        }
        sheet.Glow(left, up, w * 0.45f, h * 0.35f, SKColors.White.Alpha(0.35f));
        using SKPath big = sheet.Placed(left, up, 1, 1, -14 * side).Oval(0, 0, w * 0.32f, h * 0.22f);
        sheet.Fill(big, SKColors.White);
        if (lights > 1)
            sheet.Fill(Oval(right, down, w * 0.17f, h * 0.125f), SKColors.White.Alpha(0.95f));
        if (lights > 2)
            sheet.Fill(Oval(left - w * 0.1f * side, up + h * 0.42f, w * 0.09f, h * 0.07f), SKColors.White.Alpha(0.85f));
        // Light from the other side runs along the lower edge.
        using SKPath edge = sheet.Open(
            $"{x + w * 0.78f * side},{y + h * 0.3f} {x + w * 0.5f * side},{y + h * 0.74f} {x},{y + h * 0.88f} {x - w * 0.4f * side},{y + h * 0.78f}"
        );
        sheet.Stroke(edge, Tone.Mix(glow, SKColors.White, 0.6f).Alpha(0.75f), 2.4f, 0.1f, 0.1f);
    }

    SKPath Oval(float x, float y, float w, float h) => sheet.Oval(x, y, w, h);
}
