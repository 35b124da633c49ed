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
        new(Tone.Hair(hair.Color), SKColor.Parse(hair.Tips), 0, 270, 56)
        {
            Loose = hair.Front is "messy" or "spiky" or "fluffy" or "tousled" ? 0.5f : 0.14f,
        };

    /// <summary>For hair that hangs in front of the body or stands off the head, with its tips at the given height.</summary>
    public static HairBrush Tail(HairRecipe hair, float top, float bottom) =>
        new(Tone.Hair(hair.Color), SKColor.Parse(hair.Tips), top, bottom, null);

    /// <summary>For hair behind the head, which is in its shadow.</summary>
    public static HairBrush Behind(HairRecipe hair, float bottom)
    {
        Tone tone = Tone.Hair(hair.Color);
        SKColor dim = Tone.Multiply(tone.Base, 0.86f, 0.80f, 0.90f);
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
        sheet.Fill(shape, Colour());
        sheet.Inside(shape, () =>
        {
            ShadeSide(sheet, left, right, shade);
            if (width > 19)
                Strands(sheet, left, right);
            if (Shine is { } ring)
                ShineOn(sheet, left, right, ring);
        });
        Ink(sheet, left, line);
        Ink(sheet, right, line);
        if (tip > 0)
            sheet.Stroke(Curve.Straight([left[Steps], right[Steps]], closed: false), Tone.Line, line, 0.9f, 0.9f);
        return shape;
    }

    static float Fullness(float t, float root, float belly, float tip)
    {
        if (t < belly)
        {
            float rise = t / belly;
            return root + (1 - root) * rise * (2 - rise);
        }
        float fall = (t - belly) / (1 - belly);
        return tip + (1 - tip) * (1 - fall) * (1 + 0.9f * fall);
    }

    /// <summary>Keeps hair close to the skull. Below the temples it may stand off.</summary>
    SKPoint OnDome(SKPoint p)
    {
        if (Shine is null)
            return p;
        const float Reach = Dome + 3;
        if (p.Y > Dome)
        {
            float wide = Reach + (p.Y - Dome) * Loose;
            return new SKPoint(Math.Clamp(p.X, -wide, wide), p.Y);
        }
        float y = p.Y - Dome,
            far = MathF.Sqrt(p.X * p.X + y * y);
        return far <= Reach ? p : new SKPoint(p.X * Reach / far, Dome + y * Reach / far);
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

    void ShadeSide(Sheet sheet, SKPoint[] left, SKPoint[] right, float share)
    {
        if (share == 0)
            return;
        (SKPoint[] far, SKPoint[] near) = share > 0 ? (right, left) : (left, right);
        var inner = new SKPoint[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            float t = (float)i / Steps;
            float depth = MathF.Abs(share) * Math.Clamp(t / 0.35f, 0, 1) * (1 + 0.5f * t);
            inner[i] = Curve.Between(far[i], near[i], depth);
        }
        using SKPath dark = Ring(far, inner);
        sheet.Fill(dark, Tone.Shade.Alpha(0.75f));
    }

    /// <summary>Single hairs within a broad lock.</summary>
    void Strands(Sheet sheet, SKPoint[] left, SKPoint[] right)
    {
        void Hair(float across, int from, int to, SKColor color, float width)
        {
            var points = new SKPoint[to - from + 1];
            for (int i = from; i <= to; i++)
                points[i - from] = Curve.Between(left[i], right[i], across);
            using SKPath line = Curve.Straight(points, closed: false);
            sheet.Stroke(line, color, width, 0.05f, 0.05f);
        }
        Hair(0.24f, Steps / 10, Steps * 7 / 10, Tone.Light.Alpha(0.5f), 4.5f);
        Hair(0.42f, Steps / 6, Steps * 9 / 10, Tone.Deep.Alpha(0.55f), 1.8f);
        Hair(0.66f, Steps / 3, Steps, Tone.Deep.Alpha(0.7f), 2f);
    }

    /// <summary>The part of the ring of light on this lock, with a level upper edge and a ragged lower one.</summary>
    void ShineOn(Sheet sheet, SKPoint[] left, SKPoint[] right, float ring)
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
        using SKPath flame = Curve.Path(
            [
                new(On(-0.02f, 0.4f), true),
                new(On(0.3f, -0.8f), false),
                new(On(0.65f, -0.6f), false),
                new(On(1.02f, 0.4f), true),
                new(On(0.86f, 1.2f), false),
                new(On(0.78f, 2.6f), true),
                new(On(0.66f, 1.3f), false),
                new(On(0.5f, 1.5f), false),
                new(On(0.36f, 4.6f), true),
                new(On(0.24f, 1.9f), false),
                new(On(0.12f, 1.6f), false),
            ],
            closed: true
        );
        sheet.Fill(flame, Tone.Light.Alpha(0.85f));
    }

    static int Crossing(SKPoint[] edge, float ring) => Array.FindIndex(edge, p => p.Y >= ring + p.X * p.X * 0.0035f);

    /// <summary>Draws the outline of one edge, from nothing at the root to its full width at the tip.</summary>
    void Ink(Sheet sheet, SKPoint[] edge, float width)
    {
        if (width <= 0)
            return;
        using SKPath line = Curve.Straight(edge.AsSpan(Steps / 8), closed: false);
        sheet.Stroke(line, Shine is null ? Tone.Line : Tone.Mix(Tone.Line, Tone.Deep, 0.25f), width, 0.05f, 0.6f);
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
            sheet.Fill(shape, Colour());
            sheet.Shade(shape, Tone.Shade.Alpha(0.8f), size * 0.25f, size * 0.3f);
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
            sheet.Fill(shape, Colour());
            sheet.Shade(shape, Tone.Shade.Alpha(0.85f), size * 0.25f, length * 0.28f);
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
