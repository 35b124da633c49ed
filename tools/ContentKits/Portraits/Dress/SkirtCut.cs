namespace VEM.ContentBuilding.Portraits;

/// <summary>The cut of a skirt or another cloth that hangs from a line and widens downwards.</summary>
/// <param name="Bell">Below 1 the cloth widens right away, above 1 only near the hem.</param>
/// <param name="Dip">How much lower the hem hangs in the middle than at the sides.</param>
/// <param name="Wave">How far the hem swings up and down between two folds.</param>
/// <param name="IsPleated">Whether the folds are ironed: all alike, from the waist to a hem with corners.</param>
sealed record SkirtCut(
    float Top,
    float Hem,
    float TopWidth,
    float HemWidth,
    int Folds,
    float Bell = 0.8f,
    float Dip = 14,
    float Wave = 8,
    bool IsPleated = false
)
{
    /// <summary>A point of the cloth: <paramref name="across"/> from -1 to 1, <paramref name="down"/> from 0 to 1.</summary>
    public SKPoint At(float across, float down)
    {
        float half = TopWidth + (HemWidth - TopWidth) * MathF.Pow(Math.Max(down, 0), Bell);
        return new SKPoint(across * half, Top + down * (Hem - Top) + Dip * down * (1 - across * across));
    }

    /// <summary>A line across the cloth, which swings with its folds.</summary>
    public string Row(float down, float from = -1, float to = 1)
    {
        const int Steps = 4;
        var points = new List<string>();
        for (int i = 0; i < Folds; i++)
        for (int step = 0; step < Steps || (i == Folds - 1 && step == Steps); step++)
        {
            float t = (float)step / Steps;
            SKPoint p = At(FoldAt(i, from, to) * (1 - t) + FoldAt(i + 1, from, to) * t, down);
            float swing = IsPleated ? 0 : -Wave * 0.34f * MathF.Cos(t * MathF.Tau) * down * down;
            points.Add($"{p.X},{p.Y + swing}");
        }
        return string.Join(' ', points);
    }

    /// <summary>Where a fold is across the cloth. Only ironed folds have the same distance.</summary>
    float FoldAt(int number, float from, float to)
    {
        float aside = IsPleated || number <= 0 || number >= Folds ? 0 : 0.3f * MathF.Sin(number * 2.4f + Folds + Hem * 0.01f);
        return from + (to - from) * (number + aside) / Folds;
    }

    /// <summary>The height at which a fold begins. Soft cloth has long folds and short ones.</summary>
    float Start(int number) =>
        IsPleated
            ? 0
            : (number % 5) switch
            {
                0 => 0.02f,
                1 => 0.46f,
                2 => 0.2f,
                3 => 0.06f,
                _ => 0.55f,
            };

    /// <summary>Draws the cloth with a hem of sharp pleats or soft waves, and with shaded folds.</summary>
    public SKPath Draw(Sheet sheet, Tone tone, float from = -1, float to = 1, float line = 2.2f)
    {
        SKPath cloth = Shape(sheet, from, to);
        sheet.Drop(cloth, tone.Deep.Alpha(0.6f), 7);
        sheet.Fill(
            cloth,
            Sheet.Gradient(Top, Hem + Dip, tone.Base, Tone.Mix(tone.Base, tone.Light, 0.45f), Tone.Mix(tone.Base, tone.Shade, 0.25f))
        );
        sheet.Inside(cloth, () =>
        {
            for (int i = 0; i <= Folds; i++)
                Fold(sheet, tone, FoldAt(i, from, to), FoldAt(i + 1, from, to) - FoldAt(i, from, to), Start(i));
            for (int i = 1; i < Folds; i++)
            {
                float u = FoldAt(i, from, to),
                    start = Start(i);
                SKPoint a = At(u, 1),
                    b = At(u * 0.99f, (1 + start) / 2),
                    c = At(u * 0.97f, start);
                sheet.Fold($"{a.X},{a.Y} {b.X},{b.Y} {c.X},{c.Y}", tone.Line.Alpha(0.85f), line * 0.85f, 0.9f, 0.05f);
                if (IsPleated || Hem - Top < 120)
                    continue;
                // The cloth is gathered at the waist, between the folds that reach it.
                float beside = (u + FoldAt(i + 1, from, to)) / 2;
                (SKPoint d, SKPoint e) = (At(beside, 0), At(beside, 0.1f + 0.06f * (i % 3)));
                Creases.Pull(sheet, tone, $"{d.X},{d.Y} {(d.X + e.X) / 2 + 1},{(d.Y + e.Y) / 2} {e.X},{e.Y}", 5);
            }
        });
        sheet.Outline(cloth, tone.Line, line);
        return cloth;
    }

    void Fold(Sheet sheet, Tone tone, float u, float step, float start)
    {
        float width = IsPleated ? 0.42f : 0.55f;
        SKPoint a = At(u, 1.1f),
            b = At(u + step * width, 1.1f),
            c = At(u + step * width * 0.4f, (1 + start) / 2),
            d = At(u, start);
        using SKPath dark = sheet.Closed($"{a.X},{a.Y}! {b.X},{b.Y}! {c.X},{c.Y} {d.X},{d.Y}!");
        // The fold is deep and dark at the top, and open to the light at the hem.
        if (IsPleated)
            sheet.Fill(
                dark,
                Sheet.Gradient(
                    d.Y,
                    a.Y,
                    tone.Deep.Alpha(0.75f),
                    tone.Shade.Alpha(0.9f),
                    Tone.Mix(tone.Shade, tone.Base, 0.35f).Alpha(0.85f)
                )
            );
        else
            sheet.Haze(dark, tone.Shade.Alpha(0.9f), 3);
        using SKPath depth = sheet.Closed($"{a.X},{a.Y}! {a.X + (b.X - a.X) * 0.45f},{b.Y}! {a.X + (c.X - a.X) * 0.3f},{c.Y} {d.X},{d.Y}!");
        sheet.Haze(depth, tone.Deep.Alpha(0.5f), 2.5f);
        // The ridge beside the fold catches the light.
        SKPoint e = At(u - step * 0.16f, 0.96f),
            f = At(u - step * 0.14f, 0.55f),
            g = At(u - step * 0.08f, 0.12f);
        sheet.Trim(
            $"{e.X},{e.Y} {f.X},{f.Y} {g.X},{g.Y}",
            tone.Light.Alpha(0.4f),
            MathF.Min(MathF.Abs(step) * HemWidth * 0.16f, 7),
            0.2f,
            0.05f
        );
    }

    SKPath Shape(Sheet sheet, float from, float to)
    {
        var points = new List<string>();
        void Add(float u, float v, bool isSharp, float drop = 0)
        {
            SKPoint p = At(u, v);
            points.Add($"{p.X},{p.Y + drop}{(isSharp ? "!" : "")}");
        }
        for (int i = 0; i <= 6; i++)
            Add(from + (to - from) * i / 6, 0, i is 0 or 6);
        Add(to, 0.33f, false);
        Add(to, 0.66f, false);
        if (IsPleated)
        {
            float step = (to - from) / Folds;
            for (int i = Folds; i > 0; i--)
            {
                Add(from + step * i, 1, true, -Wave * 0.5f);
                Add(from + step * (i - 0.96f), 1, true, Wave * 0.2f);
            }
            Add(from, 1, true, -Wave * 0.5f);
        }
        else
        {
            string[] hem = Row(1, from, to).Split(' ');
            points.AddRange(hem.Reverse().Select((point, i) => i == 0 || i == hem.Length - 1 ? point + "!" : point));
        }
        Add(from, 0.66f, false);
        Add(from, 0.33f, false);
        return sheet.Closed(string.Join(' ', points));
    }
}
