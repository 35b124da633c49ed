namespace VEM.ContentBuilding.Portraits;

/// <summary>Folds that lie where cloth pulls: each begins wide and deep there, and runs out in a point.</summary>
static class Creases
{
    /// <summary>Draws one fold.</summary>
    /// <param name="points">Its way, from where the cloth pulls.</param>
    /// <param name="width">Its width where it begins.</param>
    public static void Pull(Sheet s, Tone cloth, string points, float width = 7)
    {
        using SKPath line = s.Open(points);
        Pull(s, cloth, line, width);
    }

    public static void Pull(Sheet s, Tone cloth, SKPath line, float width)
    {
        using SKPath valley = Wedge(line, width, 0.5f),
            depth = Wedge(line, width * 0.5f, 0.15f),
            ridge = Wedge(line, width * 0.7f, -1.1f);
        s.Haze(ridge, cloth.Light.Alpha(0.55f), width * 0.16f);
        s.Haze(valley, cloth.Deep.Alpha(0.3f), width * 0.3f, width * 0.16f, width * 0.2f);
        s.Haze(depth, cloth.Deep.Alpha(0.62f), 0.5f);
        s.Stroke(line, cloth.Line.Alpha(0.55f), 1.5f, 0.7f, 0.02f);
    }

    /// <summary>A wedge along a line.</summary>
    /// <param name="aside">How far it lies beside the line, on the side away from the lamp; 1 for half its width.</param>
    static SKPath Wedge(SKPath line, float width, float aside)
    {
        const int Steps = 14;
        using var measure = new SKPathMeasure(line);
        var one = new SKPoint[Steps + 1];
        var other = new SKPoint[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            float t = (float)i / Steps,
                half = width * 0.5f * MathF.Pow(1 - t, 0.8f);
            measure.GetPositionAndTangent(t * measure.Length, out SKPoint at, out SKPoint way);
            var side = new SKPoint(-way.Y, way.X);
            if (side.X + side.Y * 1.3f < 0)
                side = Curve.Scaled(side, -1);
            one[i] = at + Curve.Scaled(side, half * (aside - 1));
            other[i] = at + Curve.Scaled(side, half * (aside + 1));
        }
        return Curve.Straight([.. one, .. other.Reverse()]);
    }

    /// <summary>
    /// The seams of a close-fitting top and its folds. These begin at the armpits, and at the waist on the side to which the hips are pushed,
    /// where the body bends.
    /// </summary>
    public static void Bodice(Sheet s, Draft d, Tone cloth)
    {
        s.Both(half =>
        {
            half.Stroke("62,384 45,432 38,514", cloth.Shade, 1.7f, 0.4f, 0.6f);
            Pull(half, cloth, "66,374 54,384 40,406", 6);
        });
        Sheet bent = d.Stance.Hip < 0 ? s.Placed(0, 0, -1, 1) : s,
            stretched = d.Stance.Hip < 0 ? s : s.Placed(0, 0, -1, 1);
        Pull(bent, cloth, "54,459 43,466 24,466", 6.5f);
        Pull(bent, cloth, "49,482 35,489 12,486", 7);
        Pull(stretched, cloth, "49,491 42,470 40,440", 5);
    }

    /// <summary>The folds on a sleeve, which begin on the inner side of the elbow.</summary>
    public static void Elbow(Sheet s, Arm arm, Tone cloth, float ease)
    {
        SKPoint up = Curve.Unit(arm.Shoulder - arm.Elbow),
            down = Curve.Unit(arm.Wrist - arm.Elbow),
            inwards = up + down;
        float bent = inwards.Length / 2,
            radius = arm.RadiusAt(1) + ease;
        // A straight arm folds its sleeve on the side of the body.
        inwards = bent < 0.1f ? new SKPoint(up.Y * arm.Side, -up.X * arm.Side) : Curve.Unit(inwards);
        // Where the inner sides of both halves meet, seen from the elbow.
        float crease = MathF.Min(bent / MathF.Sqrt(MathF.Max(1 - bent * bent, 0.01f)), 1.2f);
        void Fold(SKPoint along, float start, float end, float across, float width)
        {
            var aside = new SKPoint(-along.Y, along.X);
            if (aside.X * inwards.X + aside.Y * inwards.Y < 0)
                aside = Curve.Scaled(aside, -1);
            SKPoint a = arm.Elbow + Curve.Scaled(along, radius * (crease + start)) + Curve.Scaled(aside, radius * 0.95f),
                c = arm.Elbow + Curve.Scaled(along, radius * (crease + end)) - Curve.Scaled(aside, radius * across),
                b = Curve.Between(a, c, 0.5f) + Curve.Scaled(along, radius * 0.08f);
            Pull(s, cloth, $"{a.X},{a.Y} {b.X},{b.Y} {c.X},{c.Y}", width * arm.Limb);
        }
        // A raised forearm covers the upper arm's folds.
        if (!arm.IsRaised)
        {
            Fold(up, 0.1f, 0.9f, 0.35f, 5);
            Fold(up, 0.9f, 2.1f, -0.1f, 4);
        }
        Fold(down, 0.1f, -0.3f, 0.6f, 6);
        Fold(down, 0.7f, 1.8f, 0.3f, 5);
    }
}
