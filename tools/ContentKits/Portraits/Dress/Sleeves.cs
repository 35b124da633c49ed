namespace VEM.ContentBuilding.Portraits;

/// <summary>Sleeves and gloves, in any position of the arm.</summary>
static class Sleeves
{
    /// <summary>What is cut off at the upper edge of a sleeve, whose shape has round ends.</summary>
    const string Above = "-60,0! 60,0! 60,-60! -60,-60!";

    /// <summary>What is cut off at its lower edge.</summary>
    public const string Below = "-60,0! 60,0! 60,60! -60,60!";

    static readonly Words<Sleeve> sleeves = new("sleeve")
    {
        ["none"] = new() { Upper = Cap },
        ["none_gloves"] = new() { Lower = (s, d, arm) => Gloves(s, d, arm, d.Main, 0.76f) },
        ["short_puff"] = new() { Upper = (s, d, arm) => Puff(s, d, arm, d.Main, d.Accent, 0.92f) },
        ["off_shoulder"] = new()
        {
            Upper = (s, d, arm) => Puff(s, d, arm, d.Main, d.Second, 0.72f),
            Lower = (s, d, arm) => Gloves(s, d, arm, d.Second, 0.72f),
            Hand = d => d.Second,
        },
        ["detached_frill"] = new() { Lower = Detached },
        ["rolled"] = new() { Upper = Rolled, BareFrom = 0.5f },
        ["rolled_shirt"] = new()
        {
            IsShirt = true,
            Cut = (d, _) => new(d.Second, 6, 1.2f),
            Lower = (s, d, arm) => RolledUp(s, arm, d.Second),
            End = _ => (1.2f, 10),
        },
        ["shirt"] = new()
        {
            IsShirt = true,
            Cut = (d, arm) => new(d.Second, 5, CuffAt(arm) + 0.02f),
            Lower = (s, d, arm) => Cuff(s, arm, d.Accent),
        },
        ["fitted"] = new() { Cut = (d, arm) => new(d.Main, 5.5f, CuffAt(arm) + 0.02f), Lower = (s, d, arm) => Cuff(s, arm, d.Second) },
        ["cuffed"] = new()
        {
            Cut = (d, _) => new(d.Main, 7, 1.6f, 4),
            Upper = Epaulette,
            Lower = Cuffed,
            Hand = d => d.Second,
        },
        ["long_puff"] = new()
        {
            Cut = (d, _) => new(d.Main, 9, 1.5f, 10),
            Lower = LongPuff,
            End = _ => (1.82f, 0),
        },
        ["wide_long"] = Wide(78),
        ["dragon_wide"] = Wide(62),
        ["bell"] = new()
        {
            Cut = (d, _) => new(d.Main, 6, 1.25f),
            Lower = Bell,
            End = arm => (arm.IsRaised ? 1.66f : 1.81f, 0),
            Uncovered = OutOfBell,
        },
        ["over_long"] = new()
        {
            Cut = (d, arm) => new(d.Main, 8, OverLongEnd(arm), 6),
            Lower = OverLong,
            End = _ => (2, 0),
            Uncovered = OutOfOverLong,
        },
        ["pauldrons"] = Armoured(1),
        ["heavy_pauldrons"] = Armoured(1.35f),
    };

    static Sleeve Wide(float drop) =>
        new()
        {
            Cut = (d, _) => new(d.Main, 7, 1.2f),
            Lower = (s, d, arm) => Wide(s, d, arm, drop),
            End = arm => (arm.IsUpright ? 1.36f : 1.84f, 0),
        };

    static Sleeve Armoured(float size) =>
        new()
        {
            Cut = (d, _) => new(d.Second, 4, 1.95f),
            Upper = (s, d, arm) => Pauldron(s, d, arm, size),
            Lower = Vambrace,
            Hand = d => d.Main,
        };

    sealed record Sleeve
    {
        /// <summary>The cut of a sleeve that covers the elbow. Null for any other.</summary>
        public Func<Draft, Arm, SetInSleeve>? Cut { get; init; }

        /// <summary>Draws what the part above the elbow has besides the cut.</summary>
        public Action<Sheet, Draft, Arm>? Upper { get; init; }

        /// <summary>Draws what the part on the forearm has besides the cut.</summary>
        public Action<Sheet, Draft, Arm>? Lower { get; init; }

        /// <summary>Whether it belongs to a shirt under the top.</summary>
        public bool IsShirt { get; init; }

        /// <summary>The colours of the hand, bare or gloved.</summary>
        public Func<Draft, Tone> Hand { get; init; } = d => d.Skin;

        /// <summary>Where the skin of the arm begins to show, without a cut.</summary>
        public float BareFrom { get; init; }

        /// <summary>The place on the forearm at which a cut ends, as a rule in a buttoned cuff, and how far the cuff reaches beyond it.</summary>
        public Func<Arm, (float Place, float Cuff)> End { get; init; } = arm => (CuffAt(arm), 7);

        /// <summary>The area in which the hand is in front of the sleeve. Null if the sleeve covers the wrist.</summary>
        public Func<Sheet, Arm, SKPath?>? Uncovered { get; init; }
    }

    static Sleeve Of(Draft d) => sleeves[d.Dress.Sleeves];

    /// <summary>Returns whether the sleeves belong to a shirt under the top.</summary>
    public static bool OfShirt(Draft d) => Of(d).IsShirt;

    /// <summary>Returns where the skin of the arm begins to show.</summary>
    public static float BareFrom(Draft d) => Of(d) is { Cut: null } sleeve ? sleeve.BareFrom : 1;

    /// <summary>Returns where a long sleeve ends on the forearm, and how far its cuff reaches beyond that place. Null for any other.</summary>
    public static (float Place, float Cuff)? EndOf(Draft d, Arm arm) => Of(d) is { Cut: not null } sleeve ? sleeve.End(arm) : null;

    /// <summary>Returns the colours of the hand, bare or gloved.</summary>
    public static Tone Hand(Draft d) => Of(d).Hand(d);

    /// <summary>Draws the part of a sleeve above the elbow. A raised forearm is drawn in front of it.</summary>
    public static void DrawUpper(Sheet s, Draft d, Arm arm)
    {
        Of(d).Cut?.Invoke(d, arm).DrawUpper(s, d, arm);
        Of(d).Upper?.Invoke(s, d, arm);
    }

    /// <summary>Draws the part of a sleeve on the forearm.</summary>
    public static void DrawLower(Sheet s, Draft d, Arm arm)
    {
        Of(d).Cut?.Invoke(d, arm).DrawLower(s, d, arm);
        Of(d).Lower?.Invoke(s, d, arm);
    }

    /// <summary>Returns the area in which the hand is in front of its sleeve. Null if the sleeve covers the wrist.</summary>
    public static SKPath? Uncovered(Sheet s, Draft d, Arm arm) => Of(d).Uncovered?.Invoke(s, arm);

    /// <summary>The wide armhole of a sleeveless coat.</summary>
    static void Cap(Sheet s, Draft d, Arm arm)
    {
        Sheet at = arm.Along(s, 0);
        at.Part("-20,-14! -4,-22 14,-21 27,-10! 31,16! 6,24 -20,14!", d.Main, 2.3f, 7);
        at.Band("-20,12 6,21 31,13", d.Second, 8, 1.7f);
    }

    static void Puff(Sheet s, Draft d, Arm arm, Tone tone, Tone band, float size)
    {
        Sheet at = arm.Along(s, 0, size, size);
        using SKPath puff = at.Closed("-16,-17 0,-24 18,-19 31,0 33,26 25,50! 0,56 -24,50! -31,26 -28,0");
        at.Piece(puff, tone, 0, 9);
        at.Drape(puff, tone);
        using SKPath joint = SetInSleeve.Joint(d, arm);
        s.Outside(joint, () => at.Outline(puff, tone.Line, 2.3f));
        foreach (float x in (float[])[-15, -5, 6, 16])
            at.Fold($"{x},52 {x * 1.35f},34 {x * 1.2f},16", tone.Deep.Alpha(0.8f), 2, 0.9f, 0.05f);
        foreach (float x in (float[])[-8, 4, 14])
            at.Fold($"{x},-20 {x * 1.3f},-8 {x * 1.6f},4", tone.Shade, 2.2f, 0.9f, 0.05f);
        at.Band("-24,52 0,58 24,52", band, 9, 1.9f);
    }

    static void LongPuff(Sheet s, Draft d, Arm arm)
    {
        Sheet at = arm.Along(s, 1.62f);
        foreach (float x in (float[])[-14, -5, 5, 14])
            at.Fold($"{x},2 {x * 1.1f},-16 {x * 1.2f},-34", d.Main.Deep.Alpha(0.7f), 1.8f, 0.9f, 0.05f);
        Ornaments.Frill(at, "-18,1 0,4 18,1", d.Second, 17, 7, 1.7f);
        at.Band("-20,0 0,4 20,0", d.Accent, 7, 1.7f);
        Puff(s, d, arm, d.Main, d.Accent, 0.9f);
    }

    /// <summary>A wide sleeve that always hangs straight down from the forearm, however the arm is held.</summary>
    static void Wide(Sheet s, Draft d, Arm arm, float drop)
    {
        if (arm.IsUpright)
        {
            Fallen(s, d, arm, drop);
            return;
        }
        SetInSleeve cut = Of(d).Cut!(d, arm);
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
        SetInSleeve cut = Of(d).Cut!(d, arm);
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
    static float OverLongEnd(Arm arm) => arm.Hand == "none" ? 1.88f : 2;

    /// <summary>The sheet at the end of a sleeve that is too long. The sleeve of a hidden hand is wider, and reaches up to the fingers.</summary>
    static Sheet OverLongHem(Sheet s, Arm arm) =>
        arm.Hand == "hidden" ? arm.Along(s, 2, 1.16f).Placed(0, 18) : arm.Along(s, OverLongEnd(arm));

    static void OverLong(Sheet s, Draft d, Arm arm)
    {
        // It widens to its end without a seam. Only the end is drawn anew: the rest already runs out into the top.
        SetInSleeve cut = Of(d).Cut!(d, arm);
        Sheet at = OverLongHem(s, arm);
        using SKPath hem = at.Closed("-40,-24! 40,-24! 40,40! -40,40!"),
            end = Solid.JoinOwned(arm.Shape(cut.Ease, 0, cut.To, cut.Flare), at.Closed("-18,-20! 18,-20! 21,0 24,20! 0,27 -24,20! -21,0"));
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
    static SKPath OutOfOverLong(Sheet s, Arm arm) => OverLongHem(s, arm).Closed("-22,20! 0,13 22,20! 90,20! 90,110! -90,110! -90,20!");

    /// <summary>Where a bell sleeve begins, its length and the width of its opening. It slides down a raised arm.</summary>
    static (Sheet At, float Length, float Width) BellOf(Sheet s, Arm arm)
    {
        const float From = 1.14f;
        return (arm.Along(s, From), arm.Length(From, arm.IsRaised ? 1.7f : 1.85f), arm.IsRaised ? 33 : 42);
    }

    /// <summary>All beyond the near edge of a bell sleeve: there the wrist is in front of the lining.</summary>
    static SKPath? OutOfBell(Sheet s, Arm arm)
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

    static void Bell(Sheet s, Draft d, Arm arm)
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
        at.Band("-20,-8 0,-12 20,-8", d.Accent, 7, 1.7f);
    }

    /// <summary>A wide half sleeve with a turned-up hem.</summary>
    static void Rolled(Sheet s, Draft d, Arm arm)
    {
        var cut = new SetInSleeve(d.Main, 6, 0.74f, 3);
        Sheet at = arm.Along(s, cut.To);
        using SKPath below = at.Closed(Below);
        s.Outside(below, () => cut.DrawUpper(s, d, arm));
        at.Band("-25,-3 0,2 25,-3", d.Accent, 13, 2);
        at.Fold("-14,-14 -4,-24 4,-28", d.Main.Deep, 2, 0.9f, 0.1f);
    }

    /// <summary>The cuffs of shirtsleeves that are rolled up to below the elbow.</summary>
    static void RolledUp(Sheet s, Arm arm, Tone cloth)
    {
        const float To = 1.2f;
        Sheet at = arm.Along(s, To);
        float width = (arm.RadiusAt(To) + 7.5f) / arm.SizeAt(To);
        at.Band($"{-width},-5 0,-1 {width},-5", cloth, 9, 1.9f);
        at.Band($"{-width},3 0,7 {width},3", cloth, 9, 1.9f);
    }

    static void Cuff(Sheet s, Arm arm, Tone tone) => arm.Along(s, CuffAt(arm)).Band("-16,0 0,3 16,0", tone, 12, 1.9f);

    /// <summary>Where a buttoned cuff is. On a short forearm it would hide the wrist behind the closed hand.</summary>
    static float CuffAt(Arm arm) => arm.Hand == "none" && arm.Length(1, 2) < 70 * arm.Limb ? 1.58f : 1.84f;

    static void Cuffed(Sheet s, Draft d, Arm arm)
    {
        Sheet at = arm.Along(s, 1.5f);
        using SKPath cuff = at.Closed("-21,0! 0,5 21,0! 27,36! 0,43 -27,36!");
        at.Piece(cuff, d.Accent, 2.2f, 6);
        at.Band("-26,34 0,41 26,34", d.Metal, 4.5f, 1.4f);
        foreach (float y in (float[])[13, 25])
            Ornaments.Button(at.Placed(-10, y), d.Metal, 4);
    }

    static void Epaulette(Sheet s, Draft d, Arm arm)
    {
        Sheet shoulder = arm.Along(s, 0);
        using SKPath board = shoulder.Closed("-26,-12! -8,-24 14,-24 30,-10! 30,2 0,8 -26,2!");
        shoulder.Piece(board, d.Metal, 2, 5);
        Ornaments.Frill(shoulder, "-25,2 0,8 29,2", d.Metal, 16, 11, 1.4f);
    }

    static void Detached(Sheet s, Draft d, Arm arm)
    {
        const float From = 0.62f;
        Sheet low = arm.Along(s, 1.74f),
            high = arm.Along(s, From + 0.02f);
        using SKPath sleeve = arm.Shape(6, From, 1.8f, 7),
            raised = arm.IsRaised ? arm.Forearm(6, From, 1.8f, 7) : new SKPath(),
            below = low.Closed(Below),
            above = high.Closed(Above),
            end = above.Op(raised, SKPathOp.Difference) ?? new SKPath();
        s.Outside(below, () => s.Outside(end, () => s.Piece(sleeve, d.Main, 2.2f, 8)));
        Creases.Elbow(s, arm, d.Main, 6);
        Ornaments.Frill(low, "-22,-2 0,2 22,-2", d.Second, 24, 8, 1.8f);
        low.Band("-22,-2 0,2 22,-2", d.Accent, 8, 1.7f);
        s.Outside(raised, () =>
        {
            Ornaments.Frill(high, "21,2 0,-2 -21,2", d.Second, 13, 8, 1.6f);
            high.Band("-21,2 0,6 21,2", d.Accent, 7, 1.7f);
        });
    }

    static void Gloves(Sheet s, Draft d, Arm arm, Tone cloth, float from)
    {
        Sheet top = arm.Along(s, from);
        using SKPath glove = arm.Shape(2.5f, from, 1.98f),
            fore = arm.Forearm(4),
            above = top.Closed(Above),
            end = above.Op(fore, SKPathOp.Difference) ?? new SKPath();
        s.Outside(end, () => s.Piece(glove, cloth, 2.1f, 6));
        if (Hand(d) == cloth)
            ArmArtist.Hand(s, d, arm, 2.5f);
        top.Band("-17,-2 0,2 17,-2", d.Accent, 7, 1.7f);
        Creases.Elbow(s, arm, cloth, 2.5f);
    }

    static void Pauldron(Sheet s, Draft d, Arm arm, float size)
    {
        Sheet at = arm.Along(s, 0, size, size);
        for (int i = 2; i >= 0; i--)
        {
            float y = i * 20;
            using SKPath plate = at.Closed(
                $"-31,{y - 2}! -22,{y - 24} 0,{y - 33} 24,{y - 26} 35,{y - 4}! 34,{y + 20}! 2,{y + 29} -30,{y + 19}!"
            );
            at.Piece(plate, d.Main, 2.3f, 8);
            at.Band($"-29,{y + 16} 2,{y + 25} 33,{y + 16}", d.Metal, 5, 1.5f);
        }
        at.Trim("-14,-18 2,-25 16,-20", SKColors.White.Alpha(0.8f), 4.5f, 0.1f, 0.1f);
        Ornaments.Jewel(at.Placed(2, -2), d, 6);
    }

    /// <summary>Plates on the forearm and on the tip of the elbow.</summary>
    static void Vambrace(Sheet s, Draft d, Arm arm)
    {
        Sheet top = arm.Along(s, 1.26f),
            wrist = arm.Along(s, 1.88f);
        float length = arm.Length(1.26f, 1.88f) / arm.Limb;
        top.Part($"-20,-6! 0,4 20,-6! 20,{length * 0.4f} 15,{length}! 0,{length + 5} -15,{length}! -20,{length * 0.4f}", d.Main, 2.3f, 7);
        top.Stroke($"3,8 4,{length * 0.5f} 2,{length - 4}", d.Main.Deep.Alpha(0.6f), 2, 0.5f, 0.2f);
        wrist.Band("-17,0 0,4 17,0", d.Metal, 7, 1.7f);

        SKPoint up = arm.Shoulder - arm.Elbow,
            down = arm.Wrist - arm.Elbow,
            tip = Curve.Scaled(up, -1 / MathF.Max(up.Length, 1)) - Curve.Scaled(down, 1 / MathF.Max(down.Length, 1));
        // A straight arm shows the plate from the front.
        float bent = MathF.Min(tip.Length, 1),
            degrees = bent < 0.4f ? 0 : Curve.Tilt(tip);
        SKPoint at = arm.Elbow + Curve.Scaled(tip, 5 * arm.Limb);
        Sheet elbow = s.Placed(at.X, at.Y, arm.Limb, arm.Limb, degrees);
        // A plate with a ridge down to its point, in a narrow rim.
        elbow.Part("0,-17! 12,-13 17,-3! 10,9 0,20! -10,9 -17,-3! -12,-13", d.Metal, 2.3f, 3);
        elbow.Part("0,-12! 8,-9 12,-2! 7,6 0,14! -7,6 -12,-2! -8,-9", d.Main, 1.5f, 4);
        elbow.Stroke("0,-11 0.6,2 0,13", d.Main.Line, 1.5f, 0.5f, 0.3f);
    }
}
