namespace VEM.ContentBuilding.Portraits;

/// <summary>The cut of a skirt or another cloth that hangs from a line and widens downwards.</summary>
/// <param name="Bell">Below 1 the cloth widens right away, above 1 only near the hem.</param>
/// <param name="Dip">How much lower the hem hangs in the middle than at the sides.</param>
sealed record SkirtCut(
    float Top,
    float Hem,
    float TopWidth,
    float HemWidth,
    int Folds,
    float Bell = 0.8f,
    float Dip = 14,
    float Wave = 8,
    float Middle = 0
)
{
    /// <summary>A point of the cloth: <paramref name="across"/> from -1 to 1, <paramref name="down"/> from 0 to 1.</summary>
    public SKPoint At(float across, float down)
    {
        float half = TopWidth + (HemWidth - TopWidth) * MathF.Pow(Math.Max(down, 0), Bell);
        return new SKPoint(Middle + across * half, Top + down * (Hem - Top) + Dip * down * (1 - across * across));
    }

    public string Row(float down, float from = -1, float to = 1)
    {
        var points = new List<string>();
        for (int i = 0; i <= 10; i++)
        {
            SKPoint p = At(from + (to - from) * i / 10, down);
            points.Add($"{p.X},{p.Y}");
        }
        return string.Join(' ', points);
    }

    /// <summary>Draws the cloth with a hem of sharp pleats or soft waves, and with shaded folds.</summary>
    public SKPath Draw(Sheet sheet, Tone tone, bool pleats = false, float from = -1, float to = 1, float line = 2.2f)
    {
        SKPath cloth = Shape(sheet, pleats, from, to);
        sheet.Drop(cloth, tone.Deep.Alpha(0.6f), 7);
        sheet.Fill(
            cloth,
            Sheet.Gradient(Top, Hem + Dip, tone.Base, Tone.Mix(tone.Base, tone.Light, 0.45f), Tone.Mix(tone.Base, tone.Shade, 0.25f))
        );
        sheet.Inside(cloth, () =>
        {
            for (int i = 0; i <= Folds; i++)
                Fold(sheet, tone, from + (to - from) * i / Folds, (to - from) / Folds, pleats);
        });
        for (int i = 1; i < Folds; i++)
        {
            float u = from + (to - from) * i / Folds,
                length = pleats ? 0.02f
                : i % 2 == 0 ? 0.45f
                : 0.25f;
            SKPoint a = At(u, 0.985f),
                b = At(u * 0.99f, (1 + length) / 2),
                c = At(u * 0.97f, length);
            sheet.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {c.X},{c.Y}", tone.Line.Alpha(0.85f), line * 0.85f, 0.9f, 0.05f);
        }
        sheet.Outline(cloth, tone.Line, line);
        return cloth;
    }

    void Fold(Sheet sheet, Tone tone, float u, float step, bool pleats)
    {
        float width = pleats ? 0.42f : 0.5f,
            up = pleats ? 0 : 0.18f;
        SKPoint a = At(u, 1.1f),
            b = At(u + step * width, 1.1f),
            c = At(u + step * width * 0.4f, 0.5f),
            d = At(u, up);
        using SKPath dark = sheet.Closed($"{a.X},{a.Y}! {b.X},{b.Y}! {c.X},{c.Y} {d.X},{d.Y}!");
        // Deep in the fold at the top, and open to the light at the hem.
        sheet.Fill(
            dark,
            Sheet.Gradient(d.Y, a.Y, tone.Deep.Alpha(0.75f), tone.Shade.Alpha(0.9f), Tone.Mix(tone.Shade, tone.Base, 0.35f).Alpha(0.85f))
        );
        using SKPath depth = sheet.Closed($"{a.X},{a.Y}! {a.X + (b.X - a.X) * 0.45f},{b.Y}! {a.X + (c.X - a.X) * 0.3f},{c.Y} {d.X},{d.Y}!");
        sheet.Haze(depth, tone.Deep.Alpha(0.5f), 2.5f);
        // The ridge beside the fold catches the light.
        SKPoint e = At(u - step * 0.16f, 0.96f),
            f = At(u - step * 0.14f, 0.55f),
            g = At(u - step * 0.08f, 0.12f);
        sheet.Stroke(
            $"{e.X},{e.Y} {f.X},{f.Y} {g.X},{g.Y}",
            tone.Light.Alpha(0.4f),
            MathF.Min(MathF.Abs(step) * HemWidth * 0.16f, 7),
            0.2f,
            0.05f
        );
    }

    SKPath Shape(Sheet sheet, bool pleats, float from, float to)
    {
        var points = new List<string>();
        void Add(float u, float v, bool sharp, float drop = 0)
        {
            SKPoint p = At(u, v);
            points.Add($"{p.X},{p.Y + drop}{(sharp ? "!" : "")}");
        }
        for (int i = 0; i <= 6; i++)
            Add(from + (to - from) * i / 6, 0, i is 0 or 6);
        Add(to, 0.33f, false);
        Add(to, 0.66f, false);
        float step = (to - from) / Folds;
        for (int i = Folds; i > 0; i--)
        {
            float u = from + step * i;
            Add(u, 1, true, pleats ? -Wave * 0.5f : -Wave);
            if (pleats)
                Add(u - step * 0.96f, 1, true, Wave * 0.2f);
            else
                Add(u - step * 0.45f, 1, false, Wave * 0.3f);
        }
        Add(from, 1, true, pleats ? -Wave * 0.5f : -Wave);
        Add(from, 0.66f, false);
        Add(from, 0.33f, false);
        return sheet.Closed(string.Join(' ', points));
    }
}
