namespace VEM.ContentBuilding.Portraits;

/// <summary>What is worn from the waist down to the knees.</summary>
static class Skirts
{
    static readonly Words<Skirt> skirts = new("skirt")
    {
        ["pleated"] = new(Pleated, Hem: 792),
        ["long_hakama"] = new(Hakama, Flow: 1000),
        ["shorts"] = new(Shorts, Hem: 708, Sways: false),
        ["tassets"] = new(Tassets, Hem: 834),
        ["layered_long"] = new(LayeredLong, Flow: 1000),
        ["trousers"] = new((s, d) => Trousers(s, Tone.Mix(d.Main.Base, Tone.Ink, 0.35f)), Sways: false),
        ["breeches"] = new(Breeches, Sways: false),
        ["tiered_frill"] = new(TieredFrill, Hem: 804),
        ["puffy"] = new(Puffy, Hem: 768) { BeginsAnywhere = true },
        ["split_wrap"] = new(SplitWrap, Hem: 790),
        ["ball_gown"] = new(BallGown, Flow: 1000),
        ["pocket_skirt"] = new(PocketSkirt, Hem: 746),
        ["long_robe"] = new(LongRobe, Flow: 1000) { IsGathered = true },
        ["armour_coat"] = new(ArmourCoat, Flow: 1000),
        ["front_panel"] = new(FrontPanel, Hem: 752),
        ["coat_hem"] = new(CoatHem),
        ["long_apron"] = new(LongApron, Hem: 900),
        ["a_line"] = new(ALine, Hem: 816),
    };

    public static Skirt Of(string word) => skirts[word];

    public static void Draw(Draft d)
    {
        Skirt skirt = d.Skirt;
        if (d.Top.IsShort && !skirt.BeginsAnywhere)
            throw new InvalidDataException($"The top '{d.Dress.Top}' ends above the waist, where the skirt '{d.Dress.Skirt}' begins.");
        float end = skirt.Flow;
        d.BodyFlow("skirt_r", $"-42,540 -62,{540 + (end - 540) * 0.5f} -76,{end}");
        d.BodyFlow("skirt_l", $"42,540 62,{540 + (end - 540) * 0.5f} 76,{end}");
        d.Figure.Draw(
            new("skirt", "hips") { Flows = ["skirt_r", "skirt_l"] },
            s => skirt.Draw(s, d),
            skirt.Sways ? d.Stance.Hanging : d.Stance.Body
        );
    }

    /// <summary>How far above its trim a hem has its signs, as a share of the skirt's length.</summary>
    const float SignsAboveTrim = 0.1f;

    /// <summary>A line of trim that follows the cloth, and in the second form a row of signs above it.</summary>
    /// <param name="covered">The share of the cloth in its middle that an apron or a panel covers. No sign lies on its edge.</param>
    static void Hem(Sheet s, Draft d, SkirtCut cut, SKPath cloth, float down, Tone tone, float width = 7, float covered = 0) =>
        s.Inside(cloth, () =>
        {
            s.Band(cut.Row(down), tone, width, 1.3f);
            if (!d.Dress.Rich)
                return;
            foreach (float across in covered > 0 ? Beside(covered) : [-0.81f, -0.54f, -0.27f, 0, 0.27f, 0.54f, 0.81f])
            {
                SKPoint at = cut.At(across, down - SignsAboveTrim);
                using SKPath sign = Ornaments.Sign(s.Placed(at.X, at.Y, 0.7f, 0.7f), d.Dress.Motif);
                s.Fill(sign, d.Metal.Base);
            }
        });

    /// <summary>Evenly distributes signs on both sides of what covers the middle.</summary>
    static IEnumerable<float> Beside(float covered)
    {
        int count = Math.Max(1, (int)MathF.Round((1 - covered) / 0.27f));
        for (int i = 0; i < count; i++)
        {
            float across = covered + (1 - covered) * (i + 0.42f) / count;
            yield return -across;
            yield return across;
        }
    }

    /// <summary>How far down a skirt that reaches beyond the figure's end its trim lies. There it is still visible on both sides.</summary>
    static float AboveEnd(Draft d, SkirtCut cut) => (d.Stance.Build.Bottom - 84 - cut.Top) / (cut.Hem - cut.Top);

    static void Pleated(Sheet s, Draft d)
    {
        var under = new SkirtCut(512, 792, 52, 132, 12, Wave: 7);
        using SKPath lace = under.Draw(s, d.Main);
        var cut = new SkirtCut(506, 770, 52, 136, 13, Bell: 0.72f, IsPleated: true);
        using SKPath cloth = cut.Draw(s, d.Second);
        Hem(s, d, cut, cloth, 0.88f, d.Metal, 6);
    }

    static void Hakama(Sheet s, Draft d)
    {
        var cut = new SkirtCut(500, 1080, 54, 176, 9, Bell: 0.8f, IsPleated: true);
        using SKPath cloth = cut.Draw(s, d.Second);
        Hem(s, d, cut, cloth, AboveEnd(d, cut), d.Accent, 9);
        s.Band(cut.Row(0.025f), d.Second, 18);
    }

    static void Shorts(Sheet s, Draft d)
    {
        using SKPath shorts = s.Mirrored("0,512! 28,510 54,502! 76,570 88,640 92,700! 52,716 12,704! 5,672! 0,668!");
        s.Piece(shorts, d.Accent, 2.3f, 8);
        s.Stroke("0,506 1,590 0,668", d.Accent.Line, 2, 0.8f, 0.6f);
        s.Both(half =>
        {
            Creases.Pull(half, d.Accent, "88,622 66,646 34,656", 7);
            Creases.Pull(half, d.Accent, "40,700 44,676 58,650", 6);
            Creases.Pull(half, d.Accent, "30,510 34,540 36,580", 6);
            half.Stroke("60,560 66,590 84,606", d.Accent.Line, 1.8f, 0.8f, 0.8f);
            half.Band("11,698 52,710 91,693", d.Second, 9, 1.7f);
        });
    }

    static void Tassets(Sheet s, Draft d)
    {
        var cut = new SkirtCut(506, 830, 52, 132, 9, Bell: 0.75f);
        using SKPath cloth = cut.Draw(s, d.Second);
        Hem(s, d, cut, cloth, 0.93f, d.Metal);
        var white = new SkirtCut(506, 780, 52, 118, 4, Bell: 0.75f);
        using SKPath panel = white.Draw(s, d.Accent, from: -0.28f, to: 0.28f);
        s.Both(half =>
        {
            Plate(half, d, "26,512! 56,504 84,560 112,640! 92,676 62,680 38,660! 34,580!");
            Plate(half, d, "54,510! 64,512 96,568 128,632! 134,668! 112,690 94,676! 76,590!");
        });
    }

    static void Plate(Sheet s, Draft d, string points)
    {
        using SKPath plate = s.Closed(points);
        s.Piece(plate, d.Main, 2.3f, 8);
        s.Inside(plate, () => s.Border(plate, d.Metal.Base, 9));
        s.Outline(plate, d.Main.Line, 2.3f);
    }

    static void LayeredLong(Sheet s, Draft d)
    {
        var low = new SkirtCut(512, 1090, 54, 190, 9, Bell: 0.85f);
        using SKPath below = low.Draw(s, d.Second);
        Hem(s, d, low, below, AboveEnd(d, low), d.Accent, 5);
        var middle = new SkirtCut(512, 900, 54, 160, 8, Bell: 0.8f, Dip: -60, Wave: 12);
        using SKPath layer = middle.Draw(s, d.Main);
        Hem(s, d, middle, layer, 0.94f, d.Metal, 5);
        var high = new SkirtCut(510, 690, 54, 118, 7, Bell: 0.75f, Dip: -30, Wave: 10);
        using SKPath top = high.Draw(s, d.Second);
        Hem(s, d, high, top, 0.92f, d.Metal, 5);
        // In the second form, rows of signs follow the hems.
        if (!d.Dress.Rich)
            Ornaments.Scatter(s, d, [(-70, 800, 1), (-20, 770, 0.7f), (46, 800, 0.9f), (92, 800, 0.7f), (-104, 812, 0.6f)]);
    }

    /// <summary>Close-fitting trousers with the tops of high boots.</summary>
    static void Breeches(Sheet s, Draft d)
    {
        Trousers(s, d.Second.Base);
        Tone leather = Materials.DarkLeather;
        s.Both(half =>
        {
            using SKPath boot = half.Closed("7,838! 42,856 79,832! 74,900 66,1060! 14,1060! 12,930");
            half.Piece(boot, leather, 2.4f, 9);
            half.Band("10,846 42,864 75,840", d.Metal, 7, 1.7f);
            using SKPath cuff = half.Closed("5,838! 42,856 79,830! 80,870 43,895 6,874!");
            half.Piece(cuff, Dye.Leather("#8a5440"), 2.3f, 7);
            half.Trim("66,910 58,960 56,1040", leather.Light.Alpha(0.6f), 6, 0.1f, 0.1f);
        });
    }

    static void Trousers(Sheet s, SKColor color)
    {
        Tone tone = Dye.Cloth(color);
        using SKPath trousers = s.Mirrored(
            "0,504! 54,500! 68,575 75,640 75,740 68,860 60,950 57,1010 59,1060! 22,1060! 20,940 9,780 1,690! 0,684!"
        );
        s.Piece(trousers, tone, 2.3f, 10);
        s.Band("-55,507 -28,514 0,516 28,514 55,507", tone, 14, 1.8f);
        s.Stroke("0,524 2,600 0,684", tone.Line, 2, 0.8f, 0.8f);
        s.Both(half =>
        {
            // Ironed creases run down the front.
            using SKPath side = half.Closed("42,580 43,700 42,840 40,1060! 58,1060! 68,840 76,640!");
            half.Haze(side, tone.Shade.Alpha(0.35f), 4);
            half.Stroke("43,570 45,700 43,840 40,1060", tone.Deep.Alpha(0.45f), 2, 0.1f, 0.6f);
            Creases.Pull(half, tone, "5,700 14,740 16,800", 7);
            Creases.Pull(half, tone, "62,892 52,882 34,886", 8);
            Creases.Pull(half, tone, "24,930 38,910 56,903", 7);
            half.Trim("38,640 38,760 36,870", tone.Light.Alpha(0.35f), 5, 0.1f, 0.1f);
            half.Stroke("56,552 59,586 73,606", tone.Line, 1.8f, 0.8f, 0.8f);
        });
    }

    static void TieredFrill(Sheet s, Draft d)
    {
        (float Hem, float Width, Tone Tone)[] tiers = [(800, 158, d.Accent), (756, 152, d.Main), (700, 138, d.Second), (632, 112, d.Main)];
        foreach ((float hem, float width, Tone tone) in tiers)
        {
            var cut = new SkirtCut(512, hem, 52, width, 11, Bell: 0.6f, Wave: 10);
            using SKPath cloth = cut.Draw(s, tone);
            s.Inside(cloth, () => s.Band(cut.Row(0.9f), tone == d.Main ? d.Second : d.Main, 4, 1));
        }
    }

    static void Puffy(Sheet s, Draft d)
    {
        float top = d.Top.Waist,
            wide = d.Top.WaistWidth;
        var lace = new SkirtCut(top + 10, 764, wide, 150, 13, Bell: 0.55f, Wave: 9);
        using SKPath below = lace.Draw(s, d.Second);
        var cut = new SkirtCut(top, 738, wide, 152, 10, Bell: 0.5f, Wave: 13);
        using SKPath cloth = cut.Draw(s, d.Main);
        Hem(s, d, cut, cloth, 0.86f, d.Accent, 5);
        if (d.Top.HasApron)
        {
            var apron = new SkirtCut(508, 704, 44, 96, 5, Bell: 0.6f, Wave: 8);
            using SKPath white = apron.Draw(s, d.Second);
            s.Inside(white, () => s.Band(apron.Row(0.9f), d.Accent, 5, 1.2f));
        }
        else if (!d.Dress.Rich)
            Ornaments.Scatter(
                s,
                d,
                d.Accent.Base,
                [(-70, 640, 0.7f), (-24, 600, 0.55f), (26, 660, 0.7f), (74, 610, 0.55f), (-104, 690, 0.5f), (106, 676, 0.5f)]
            );
    }

    static void SplitWrap(Sheet s, Draft d)
    {
        var under = new SkirtCut(510, 772, 53, 112, 6, Bell: 0.75f);
        using SKPath below = under.Draw(s, d.Second);
        var left = new SkirtCut(508, 790, 54, 128, 4, Bell: 0.8f, Wave: 6);
        using SKPath a = left.Draw(s, d.Main, from: -1, to: -0.12f);
        using SKPath b = left.Draw(s, d.Main, from: 0.06f, to: 1);
        s.Inside(a, () => s.Band(left.Row(0.94f, -1, -0.12f), d.Accent, 7, 1.4f));
        s.Inside(b, () => s.Band(left.Row(0.94f, 0.06f, 1), d.Accent, 7, 1.4f));
        Ornaments.Scatter(s, d, [(-70, 680, 0.8f), (-88, 730, 0.55f), (66, 640, 0.6f), (88, 716, 0.85f)]);
    }

    static void BallGown(Sheet s, Draft d)
    {
        var under = new SkirtCut(520, 1100, 54, 236, 12, Bell: 0.6f);
        using SKPath below = under.Draw(s, d.Second);
        for (int i = 0; i < 3; i++)
            Ornaments.Frill(s, under.Row(0.36f + i * 0.17f, -0.62f, 0.62f), d.Second, 26, 11, 1.7f);
        var over = new SkirtCut(512, 1080, 54, 240, 5, Bell: 0.6f, Wave: 20);
        foreach (int side in (int[])[-1, 1])
        {
            using SKPath drape = s.Closed(side < 0 ? Drape(-1) : Drape(1));
            // Straight folds would cross those that follow the cut.
            s.Piece(drape, d.Main with { Sheen = Sheen.Plain }, 2.4f, 12);
            s.Inside(drape, () =>
            {
                // Long folds fall from the waist, and others rise from the hem between them.
                foreach (float u in (float[])[0.42f, 0.58f, 0.74f, 0.9f])
                {
                    (SKPoint a, SKPoint b, SKPoint c) = (over.At(u * side, 0.02f), over.At(u * side, 0.3f), over.At(u * side, 0.7f));
                    Creases.Pull(s, d.Main, $"{a.X},{a.Y} {b.X},{b.Y} {c.X},{c.Y}", 11);
                    (a, b, c) = (over.At((u + 0.07f) * side, 1), over.At((u + 0.07f) * side, 0.7f), over.At((u + 0.06f) * side, 0.35f));
                    Creases.Pull(s, d.Main, $"{a.X},{a.Y} {b.X},{b.Y} {c.X},{c.Y}", 24);
                }
            });
            s.Band(side < 0 ? Edge(-1) : Edge(1), d.Metal, 5, 1.5f);
            foreach ((float x, float y) in ((float, float)[])[(50, 640), (98, 800)])
                Ornaments.Rose(s.Placed(x * side, y), d.Main, 15);
        }

        static string Edge(int side) =>
            $"{8 * side},540 {30 * side},590 {52 * side},660 {84 * side},740 {112 * side},860 {140 * side},1060";
        static string Drape(int side) =>
            $"{4 * side},532! {52 * side},514! {120 * side},590 {174 * side},690 {212 * side},840 {238 * side},1070! {140 * side},1070! {112 * side},860 {84 * side},740 {52 * side},660 {30 * side},590";
    }

    static void PocketSkirt(Sheet s, Draft d)
    {
        var cut = new SkirtCut(508, 742, 54, 122, 6, Bell: 0.75f);
        using SKPath cloth = cut.Draw(s, d.Main);
        s.Inside(cloth, () => s.Band(cut.Row(0.93f), d.Accent, 9, 1.4f));
        s.Both(half =>
        {
            using SKPath pocket = half.Closed("34,588! 78,578! 88,640 80,656 52,662 42,652!");
            half.Piece(pocket, d.Main, 2, 5);
            half.Band("34,590 56,587 78,580", d.Second, 8, 1.5f);
        });
    }

    static void LongRobe(Sheet s, Draft d)
    {
        var cut = new SkirtCut(500, 1090, d.Top.WaistWidth, 178, 8, Bell: 0.85f);
        using SKPath cloth = cut.Draw(s, d.Main);
        Hem(s, d, cut, cloth, AboveEnd(d, cut), d.Metal, 6, covered: 0.25f);
        var front = new SkirtCut(506, 1090, 58, 170, 3, Bell: 0.85f);
        using SKPath panel = front.Draw(s, d.Second, from: -0.25f, to: 0.25f);
        s.Band(Line(front, -0.25f), d.Metal, 4, 1.2f);
        s.Band(Line(front, 0.25f), d.Metal, 4, 1.2f);
        // None lies on the trim, or in the second form on the row above it.
        float trim = cut.At(0.6f, AboveEnd(d, cut)).Y,
            row = d.Dress.Rich ? cut.At(0.6f, AboveEnd(d, cut) - SignsAboveTrim).Y : float.PositiveInfinity;
        (float X, float Y, float Size)[] signs =
        [
            (-78, 680, 0.7f),
            (-104, 800, 0.9f),
            (-62, 860, 0.6f),
            (74, 640, 0.6f),
            (92, 760, 0.9f),
            (118, 880, 0.7f),
            (66, 840, 0.5f),
        ];
        Ornaments.Scatter(s, d, [.. signs.Where(sign => sign.Y < row - 24 && MathF.Abs(sign.Y - trim) > 24)]);
    }

    /// <summary>A line down the cloth.</summary>
    static string Line(SkirtCut cut, float across) =>
        string.Join(' ', Enumerable.Range(0, 7).Select(i => cut.At(across, i / 6f)).Select(p => $"{p.X},{p.Y}"));

    static void ArmourCoat(Sheet s, Draft d)
    {
        var cut = new SkirtCut(506, 960, 62, 132, 5, Bell: 0.85f, Wave: 22);
        // Between the legs, the back of the coat covers the hair and the cape.
        using SKPath back = cut.Draw(s, Dye.Cloth(d.Second.Deep), from: -0.3f, to: 0.3f);
        Trousers(s, Tone.Mix(d.Main.Base, Tone.Ink, 0.5f));
        using SKPath a = cut.Draw(s, d.Second, from: -1, to: -0.2f);
        using SKPath b = cut.Draw(s, d.Second, from: 0.2f, to: 1);
        s.Both(half =>
        {
            for (int i = 2; i >= 0; i--)
                Plate(
                    half,
                    d,
                    $"20,{520 + i * 38}! 60,{508 + i * 40} {88 + i * 8},{560 + i * 44}! {74 + i * 8},{598 + i * 44} {30 + i * 2},{588 + i * 40}!"
                );
        });
    }

    static void FrontPanel(Sheet s, Draft d)
    {
        var cut = new SkirtCut(506, 750, 53, 116, 7, Bell: 0.75f);
        using SKPath cloth = cut.Draw(s, d.Second);
        s.Inside(cloth, () => s.Band(cut.Row(0.92f), d.Metal, 6, 1.4f));
        var front = new SkirtCut(510, 960, 50, 92, 3, Bell: 0.9f, Wave: 4);
        using SKPath panel = front.Draw(s, d.Main, from: -0.62f, to: 0.62f);
        s.Inside(panel, () => s.Border(panel, d.Accent.Base, 15));
        s.Outline(panel, d.Main.Line, 2.2f);
        Ornaments.Scatter(s, d, d.Metal.Base, [(-10, 640, 1.5f), (14, 720, 1.1f), (-14, 790, 1.3f), (12, 866, 1)]);
    }

    /// <summary>The lower part of a coat, open over trousers.</summary>
    static void CoatHem(Sheet s, Draft d)
    {
        Trousers(s, Tone.Mix(d.Main.Base, Tone.Ink, 0.45f));
        var cut = new SkirtCut(500, 690, 57, 116, 5, Bell: 0.7f, Wave: 5);
        foreach ((float from, float to) in ((float, float)[])[(-1, -0.12f), (0.12f, 1)])
        {
            using SKPath flap = cut.Draw(s, d.Main, from: from, to: to);
            s.Inside(flap, () =>
            {
                foreach (float down in (float[])[0.34f, 0.58f])
                    s.Stroke(cut.Row(down, from, to), d.Second.Base.Alpha(0.75f), 2, 0.8f, 0.8f);
                s.Band(cut.Row(0.92f, from, to), d.Accent, 15, 1.5f);
                s.Border(flap, d.Accent.Base, 12);
            });
            s.Outline(flap, d.Main.Line, 2.2f);
        }
    }

    static void LongApron(Sheet s, Draft d)
    {
        var cut = new SkirtCut(506, 896, 54, 148, 8, Bell: 0.85f);
        using SKPath cloth = cut.Draw(s, d.Second);
        Hem(s, d, cut, cloth, 0.93f, d.Accent, 8, covered: 0.83f);
        var apron = new SkirtCut(504, 846, 50, 112, 3, Bell: 0.85f, Wave: 5);
        using SKPath linen = apron.Draw(s, d.Main, from: -0.96f, to: 0.96f);
        s.Inside(linen, () => s.Band(apron.Row(0.92f, -0.96f, 0.96f), d.Accent, 6, 1.2f));
        using SKPath pocket = s.Closed("-34,606! 38,606! 36,668 26,676 -22,676 -32,668!");
        s.Piece(pocket, d.Main, 2, 5);
        Ornaments.Brooch(s.Placed(2, 640, 1.2f, 1.2f), d);
    }

    static void ALine(Sheet s, Draft d)
    {
        var cut = new SkirtCut(506, 812, 54, 130, 6, Bell: 0.75f);
        using SKPath cloth = cut.Draw(s, d.Main);
        Hem(s, d, cut, cloth, 0.9f, d.Second, 10);
        s.Inside(cloth, () => s.Band(cut.Row(0.83f), d.Metal, 3.5f, 1));
    }
}
