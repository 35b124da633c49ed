namespace VEM.ContentBuilding.Portraits;

/// <summary>One arm in one pose, given by the positions of its joints on the finished figure.</summary>
/// <param name="Side">-1 for the arm on the viewer's left, 1 for the other.</param>
/// <param name="Hand">
/// The pose of the hand, such as "open"; "hidden" if only its fingers look out of the sleeve; "none" if its fingers are drawn with what they
/// hold.
/// </param>
/// <param name="Degrees">The rotation of the hand: 0 points down.</param>
sealed record Arm(int Side, SKPoint Shoulder, SKPoint Elbow, SKPoint Wrist, string Hand, float Degrees, float Limb)
{
    /// <summary>
    /// Half of the bare arm's width on its outer and on its inner side. The forearm is fullest below the elbow and flat at the wrist.
    /// </summary>
    static readonly (float Place, float Outer, float Inner)[] widths =
    [
        (0, 17, 17),
        (0.2f, 17.4f, 16),
        (0.45f, 15.2f, 15),
        (0.7f, 12.8f, 13.4f),
        (0.9f, 11.4f, 11.8f),
        (1, 11.4f, 11.4f),
        (1.2f, 13.8f, 12.8f),
        (1.45f, 12.8f, 11.8f),
        (1.72f, 9.6f, 9.4f),
        (1.9f, 7.9f, 7.9f),
        (2, 8, 8),
    ];

    public static Arm Of(Draft draft, int side, string pose)
    {
        (float ex, float ey, float wx, float wy, string hand, float degrees) = pose switch
        {
            "down" => (106, 478, 118, 608, "relaxed", -14),
            "out" => (130, 452, 178, 556, "relaxed", -29),
            "clenched" => (108, 484, 124, 602, "fist", -4),
            "hip" => (166, 442, 106, 512, "hip", 46),
            "chest" => (124, 474, 32, 414, "flat", 112),
            "wave" => (146, 460, 204, 352, "open", 174),
            "peace" => (146, 450, 112, 334, "peace", 178),
            "brim" => (170, 258, 128, 142, "flat", 150),
            "scarf" => (134, 438, 54, 328, "clutch", 152),
            "muse" => (126, 458, 68, 314, "point", 150),
            "point" => (136, 456, 140, 322, "point", 184),
            "crossed" => (112, 480, -38, 456, "flat", 98),
            // Both support the other elbow: the hand lies behind it, or is seen below it.
            "behind" => (114, 474, -58, 442, "flat", 102),
            "support" => (114, 474, -50, 444, "flat", 102),
            "tucked" => (108, 484, -22, 458, "none", 90),
            "fist" => (146, 446, 68, 400, "fist", 138),
            "clasped" => (118, 474, 24, 426, "clasped", 112),
            "covered" => (118, 474, 30, 433, "covered", 114),
            "cheek" => (112, 430, 65, 276, "cheek", 168),
            "book" => (126, 470, 34, 414, "flat", 112),
            "under_wide" => (134, 452, 79, 490, "hold", 82),
            "under_narrow" => (120, 470, 62, 492, "hold", 86),
            "beckon" => (158, 436, 128, 332, "paw", 172),
            "paws" => (142, 450, 67, 414, "paw", 160),
            "sleeves" => (128, 474, 60, 422, "hidden", 140),
            "hail" => (140, 436, 76, 312, "flat", 150),
            "strap" => (114, 476, 46, 390, "clutch", 116),
            "nape" => (160, 226, 50, 196, "none", 0),
            "aloft" => (174, 272, 216, 166, "pinch", 170),
            "staff" => (124, 470, 158, 368, "none", 0),
            "shoulder" => (122, 474, 132, 368, "none", 0),
            "mic" => (122, 452, 70, 314, "none", 0),
            "guard" => (134, 460, 72, 368, "none", 0),
            "present" => (122, 470, 164, 372, "offer", 204),
            "show" => (116, 474, 178, 382, "pinch", 188),
            "letter" => (142, 462, 72, 454, "pinch", 164),
            "carry" => (116, 472, 176, 376, "none", 0),
            _ => throw new InvalidDataException($"No arm is held '{pose}'."),
        };
        // A raised hand reaches a head of any size.
        if (wy < Bones.Nape + 20 && hand != "none")
            (wx, wy) = (wx * draft.Stance.Build.Head, Bones.Nape + (wy - Bones.Nape) * draft.Stance.Build.Head);
        SKPoint At(float x, float y) => draft.Stance.Body(new SKPoint(x * side, y));
        SKPoint shoulder = draft.Stance.Body(Bones.Shoulder(side));
        return new Arm(side, shoulder, At(ex, ey), At(wx, wy), hand, degrees * side, draft.Stance.Build.Limb);
    }

    /// <summary>Above 1 the hand is nearer to the viewer than the shoulder, and so many times larger; below 1 it is farther away.</summary>
    public float Near { get; init; } = 1;

    /// <summary>The scale of what is drawn at a place, from the shoulder's 1 to the hand's.</summary>
    public float SizeAt(float place) => Limb * (1 + (Near - 1) * Math.Clamp(place / 2, 0, 1));

    /// <summary>The scale of the hand, which is a little too large, because its gestures matter. A strong arm grows more than its hand.</summary>
    public float HandSize => ArmArtist.HandSize * MathF.Sqrt(Limb) * Near;

    public string Bone => Side < 0 ? "arm_r" : "arm_l";

    /// <summary>Whether the forearm points upwards.</summary>
    public bool IsRaised => Wrist.Y < Elbow.Y - 30;

    /// <summary>Whether it points more upwards than sideways.</summary>
    public bool IsUpright => IsRaised && Elbow.Y - Wrist.Y > MathF.Abs(Wrist.X - Elbow.X);

    /// <summary>A point on the arm: 0 shoulder, 1 elbow, 2 wrist.</summary>
    public SKPoint At(float place)
    {
        if (place <= 1)
            return Curve.Between(Shoulder, Elbow, place) + Curve.Scaled(Swell, MathF.Sin(MathF.PI * place));
        SKPoint straight = Curve.Between(Elbow, Wrist, place - 1);
        return place >= 2 ? straight : straight + Curve.Scaled(Bow, MathF.Sin(MathF.PI * MathF.Pow(place - 1, 0.8f)));
    }

    /// <summary>How far the elbow is bent: 0 for a straight arm, 1 if the forearm lies on the upper arm.</summary>
    public float Bend => (Curve.Unit(Shoulder - Elbow) + Curve.Unit(Wrist - Elbow)).Length / 2;

    /// <summary>
    /// How far the middle of the forearm lies beside the line from the elbow to the wrist. In an almost straight arm, it lies on the side of the
    /// elbow's tip. In a bent one, it lies on the side of the upper arm, so that the back of the forearm is straight.
    /// </summary>
    SKPoint Bow
    {
        get
        {
            SKPoint way = Curve.Unit(Wrist - Elbow),
                back = Curve.Unit(Shoulder - Elbow);
            var aside = new SKPoint(-way.Y, way.X);
            float towards = aside.X * back.X + aside.Y * back.Y,
                away = 0.045f - 0.15f * Math.Clamp(2 * Bend * Bend - 0.05f, 0, 0.5f);
            return Curve.Scaled(aside, -Math.Clamp(towards * 2.5f, -1, 1) * away * SKPoint.Distance(Elbow, Wrist));
        }
    }

    /// <summary>How far the middle of the upper arm lies beside the line from the shoulder to the elbow: away from the body.</summary>
    SKPoint Swell => Curve.Scaled(new SKPoint(Elbow.Y - Shoulder.Y, Shoulder.X - Elbow.X), 0.035f * Side);

    public float Length(float from, float to) => SKPoint.Distance(At(from), At(to));

    /// <summary>
    /// The sheet at a point of the arm: the y axis follows the arm, and the x axis points away from the body if the arm hangs down.
    /// </summary>
    public Sheet Along(Sheet sheet, float place, float scaleX = 1, float scaleY = 1)
    {
        SKPoint at = At(place),
            way = place < 1 ? Elbow - Shoulder : At(MathF.Min(place + 0.05f, 2)) - At(Math.Clamp(place - 0.05f, 1, 1.95f));
        return sheet.Placed(at.X, at.Y, Side * scaleX * SizeAt(place), scaleY * SizeAt(place), Curve.Tilt(way));
    }

    /// <summary>The arm itself, or a sleeve around it.</summary>
    /// <param name="ease">How much wider than the bare arm it is.</param>
    /// <param name="from">Where it begins and <paramref name="to"/> where it ends: 0 shoulder, 1 elbow, 2 wrist.</param>
    /// <param name="flare">How much wider it gets until its end.</param>
    public SKPath Shape(float ease = 0, float from = 0, float to = 2, float flare = 0)
    {
        float Wider(float at) => (ease + flare * Math.Max(0, (at - from) / (to - from))) * Loose(at);
        if (to <= 1 || from >= 1)
            return Outline(from, to, Wider);
        using SKPath upper = Outline(from, 1, Wider),
            fore = Forearm(ease, from, to, flare);
        return Solid.Join(upper, fore);
    }

    /// <summary>The part of a <see cref="Shape"/> from the elbow on.</summary>
    /// <param name="hasTip">Whether the tip of the elbow belongs to it, which reaches up the upper arm.</param>
    public SKPath Forearm(float ease = 0, float from = 0, float to = 2, float flare = 0, bool hasTip = true)
    {
        float Wider(float at) => (ease + flare * (at - from) / (to - from)) * Loose(at);
        SKPath fore = Outline(1, to, Wider);
        return hasTip ? Solid.JoinOwned(fore, ElbowBone(to, Wider)) : fore;
    }

    /// <summary>How loose a sleeve is at a place, compared with a straight arm's. A bent elbow stretches the cloth.</summary>
    float Loose(float place) => 1 - 0.5f * Bend * MathF.Max(0, 1 - MathF.Abs(place - 1) / 0.3f);

    /// <summary>The radius of the bare arm.</summary>
    public float RadiusAt(float place) => (WidthAt(place, isOuter: true) + WidthAt(place, isOuter: false)) / 2;

    float WidthAt(float place, bool isOuter)
    {
        int next = Math.Clamp(Array.FindIndex(widths, width => width.Place >= place), 1, widths.Length - 1);
        (float Place, float Outer, float Inner) a = widths[next - 1],
            b = widths[next];
        float t = Math.Clamp((place - a.Place) / (b.Place - a.Place), 0, 1);
        return (isOuter ? a.Outer + (b.Outer - a.Outer) * t : a.Inner + (b.Inner - a.Inner) * t) * SizeAt(place);
    }

    /// <summary>The outline of the upper arm or of the forearm, with round ends.</summary>
    /// <param name="wider">How much wider than the bare arm it is at a place.</param>
    SKPath Outline(float from, float to, Func<float, float> wider)
    {
        const int Steps = 7;
        SKPoint way = Curve.Unit(At(to) - At(from));
        // Away from the body, if the arm hangs down.
        var outwards = new SKPoint(way.Y * Side, -way.X * Side);
        var outer = new List<Curve.Knot>();
        var inner = new List<Curve.Knot>();
        void Add(List<Curve.Knot> side, float place, float along, float across) =>
            side.Add(new(At(place) + Curve.Scaled(way, along) + Curve.Scaled(outwards, across), Sharp: false));
        // The elbow has a tip of its own.
        float start = RadiusAt(from) + wider(from),
            end = RadiusAt(to) + wider(to),
            above = from == 1 ? 0.5f : 1,
            below = to == 1 ? 0.5f : 1;
        Add(outer, from, -start * above, 0);
        Add(outer, from, -start * 0.7f * above, start * 0.7f);
        for (int i = 0; i <= Steps; i++)
        {
            float place = from + (to - from) * i / Steps;
            Add(outer, place, 0, WidthAt(place, isOuter: true) + wider(place));
            Add(inner, place, 0, -WidthAt(place, isOuter: false) - wider(place));
        }
        Add(outer, to, end * 0.7f * below, end * 0.7f);
        Add(outer, to, end * below, 0);
        Add(inner, to, end * 0.7f * below, -end * 0.7f);
        inner.Reverse();
        Add(inner, from, -start * 0.7f * above, -start * 0.7f);
        return Curve.Path([.. outer, .. inner], closed: true);
    }

    /// <summary>
    /// The tip of a bent elbow. It is the end of the forearm, whose back runs straight to it. From there the outline turns towards the shoulder.
    /// </summary>
    /// <param name="to">Where the arm or its sleeve ends.</param>
    /// <param name="wider">How much wider than the bare arm it is at a place.</param>
    SKPath ElbowBone(float to, Func<float, float> wider)
    {
        SKPoint up = Curve.Unit(Shoulder - Elbow),
            down = Curve.Unit(Wrist - Elbow),
            outwards = Curve.Scaled(up + down, -1);
        float radius = RadiusAt(1) + wider(1),
            above = 1 - 1.25f * radius / Length(0, 1),
            below = MathF.Min(1 + 2.3f * radius / MathF.Max(SKPoint.Distance(Elbow, Wrist), 1), to);
        // On which side of the arm the tip is.
        int side = outwards.Y * down.X > outwards.X * down.Y ? 1 : -1;
        SKPoint behindUpper = new(up.Y * side, -up.X * side),
            behindFore = new(-down.Y * side, down.X * side);
        // An arm that is almost straight has no tip, but both halves join without a notch.
        if (Bend < 0.3f)
            return Curve.Path(
                [
                    Edge(above, behindUpper),
                    Edge(below, behindFore),
                    Edge(below, Curve.Scaled(behindFore, -1)),
                    Edge(above, Curve.Scaled(behindUpper, -1)),
                ],
                closed: true
            );
        // The sharper the bend, the more pointed the tip: 0 at a right angle, 1 when the forearm almost lies on the upper arm.
        float folded = Math.Clamp((Bend - 0.75f) / 0.17f, 0, 1);
        return Curve.Path(
            [
                Edge(above, behindUpper),
                Beyond(behindUpper, 0.98f - 0.06f * folded, up, 0.3f),
                Beyond(behindFore, 0.9f - 0.34f * folded, down, 0.72f + 0.46f * folded),
                Edge(below, behindFore),
                new(Elbow - Curve.Scaled(outwards, 0.3f * radius), Sharp: true),
            ],
            closed: true
        );

        // A point on the outline of the arm.
        Curve.Knot Edge(float place, SKPoint aside)
        {
            SKPoint way = place < 1 ? Curve.Scaled(up, -1) : down;
            bool isOuter = (aside.X * way.Y - aside.Y * way.X) * Side > 0;
            return new(At(place) + Curve.Scaled(aside, WidthAt(place, isOuter) + wider(place)), Sharp: true);
        }

        // A point beside the elbow, and farther along the line of one half of the arm.
        Curve.Knot Beyond(SKPoint aside, float wide, SKPoint way, float far) =>
            new(Elbow + Curve.Scaled(aside, wide * radius) - Curve.Scaled(way, far * MathF.Min(Bend * 1.4f, 1) * radius), Sharp: false);
    }
}
