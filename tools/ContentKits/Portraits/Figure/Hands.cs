namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws hands around their wrist, with the fingers pointing down and the thumb towards +x.</summary>
/// <remarks>
/// A hand is a palm with fingers on it, each drawn for itself from the farthest to the nearest. The lines between two fingers run out on the
/// palm, as the tendons do.
/// </remarks>
static class Hands
{
    /// <summary>Half of the wrist's width.</summary>
    public const float Wrist = 6.1f;

    const float Line = 2;

    static readonly Words<Action<Sheet, Tone>> hands = new("hand")
    {
        ["open"] = Open,
        ["offer"] = Offer,
        ["relaxed"] = Relaxed,
        ["flat"] = Flat,
        ["cheek"] = Flat,
        ["clasped"] = Flat,
        ["hip"] = Hip,
        ["fist"] = Fist,
        ["point"] = Point,
        ["peace"] = Peace,
        ["paw"] = Paw,
    };

    public static void Draw(Sheet at, string kind, Tone skin) => hands[kind](at, skin);

    /// <summary>Fingers that close around an upright rod at the origin, seen from outside.</summary>
    public static void Grip(Sheet at, Tone skin)
    {
        Palm(at, skin, "-2,-15 7,-17 14,-12 16.5,-2 15,9 9,15 -2,16");
        Finger(at, skin, "9,12 0,13.5 -9,12.5", 7);
        Finger(at, skin, "10,5.5 0,7 -11.5,6", 7.6f);
        Finger(at, skin, "10,-1.5 0,-0.5 -12,-1", 7.8f);
        Finger(at, skin, "9,-8.5 0,-8 -11,-8", 7.6f);
        Finger(at, skin, "13,-8 6,-14.5 -6,-15", 7);
    }

    static void Open(Sheet at, Tone skin)
    {
        Finger(at, skin, "4,9 13,15 21,22 27,31", 7.4f);
        Palm(at, skin, "-6,-4! -9,7 -11.5,17 -11,26 -3,29 5,28.5 11,25 11.5,15 9.5,5 6,-4!");
        Finger(at, skin, "-7.5,19 -12,31 -16.5,41", 5.6f);
        Finger(at, skin, "-3,21 -5.5,37 -8,50", 6.2f);
        Finger(at, skin, "2.3,21 3,39 3.5,54", 6.4f);
        Finger(at, skin, "7.5,20 11.5,36 15,49", 6.2f);
        at.Stroke("9,6 4,13 3.5,23", skin.Deep.Alpha(0.45f), 1.4f);
        at.Stroke("-9,17 -3,20 6,17", skin.Deep.Alpha(0.35f), 1.2f);
    }

    /// <summary>An open hand that offers something: the fingers lie closer together, and the smaller ones lead.</summary>
    static void Offer(Sheet at, Tone skin)
    {
        Finger(at, skin, "4,8 13,14 19,21 22,30", 7.2f);
        Palm(at, skin, "-6,-4! -9,7 -11.5,17 -11,26 -3,28 5,28 10.5,25 11,15 9.5,5 6,-4!");
        Finger(at, skin, "7.5,20 9.5,36 8,49", 6.2f);
        Finger(at, skin, "2.3,21 1.5,38 -1.5,52", 6.4f);
        Finger(at, skin, "-3,21 -6,36 -10.5,48", 6.2f);
        Finger(at, skin, "-7.5,19 -13,30 -19,37", 5.6f);
        at.Stroke("9,6 4,13 3.5,23", skin.Deep.Alpha(0.45f), 1.4f);
    }

    /// <summary>A hand that hangs down: the first finger and the thumb are in front, the others bend away.</summary>
    static void Relaxed(Sheet at, Tone skin)
    {
        Palm(at, skin, "-6,-4! -8.5,6 -10,15 -9.5,24 -2,27 6,26 9.5,21 9.5,11 8,3 6,-4!");
        Finger(at, skin, "-6,17 -8,29 -5,37", 5.6f);
        Finger(at, skin, "-2.7,19 -4.5,33 -0.5,43", 6.2f);
        Finger(at, skin, "1.5,19 0.8,36 4,47", 6.4f);
        Finger(at, skin, "5.5,18 7,33 7,45", 6.3f);
        Finger(at, skin, "5,4 11,13 13,22 12,31", 6.8f);
    }

    static void Flat(Sheet at, Tone skin)
    {
        Finger(at, skin, "4,8 12,15 17,23 18.5,31", 7);
        Palm(at, skin, "-6,-4! -8.5,6 -10.8,16 -11,25 -3,28 5,28 10.5,24 10.5,14 9,5 6,-4!");
        Finger(at, skin, "-7.3,18 -11,31 -12.5,41", 5.6f);
        Finger(at, skin, "-3,20 -5,36 -5,48.5", 6.3f);
        Finger(at, skin, "2.2,20 2.2,38 3,52", 6.5f);
        Finger(at, skin, "7.2,19 9.5,34 10.5,46", 6.3f);
    }

    /// <summary>A hand on the hip: the fingers follow the body, and the thumb points back.</summary>
    static void Hip(Sheet at, Tone skin)
    {
        Finger(at, skin, "4,7 13,11 20,18", 6.8f);
        Palm(at, skin, "-6,-4! -9,5 -11.5,14 -11,23 -3,27 5,27 10.5,22 11,13 9,4 6,-4!");
        Finger(at, skin, "-7.5,16 -12.5,27 -13,35", 5.8f);
        Finger(at, skin, "-3,18 -6,32 -5.5,42", 6.4f);
        Finger(at, skin, "2.2,18 1.5,34 3,45", 6.5f);
        Finger(at, skin, "7.2,17 9,31 11,41", 6.3f);
    }

    static void Fist(Sheet at, Tone skin)
    {
        Palm(at, skin, "-6,-4! -10,5 -12.5,15 -11.5,26 -3,30 5,30 11,26 12,14 9.5,4 6,-4!");
        Curled(at, skin, -8.6f, -3, 2.8f, 8.5f);
        Finger(at, skin, "8,3 11.5,11 5,18 -5,18.5", 7.4f);
    }

    static void Point(Sheet at, Tone skin)
    {
        Palm(at, skin, "-6,-4! -10,5 -12,15 -11.5,25 -3,29 5,29 11,25 11.5,14 9.5,4 6,-4!");
        Finger(at, skin, "7.8,18 8.5,36 8,53", 6.6f);
        Curled(at, skin, -8.4f, -2.9f, 2.7f);
        Finger(at, skin, "8,3 11,11 5,18 -4,19.5", 7.2f);
    }

    static void Peace(Sheet at, Tone skin)
    {
        Palm(at, skin, "-6,-4! -10,5 -12,15 -11.5,25 -3,29 5,29 11,25 11.5,14 9.5,4 6,-4!");
        Finger(at, skin, "2.5,19 -0.5,38 -4.5,55", 6.5f);
        Finger(at, skin, "7.8,18 11,36 15,51", 6.4f);
        Curled(at, skin, -8.4f, -2.9f);
        Finger(at, skin, "8,3 11,11 4,18.5 -5,20", 7.2f);
    }

    /// <summary>A hand held like a paw: loosely closed, with the thumb at its side.</summary>
    static void Paw(Sheet at, Tone skin)
    {
        Finger(at, skin, "5,4 12,11 12.5,20", 6.6f);
        Palm(at, skin, "-6,-4! -11,4 -13,14 -12,24 -3,28 5,28 11,24 12,13 9.5,3 6,-4!");
        Curled(at, skin, -8.8f, -3, 2.9f, 8.7f);
    }

    /// <summary>Fingers that are bent back to the palm, given by their places across it.</summary>
    static void Curled(Sheet at, Tone skin, params ReadOnlySpan<float> places)
    {
        foreach (float x in places)
        {
            // The middle finger is the longest one.
            float end = 31.5f - 0.045f * (x - 1) * (x - 1);
            Finger(at, skin, $"{x * 0.95f},{end - 14} {x},{end - 6} {x * 1.02f},{end - 3}", 6.6f);
        }
    }

    static void Palm(Sheet at, Tone skin, string points)
    {
        using SKPath palm = at.Closed(points);
        at.Fill(palm, BodyArtist.Flesh(skin));
        at.Shade(palm, skin.Shade, 3);
        at.Outline(palm, skin.Line, Line);
    }

    /// <summary>Draws a finger along its bones. Its outline is open where it begins.</summary>
    static void Finger(Sheet at, Tone skin, string bones, float width)
    {
        using SKPath middle = at.Open(bones);
        using var measure = new SKPathMeasure(middle);
        float half = width / 2 * SKPoint.Distance(at.Bend(1, 0), at.Bend(0, 0)),
            tip = half * 0.74f,
            length = measure.Length - tip;
        const int Steps = 12,
            Round = 6;
        var left = new List<SKPoint>();
        var right = new List<SKPoint>();
        SKPoint end = default,
            way = default;
        for (int i = 0; i <= Steps; i++)
        {
            float t = (float)i / Steps;
            measure.GetPositionAndTangent(t * length, out end, out way);
            float radius = half + (tip - half) * t * t;
            left.Add(end + new SKPoint(-way.Y * radius, way.X * radius));
            right.Add(end - new SKPoint(-way.Y * radius, way.X * radius));
        }
        for (int i = 1; i < Round; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * i / Round);
            left.Add(end + new SKPoint((-way.Y * cos + way.X * sin) * tip, (way.X * cos + way.Y * sin) * tip));
        }
        right.Reverse();
        using SKPath finger = Curve.Straight([.. left, .. right]),
            outline = Curve.Straight([.. left, .. right], closed: false);
        at.Haze(finger, skin.Deep.Alpha(0.3f), 1.3f, 1.2f, 1.6f);
        at.Fill(finger, BodyArtist.Flesh(skin));
        at.Shade(finger, skin.Shade, 1.6f);
        at.Stroke(outline, skin.Line, Line, 0.05f, 0.05f);
    }
}
