namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws hair lock by lock: each a tapering band along a line, with shade, shine and ink.</summary>
sealed class HairBrush
{
    const int Steps = 40;
    const float Dome = 101;

    readonly SKColor[] colours;

    HairBrush(Tone tone, SKColor tips, float top, float bottom, float? shine)
    {
        Tone = tone;
        Tips = tips;
        Top = top;
        Bottom = bottom;
        Shine = shine;
        colours = [Tone.Mix(tone.Base, tone.Light, 0.22f), tone.Base, Tone.Mix(tone.Base, tips, 0.4f), tips];
    }

    /// <summary>For the hair on the front of the head.</summary>
    public static HairBrush Front(HairRecipe hair) =>
        new(Dye.Hair(hair.Color), SKColor.Parse(hair.Tips), 0, 270, 56)
        {
            Loose = hair.Front is "messy" or "spiky" or "fluffy" or "tousled" ? 0.5f : 0.14f,
        };

    /// <summary>For hair that hangs in front of the body or stands off the head, with its tips at the given height.</summary>
    public static HairBrush Tail(HairRecipe hair, float top, float bottom) =>
        new(Dye.Hair(hair.Color), SKColor.Parse(hair.Tips), top, bottom, null) { Gleams = true };

    /// <summary>For hair that lies on the skull down to the temples, and hangs free below.</summary>
    public static HairBrush Beside(HairRecipe hair, float bottom) =>
        new(Dye.Hair(hair.Color), SKColor.Parse(hair.Tips), 0, bottom, null)
        {
            Loose = 0.3f,
            hugs = true,
            Gleams = true,
        };

    bool hugs;

    /// <summary>For hair behind the head, which is in its shadow.</summary>
    public static HairBrush Behind(HairRecipe hair, float bottom)
    {
        Tone tone = Dye.Hair(hair.Color);
        SKColor dim = Tone.Mix(tone.Base, tone.Shade, 0.6f);
        return new(
            tone with
            {
                Base = dim,
                Light = Tone.Mix(tone.Light, tone.Base, 0.5f),
            },
            Tone.Mix(SKColor.Parse(hair.Tips), dim, 0.25f),
            40,
            bottom,
            null
        );
    }

    /// <summary>Whether light falls on it where it bends over.</summary>
    bool Gleams { get; init; }

    /// <summary>How far hair may stand off the head below the temples.</summary>
    public float Loose { get; init; } = 0.14f;

    public Tone Tone { get; }
    public SKColor Tips { get; }

    /// <summary>The colour changes from the crown's to the tips' between these heights.</summary>
    public float Top { get; }
    public float Bottom { get; }

    /// <summary>The height of the ring of light around the head; null for none.</summary>
    public float? Shine { get; }

    public SKShader Colour() =>
        SKShader.CreateLinearGradient(new SKPoint(0, Top), new SKPoint(0, Bottom), colours, [0, 0.4f, 0.72f, 1], SKShaderTileMode.Clamp);

    /// <summary>Draws one lock along its middle line, from the root to the tip.</summary>
    /// <param name="width">Half of its greatest width.</param>
    /// <param name="root">The width at the root, as a fraction of the greatest one.</param>
    /// <param name="belly">Where between root and tip the lock is widest.</param>
    /// <param name="tip">The width at the end: 0 is pointed, and near 1 is cut straight.</param>
    /// <param name="shade">How much of the lock is in shade, from the right side; negative from the left.</param>
    public SKPath Lock(
        Sheet sheet,
        string points,
        float width,
        float root = 0.3f,
        float belly = 0.5f,
        float tip = 0,
        float shade = 0.35f,
        float line = 2f
    )
    {
        using SKPath spine = sheet.Open(points);
        (SKPoint[] left, SKPoint[] right) = Edges(spine, t => width * Fullness(t, root, belly, tip));
        SKPath shape = Ring(left, right);
        var dice = new Random(points.Aggregate(7, (sum, letter) => sum * 31 + letter));
        // Thin ends grow out of the hair below, without a shadow.
        if (width > 6)
            sheet.Drop(shape, Tone.Deep.Alpha(0.6f), Math.Clamp(width * 0.28f, 1.5f, 6));
        if (tip < 0.3f && width > 9 && Gleams)
            Stray(sheet, left, right, dice);
        sheet.Fill(shape, Colour());
        if (width > 6)
            sheet.Inside(shape, () => Paint(sheet, shape, left, right, shade, width, dice));
        Ink(sheet, left, line);
        Ink(sheet, right, line);
        if (tip > 0)
            sheet.Stroke(Curve.Straight([left[Steps], right[Steps]], closed: false), Tone.Line, line, 0.9f, 0.9f);
        return shape;
    }

    /// <summary>Draws locks that have grown together, as hair does: one mass with several ends, and lines only where these part.</summary>
    /// <returns>Its outline.</returns>
    public SKPath Tuft(Sheet sheet, IReadOnlyList<Strand> locks, float line = 2f, float parting = 0.55f)
    {
        var parts = new List<(Strand Lock, SKPoint[] Left, SKPoint[] Right, SKPath Shape)>();
        foreach (Strand l in locks)
        {
            using SKPath spine = sheet.Open(l.Line);
            (SKPoint[] left, SKPoint[] right) = Edges(spine, t => l.Width * Fullness(t, l.Root, l.Belly, l.Tip));
            parts.Add((l, left, right, Ring(left, right)));
        }
        SKPath whole = Solid.Join([.. parts.Select(part => part.Shape)]);
        var dice = new Random(locks.Aggregate(7, (sum, l) => l.Line.Aggregate(sum, (all, letter) => all * 31 + letter)));
        sheet.Drop(whole, Tone.Deep.Alpha(0.6f), Math.Clamp(locks.Max(l => l.Width) * 0.28f, 1.5f, 6));
        sheet.Fill(whole, Colour());
        int apart = (int)(Steps * parting);
        foreach ((Strand l, SKPoint[] left, SKPoint[] right, SKPath shape) in parts)
        {
            sheet.Inside(whole, () =>
            {
                using SKPath end = Ring(left[apart..], right[apart..]);
                sheet.Drop(end, Tone.Deep.Alpha(0.55f), Math.Clamp(l.Width * 0.28f, 1.5f, 5));
                sheet.Fill(shape, Colour());
                sheet.Inside(shape, () => Paint(sheet, shape, left, right, l.Shade, l.Width, dice));
                using SKPath seam = Curve.Straight((l.Shade > 0 ? right : left).AsSpan(apart), closed: false);
                sheet.Stroke(seam, Tone.Mix(Tone.Deep, Tone.Line, 0.4f).Alpha(0.85f), line, 0.02f, 0.8f);
            });
        }
        for (int i = 0; i < parts.Count; i++)
        {
            (Strand l, SKPoint[] left, SKPoint[] right, SKPath shape) = parts[i];
            SKPath[] others = [.. parts.Where((_, other) => other != i).Select(part => part.Shape)];
            using SKPath rest = others.Length == 0 ? new SKPath() : Solid.Join(others);
            sheet.Outside(rest, () =>
            {
                Ink(sheet, left, line);
                Ink(sheet, right, line);
                if (l.Tip > 0)
                    sheet.Stroke(Curve.Straight([left[Steps], right[Steps]], closed: false), Tone.Line, line, 0.9f, 0.9f);
            });
        }
        foreach ((_, _, _, SKPath shape) in parts)
            shape.Dispose();
        return whole;
    }

    /// <summary>The light and the single hairs on a lock.</summary>
    void Paint(Sheet sheet, SKPath shape, SKPoint[] left, SKPoint[] right, float shade, float width, Random dice)
    {
        Fade(sheet, shape, left, right);
        ShadeSide(sheet, left, right, shade);
        Strands(sheet, left, right, width, dice);
        if (Shine is { } ring)
            ShineOn(sheet, left, right, ring, width, dice);
        else if (Gleams && width > 12)
            Gleam(sheet, left, right, shade, dice);
    }

    static float Fullness(float t, float root, float belly, float tip)
    {
        if (t < belly)
        {
            float rise = t / belly;
            return root + (1 - root) * rise * (2 - rise);
        }
        float fall = (t - belly) / (1 - belly);
        return tip + (1 - tip) * (1 - fall) * (1 + (tip > 0 ? 0.9f : 0.45f) * fall);
    }

    /// <summary>Keeps hair close to the skull. Below the temples it may stand off.</summary>
    SKPoint OnDome(SKPoint p)
    {
        if (Shine is null && !hugs)
            return p;
        const float Reach = Dome + 3;
        if (p.Y > Dome)
        {
            float wide = Reach + (p.Y - Dome) * Loose;
            return new SKPoint(MathF.CopySign(Smaller(MathF.Abs(p.X), wide), p.X), p.Y);
        }
        float y = p.Y - Dome,
            far = MathF.Sqrt(p.X * p.X + y * y);
        return far <= Reach ? p : new SKPoint(p.X * Reach / far, Dome + y * Reach / far);
    }

    /// <summary>The smaller of two numbers, without a corner where they meet.</summary>
    static float Smaller(float a, float b)
    {
        const float Soft = 14;
        float near = MathF.Max(Soft - MathF.Abs(a - b), 0) / Soft;
        return MathF.Min(a, b) - near * near * Soft / 4;
    }

    (SKPoint[] Left, SKPoint[] Right) Edges(SKPath spine, Func<float, float> half)
    {
        using var measure = new SKPathMeasure(spine);
        var left = new SKPoint[Steps + 1];
        var right = new SKPoint[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            float t = (float)i / Steps;
            measure.GetPositionAndTangent(measure.Length * t, out SKPoint at, out SKPoint way);
            float h = half(t);
            left[i] = OnDome(new SKPoint(at.X + way.Y * h, at.Y - way.X * h));
            right[i] = OnDome(new SKPoint(at.X - way.Y * h, at.Y + way.X * h));
        }
        // In a lock that hangs down, the left edge has the smaller x. Edges of locks that rise are swapped to match.
        return left[Steps / 3].X <= right[Steps / 3].X ? (left, right) : (right, left);
    }

    static SKPath Ring(SKPoint[] left, SKPoint[] right) => Curve.Straight([.. left, .. right.Reverse()]);

    /// <summary>A single hair that leaves the lock before its tip.</summary>
    void Stray(Sheet sheet, SKPoint[] left, SKPoint[] right, Random dice)
    {
        (SKPoint[] edge, SKPoint[] other) = dice.Next(2) == 0 ? (left, right) : (right, left);
        int from = Steps * 5 / 8,
            middle = Steps * 13 / 16;
        SKPoint Out(int step, float by)
        {
            SKPoint away = edge[step] - other[step];
            return edge[step] + Curve.Scaled(away, by / MathF.Max(away.Length, 1));
        }
        SKPoint end = edge[Steps - 2] + Curve.Scaled(Out(from, 1) - edge[from], 4 + 4 * dice.NextSingle());
        using SKPath hair = Curve.Path([new(edge[from], false), new(Out(middle, 1.4f), false), new(end, false)], closed: false);
        sheet.Stroke(hair, Tone.Mix(Tone.Shade, Tone.Line, 0.45f), 2, 0.9f, 0.05f);
    }

    /// <summary>Darkens the root, where the lock comes out from under others, and lightens the tip.</summary>
    void Fade(Sheet sheet, SKPath shape, SKPoint[] left, SKPoint[] right)
    {
        SKPoint At(int step) => Curve.Between(left[step], right[step], 0.5f);
        void Run(int from, int to, SKColor color) =>
            sheet.Fill(shape, SKShader.CreateLinearGradient(At(from), At(to), [color, color.WithAlpha(0)], SKShaderTileMode.Clamp));
        Run(Steps / 20, Steps * 2 / 5, Tone.Deep.Alpha(Shine is null ? 0.36f : 0.14f));
        Run(Steps, Steps * 3 / 5, Tone.Mix(Tips, Tone.Light, 0.55f).Alpha(0.5f));
    }

    void ShadeSide(Sheet sheet, SKPoint[] left, SKPoint[] right, float share)
    {
        if (share == 0)
            return;
        (SKPoint[] far, SKPoint[] near) = share > 0 ? (right, left) : (left, right);
        void Side(float reach, float alpha)
        {
            var inner = new SKPoint[Steps + 1];
            for (int i = 0; i <= Steps; i++)
            {
                // On the crown there is only the soft part of the shade.
                float t = (float)i / Steps,
                    begin = Shine is null ? 0
                    : alpha > 0.3f ? 0.3f
                    : 0.08f;
                float depth = MathF.Abs(share) * reach * Math.Clamp((t - begin) / 0.35f, 0, 1) * (1 + 0.5f * t) * (1 - 0.5f * t * t);
                inner[i] = Curve.Between(far[i], near[i], depth);
            }
            using SKPath dark = Ring(far, inner);
            sheet.Fill(dark, Tone.Shade.Alpha(alpha));
        }
        Side(1.9f, 0.22f);
        Side(1.45f, 0.22f);
        Side(0.9f, 0.55f);
    }

    /// <summary>Single hairs of different length, width and tone.</summary>
    void Strands(Sheet sheet, SKPoint[] left, SKPoint[] right, float width, Random dice)
    {
        int count = Math.Clamp((int)(width / 3.6f), 2, 8);
        for (int i = 0; i < count; i++)
        {
            float across = (i + 0.2f + 0.6f * dice.NextSingle()) / count,
                drift = (dice.NextSingle() - 0.5f) * 0.2f;
            int from = dice.Next(1, Steps * 2 / 5),
                to = dice.Next(Steps * 3 / 5, Steps + 1);
            var points = new SKPoint[to - from + 1];
            for (int step = from; step <= to; step++)
                points[step - from] = Curve.Between(left[step], right[step], across + drift * (step - from) / (to - from));
            using SKPath line = Curve.Straight(points, closed: false);
            bool isLight = i % 3 == 1;
            float thick = 0.9f + 2.2f * dice.NextSingle() * dice.NextSingle();
            sheet.Stroke(line, isLight ? Glint(0.42f) : Tone.Deep.Alpha(0.4f), isLight ? thick * 1.6f : thick, 0.05f, 0.05f);
        }
    }

    /// <summary>The part of the ring of light on this lock: a soft sheen, and in it bright hairs that begin and end at different heights.</summary>
    void ShineOn(Sheet sheet, SKPoint[] left, SKPoint[] right, float ring, float width, Random dice)
    {
        int l = Crossing(left, ring),
            r = Crossing(right, ring);
        if (l < 2 || r < 2 || l > Steps - 7 || r > Steps - 7)
            return;
        SKPoint On(float across, float along)
        {
            float step = Math.Clamp(l + (r - l) * across + along, 0, Steps - 0.01f);
            int whole = (int)step;
            return Curve.Between(
                Curve.Between(left[whole], right[whole], across),
                Curve.Between(left[whole + 1], right[whole + 1], across),
                step - whole
            );
        }
        SKPath Streak(float across, float from, float to, float half) =>
            Curve.Path(
                [
                    new(On(across, from), true),
                    new(On(across + half, from + (to - from) * 0.4f), false),
                    new(On(across, to), true),
                    new(On(across - half, from + (to - from) * 0.4f), false),
                ],
                closed: true
            );
        using SKPath sheen = Streak(0.5f, -4.5f, 8f, 0.6f);
        sheet.Haze(sheen, Tone.Mix(Tone.Base, Tone.Light, 0.7f).Alpha(0.46f), 4.5f);
        // Thin lights side by side, each shorter towards the edges of the lock.
        int count = Math.Clamp((int)(width / 1.9f), 4, 10);
        for (int i = 0; i < count; i++)
        {
            float across = (i + 0.5f + (dice.NextSingle() - 0.5f) * 0.5f) / count,
                middle = 1 - MathF.Abs(across * 2 - 1),
                start = -0.4f - 1.6f * middle * dice.NextSingle(),
                length = 1.6f + 2.2f * dice.NextSingle() + 3.6f * middle * dice.NextSingle();
            if (dice.NextSingle() < 0.16f)
                continue;
            using SKPath streak = Streak(across, start, start + length, (0.27f + 0.27f * dice.NextSingle()) / count);
            sheet.Fill(streak, Tone.Light.Alpha(0.68f + 0.32f * dice.NextSingle()));
        }
    }

    /// <summary>The colour of a bright hair. On dark hair it would look like a wire, if it weren't weaker.</summary>
    SKColor Glint(float strength)
    {
        Tone.Base.ToHsv(out _, out _, out float value);
        return Tone.Light.Alpha(strength * (0.3f + 0.7f * value / 100));
    }

    /// <summary>The light on a tail, where it bends over.</summary>
    void Gleam(Sheet sheet, SKPoint[] left, SKPoint[] right, float shade, Random dice)
    {
        for (int i = 0; i < 4; i++)
        {
            float across = (shade > 0 ? 0.1f : 0.9f) + (shade > 0 ? 1 : -1) * (0.06f + 0.13f * i);
            int from = Steps / 8 + dice.Next(0, 5),
                to = from + dice.Next(4, 13 - 2 * i);
            var points = new SKPoint[to - from + 1];
            for (int step = from; step <= to; step++)
                points[step - from] = Curve.Between(left[step], right[step], across);
            using SKPath line = Curve.Straight(points, closed: false);
            sheet.Stroke(line, Glint(0.75f), 3.2f - 0.5f * i, 0.05f, 0.05f);
        }
    }

    static int Crossing(SKPoint[] edge, float ring) => Array.FindIndex(edge, p => p.Y >= ring + p.X * p.X * 0.0035f);

    /// <summary>Draws the outline of one edge, from nothing at the root to its full width at the tip.</summary>
    void Ink(Sheet sheet, SKPoint[] edge, float width)
    {
        if (width <= 0)
            return;
        // On the head, the locks are one mass until they part over the forehead.
        using SKPath line = Curve.Straight(edge.AsSpan(Shine is null ? Steps / 8 : Steps * 2 / 5), closed: false);
        sheet.Stroke(line, Shine is null ? Tone.Line : Tone.Mix(Tone.Line, Tone.Deep, 0.35f), width * 0.95f, 0.05f, 0.4f);
    }

    /// <summary>A braid along a line: leaves that alternate from side to side.</summary>
    public void Braid(Sheet sheet, string points, float width, int leaves, float line = 2f)
    {
        using SKPath spine = sheet.Open(points);
        using var measure = new SKPathMeasure(spine);
        for (int i = 0; i < leaves; i++)
        {
            measure.GetPositionAndTangent(measure.Length * (i + 0.5f) / leaves, out SKPoint at, out SKPoint way);
            float size = width * (1 - 0.3f * i / leaves),
                length = measure.Length / leaves;
            float degrees = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
            Sheet leaf = sheet.Unbent.Placed(at.X, at.Y, i % 2 == 0 ? 1 : -1, 1, degrees);
            using SKPath shape = leaf.Closed(
                $"{size * 0.25f},{-length * 0.75f}! {size * 0.95f},{-length * 0.35f} {size},{length * 0.25f} {size * 0.3f},{length * 0.95f} {-size * 0.55f},{length * 0.9f}! {-size * 0.5f},{length * 0.2f} {-size * 0.3f},{-length * 0.3f}"
            );
            sheet.Drop(shape, Tone.Deep.Alpha(0.7f), size * 0.2f);
            sheet.Fill(shape, Colour());
            sheet.Shade(shape, Tone.Shade.Alpha(0.9f), size * 0.25f, size * 0.3f);
            sheet.Inside(shape, () =>
            {
                for (int hair = 0; hair < 5; hair++)
                {
                    float x = size * (-0.25f + 0.24f * hair);
                    leaf.Stroke(
                        $"{x * 0.4f},{-length * (0.7f - 0.06f * hair)} {x + size * 0.2f},{length * 0.1f} {x * 0.5f - size * 0.1f},{length * 0.85f}",
                        hair is 1 or 2 ? Tone.Light.Alpha(0.6f) : Tone.Deep.Alpha(0.45f),
                        hair is 1 or 2 ? 2.4f : 1.4f,
                        0.05f,
                        0.05f
                    );
                }
            });
            leaf.Stroke(
                $"{size * 0.1f},{-length * 0.2f} {size * 0.45f},{length * 0.1f} {size * 0.1f},{length * 0.7f}",
                Tone.Line.Alpha(0.6f),
                line * 0.7f
            );
            sheet.Outline(shape, Tone.Line, line);
        }
    }

    /// <summary>A corkscrew curl along a line: rings that narrow to a tip.</summary>
    public void Drill(Sheet sheet, string points, float width, int rings, float line = 2f)
    {
        using SKPath spine = sheet.Open(points);
        using var measure = new SKPathMeasure(spine);
        for (int i = rings - 1; i >= 0; i--)
        {
            float t = (i + 0.5f) / rings;
            measure.GetPositionAndTangent(measure.Length * t, out SKPoint at, out SKPoint way);
            float size = width * MathF.Sin(0.5f + 2.5f * t) * (i == rings - 1 ? 0.8f : 1),
                length = measure.Length / rings;
            float degrees = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
            Sheet ring = sheet.Unbent.Placed(at.X, at.Y, 1, 1, degrees);
            using SKPath shape = ring.Closed(
                $"{-size},{-length * 0.5f} {0},{-length * 0.75f} {size * 0.95f},{-length * 0.95f} {size * 1.02f},{-length * 0.1f} {size * 0.6f},{length * 0.4f} {-size * 0.2f},{length * 0.8f} {-size * 0.9f},{length * 0.75f} {-size * 1.04f},{length * 0.2f}"
            );
            sheet.Drop(shape, Tone.Deep.Alpha(0.8f), size * 0.16f);
            sheet.Fill(shape, Colour());
            sheet.Shade(shape, Tone.Shade.Alpha(0.95f), size * 0.25f, length * 0.28f);
            // The curl is round: dark at its edges, and light where it faces the lamp. Its hairs run round it.
            sheet.Inside(shape, () =>
            {
                SKColor edge = Tone.Deep.Alpha(0.6f);
                sheet.Fill(
                    shape,
                    SKShader.CreateLinearGradient(
                        ring.Bend(-size, 0),
                        ring.Bend(size, 0),
                        [edge.Alpha(0.3f), edge.WithAlpha(0), edge.WithAlpha(0), edge],
                        [0, 0.25f, 0.5f, 1],
                        SKShaderTileMode.Clamp
                    )
                );
                for (int hair = 0; hair < 6; hair++)
                {
                    float y = length * (-0.55f + 0.23f * hair),
                        far = hair % 2 == 0 ? 1 : 0.6f;
                    ring.Stroke(
                        $"{size * 1.05f},{y - length * 0.42f} {size * 0.4f},{y - length * 0.08f} {-size * 0.2f * far},{y + length * 0.06f}",
                        Tone.Shade.Alpha(0.8f),
                        1.7f,
                        0.6f,
                        0.05f
                    );
                    ring.Stroke(
                        $"{-size * 0.72f},{y + length * 0.04f} {-size * 0.42f},{y + length * 0.05f} {size * (0.02f + 0.1f * far)},{y - length * 0.04f}",
                        Tone.Light.Alpha(hair is 1 or 2 or 3 ? 0.6f : 0),
                        4f - 0.6f * hair,
                        0.05f,
                        0.05f
                    );
                }
            });
            ring.Stroke(
                $"{-size * 0.75f},{-length * 0.05f} {0},{-length * 0.2f} {size * 0.5f},{-length * 0.5f}",
                Tone.Light.Alpha(0.85f),
                line * 1.7f,
                0.1f,
                0.1f
            );
            sheet.Outline(shape, Tone.Line, line);
        }
    }
}
