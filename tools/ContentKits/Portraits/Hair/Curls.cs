namespace VEM.ContentBuilding.Portraits;

/// <summary>Hair that is braided or curled.</summary>
static class Curls
{
    /// <summary>A braid along a line: locks that come from both sides by turns, each over the end of the last.</summary>
    public static void Braid(Sheet sheet, HairBrush brush, string points, float width, int locks)
    {
        using SKPath spine = sheet.Open(points);
        using var measure = new SKPathMeasure(spine);
        float length = measure.Length / locks;
        sheet.Trim(spine, brush.Tone.Deep, width * 0.9f, 0.8f, 0.5f);
        for (int i = 0; i < locks; i++)
        {
            measure.GetPositionAndTangent(length * (i + 0.5f), out SKPoint at, out SKPoint way);
            float size = width * (1 - 0.3f * i / locks);
            Sheet half = sheet.Unbent.Placed(at.X, at.Y, i % 2 == 0 ? 1 : -1, 1, Curve.Tilt(way));
            brush.Lock(
                half,
                $"{size * 0.1f},{-length * 1.05f} {size * 0.5f},{-length * 0.35f} {size * 0.4f},{length * 0.4f} {-size * 0.45f},{length * 1.05f}",
                size * 0.66f,
                0.45f,
                0.45f,
                0.25f
            );
        }
    }

    /// <summary>
    /// A ringlet along a line: a ribbon of hair that winds downwards round it. Where the ribbon runs behind, its dark inner side shows between
    /// the turns.
    /// </summary>
    /// <param name="width">The distance from the line to the ribbon, where the ringlet is widest.</param>
    /// <param name="way">1: in front the ribbon falls to the right; -1: to the left.</param>
    public static void Ringlet(Sheet sheet, HairBrush brush, string points, float width, int way)
    {
        const int Turns = 4;
        const float Line = 2;
        Tone tone = brush.Tone;
        using SKPath spine = sheet.Open(points);
        using var measure = new SKPathMeasure(spine);
        int halves = 2 * Turns + 1;

        // The first number counts the half turns, which run in front and behind by turns; the second is the place across the ribbon.
        SKPoint On(float half, float across, float thin = 1)
        {
            float t = half / halves,
                turn = measure.Length * (1.3f - 0.6f * t) * 2 / halves,
                ribbon = 0.38f * turn * MathF.Min(1, (1 - t) * halves / 1.3f) * (0.82f + 0.18f * MathF.Abs(MathF.Sin(MathF.PI * half))),
                radius = width * (0.72f + 0.28f * MathF.Sin(MathF.PI * MathF.Min(1, 0.1f + 1.2f * t))) * (1 - 0.72f * t * t);
            (float front, float side) = MathF.SinCos(MathF.PI * half);
            measure.GetPositionAndTangent(
                measure.Length * t * (1.3f - 0.3f * t) + across * ribbon + front * radius * 0.5f,
                out SKPoint at,
                out SKPoint down
            );
            float off = -way * side * radius * thin * MathF.Sqrt(1 - 0.3f * across * across);
            return new SKPoint(at.X + down.Y * off, at.Y - down.X * off);
        }
        SKPoint[] Run(float from, float to, float start, float end, float thin = 1) =>
            [.. Enumerable.Range(0, 19).Select(i => On(from + (to - from) * i / 18, start + (end - start) * i / 18, thin))];
        SKPath Ribbon(float from, float to, float thin = 1)
        {
            // Its ends are round, where it turns behind.
            SKPoint[] End(float half, float way) => [.. Enumerable.Range(-6, 13).Select(i => On(half, way * i / 6, thin))];
            return Curve.Straight([
                .. Run(from, to, -1, -1, thin),
                .. End(to, 1),
                .. Run(from, to, 1, 1, thin).Reverse(),
                .. End(from, -1),
            ]);
        }

        for (int half = 1; half < halves; half += 2)
        {
            using SKPath inner = Ribbon(half, half + 1, 0.86f);
            sheet.Fill(inner, Tone.Mix(tone.Deep, tone.Line, 0.15f));
            sheet.Outline(inner, tone.Line, Line);
        }
        for (int half = halves - 1; half >= 0; half -= 2)
        {
            using SKPath front = Ribbon(half, half + 1);
            sheet.Drop(front, tone.Deep.Alpha(0.7f), width * 0.16f);
            sheet.Fill(front, brush.Colour());
            sheet.Inside(front, () => Gloss(half, front));
            sheet.Outline(front, tone.Line, Line);
        }

        void Gloss(int half, SKPath front)
        {
            // The ringlet is round: dark at both sides, most at the one away from the lamp.
            (SKPoint left, SKPoint right) = way > 0 ? (On(half, 0), On(half + 1, 0)) : (On(half + 1, 0), On(half, 0));
            sheet.Fill(
                front,
                SKShader.CreateLinearGradient(
                    left,
                    right,
                    [tone.Deep.Alpha(0.35f), tone.Deep.Alpha(0), tone.Deep.Alpha(0), tone.Deep.Alpha(0.75f)],
                    [0, 0.22f, 0.5f, 1],
                    SKShaderTileMode.Clamp
                )
            );
            using SKPath low = Curve.Straight([.. Run(half, half + 1, 0.5f, 0.35f), .. Run(half, half + 1, 1, 1).Reverse()]);
            sheet.Fill(low, tone.Shade.Alpha(0.75f));
            foreach (
                (float across, float from, float to) in ((float, float, float)[])
                    [(-0.7f, 0.2f, 0.8f), (-0.45f, 0.4f, 1), (-0.15f, 0, 0.6f), (0.1f, 0.1f, 0.85f), (0.35f, 0.25f, 1), (0.6f, 0, 0.8f)]
            )
            {
                using SKPath hair = Curve.Straight(Run(half + from, half + to, across, across + 0.12f), closed: false);
                sheet.Stroke(hair, tone.Deep.Alpha(0.55f), 1.8f, 0.05f, 0.05f);
            }
            // The light lies at the same place on each turn, and runs out along the hair.
            float lamp = half + (way > 0 ? 0.37f : 0.63f);
            SKPath Streak(float across, float before, float after, float thick)
            {
                SKPoint[] Edge(float away) =>
                    [
                        .. Enumerable
                            .Range(0, 13)
                            .Select(i => On(lamp - before + (before + after) * i / 12, across + away * MathF.Sin(MathF.PI * i / 12))),
                    ];
                return Curve.Straight([.. Edge(-thick), .. Edge(thick).Reverse()]);
            }
            using SKPath sheen = Streak(-0.15f, 0.2f, 0.22f, 0.75f);
            sheet.Haze(sheen, tone.Light.Alpha(0.75f), width * 0.13f);
            foreach (
                (float across, float before, float after, float thick) in ((float, float, float, float)[])
                    [(-0.62f, 0.1f, 0.2f, 0.1f), (-0.34f, 0.22f, 0.16f, 0.13f), (0, 0.14f, 0.26f, 0.1f), (0.26f, 0.1f, 0.08f, 0.07f)]
            )
            {
                using SKPath streak = Streak(across, before, after, thick);
                sheet.Haze(streak, tone.Light.Alpha(0.7f), 1.3f);
            }
        }
    }
}
