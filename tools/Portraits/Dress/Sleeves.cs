/*
 * Draws the sleeves that a character's dress names, fitted to an arm in whatever pose it has.
 * DrawUpper and DrawLower both switch on the same word: some styles are drawn wholly in one of
 * them, and "off_shoulder" is split between the two. Hand gives the tone of the hand that goes
 * with the style. Places on the arm are numbers along it, with 0 at the shoulder, 1 at the elbow
 * and 2 at the wrist. The helpers take an outline from the arm with Shape, or a sheet with Along
 * on which fixed points follow the arm.
 */
using SkiaSharp;

namespace VEM.ContentBuilding.Portraits;

/// <summary>Sleeves and gloves, in any position of the arm.</summary>
static class Sleeves
{
    /// <summary>The colours of the hand, bare or gloved.</summary>
    public static Tone Hand(Draft d) =>
        d.Dress.Sleeves switch
        {
            "pauldrons" => d.Main,
            "heavy_pauldrons" => d.Main,
            "off_shoulder" => d.Second,
            "cuffed" => d.Second,
            _ => d.Skin,
        };

    /// <summary>Draws the part of a sleeve above the elbow. A raised forearm is drawn in front of it.</summary>
    public static void DrawUpper(Sheet s, Draft d, Arm arm)
    {
        // Has no default on purpose of the split: a style not listed here draws nothing now and is
        // left to DrawLower, which also rejects unknown names.
        switch (d.Dress.Sleeves)
        {
            case "none":
                Cap(s, d, arm);
                break;
            case "short_puff":
                Puff(s, arm, d.Main, d.Accent, 1);
                break;
            case "off_shoulder":
                Puff(s, arm, d.Main, d.Second, 0.72f);
                break;
            case "rolled":
                Rolled(s, arm, d.Main, d.Accent, 0.85f);
                break;
            case "rolled_shirt":
                Rolled(s, arm, d.Second, d.Second, 0.95f);
                break;
        }
    }

    /// <summary>Draws the part of a sleeve on the forearm.</summary>
    public static void DrawLower(Sheet s, Draft d, Arm arm)
    {
        switch (d.Dress.Sleeves)
        {
            // These were finished by DrawUpper. They still need a case, since the default below
            // throws.
            case "none" or "short_puff" or "rolled" or "rolled_shirt":
                break;
            case "long_puff":
                LongPuff(s, d, arm);
                break;
            case "wide_long":
                Wide(s, d, arm, d.Main, d.Second, 78);
                break;
            case "dragon_wide":
                Wide(s, d, arm, d.Main, d.Second, 62);
                break;
            case "over_long":
                OverLong(s, d, arm);
                break;
            case "pauldrons":
                Pauldrons(s, d, arm, 1);
                break;
            case "heavy_pauldrons":
                Pauldrons(s, d, arm, 1.35f);
                break;
            case "bell":
                Bell(s, d, arm);
                break;
            case "shirt":
                Shirt(s, arm, d.Second, d.Accent);
                break;
            case "fitted":
                Shirt(s, arm, d.Main, d.Second);
                break;
            case "cuffed":
                Cuffed(s, d, arm);
                break;
            case "detached_frill":
                Detached(s, d, arm);
                break;
            case "none_gloves":
                Gloves(s, d, arm, d.Main, 0.76f);
                break;
            case "off_shoulder":
                Gloves(s, d, arm, d.Second, 0.72f);
                break;
            default:
                throw new InvalidDataException($"No sleeves are called '{d.Dress.Sleeves}'.");
        }
    }

    /// <summary>The wide armhole of a sleeveless coat.</summary>
    static void Cap(Sheet s, Draft d, Arm arm)
    {
        // The sheet starts at the shoulder and its y runs down the arm, so the points below hold
        // for any pose. A "!" after a point makes a sharp corner.
        Sheet at = arm.Along(s, 0);
        at.Part("-20,-14! -4,-22 14,-21 27,-10! 31,16! 6,24 -20,14!", d.Main, 2.3f, 7);
        at.Band("-20,12 6,21 31,13", d.Second, 8, 1.7f);
    }

    static void Puff(Sheet s, Arm arm, Tone tone, Tone band, float size)
    {
        // The size scales the sheet itself, so folds and band shrink along with the puff.
        Sheet at = arm.Along(s, 0, size, size);
        using SKPath puff = at.Closed("-16,-17 0,-24 18,-19 31,0 33,26 25,50! 0,56 -24,50! -31,26 -28,0");
        at.Piece(puff, tone, 2.3f, 9);
        // The folds fan out from the band: for x = 16 the stroke runs from (16, 52) through (21.6,
        // 34) to (19.2, 16).
        foreach (float x in (float[])[-15, -5, 6, 16])
            at.Stroke($"{x},52 {x * 1.35f},34 {x * 1.2f},16", tone.Deep.Alpha(0.8f), 2, 0.9f, 0.05f);
        foreach (float x in (float[])[-8, 4, 14])
            at.Stroke($"{x},-20 {x * 1.3f},-8 {x * 1.6f},4", tone.Shade, 2.2f, 0.9f, 0.05f);
        // Comes last to cover the lower ends of the folds and the gathered edge of the cloth.
        at.Band("-24,52 0,58 24,52", band, 9, 1.9f);
    }

    static void LongPuff(Sheet s, Draft d, Arm arm)
    {
        using SKPath sleeve = arm.Shape(11, 0, 1.62f, 9);
        s.Piece(sleeve, d.Main, 2.3f, 9);
        Sheet at = arm.Along(s, 1.62f);
        foreach (float x in (float[])[-14, -5, 5, 14])
            at.Stroke($"{x},2 {x * 1.1f},-16 {x * 1.2f},-34", d.Main.Deep.Alpha(0.7f), 1.8f, 0.9f, 0.05f);
        Ornaments.Frill(at, "18,1 0,4 -18,1", d.Second, 17, 7, 1.7f);
        at.Band("-20,0 0,4 20,0", d.Accent, 7, 1.7f);
        // The puff lies over the top of the long sleeve, so it is drawn after it.
        Puff(s, arm, d.Main, d.Accent, 0.9f);
    }

    /// <summary>A wide sleeve that always hangs straight down from the forearm, however the arm is held.</summary>
    static void Wide(Sheet s, Draft d, Arm arm, Tone cloth, Tone lining, float drop)
    {
        // Both points lie a little short of the joints, at 0.85 and 1.82, while the direction is
        // taken from the joints themselves.
        SKPoint elbow = arm.At(0.85f),
            wrist = arm.At(1.82f),
            way = arm.Wrist - arm.Elbow;
        // Makes the direction one unit long. The lower limit of 1 avoids a division by zero if
        // elbow and wrist fall together.
        way = Curve.Scaled(way, 1 / MathF.Max(way.Length, 1));
        // Since y grows downwards, this holds for a forearm within about 53 degrees of straight
        // down.
        bool hanging = way.Y > 0.6f;
        // The upper edge follows the arm. The lower one hangs down, or stands off to the side if the arm hangs down itself.
        var up = new SKPoint(way.Y, -way.X);
        // Of the two directions square to the arm, this takes the one towards the body if the arm
        // hangs, and otherwise the one that points up. For a level arm with way (1, 0), up is (0,
        // -1) and stays as it is.
        if (hanging ? up.X * arm.Side > 0 : up.Y > 0)
            up = Curve.Scaled(up, -1);
        // The cloth of a level arm falls straight down, (0, 1). That of an arm held straight up
        // also drifts outwards by half of the arm's side.
        SKPoint hang = hanging ? new SKPoint(arm.Side, 0.1f) : new SKPoint(arm.Side * MathF.Max(-way.Y, 0) * 0.5f, 1);
        float depth = hanging ? 34 : drop;
        // Gives a point as text, counted from a base along the arm, across it and down the hang of
        // the cloth. The space at the end lets the points be joined with a plain +.
        string At(SKPoint from, float along, float above, float below, string corner = "")
        {
            SKPoint p = from + Curve.Scaled(way, along) + Curve.Scaled(up, above) + Curve.Scaled(hang, below);
            return $"{p.X},{p.Y}{corner} ";
        }
        // For a level arm pointing right with its wrist at (100, 200) and a drop of 78, top is
        // (104, 185) and bottom is (102, 278). Both are used again for the opening, so that its
        // corners meet those of the sleeve.
        string top = At(wrist, 4, 15, 0, "!"),
            bottom = At(wrist, 2, 0, depth, "!");
        using SKPath bag = s.Closed(
            At(elbow, -10, 13, 0)
                + At(elbow, 40, 15, 0)
                + top
                + At(wrist, 9, 0, depth * 0.4f)
                + bottom
                + At(wrist, -30, 0, depth * 1.02f)
                + At(elbow, 24, 0, 20 + depth * 0.5f)
                + At(elbow, -6, 0, 18)
        );
        using SKPath tube = arm.Shape(9, 0, 1.2f, 2);
        using SKPath sleeve = Solid.Join(tube, bag);
        s.Piece(sleeve, cloth, 2.3f, 10);
        // The lining and the folds reach past the edge, as with the depth + 12 below, and are cut
        // off by the sleeve's outline.
        s.Inside(sleeve, () =>
        {
            s.Band(At(wrist, -3, 26, 0) + At(wrist, 0, 0, depth * 0.4f) + At(wrist, -7, 0, depth + 12), lining, 9, 1.5f);
            s.Stroke(
                At(elbow, 6, 0, 6) + At(elbow, 40, 0, 14 + depth * 0.15f) + At(wrist, -24, 0, depth * 0.75f),
                cloth.Deep.Alpha(0.75f),
                2.4f,
                0.2f,
                0.2f
            );
            s.Stroke(At(elbow, -6, 2, 0) + At(elbow, 10, 0, 8) + At(elbow, 30, 0, 8), cloth.Deep.Alpha(0.75f), 2.2f, 0.5f, 0.1f);
        });
        using SKPath opening = s.Closed(top + At(wrist, 9, 0, depth * 0.4f) + bottom + At(wrist, 3, 0, depth * 0.4f));
        s.Fill(opening, cloth.Deep);
        // The lining and the opening have covered the inner half of the first outline, so it is
        // drawn once more.
        s.Outline(sleeve, cloth.Line, 2.3f);
    }

    static void OverLong(Sheet s, Draft d, Arm arm)
    {
        using SKPath sleeve = arm.Shape(11, 0, 2, 13);
        s.Piece(sleeve, d.Main, 2.3f, 9);
        Sheet at = arm.Along(s, 2);
        using SKPath end = at.Closed("-24,-16! 0,-10 24,-16! 30,14 24,44 8,52 -10,50 -26,40 -30,10");
        // The loose end overlaps the sleeve by up to 16 units and reaches 52 units past the wrist.
        at.Piece(end, d.Main, 2.3f, 9);
        at.Band("-29,20 0,30 29,20", d.Metal, 6, 1.5f);
        at.Stroke("-12,48 -10,38 -12,30", d.Main.Deep, 2, 0.9f, 0.1f);
        at.Stroke("8,50 8,40 12,30", d.Main.Deep, 2, 0.9f, 0.1f);
    }

    static void Bell(Sheet s, Draft d, Arm arm)
    {
        using SKPath upper = arm.Shape(6, 0, 1.1f);
        s.Piece(upper, d.Main, 2.2f, 7);
        Sheet at = arm.Along(s, 1.0f);
        // On a raised forearm, whose wrist has the smaller y, the bell ends sooner, at 1.66
        // instead of 1.85. The points below are built on this length: 60 puts the corners of the
        // rim at y 60 and its lowest points at 70.
        float length = arm.Length(1.0f, arm.Wrist.Y < arm.Elbow.Y ? 1.66f : 1.85f);
        using SKPath bell = at.Closed(
            $"-19,-10! 0,-14 19,-10! 24,{length * 0.4f} 42,{length}! 20,{length + 10} -20,{length + 10} -42,{length}! -24,{length * 0.4f}"
        );
        at.Piece(bell, d.Main, 2.3f, 9);
        using SKPath inside = at.Closed($"-42,{length}! -20,{length - 7} 20,{length - 7} 42,{length}! 20,{length + 10} -20,{length + 10}");
        // Lies over the lower edge of the bell and shows the inside of its mouth in the second
        // tone.
        at.Piece(inside, d.Second, 1.9f, 0);
        foreach (float x in (float[])[-16, 3, 18])
            at.Stroke($"{x * 1.4f},{length - 8} {x},{length * 0.5f} {x * 0.6f},10", d.Main.Deep.Alpha(0.7f), 2.2f, 0.9f, 0.05f);
        at.Band("-20,-8 0,-12 20,-8", d.Accent, 7, 1.7f);
    }

    /// <summary>
    /// The sleeve ends at "to", which the callers keep below 1, so the rolled cuff sits above the
    /// elbow.
    /// </summary>
    static void Rolled(Sheet s, Arm arm, Tone cloth, Tone cuff, float to)
    {
        using SKPath sleeve = arm.Shape(8, 0, to, 2);
        s.Piece(sleeve, cloth, 2.3f, 8);
        Sheet at = arm.Along(s, to);
        at.Band("-24,-2 0,3 24,-2", cuff, 15, 2);
        at.Stroke("-14,-14 -4,-24 4,-28", cloth.Deep, 2, 0.9f, 0.1f);
    }

    static void Shirt(Sheet s, Arm arm, Tone cloth, Tone cuff)
    {
        using SKPath sleeve = arm.Shape(7, 0, 1.86f);
        s.Piece(sleeve, cloth, 2.3f, 8);
        Sheet elbow = arm.Along(s, 1);
        elbow.Stroke("-14,-10 -2,-4 8,-8", cloth.Deep.Alpha(0.8f), 2, 0.9f, 0.1f);
        elbow.Stroke("-13,6 0,4 8,10", cloth.Deep.Alpha(0.8f), 2, 0.9f, 0.1f);
        // Set just short of the sleeve's end at 1.86, so the cuff covers the edge.
        arm.Along(s, 1.84f).Band("-16,0 0,3 16,0", cuff, 12, 1.9f);
    }

    static void Cuffed(Sheet s, Draft d, Arm arm)
    {
        using SKPath sleeve = arm.Shape(9, 0, 1.6f, 3);
        s.Piece(sleeve, d.Main, 2.4f, 9);
        Sheet at = arm.Along(s, 1.5f);
        using SKPath cuff = at.Closed("-21,0! 0,5 21,0! 27,36! 0,43 -27,36!");
        // The cuff begins at 1.5 and the sleeve ends at 1.6; the overlap hides the end of the
        // sleeve under the cuff.
        at.Piece(cuff, d.Accent, 2.2f, 6);
        at.Band("-26,34 0,41 26,34", d.Metal, 4.5f, 1.4f);
        foreach (float y in (float[])[13, 25])
            Ornaments.Button(at.Placed(-10, y), d.Metal, 4);
        Sheet shoulder = arm.Along(s, 0);
        using SKPath board = shoulder.Closed("-26,-12! -8,-24 14,-24 30,-10! 30,2 0,8 -26,2!");
        shoulder.Piece(board, d.Metal, 2, 5);
        Ornaments.Frill(shoulder, "29,2 0,8 -25,2", d.Metal, 16, 11, 1.4f);
    }

    /// <summary>
    /// Starts at 0.84 and leaves the shoulder bare, so unlike the other long sleeves it needs a
    /// trimmed edge at both ends. At either end the band follows the frill and covers the line
    /// where it is sewn on.
    /// </summary>
    static void Detached(Sheet s, Draft d, Arm arm)
    {
        using SKPath sleeve = arm.Shape(6, 0.84f, 1.8f, 7);
        s.Piece(sleeve, d.Main, 2.2f, 8);
        Sheet low = arm.Along(s, 1.74f);
        Ornaments.Frill(low, "22,-2 0,2 -22,-2", d.Second, 24, 8, 1.8f);
        low.Band("-22,-2 0,2 22,-2", d.Accent, 8, 1.7f);
        Sheet high = arm.Along(s, 0.86f);
        Ornaments.Frill(high, "-21,2 0,-2 21,2", d.Second, 13, 8, 1.6f);
        high.Band("-21,2 0,6 21,2", d.Accent, 7, 1.7f);
    }

    /// <summary>
    /// The glove begins above the elbow, at "from", and runs almost to the wrist. With
    /// "off_shoulder" it has the second tone, the same that Hand gives, so glove and hand match.
    /// </summary>
    static void Gloves(Sheet s, Draft d, Arm arm, Tone cloth, float from)
    {
        using SKPath glove = arm.Shape(2.5f, from, 1.98f);
        s.Piece(glove, cloth, 2.1f, 6);
        arm.Along(s, from).Band("-17,-2 0,2 17,-2", d.Accent, 7, 1.7f);
        arm.Along(s, 1.12f).Stroke("-10,4 0,2 8,8", cloth.Deep, 1.9f, 0.9f, 0.1f);
    }

    /// <summary>
    /// Builds the armour from the cloth outwards: sleeve, forearm guard, elbow piece, and then the
    /// plates of the shoulder. The size scales only those plates and the jewel on them.
    /// </summary>
    static void Pauldrons(Sheet s, Draft d, Arm arm, float size)
    {
        using SKPath under = arm.Shape(5, 0, 1.3f);
        s.Piece(under, d.Second, 2.2f, 7);
        using SKPath guard = arm.Shape(8, 1.22f, 1.9f, 3);
        s.Piece(guard, d.Main, 2.3f, 7);
        Sheet wrist = arm.Along(s, 1.88f),
            elbow = arm.Along(s, 1.18f);
        wrist.Band("-17,0 0,4 17,0", d.Metal, 7, 1.7f);
        using SKPath cop = elbow.Closed("0,-20 19,-9 21,12! 0,20 -21,12! -19,-9");
        elbow.Piece(cop, d.Main, 2.2f, 6);
        Sheet at = arm.Along(s, 0, size, size);
        // Runs from the lowest plate to the highest so that each lies over the one below it. The
        // plate for i = 2 spans y 7 to 69 and the next one -13 to 49, so they overlap by 42 units.
        for (int i = 2; i >= 0; i--)
        {
            float y = i * 20;
            using SKPath plate = at.Closed(
                $"-31,{y - 2}! -22,{y - 24} 0,{y - 33} 24,{y - 26} 35,{y - 4}! 34,{y + 20}! 2,{y + 29} -30,{y + 19}!"
            );
            at.Piece(plate, d.Main, 2.3f, 8);
            at.Band($"-29,{y + 16} 2,{y + 25} 33,{y + 16}", d.Metal, 5, 1.5f);
        }
        // The gleam and the jewel belong to the top plate, which is drawn last, so they must wait
        // until the loop is done.
        at.Stroke("-14,-18 2,-25 16,-20", SKColors.White.Alpha(0.8f), 4.5f, 0.1f, 0.1f);
        Ornaments.Jewel(at.Placed(2, -2), d, 6);
    }
}
