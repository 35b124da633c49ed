namespace VEM.ContentBuilding.Portraits;

/// <summary>One arm in one pose, given by the positions of its joints on the finished figure.</summary>
/// <param name="Side">-1 for the arm on the viewer's left, 1 for the other.</param>
/// <param name="Hand">The pose of the hand, such as "open"; "hidden" in its sleeve; "none" if it is drawn with what it holds.</param>
/// <param name="Degrees">The rotation of the hand: 0 points down.</param>
sealed record Arm(int Side, SKPoint Shoulder, SKPoint Elbow, SKPoint Wrist, string Hand, float Degrees, float Limb)
{
    const float ShoulderX = 71,
        ShoulderY = 330;

    public static Arm Of(Draft draft, int side, string pose)
    {
        (float ex, float ey, float wx, float wy, string hand, float degrees) = pose switch
        {
            "down" => (102, 482, 124, 612, "relaxed", -14),
            "out" => (110, 474, 158, 590, "relaxed", -46),
            "clenched" => (108, 484, 124, 602, "fist", -4),
            "hip" or "proud" => (144, 466, 82, 556, "hip", 40),
            "chest" => (118, 482, 34, 424, "flat", 112),
            "wave" => (128, 462, 152, 334, "open", 186),
            "peace" => (142, 440, 122, 306, "peace", 176),
            "brim" => (168, 262, 118, 136, "flat", 158),
            "scarf" => (120, 446, 58, 322, "fist", 152),
            "muse" => (126, 458, 72, 316, "point", 150),
            "point" => (136, 456, 140, 322, "point", 184),
            "crossed" => (112, 480, -38, 456, "flat", 98),
            "support" => (110, 486, -58, 474, "flat", 98),
            "tucked" => (108, 484, -30, 478, "none", 90),
            "fist" => (130, 470, 62, 404, "fist", 138),
            "back" => (108, 484, 62, 566, "none", 0),
            "clasped" => (112, 482, 24, 438, "clasped", 118),
            "cheek" => (122, 440, 82, 300, "cheek", 162),
            "book" => (112, 488, 26, 488, "flat", 100),
            "paws" => (128, 466, 64, 402, "paw", 160),
            "sleeves" => (112, 478, 40, 386, "hidden", 140),
            "hail" => (136, 452, 92, 306, "flat", 166),
            "strap" => (114, 476, 44, 392, "fist", 138),
            "nape" => (160, 226, 50, 196, "none", 0),
            "aloft" => (166, 262, 170, 130, "none", 0),
            "staff" => (116, 482, 140, 402, "none", 0),
            "low" => (108, 486, 140, 606, "none", 0),
            "shoulder" => (122, 478, 104, 372, "none", 0),
            "mic" => (122, 452, 70, 314, "none", 0),
            "guard" => (126, 470, 74, 398, "none", 0),
            "present" => (116, 484, 154, 420, "offer", 212),
            "carry" => (106, 488, 152, 446, "none", 0),
            _ => throw new InvalidDataException($"No arm is held '{pose}'."),
        };
        // A raised hand meets the head, whatever its size.
        if (wy < Bones.Nape + 20 && hand != "none")
            (wx, wy) = (wx * draft.Stance.Build.Head, Bones.Nape + (wy - Bones.Nape) * draft.Stance.Build.Head);
        SKPoint At(float x, float y) => draft.Stance.Body(new SKPoint(x * side, y));
        return new Arm(side, At(ShoulderX, ShoulderY), At(ex, ey), At(wx, wy), hand, degrees * side, draft.Stance.Build.Limb);
    }

    public string Bone => Side < 0 ? "arm_r" : "arm_l";

    /// <summary>Whether the forearm points upwards.</summary>
    public bool IsRaised => Wrist.Y < Elbow.Y - 30;

    /// <summary>Whether it points more upwards than sideways.</summary>
    public bool IsUpright => IsRaised && Elbow.Y - Wrist.Y > MathF.Abs(Wrist.X - Elbow.X);

    /// <summary>A point on the arm: 0 shoulder, 1 elbow, 2 wrist.</summary>
    public SKPoint At(float place) => place <= 1 ? Curve.Between(Shoulder, Elbow, place) : Curve.Between(Elbow, Wrist, place - 1);

    public float Length(float from, float to) => SKPoint.Distance(At(from), At(to));

    /// <summary>
    /// The sheet at a point of the arm: the y axis follows the arm, and the x axis points away from the body if the arm hangs down.
    /// </summary>
    public Sheet Along(Sheet sheet, float place, float scaleX = 1, float scaleY = 1)
    {
        SKPoint way = place < 1 ? Elbow - Shoulder : Wrist - Elbow,
            at = At(place);
        float degrees = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
        return sheet.Placed(at.X, at.Y, Side * scaleX * Limb, scaleY * Limb, degrees);
    }

    /// <summary>The arm itself, or a sleeve around it.</summary>
    /// <param name="ease">How much wider than the bare arm it is.</param>
    /// <param name="from">Where it begins and <paramref name="to"/> where it ends: 0 shoulder, 1 elbow, 2 wrist.</param>
    /// <param name="flare">How much wider it gets until its end.</param>
    public SKPath Shape(float ease = 0, float from = 0, float to = 2, float flare = 0)
    {
        float Radius(float at) => RadiusAt(at) + ease + flare * Math.Max(0, (at - from) / (to - from));
        if (to <= 1 || from >= 1)
            return Solid.Tube(At(from), Radius(from), At(to), Radius(to), to <= 1 ? 0.8f : 1.6f);
        using SKPath upper = Solid.Tube(At(from), Radius(from), Elbow, Radius(1), 0.8f),
            fore = Forearm(ease, from, to, flare);
        return Solid.Join(upper, fore);
    }

    /// <summary>The part of a <see cref="Shape"/> from the elbow on.</summary>
    public SKPath Forearm(float ease = 0, float from = 0, float to = 2, float flare = 0)
    {
        float Radius(float at) => RadiusAt(at) + ease + flare * (at - from) / (to - from);
        using SKPath fore = Solid.Tube(Elbow, Radius(1), At(to), Radius(to), 2.2f),
            bone = ElbowBone(Radius(1));
        return Solid.Join(fore, bone);
    }

    /// <summary>The radius of the bare arm.</summary>
    public float RadiusAt(float place) => (place <= 1 ? 17.5f - 4.5f * place : 13 - 4 * (place - 1)) * Limb;

    /// <summary>The tip of a bent elbow.</summary>
    SKPath ElbowBone(float radius)
    {
        SKPoint up = Shoulder - Elbow,
            down = Wrist - Elbow,
            inwards = Curve.Scaled(up, 1 / MathF.Max(up.Length, 1)) + Curve.Scaled(down, 1 / MathF.Max(down.Length, 1));
        return Solid.Tube(Elbow, radius, Elbow - Curve.Scaled(inwards, radius * 0.2f), radius * 0.84f);
    }
}
