namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws hands around their wrist, with the fingers pointing down and the thumb towards +x.</summary>
static class Hands
{
    static readonly Words<Action<Sheet, Tone>> hands = new("hand")
    {
        ["open"] = Open,
        ["offer"] = Open,
        ["relaxed"] = Relaxed,
        ["flat"] = Flat,
        ["cheek"] = Flat,
        ["clasped"] = Flat,
        ["hip"] = Hip,
        ["fist"] = Fist,
        ["point"] = (at, skin) => Pointing(at, skin, 1),
        ["peace"] = (at, skin) => Pointing(at, skin, 2),
        ["paw"] = Paw,
    };

    public static void Draw(Sheet at, string kind, Tone skin) => hands[kind](at, skin);

    /// <summary>Fingers that close around an upright rod at the origin, seen from outside.</summary>
    public static void Grip(Sheet at, Tone skin)
    {
        using SKPath fist = at.Closed(
            "-12,-16 2,-18 13,-14 16,-2 15,11 8,17 -6,17 -14,13 -15,8! -13,5 -16,1 -15,-3! -13,-5 -16,-9 -14,-13!"
        );
        at.Piece(fist, skin, 2, 4);
        foreach (float y in (float[])[-7.5f, 1, 9.5f])
            at.Stroke($"-14.5,{y} -6,{y + 1.2f} 1,{y}", skin.Line.Alpha(0.75f), 1.5f, 0.9f, 0.1f);
        using SKPath thumb = at.Closed("13,-13 4,-17 -6,-15 -8,-11! -1,-9 6,-8 12,-5!");
        at.Piece(thumb, skin, 1.7f, 0);
    }

    static void Open(Sheet at, Tone skin)
    {
        using SKPath palm = at.Closed("-6.9,-4! -11,8 -13,18 -12,28 0,31 12,27 13,16 9,4 6.9,-4!");
        using SKPath hand = Solid.Join(
            palm,
            Finger(at, -9.5f, 25, -13, 21),
            Finger(at, -3.2f, 28, -4, 25),
            Finger(at, 3.3f, 28, 4, 24),
            Finger(at, 9.2f, 25, 12, 18),
            Finger(at, 9, 12, 52, 19, 4.2f)
        );
        at.Piece(hand, skin, 2, 3.5f);
        at.Stroke("9,10 4,17 3,25", skin.Shade, 1.6f);
        at.Stroke("-9,17 -2,20 6,19", skin.Shade, 1.4f);
    }

    static void Relaxed(Sheet at, Tone skin)
    {
        using SKPath hand = at.Closed(
            "-6.9,-4! -10,8 -12,20 -11,32 -8,44 -4,53 0,55 2,51 2,46! 5,50 8,47 8,40 8,33! 9,36 13,37 14,30 13,20 10,9 6.9,-4!"
        );
        at.Piece(hand, skin, 2, 4);
        at.Stroke("2,47 -1,38 -1,31", skin.Line.Alpha(0.7f), 1.5f, 0.9f, 0.1f);
        at.Stroke("8,34 6,27 7,20", skin.Line.Alpha(0.7f), 1.6f, 0.9f, 0.1f);
    }

    static void Flat(Sheet at, Tone skin)
    {
        using SKPath hand = at.Closed(
            "-6.9,-4! -11,8 -12,20 -11,34 -9,46 -5,52 -1,54 4,53 8,48 10,36 10,24! 13,30 17,30 18,25 15,14 9,4 6.9,-4!"
        );
        at.Piece(hand, skin, 2, 3.5f);
        at.Stroke("-6,51 -6,40 -5,28", skin.Line.Alpha(0.7f), 1.4f, 0.9f, 0.1f);
        at.Stroke("0,53 -0.5,40 0,28", skin.Line.Alpha(0.7f), 1.4f, 0.9f, 0.1f);
        at.Stroke("5.5,51 5,40 5,28", skin.Line.Alpha(0.7f), 1.4f, 0.9f, 0.1f);
        at.Stroke("10,25 8,20 8,13", skin.Line.Alpha(0.7f), 1.4f, 0.9f, 0.1f);
    }

    /// <summary>A hand on the hip: its back and the thumb are visible, the fingers are behind the body.</summary>
    static void Hip(Sheet at, Tone skin)
    {
        using SKPath hand = at.Closed("-6.9,-5! -12,8 -14,20 -12,30 -4,35 5,34 10,28 10,20! 13,25 17,24 17,17 13,8 6.9,-5!");
        at.Piece(hand, skin, 2, 4);
        at.Stroke("-7,33 -6,26 -4,20", skin.Line.Alpha(0.6f), 1.4f, 0.9f, 0.1f);
        at.Stroke("1,35 1,27 2,21", skin.Line.Alpha(0.6f), 1.4f, 0.9f, 0.1f);
    }

    static void Fist(Sheet at, Tone skin)
    {
        using SKPath fist = at.Closed("-6.9,-3! -13,8 -15,20 -13,30! -9,34 -6,31! -3,35 1,32! 4,35 8,31! 12,32 15,26 15,14 10,4 6.9,-3!");
        at.Piece(fist, skin, 2, 4.5f);
        foreach (float x in (float[])[-6.5f, 0.8f, 8])
            at.Stroke($"{x},31.5 {x - 0.3f},25 {x + 0.4f},19", skin.Line.Alpha(0.75f), 1.5f, 0.9f, 0.1f);
        using SKPath thumb = at.Closed("14,10 10,16 1,20 -3,18 -1,13 6,8 11,4!");
        at.Piece(thumb, skin, 1.7f, 0);
    }

    /// <summary>The palm with the first finger or the first two held up, the others closed under the thumb.</summary>
    static void Pointing(Sheet at, Tone skin, int fingers)
    {
        using SKPath palm = at.Closed("-6.9,-4! -12,8 -14,20 -12,29 -6,33 4,33 12,30 14,18 11,6 6.9,-4!");
        using SKPath hand = Solid.Join(
            palm,
            Finger(at, 8, 26, fingers == 1 ? 0 : 12, 24, 4.8f),
            fingers == 1 ? palm : Finger(at, 0, 28, -14, 26, 4.8f)
        );
        at.Piece(hand, skin, 2, 3.5f);
        foreach (float x in fingers == 1 ? (float[])[-6, 1] : [-6])
            at.Stroke($"{x},32 {x},25 {x + 0.6f},19", skin.Line.Alpha(0.75f), 1.5f, 0.9f, 0.1f);
        using SKPath thumb = at.Closed("13,9 9,17 0,23 -5,22 -4,17 4,10 9,3!");
        at.Piece(thumb, skin, 1.7f, 0);
    }

    /// <summary>A hand held like a paw: bent at the wrist, with curled fingers.</summary>
    static void Paw(Sheet at, Tone skin)
    {
        using SKPath paw = at.Closed("-6.9,-4! -15,6 -17,18 -14,27! -11,31 -7,29! -4,33 1,30! 4,33 9,29! 13,29 16,24 16,12 10,2 6.9,-4!");
        at.Piece(paw, skin, 2, 4);
        foreach (float x in (float[])[-7, 1, 9])
            at.Stroke($"{x},29.5 {x},24 {x + 0.5f},20", skin.Line.Alpha(0.75f), 1.5f, 0.9f, 0.1f);
    }

    static SKPath Finger(Sheet at, float x, float y, float degrees, float length, float radius = 4.2f)
    {
        float angle = degrees * MathF.PI / 180;
        SKPoint from = at.Bend(x, y),
            to = at.Bend(x + MathF.Sin(angle) * length, y + MathF.Cos(angle) * length);
        return Solid.Tube(from, radius, to, radius * 0.85f);
    }
}
