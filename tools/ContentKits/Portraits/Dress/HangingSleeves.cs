namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws sleeves that are so wide or long that they hang from the arm.</summary>
static class HangingSleeves
{
    /// <summary>A wide sleeve that always hangs straight down from the forearm, however the arm is held.</summary>
    public static void Wide(Sheet s, Draft d, Arm arm, float drop)
    {
        if (arm.IsUpright)
        {
            Fallen(s, d, arm, drop);
            return;
        }
        SetInSleeve cut = Sleeves.CutOf(d, arm);
        Tone cloth = cut.Cloth;
        SKPoint elbow = arm.At(0.85f),
            wrist = arm.At(1.82f),
            way = Curve.Unit(arm.Wrist - arm.Elbow);
        bool hanging = way.Y > 0.6f;
        // The upper edge follows the arm. The lower one hangs down, or stands off to the side if the arm hangs down itself.
        var up = new SKPoint(way.Y, -way.X);
        if (hanging ? up.X * arm.Side > 0 : up.Y > 0)
            up = Curve.Scaled(up, -1);
        SKPoint hang = hanging ? new SKPoint(arm.Side, 0.1f) : new SKPoint(arm.Side * MathF.Max(-way.Y, 0) * 0.5f, 1);
        float depth = hanging ? 34 : drop;
        string At(SKPoint from, float along, float above, float below, string corner = "")
        {
            SKPoint p = from + Curve.Scaled(way, along) + Curve.Scaled(up, above) + Curve.Scaled(hang, below);
            return $"{p.X},{p.Y}{corner} ";
        }
        string top = At(wrist, 4, 15, 0, "!"),
            bottom = At(wrist, 2, 0, depth, "!");
        using SKPath bag = s.Closed(
            At(elbow, -10, 13, 0)
                + At(elbow, 40, 15, 0)
                + top
                + At(wrist, 9, 0, depth * 0.4f)
                + bottom
                + At(wrist, -30, 0, depth * 1.02f)
                + At(elbow, 24, 0, 26 + depth * 0.62f)
                + At(elbow, -4, 0, 26)
        );
        using SKPath tube = arm.Forearm(cut.Ease, 0, cut.To),
            sleeve = Solid.Join(tube, bag),
            limb = arm.Shape(cut.Ease, 0, cut.To),
            whole = Solid.Join(limb, bag);
        s.Fill(sleeve, cut.Colors(arm));
        s.Shade(sleeve, cloth.Shade, 10);
        s.Inside(sleeve, () =>
        {
            cut.Weave(s, d, sleeve);
            s.Band(At(wrist, -3, 26, 0) + At(wrist, 0, 0, depth * 0.4f) + At(wrist, -7, 0, depth + 12), d.Second, 9, 1.5f);
            Creases.Pull(s, cloth, At(wrist, -8, 2, 2) + At(wrist, -34, 0, depth * 0.4f) + At(elbow, 34, 0, 8 + depth * 0.6f), 8);
            Creases.Pull(s, cloth, At(elbow, -2, 4, 0) + At(elbow, 14, 0, 10) + At(elbow, 40, 0, 12 + depth * 0.2f), 7);
        });
        using SKPath opening = s.Closed(top + At(wrist, 9, 0, depth * 0.4f) + bottom + At(wrist, 3, 0, depth * 0.4f));
        s.Fill(opening, cloth.Deep);
        ArmArtist.Bent(s, arm, whole, sleeve, cloth, 2.3f, cut.Ease + 8);
    }

    /// <summary>A wide sleeve on an upright forearm: it has slid down to the elbow, and its long mouth hangs open to the side.</summary>
    static void Fallen(Sheet s, Draft d, Arm arm, float drop)
    {
        SetInSleeve cut = Sleeves.CutOf(d, arm);
        Tone cloth = cut.Cloth;
        SKPoint mouth = arm.At(1.42f),
            elbow = arm.Elbow;
        float limb = arm.Limb;
        string At(SKPoint from, float outwards, float down, string corner = "") =>
            $"{from.X + outwards * limb * arm.Side},{from.Y + down * limb}{corner} ";
        string high = At(mouth, -18, 2, "!"),
            near = At(mouth, 19, 8),
            low = At(elbow, 46, drop * 0.62f, "!");
        using SKPath lining = s.Closed(high + At(mouth, 0, -5) + near + At(elbow, 40, 0) + low + At(elbow, 24, 4) + At(mouth, 6, 12));
        using SKPath fore = arm.Forearm();
        s.Outside(fore, () => s.Piece(lining, Dye.Cloth(cloth.Deep), 2, 0));
        using SKPath bag = s.Closed(
            high
                + At(mouth, 0, 9)
                + At(mouth, 17, 20)
                + At(elbow, 30, 8)
                + low
                + At(elbow, 18, drop * 0.72f)
                + At(elbow, -8, drop * 0.42f)
                + At(elbow, -20, 4)
        );
        s.Haze(bag, cloth.Deep.Alpha(0.4f), 4, 1, 5);
        // It is dark inside the mouth, around the arm.
        s.Haze(bag, d.Skin.Deep.Alpha(0.65f), 5, 0, -7 * limb);
        s.Fill(bag, cut.Colors(arm));
        s.Shade(bag, cloth.Shade, 8);
        s.Inside(bag, () =>
        {
            cut.Weave(s, d, bag);
            s.Band(high + At(mouth, 0, 11) + At(mouth, 15, 22) + At(elbow, 28, 10) + low, d.Second, 10, 1.5f);
            Creases.Pull(s, cloth, At(elbow, -17, -8) + At(elbow, 0, 6) + At(elbow, 22, drop * 0.5f), 8);
            Creases.Pull(s, cloth, At(elbow, -16, 8) + At(elbow, -4, 20) + At(elbow, 12, drop * 0.62f), 6);
        });
        s.Outline(bag, cloth.Line, 2.3f);
    }

    /// <summary>Where a sleeve that is too long ends. It slides back from a hand that holds something.</summary>
    public static float OverLongEnd(Arm arm) => arm.Hand == "none" ? 1.88f : 2;

    /// <summary>The sheet at the end of a sleeve that is too long. The sleeve of a hidden hand is wider, and reaches up to the fingers.</summary>
    static Sheet OverLongHem(Sheet s, Arm arm) =>
        arm.Hand == "hidden" ? arm.Along(s, 2, 1.16f).Placed(0, 18) : arm.Along(s, OverLongEnd(arm));

    public static void OverLong(Sheet s, Draft d, Arm arm)
    {
        // It widens to its end without a seam. Only the end is drawn anew: the rest already runs out into the top.
        SetInSleeve cut = Sleeves.CutOf(d, arm);
        Sheet at = OverLongHem(s, arm);
        using SKPath hem = at.Closed("-40,-24! 40,-24! 40,40! -40,40!"),
            end = Solid.JoinOwned(
                arm.Forearm(cut.Ease, 0, cut.To, cut.Flare),
                at.Closed("-18,-20! 18,-20! 21,0 24,20! 0,27 -24,20! -21,0")
            );
        s.Inside(hem, () =>
        {
            s.Fill(end, cut.Colors(arm));
            s.Shade(end, d.Main.Shade, 8);
            s.Outline(end, d.Main.Line, 2.3f);
        });
        at.Band("-23.4,16.5 0,9.5 23.4,16.5", d.Metal, 5, 1.5f);
        using SKPath opening = at.Closed("-22,20! 0,13 22,20! 0,26");
        at.Piece(opening, Dye.Cloth(d.Second.Shade), 2, 0);
        ArmArtist.Hollow(s, arm, opening, d.Second.Deep);
    }

    /// <summary>The hand comes out of the opening, from behind the near edge.</summary>
    public static SKPath OutOfOverLong(Sheet s, Arm arm) =>
        OverLongHem(s, arm).Closed("-22,20! 0,13 22,20! 90,20! 90,110! -90,110! -90,20!");

    /// <summary>Where a bell sleeve begins, its length and the width of its opening. It slides down a raised arm.</summary>
    static (Sheet At, float Length, float Width) BellOf(Sheet s, Arm arm)
    {
        const float From = 1.14f;
        return (arm.Along(s, From), arm.Length(From, arm.IsRaised ? 1.7f : 1.85f), arm.IsRaised ? 33 : 42);
    }

    /// <summary>All beyond the near edge of a bell sleeve: there the wrist is in front of the lining.</summary>
    public static SKPath? OutOfBell(Sheet s, Arm arm)
    {
        if (HangsFromArm(arm))
            return null;
        (Sheet at, float length, float width) = BellOf(s, arm);
        return at.Closed(
            $"-{width},{length}! -20,{length - 7} 20,{length - 7} {width},{length}! 120,{length}! 120,{length + 160}! -120,{length + 160}! -120,{length}!"
        );
    }

    /// <summary>Whether a bell sleeve hangs down from a raised forearm, like a wide one.</summary>
    static bool HangsFromArm(Arm arm) => arm.IsRaised && !arm.IsUpright;

    public static void Bell(Sheet s, Draft d, Arm arm)
    {
        if (HangsFromArm(arm))
        {
            Wide(s, d, arm, 54);
            return;
        }
        (Sheet at, float length, float width) = BellOf(s, arm);
        using SKPath bell = at.Closed(
            $"-19,-10! 0,-14 19,-10! 22,{length * 0.4f} {width},{length}! 20,{length + 10} -20,{length + 10} -{width},{length}! -22,{length * 0.4f}"
        );
        at.Piece(bell, d.Main, 2.3f, 9);
        using SKPath inside = at.Closed(
            $"-{width},{length}! -20,{length - 7} 20,{length - 7} {width},{length}! 20,{length + 10} -20,{length + 10}"
        );
        at.Piece(inside, arm.IsRaised ? Dye.Cloth(d.Second.Shade) : d.Second, 1.9f, 0);
        ArmArtist.Hollow(s, arm, inside, d.Second.Deep);
        foreach (float x in (float[])[-16, 3, 18])
            at.Fold($"{x * 1.4f},{length - 8} {x},{length * 0.5f} {x * 0.6f},10", d.Main.Deep.Alpha(0.7f), 2.2f, 0.9f, 0.05f);
        // Like a sleeve that hangs from the forearm, a raised one has its trim at the opening.
        if (arm.IsRaised)
            at.Band($"-{width},{length - 4} -20,{length - 11} 20,{length - 11} {width},{length - 4}", d.Second, 8, 1.5f);
        else
            at.Band("-20,-8 0,-12 20,-8", d.Accent, 7, 1.7f);
    }
}
