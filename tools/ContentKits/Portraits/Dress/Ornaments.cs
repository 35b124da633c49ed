namespace VEM.ContentBuilding.Portraits;

/// <summary>Small details that dresses share: signs, bows, gems, buttons and ruffles, each drawn around its own centre.</summary>
static class Ornaments
{
    /// <summary>A character's personal sign, about 24 units wide.</summary>
    public static SKPath Sign(Sheet at, string word) =>
        word switch
        {
            "sun" => Rays(at, 10, 12, 8),
            "star" => Rays(at, 5, 13, 5.8f),
            "moon" => at.Closed("4,-12! -5,-10 -11,-1 -7,9 3,12 10,7! 2,7 -3,1 -2,-6!"),
            "drop" => at.Closed("0,-14! 4,-6 9,2 7,10 0,13 -7,10 -9,2 -4,-6"),
            "bolt" => at.Closed("4,-14! -9,2! -2,2! -5,14! 9,-3! 2,-3!"),
            "wing" => at.Closed("-12,9! -10,-2 -2,-9 13,-12! 10,-5! 12,-4! 7,1! 9,3! 3,6! 4,9! -3,10"),
            "flame" => at.Closed("0,-15! 3,-8 9,-2 9,7 0,13 -9,7 -8,0! -5,2 -4,-6"),
            "feather" => at.Closed("9,-14! 11,-4 5,6 -4,10 -9,14! -7,6 -8,-2 -1,-9"),
            "heart" => at.Closed("0,-6! 4,-11 11,-9 11,-1 6,6 0,12! -6,6 -11,-1 -11,-9 -4,-11"),
            "petal" or "rose" => Blossom(at, 11),
            "anchor" => at.Closed(
                "-2,-13! 2,-13! 2,-7! 6,-7! 6,-4! 2,-4! 2,7! 8,4 9,-1! 12,4! 8,10 0,13 -8,10 -12,4! -9,-1! -8,4 -2,7! -2,-4! -6,-4! -6,-7! -2,-7!"
            ),
            "gear" => Gear(at),
            "fang" => at.Closed("-8,-11! 0,-8 8,-11! 8,0 0,14! -8,0"),
            "cloud" => at.Closed("-17,7! -18,0 -12,-3! -12,-10 -3,-12 0,-7! 4,-12 12,-9 11,-3! 18,-2 19,5 12,7!"),
            _ => throw new InvalidDataException($"No sign is called '{word}'."),
        };

    /// <summary>A sign in metal with a gem in its centre.</summary>
    public static void Brooch(Sheet at, Draft draft)
    {
        using SKPath sign = Sign(at, draft.Dress.Motif);
        at.Piece(sign, draft.Metal, 1.8f, 3);
        if (draft.Dress.Motif is not ("moon" or "bolt" or "wing" or "feather" or "anchor"))
            Gem(at, draft.Gem, 4.2f);
    }

    public static void Gem(Sheet at, Tone tone, float radius, float tall = 1)
    {
        float r = radius,
            h = radius * tall;
        using SKPath stone = at.Oval(0, 0, r, h);
        at.Fill(stone, Sheet.Gradient(stone, tone.Shade, tone.Light));
        at.Outline(stone, tone.Line, MathF.Min(1.8f, radius * 0.4f));
        using SKPath spark = at.Oval(-r * 0.3f, -h * 0.38f, r * 0.32f, h * 0.24f);
        at.Fill(spark, SKColors.White.Alpha(0.95f));
    }

    /// <summary>A gem in a metal setting.</summary>
    public static void Jewel(Sheet at, Draft draft, float radius, float tall = 1)
    {
        using SKPath rim = at.Oval(0, 0, radius + 2.6f, radius * tall + 2.6f);
        at.Piece(rim, draft.Metal, 1.8f, 2);
        Gem(at, draft.Gem, radius, tall);
    }

    public static void Button(Sheet at, Tone metal, float radius = 3.6f)
    {
        using SKPath disc = at.Oval(0, 0, radius, radius);
        at.Piece(disc, metal, 1.4f, 1.6f);
    }

    /// <summary>Scatters the character's sign over a cloth.</summary>
    public static void Scatter(Sheet s, Draft d, ReadOnlySpan<(float X, float Y, float Size)> places) =>
        Scatter(s, d, d.Metal.Light.Alpha(0.9f), places);

    public static void Scatter(Sheet s, Draft d, SKColor color, ReadOnlySpan<(float X, float Y, float Size)> places)
    {
        foreach ((float x, float y, float size) in places)
        {
            using SKPath sign = Sign(s.Placed(x, y, size, size, x * 3), d.Dress.Motif);
            s.Fill(sign, color);
        }
    }

    /// <summary>
    /// Weaves the character's sign into a cloth, in staggered rows and hardly stronger than the cloth itself. The caller clips it to the cloth.
    /// </summary>
    public static void Weave(Sheet s, Draft d, Tone cloth, SKRect area)
    {
        const float Step = 27;
        bool isLight = 0.3f * cloth.Base.Red + 0.59f * cloth.Base.Green + 0.11f * cloth.Base.Blue > 150;
        SKColor thread = isLight ? Tone.Mix(cloth.Shade, d.Second.Base, 0.45f).Alpha(0.34f) : cloth.Light.Alpha(0.3f);
        for (int row = 0; row * Step * 0.8f < area.Height; row++)
        for (int column = 0; (column - 1) * Step < area.Width; column++)
        {
            float x = area.Left + (column - row % 2 * 0.5f) * Step,
                y = area.Top + (row + 0.4f) * Step * 0.8f;
            using SKPath sign = Sign(s.Placed(x, y, 0.34f, 0.34f), d.Dress.Motif);
            s.Fill(sign, thread);
        }
    }

    /// <summary>A bow with two loops, two tails and a knot.</summary>
    public static void Bow(Sheet at, Tone tone, float size, float tails = 1)
    {
        Sheet s = at.Placed(0, 0, size / 20, size / 20);
        float line = 2;
        if (tails > 0)
        {
            s.Both(half =>
            {
                using SKPath tail = half.Closed(
                    $"1,2! 8,10 {11 + 4 * tails},{14 + 18 * tails}! {6 + tails * 2},{13 + 17 * tails}! {2 + tails},{20 + 17 * tails}! 0,12 -2,3!"
                );
                half.Piece(tail, tone, line, 3);
            });
        }
        s.Both(half =>
        {
            using SKPath loop = half.Closed("2,-3! 10,-12 21,-13 25,-4 22,8 12,8 2,4!");
            half.Piece(loop, tone, line, 4);
            half.Fold("4,0 11,-3 18,-3", tone.Deep, 1.7f, 0.8f, 0.1f);
            half.Fold("4,2 10,3 15,5", tone.Deep, 1.4f, 0.8f, 0.1f);
        });
        using SKPath knot = s.Closed("-5,-5 0,-6 5,-5 6,0 5,5 0,6 -5,5 -6,0");
        s.Piece(knot, tone, line, 2.5f);
    }

    /// <summary>A long silk ribbon in the wind. It turns towards the lamp and away from it, and has a seam along its edges and a notched end.</summary>
    /// <param name="turns">How often it turns away.</param>
    public static void Ribbon(Sheet at, string points, Tone tone, float width, float turns, float line = 2)
    {
        using SKPath middle = at.Open(points);
        using var measure = new SKPathMeasure(middle);
        // How much of its breadth shows: 1 where it faces the player.
        float Facing(float t) => 0.5f + 0.5f * MathF.Cos((t * turns * 2 + 0.3f) * MathF.PI);
        SKPoint On(float t, float across)
        {
            measure.GetPositionAndTangent(t * measure.Length, out SKPoint p, out SKPoint way);
            float half = across * width * (0.32f + 0.2f * Facing(t));
            return new SKPoint(p.X - way.Y * half, p.Y + way.X * half);
        }
        SKPath Piece(float from, float to, float left, float right)
        {
            const int Steps = 60;
            SKPoint[] Edge(float across) => [.. Enumerable.Range(0, Steps + 1).Select(i => On(from + (to - from) * i / Steps, across))];
            SKPoint[] notch = to < 1 ? [] : [On(1 - 0.6f * width / measure.Length, (left + right) / 2)];
            return Curve.Straight([.. Edge(left), .. notch, .. Edge(right).Reverse()]);
        }
        using SKPath ribbon = Piece(0, 1, -1, 1),
            inner = Piece(0, 1, -0.72f, 0.72f);
        at.Fill(ribbon, tone.Base);
        at.Inside(ribbon, () =>
        {
            const int Lights = 40;
            for (int i = 0; i < Lights; i++)
            {
                float t = (i + 0.5f) / Lights,
                    light = 2 * Facing(t) - 1;
                using SKPath part = Piece((float)i / Lights, MathF.Min((i + 1.2f) / Lights, 0.999f), -1.1f, 1.1f);
                at.Haze(part, light > 0 ? tone.Light.Alpha(0.4f * light) : tone.Deep.Alpha(-0.5f * light), width * 0.12f);
            }
            at.Border(inner, tone.Light.Alpha(0.5f), 1.6f);
            at.Shade(ribbon, tone.Shade.Alpha(0.8f), width * 0.1f);
        });
        at.Outline(ribbon, tone.Line, line);
    }

    /// <summary>A ruffle along a line.</summary>
    /// <param name="depth">Its width, downwards if the line runs to the right.</param>
    public static void Frill(Sheet at, string points, Tone tone, float depth, int waves, float line = 1.8f)
    {
        using SKPath top = at.Open(points);
        using var measure = new SKPathMeasure(top);
        float side = IsMirrored(at) ? -1 : 1;
        SKPoint At(float t) => measure.GetPosition(Math.Clamp(t, 0, 1) * measure.Length);
        SKPoint On(float t, float out_, float along = 0)
        {
            // The direction of a whole wave: beside a bend that is narrower, the waves would cross each other.
            SKPoint p = At(t),
                way = Curve.Unit(At(t + 0.7f / waves) - At(t - 0.7f / waves));
            out_ *= side;
            return new SKPoint(p.X - way.Y * out_ + way.X * along, p.Y + way.X * out_ + way.Y * along);
        }
        var knots = new List<Curve.Knot>();
        for (int i = 0; i <= 12; i++)
            knots.Add(new(On(i / 12f, 0), i is 0 or 12));
        for (int i = waves; i > 0; i--)
        {
            float a = (float)i / waves,
                b = (i - 0.5f) / waves;
            knots.Add(new(On(a, depth * 0.82f), true));
            knots.Add(new(On((a + b) / 2, depth), false));
            knots.Add(new(On(b - 0.2f / waves, depth * 0.98f), false));
        }
        knots.Add(new(On(0, depth * 0.82f), true));
        using SKPath shape = Curve.Path(knots, closed: true);
        at.Fill(shape, tone.Base);
        at.Inside(shape, () =>
        {
            for (int i = 0; i < waves; i++)
            {
                float t = (i + 0.04f) / waves,
                    w = 0.34f / waves;
                using SKPath fold = Curve.Straight([On(t, depth * 1.1f), On(t + w, depth * 1.1f), On(t + w * 0.3f, depth * 0.1f)]);
                at.Fill(fold, tone.Shade);
            }
        });
        for (int i = 1; i < waves; i++)
        {
            float t = (float)i / waves;
            using SKPath fold = Curve.Straight([On(t, depth * 0.84f), On(t + 0.05f / waves, depth * 0.25f)], closed: false);
            at.Fold(fold, tone.Line.Alpha(0.8f), line * 0.8f, 0.9f, 0.1f);
        }
        at.Outline(shape, tone.Line, line);
    }

    static bool IsMirrored(Sheet at)
    {
        SKPoint origin = at.Bend(0, 0),
            right = at.Bend(1, 0) - origin,
            down = at.Bend(0, 1) - origin;
        return right.X * down.Y < right.Y * down.X;
    }

    /// <summary>Fills an oval with one colour.</summary>
    public static void Dot(Sheet at, float x, float y, float width, float height, SKColor color)
    {
        using SKPath dot = at.Oval(x, y, width, height);
        at.Fill(dot, color);
    }

    /// <summary>Five round petals.</summary>
    public static SKPath Blossom(Sheet at, float radius)
    {
        var petals = new SKPath[5];
        for (int i = 0; i < 5; i++)
        {
            float angle = (i * 72 - 90) * MathF.PI / 180;
            petals[i] = at.Oval(MathF.Cos(angle) * radius * 0.55f, MathF.Sin(angle) * radius * 0.55f, radius * 0.48f, radius * 0.48f);
        }
        return Solid.JoinOwned(petals);
    }

    /// <summary>A rose seen from above.</summary>
    public static void Rose(Sheet at, Tone tone, float radius)
    {
        float r = radius / 10;
        Sheet s = at.Placed(0, 0, r, r);
        // The rings are drawn from the outermost petals to the bud, and each is turned against the one below.
        foreach ((float size, float degrees) in ((float, float)[])[(1, 0), (0.72f, 36)])
        {
            Sheet ring = s.Placed(0, 0, size, size, degrees);
            for (int i = 0; i < 5; i++)
            {
                using SKPath petal = ring.Placed(0, 0, 1, 1, i * 72).Closed("-1,0 -7,-5 -6,-10.5 0,-12 6.5,-10 7,-4 1,0");
                ring.Piece(petal, tone, 1.5f, 2);
            }
        }
        using SKPath bud = s.Oval(0, 0, 4.6f, 4.4f);
        s.Piece(bud, tone, 1.5f, 2);
        s.Stroke("-2.5,1.5 0,3 2.6,0.5 0.5,-2.4 -1.5,-0.6", tone.Line, 1.3f, 0.3f, 0.3f);
    }

    static SKPath Rays(Sheet at, int points, float outer, float inner)
    {
        var knots = new SKPoint[points * 2];
        for (int i = 0; i < knots.Length; i++)
        {
            float angle = i * MathF.PI / points - MathF.PI / 2,
                r = i % 2 == 0 ? outer : inner;
            knots[i] = at.Bend(MathF.Cos(angle) * r, MathF.Sin(angle) * r);
        }
        return Curve.Straight(knots);
    }

    static SKPath Gear(Sheet at)
    {
        var knots = new SKPoint[32];
        for (int i = 0; i < knots.Length; i++)
        {
            float angle = (i + 0.5f) * MathF.PI / 16,
                r = i / 2 % 2 == 0 ? 12.5f : 9;
            knots[i] = at.Bend(MathF.Cos(angle) * r, MathF.Sin(angle) * r);
        }
        return Curve.Straight(knots);
    }
}
