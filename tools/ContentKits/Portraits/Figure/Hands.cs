namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws hands around their wrist, with the fingers pointing down and the thumb towards +x.</summary>
static class Hands
{
    const float Line = 2,
        Shade = 5;

    /// <summary>The palm, and the fingers on it from the farthest to the nearest.</summary>
    sealed record Hand(string Palm, params Finger[] Fingers)
    {
        /// <summary>A thumb that grows out of the palm without a line.</summary>
        public Finger? Thumb { get; init; }

        /// <summary>
        /// Up to which part of their length the palm shows through the fingers. The sooner that ends, the clearer their lines begin.
        /// </summary>
        public float Rise { get; init; } = 0.4f;

        /// <summary>The lines on an open palm, or at the joint of a stretched finger.</summary>
        public IReadOnlyList<string> Lines { get; init; } = [];
    }

    /// <param name="Bones">The line along its middle, from the palm to the tip.</param>
    sealed record Finger(string Bones, float Width);

    const string BackOfHand = "-3,-6! -8,6 -10,16 -10.6,24 -4,28.5 4,29 10.6,25 10.3,14 8.6,5 3,-6!",
        OpenPalm = "-3,-6! -8.6,7 -11,17 -10.8,26 -3,29 5,28.5 10.8,25 11,15 9.2,5 3,-6!",
        ClosedPalm = "-3,-6! -9,4 -12.4,14 -12.8,27 -3,32 5,32 12.4,27 12.6,13 9,3 3,-6!";

    /// <summary>The fingers lie side by side, so that they are seen as one shape, and only the thumb stands a little apart.</summary>
    static readonly Hand flat = new(
        BackOfHand,
        new("-7.4,24 -8.4,32 -7.2,40.5", 5.8f),
        new("-2.8,25 -3.5,37 -2.6,48.5", 6.4f),
        new("2.3,25 2.3,39 2.2,52", 6.5f),
        new("7.2,24 7.7,36 6.6,47.5", 6.4f)
    )
    {
        Thumb = new("4.5,6 11,12.5 14.2,20 14.4,29", 7),
    };

    /// <summary>The fingers lie behind or below what the hand holds, and the thumb in front of it.</summary>
    static readonly Hand holding = flat with { Thumb = new("3,4 11,10.5 18,17.5 21.5,26.5", 8.4f) };

    static readonly Words<Hand> hands = new("hand")
    {
        ["open"] = new(
            OpenPalm,
            new("-7.6,20 -11,31 -14.4,41", 5.8f),
            new("-3,22 -4.9,37 -6.6,50", 6.3f),
            new("2.3,22 2.8,39 2.8,53.5", 6.5f),
            new("7.4,21 10.2,36 12.4,48.5", 6.3f)
        )
        {
            Thumb = new("4,9 13,15 20,22 24.5,31", 7.4f),
            Lines = ["9,6 4,13 3.5,23", "-9,17 -3,20 6,17"],
        },
        // The fingers lie closer together than those of a waving hand, and the smaller ones lead.
        ["offer"] = new(
            OpenPalm,
            new("7.5,21 9,36 8,48.5", 6.3f),
            new("2.3,22 2,38 0.6,52", 6.5f),
            new("-3,22 -4.9,36 -6.6,48", 6.3f),
            new("-7.5,20 -11,30 -13.6,38", 5.8f)
        )
        {
            Thumb = new("4,8 13,14 18.5,21 21,30", 7.2f),
            Lines = ["9,6 4,13 3.5,23"],
        },
        // The first finger and the thumb of a hanging hand are in front, the others bend away.
        ["relaxed"] = new(
            "-3,-6! -8,6 -9.4,15 -9,24 -2,27 6,26 9.2,21 9.2,11 7.8,3 3,-6!",
            new("-6,18 -7.4,29 -4.6,37", 5.8f),
            new("-2.4,20 -3.6,33 -0.6,43", 6.3f),
            new("1.6,20 1.2,36 3.4,47", 6.5f),
            new("5.6,19 6.8,33 7,44.5", 6.3f),
            new("5,4 10.6,13 12.4,22 11.4,31", 6.8f)
        ),
        ["flat"] = flat,
        ["cheek"] = flat,
        ["clasped"] = flat,
        // The other hand lies on its fingers.
        ["covered"] = new(BackOfHand),
        // The fingers that look out of a sleeve that is too long.
        ["hidden"] = new(
            "-9.5,12! 9.5,12! 10.4,25 4,29 -4,28.5 -10.4,24",
            new("-7.2,20 -8.4,29 -7.4,36.5", 5.8f),
            new("-2.7,21 -3.4,33 -2.4,43.5", 6.4f),
            new("2.3,21 2.5,35 2.6,46.5", 6.5f),
            new("7.2,20 8,32 7.4,42.5", 6.4f)
        ),
        // The heel of a hand whose fingers are drawn with what they hold.
        ["none"] = new("-3,-6! -8.6,4 -10.6,12 -9.6,21 0,26 9.6,21 10.6,12 8.6,4 3,-6!"),
        // The hand lies round the waist, so it looks short. The thumb is behind the waist.
        ["hip"] = new(
            "-3,-6! -8.6,4 -10.8,12 -10.8,19 -4,22.5 4,23 10.8,19.5 10.6,11 8.8,4 3,-6!",
            new("-7.6,17 -9.2,24 -6.6,30", 6),
            new("-2.8,18 -3.8,28 -1.2,35.5", 6.6f),
            new("2.4,18 2.6,29.5 4.6,37.5", 6.7f),
            new("7.4,17 8.8,27 9.8,34.5", 6.5f)
        ),
        ["fist"] = new(ClosedPalm, Curled(-9.4f), Curled(-3.3f), Curled(3), Curled(9.2f), new("6,4.5 13.8,10.5 9.5,17.2 -5,18.6", 8.2f))
        {
            Rise = 0.25f,
        },
        // It pulls at a strap or at a scarf, around which the fingers vanish.
        ["clutch"] = new(
            BackOfHand,
            new("-7.4,21 -9,29 -8,35", 6),
            new("-2.8,22 -3.3,32 -2.6,38.5", 6.5f),
            new("2.4,22 2.6,32.5 3,39.5", 6.6f),
            new("7.3,21 8.6,30 8.6,36.5", 6.5f)
        )
        {
            Thumb = new("4.5,6 11.5,12 15,19 14.6,27", 7),
        },
        ["hold"] = holding,
        ["pinch"] = flat with { Thumb = new("3.5,4 10.5,11.5 13.4,20 12.4,30.5", 8.2f) },
        ["point"] = new(
            ClosedPalm,
            new("8.2,17 11,33 8.4,51", 7.4f),
            Curled(-9.4f),
            Curled(-3.4f),
            Curled(2.6f),
            new("6,5.5 11.4,11.5 5.5,17.6 -4.5,19", 7.8f)
        )
        {
            Rise = 0.25f,
            Lines = ["7.4,35 10,35.8 13,35"],
        },
        ["peace"] = new(
            ClosedPalm,
            new("2.5,19 0.5,38 -4.5,54", 7),
            new("8.2,18 12.4,35 15,50", 6.9f),
            Curled(-9.4f),
            Curled(-3.4f),
            new("6,5.5 11.4,11.5 4.5,18 -5.5,19.4", 7.8f)
        )
        {
            Rise = 0.25f,
        },
        ["paw"] = new(
            "-3,-6! -11,4 -13,14 -12,24 -3,28 5,28 11,24 12,13 9.5,3 3,-6!",
            Curled(-8.8f),
            Curled(-3),
            Curled(2.9f),
            Curled(8.7f),
            new("4,7 12.5,12 15.4,19 12.6,26.5", 6.8f)
        ),
        // The fingers close around an upright rod at the origin, and are seen from outside.
        ["grip"] = new(
            "-2,-14 5,-16 11.5,-14.5 14.6,-9.5 13.6,-5.6! 16,-2.4 14.6,1.6! 16,4.6 13.6,8.4! 13.6,12 8,15.6 -2,16",
            new("9,12 0,13.5 -9,12.5", 7),
            new("10,5.5 0,7 -11.5,6", 7.6f),
            new("10,-1.5 0,-0.5 -12,-1", 7.8f),
            new("9,-8.5 0,-8 -11,-8", 7.6f),
            new("-8.5,6 -12.4,-1 -10.6,-8.5 -4,-13 4.5,-12.4", 7.4f)
        )
        {
            Rise = 0.25f,
        },
    };

    /// <summary>A finger that is bent back to the palm.</summary>
    /// <param name="x">Its place across the palm.</param>
    static Finger Curled(float x)
    {
        // The middle finger is the longest one.
        float end = 34 - 0.045f * (x - 1) * (x - 1);
        return new($"{x * 0.9f},{end - 17} {x},{end - 7} {x * 1.02f},{end - 3}", 7);
    }

    /// <param name="wrist">The end of the forearm, which has one outline with the hand.</param>
    public static void Draw(Sheet at, string kind, Tone skin, SKPath? wrist = null)
    {
        Hand hand = hands[kind];
        using SKPath bare = Shape(at, kind),
            whole = wrist is null ? new SKPath(bare) : Solid.Join(bare, wrist);
        at.Fill(whole, BodyArtist.Flesh(skin));
        at.Shade(whole, skin.Shade, Shade);
        at.Inside(whole, () =>
        {
            foreach (Finger finger in hand.Fingers)
                Draw(at, skin, finger, hand.Rise);
        });
        foreach (string line in hand.Lines)
            at.Stroke(line, skin.Deep.Alpha(0.4f), 1.3f);
        at.Outline(whole, skin.Line, Line);
    }

    /// <summary>Draws fingers that close around an upright rod at the origin, seen from outside.</summary>
    public static void Grip(Sheet at, Tone skin) => Draw(at, "grip", skin);

    /// <summary>Draws a hand's thumb once more, in front of what covers its fingers.</summary>
    /// <param name="rise">Up to which part of its length what is below shows through.</param>
    public static void Thumb(Sheet at, string kind, Tone skin, float rise) => Draw(at, skin, hands[kind].Thumb!, rise);

    /// <summary>Returns the outline of a hand's thumb.</summary>
    public static SKPath ThumbShape(Sheet at, string kind) => Curve.Straight(Edge(at, hands[kind].Thumb!));

    /// <summary>Returns the whole hand's outline.</summary>
    public static SKPath Shape(Sheet at, string kind)
    {
        Hand hand = hands[kind];
        IEnumerable<Finger> fingers = hand.Thumb is { } thumb ? hand.Fingers.Append(thumb) : hand.Fingers;
        return Solid.JoinOwned([at.Closed(hand.Palm), .. fingers.Select(finger => Curve.Straight(Edge(at, finger)))]);
    }

    /// <summary>
    /// Draws a finger inside the hand's outline. Its own line is finer, and open where it begins, so it runs out on the palm as a tendon does.
    /// </summary>
    /// <param name="rise">Up to which part of its length the palm shows through. The sooner that ends, the clearer its line begins.</param>
    static void Draw(Sheet at, Tone skin, Finger finger, float rise)
    {
        SKPoint[] edge = Edge(at, finger);
        using SKPath shape = Curve.Straight(edge),
            line = Curve.Straight(edge, closed: false);
        SKColor flesh = BodyArtist.Flesh(skin);
        SKPoint root = Curve.Between(edge[0], edge[^1], 0.5f),
            tip = edge[edge.Length / 2];
        float width = SKPoint.Distance(edge[0], edge[^1]);
        // It rises out of the palm without an edge.
        using SKPath palm = Solid.Tube(root, Curve.Between(root, tip, 0.2f), width * 0.8f);
        at.Outside(palm, () => at.Haze(shape, skin.Deep.Alpha(0.2f), 1.3f, 1, 1.4f));
        at.Fill(
            shape,
            SKShader.CreateLinearGradient(root, Curve.Between(root, tip, rise), [flesh.WithAlpha(0), flesh], SKShaderTileMode.Clamp)
        );
        at.Outside(palm, () => at.Shade(shape, skin.Shade, 1.6f));
        if (skin.Sheen == Sheen.Plain)
            at.Inside(shape, () => at.Unbent.Glow(tip.X, tip.Y, width, width, Complexion.Blood.Alpha(0.42f)));
        float start = MathF.Max(0.05f, 0.8f - 2 * rise);
        at.Stroke(line, skin.Line.Alpha(0.8f), 1.7f, start, start);
    }

    /// <summary>The edge of a finger, from the palm around its tip and back. It gets narrower towards the tip.</summary>
    static SKPoint[] Edge(Sheet at, Finger finger)
    {
        const int Steps = 12,
            Round = 6;
        using SKPath middle = at.Open(finger.Bones);
        using var measure = new SKPathMeasure(middle);
        float width = finger.Width / 2 * SKPoint.Distance(at.Bend(1, 0), at.Bend(0, 0)),
            tip = width * 0.74f,
            length = measure.Length - tip;
        var one = new List<SKPoint>();
        var other = new List<SKPoint>();
        SKPoint end = default,
            way = default;
        for (int i = 0; i <= Steps; i++)
        {
            float t = (float)i / Steps,
                radius = width + (tip - width) * t * t;
            measure.GetPositionAndTangent(t * length, out end, out way);
            var aside = new SKPoint(-way.Y * radius, way.X * radius);
            one.Add(end + aside);
            other.Add(end - aside);
        }
        for (int i = 1; i < Round; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * i / Round);
            one.Add(end + new SKPoint((way.X * sin - way.Y * cos) * tip, (way.Y * sin + way.X * cos) * tip));
        }
        other.Reverse();
        return [.. one, .. other];
    }
}
