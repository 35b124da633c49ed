namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws hands around their wrist, with the fingers pointing down and the thumb towards +x.</summary>
static class Hands
{
    const float Line = 2;

    /// <summary>The palm, and the fingers on it from the farthest to the nearest.</summary>
    sealed record Hand(string Palm, params Finger[] Fingers)
    {
        /// <summary>A thumb behind the palm.</summary>
        public Finger? Thumb { get; init; }

        /// <summary>The lines on an open palm.</summary>
        public IReadOnlyList<string> Lines { get; init; } = [];
    }

    /// <param name="Bones">The line along its middle, from the palm to the tip.</param>
    sealed record Finger(string Bones, float Width);

    const string BackOfHand = "-6,-4! -8.5,6 -10.8,16 -11,25 -3,28 5,28 10.5,24 10.5,14 9,5 6,-4!",
        OpenPalm = "-6,-4! -9,7 -11.5,17 -11,26 -3,29 5,28.5 11,25 11.5,15 9.5,5 6,-4!",
        ClosedPalm = "-6,-4! -10,5 -12.2,15 -11.5,25.5 -3,29.5 5,29.5 11,25.5 11.8,14 9.5,4 6,-4!";

    static readonly Hand flat = new(
        BackOfHand,
        new("-7.3,18 -11,31 -12.5,41", 5.6f),
        new("-3,20 -5,36 -5,48.5", 6.3f),
        new("2.2,20 2.2,38 3,52", 6.5f),
        new("7.2,19 9.5,34 10.5,46", 6.3f)
    )
    {
        Thumb = new("4,8 12,15 17,23 18.5,31", 7),
    };

    static readonly Words<Hand> hands = new("hand")
    {
        ["open"] = new(
            OpenPalm,
            new("-7.5,19 -12,31 -16.5,41", 5.6f),
            new("-3,21 -5.5,37 -8,50", 6.2f),
            new("2.3,21 3,39 3.5,54", 6.4f),
            new("7.5,20 11.5,36 15,49", 6.2f)
        )
        {
            Thumb = new("4,9 13,15 21,22 27,31", 7.4f),
            Lines = ["9,6 4,13 3.5,23", "-9,17 -3,20 6,17"],
        },
        // The fingers lie closer together than those of a waving hand, and the smaller ones lead.
        ["offer"] = new(
            OpenPalm,
            new("7.5,20 9.5,36 8,49", 6.2f),
            new("2.3,21 1.5,38 -1.5,52", 6.4f),
            new("-3,21 -6,36 -10.5,48", 6.2f),
            new("-7.5,19 -13,30 -19,37", 5.6f)
        )
        {
            Thumb = new("4,8 13,14 19,21 22,30", 7.2f),
            Lines = ["9,6 4,13 3.5,23"],
        },
        // The first finger and the thumb of a hanging hand are in front, the others bend away.
        ["relaxed"] = new(
            "-6,-4! -8.5,6 -10,15 -9.5,24 -2,27 6,26 9.5,21 9.5,11 8,3 6,-4!",
            new("-6,17 -8,29 -5,37", 5.6f),
            new("-2.7,19 -4.5,33 -0.5,43", 6.2f),
            new("1.5,19 0.8,36 4,47", 6.4f),
            new("5.5,18 7,33 7,45", 6.3f),
            new("5,4 11,13 13,22 12,31", 6.8f)
        ),
        ["flat"] = flat,
        ["cheek"] = flat,
        ["clasped"] = flat,
        // The fingers follow the hip, and the thumb points back.
        ["hip"] = new(
            "-6,-4! -9,5 -11.5,14 -11,23 -3,27 5,27 10.5,22 11,13 9,4 6,-4!",
            new("-7.5,16 -12.5,27 -13,35", 5.8f),
            new("-3,18 -6,32 -5.5,42", 6.4f),
            new("2.2,18 1.5,34 3,45", 6.5f),
            new("7.2,17 9,31 11,41", 6.3f)
        )
        {
            Thumb = new("4,7 13,11 20,18", 6.8f),
        },
        ["fist"] = new(ClosedPalm, Curled(-8.6f), Curled(-3), Curled(2.8f), Curled(8.5f), new("8,3 11.5,11 5,18 -5,18.5", 7.4f)),
        ["point"] = new(
            ClosedPalm,
            new("7.8,18 8.5,36 8,53", 6.6f),
            Curled(-8.4f),
            Curled(-2.9f),
            Curled(2.7f),
            new("8,3 11,11 5,18 -4,19.5", 7.2f)
        ),
        ["peace"] = new(
            ClosedPalm,
            new("2.5,19 -0.5,38 -4.5,55", 6.5f),
            new("7.8,18 11,36 15,51", 6.4f),
            Curled(-8.4f),
            Curled(-2.9f),
            new("8,3 11,11 4,18.5 -5,20", 7.2f)
        ),
        ["paw"] = new(
            "-6,-4! -11,4 -13,14 -12,24 -3,28 5,28 11,24 12,13 9.5,3 6,-4!",
            Curled(-8.8f),
            Curled(-3),
            Curled(2.9f),
            Curled(8.7f)
        )
        {
            Thumb = new("5,4 12,11 12.5,20", 6.6f),
        },
        // Around an upright rod at the origin, seen from outside.
        ["grip"] = new(
            "-2,-15 7,-17 14,-12 16.5,-2 15,9 9,15 -2,16",
            new("9,12 0,13.5 -9,12.5", 7),
            new("10,5.5 0,7 -11.5,6", 7.6f),
            new("10,-1.5 0,-0.5 -12,-1", 7.8f),
            new("9,-8.5 0,-8 -11,-8", 7.6f),
            new("13,-8 6,-14.5 -6,-15", 7)
        ),
    };

    /// <summary>A finger that is bent back to the palm.</summary>
    /// <param name="x">Its place across the palm.</param>
    static Finger Curled(float x)
    {
        // The middle finger is the longest one.
        float end = 31.5f - 0.045f * (x - 1) * (x - 1);
        return new($"{x * 0.95f},{end - 14} {x},{end - 6} {x * 1.02f},{end - 3}", 6.6f);
    }

    public static void Draw(Sheet at, string kind, Tone skin)
    {
        Hand hand = hands[kind];
        if (hand.Thumb is { } thumb)
            Draw(at, skin, thumb);
        using SKPath palm = at.Closed(hand.Palm);
        at.Fill(palm, BodyArtist.Flesh(skin));
        at.Shade(palm, skin.Shade, 3);
        at.Outline(palm, skin.Line, Line);
        foreach (Finger finger in hand.Fingers)
            Draw(at, skin, finger);
        foreach (string line in hand.Lines)
            at.Stroke(line, skin.Deep.Alpha(0.4f), 1.3f);
    }

    /// <summary>Draws fingers that close around an upright rod at the origin, seen from outside.</summary>
    public static void Grip(Sheet at, Tone skin) => Draw(at, "grip", skin);

    /// <summary>Returns the whole hand's outline.</summary>
    public static SKPath Shape(Sheet at, string kind)
    {
        Hand hand = hands[kind];
        IEnumerable<Finger> fingers = hand.Thumb is { } thumb ? hand.Fingers.Append(thumb) : hand.Fingers;
        return Solid.Join([at.Closed(hand.Palm), .. fingers.Select(finger => Curve.Straight(Edge(at, finger)))]);
    }

    /// <summary>Draws a finger. Its line is open where it begins, so it runs out on the palm as a tendon does.</summary>
    static void Draw(Sheet at, Tone skin, Finger finger)
    {
        SKPoint[] edge = Edge(at, finger);
        using SKPath shape = Curve.Straight(edge),
            line = Curve.Straight(edge, closed: false);
        at.Haze(shape, skin.Deep.Alpha(0.3f), 1.3f, 1.2f, 1.6f);
        at.Fill(shape, BodyArtist.Flesh(skin));
        at.Shade(shape, skin.Shade, 1.6f);
        at.Stroke(line, skin.Line, Line, 0.05f, 0.05f);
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
