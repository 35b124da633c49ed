namespace VEM.ContentBuilding.Portraits;

/// <summary>Cloth that hangs from the shoulders or flies behind the body.</summary>
static class Capes
{
    static readonly Words<Action<Draft>> capes = new("cape")
    {
        ["none"] = _ => { },
        ["short"] = d => Back(d, d.Accent, d.Main, 700, 168, 6),
        ["long"] = d => Back(d, d.Top.Sheen == Sheen.Metal ? d.Second : d.Accent, d.Metal, 1010, 196, 7),
        ["torn_long"] = Torn,
        ["hooded"] = d => Back(d, d.Second, d.Metal, 960, 206, 7),
        ["mantle"] = Mantle,
        ["shoulder"] = d => Shoulder(d, d.Second, d.Metal, 404, onlyLeft: false),
        ["shawl"] = Shawl,
        ["coat_tails"] = d => Back(d, d.Main, d.Accent, 930, 158, 5),
        ["scarf_tails"] = ScarfTails,
        ["heavenly_ribbon"] = HeavenlyRibbon,
        ["fur_mantle"] = FurMantle,
        ["back_bow"] = BackBow,
    };

    /// <summary>How far above the end of the figure the hem of a long cape hangs.</summary>
    const float AboveEnd = 110;

    public static void Draw(Draft d) => capes[d.Dress.Cape](d);

    static void Mantle(Draft d)
    {
        Back(d, d.Accent, d.Metal, 880, 176, 6);
        Shoulder(d, d.Accent, d.Metal, 418, onlyLeft: true);
    }

    static void FurMantle(Draft d)
    {
        Back(d, d.Main, d.Metal, 1010, 196, 7);
        Fur(d);
    }

    static void Flows(Draft d, float hem, float width)
    {
        foreach (int side in (int[])[-1, 1])
        {
            float far = width * 0.7f * side;
            d.BodyFlow(
                side < 0 ? "cape_r" : "cape_l",
                $"{56 * side},340 {far * 0.75f},{340 + (hem - 340) * 0.35f} {far},{340 + (hem - 340) * 0.7f} {far},{hem}",
                "chest"
            );
        }
    }

    static void Back(Draft d, Tone cloth, Tone trim, float hem, float width, int folds)
    {
        // The breeze lifts one side. Where the figure fades out, only the other side would keep its hem.
        hem = MathF.Min(hem, d.Stance.Build.Bottom - AboveEnd);
        Flows(d, hem, width);
        d.Hung(new("cape_back", "chest") { Flows = ["cape_r", "cape_l"] }, s =>
        {
            var cut = new SkirtCut(306, hem, 74, width, folds, Bell: 0.75f, Dip: -20, Wave: 16);
            Tone dim = Inside(cloth);
            using SKPath cape = cut.Draw(s, dim, line: 2.4f);
            s.Inside(cape, () => s.Border(cape, trim.Base, 11));
            s.Outline(cape, dim.Line, 2.4f);
        });
    }

    static void Torn(Draft d)
    {
        Flows(d, 980, 236);
        d.Hung(new("cape_back", "chest") { Flows = ["cape_r", "cape_l"] }, s =>
        {
            Tone cloth = Inside(d.Second);
            using SKPath cape = s.Closed(
                "-76,306! 0,300 76,306! 130,420 176,600 214,800 240,930! 206,900! 196,990! 168,930! 150,1000! 110,950! 90,1010! 0,1000! -90,1010! -110,950! -150,1000! -168,930! -196,990! -206,900! -240,930! -214,800 -176,600 -130,420"
            );
            s.Piece(cape, cloth, 2.5f, 14);
            s.Inside(cape, () => s.Both(half =>
                {
                    half.Trim("196,960 170,760 116,500", cloth.Deep, 5, 0.9f, 0.05f);
                    half.Trim("150,980 132,800 96,560", cloth.Deep, 4, 0.9f, 0.05f);
                    half.Fold("226,900 196,740 150,540", cloth.Line, 2.2f, 0.9f, 0.05f);
                }));
        });
    }

    /// <summary>The inner side of a cape, which is a little darker than the cloth, so that the body stands out before it.</summary>
    static Tone Inside(Tone cloth) => Dye.Cloth(Tone.Mix(Tone.Multiply(cloth.Base, 0.83f, 0.79f, 0.82f), cloth.Shade, 0.4f));

    /// <summary>A short cape over the arms.</summary>
    static void Shoulder(Draft d, Tone cloth, Tone trim, float hem, bool onlyLeft) =>
        d.OnBody(new("mantle", "chest", "shoulder_cape") { Flows = ["spine"] }, s =>
        {
            void Half(Sheet half)
            {
                using SKPath cape = half.Closed(
                    $"10,304! 26,286 62,290 103,318 121,{hem - 34} 130,{hem + 2}! 116,{hem - 4} 102,{hem + 12} 84,{hem + 2} 66,{hem + 10} 50,{hem - 8} 34,{hem - 26}! 28,364 18,332!"
                );
                half.Piece(cape, cloth, 2.4f, 9);
                half.Inside(cape, () => half.Border(cape, trim.Base, 9));
                half.Outline(cape, cloth.Line, 2.4f);
                Creases.Pull(half, cloth, $"84,{hem - 3} 80,{hem - 44} 64,326", 12);
                Creases.Pull(half, cloth, $"50,{hem - 13} 50,{hem - 48} 44,330", 10);
                Creases.Pull(half, cloth, $"115,{hem - 9} 110,{hem - 50} 92,326", 9);
            }
            if (onlyLeft)
                Half(s.Placed(0, 0, -0.92f, 1));
            else
                s.Both(Half);
            if (!d.Collar.HasBrooch)
                Ornaments.Brooch(s.Placed(onlyLeft ? -24 : 0, 316, 1.3f, 1.3f), d);
        });

    static void Shawl(Draft d)
    {
        Flows(d, 720, 180);
        d.Hung(new("cape_back", "chest") { Flows = ["cape_r", "cape_l"] }, s =>
        {
            Tone veil = d.Accent;
            s.Both(half =>
            {
                using SKPath cloth = half.Closed("60,306! 104,330 150,430 168,560 196,700! 150,690! 128,560 104,440 70,380");
                half.Fill(cloth, Sheet.Gradient(300, 700, veil.Light.Alpha(0.9f), veil.Base.Alpha(0.65f)));
                half.Outline(cloth, veil.Line.Alpha(0.8f), 2);
                half.Stroke("176,690 146,560 104,400", veil.Deep.Alpha(0.6f), 2.2f);
            });
        });
    }

    static void ScarfTails(Draft d)
    {
        d.Flow("cape_r", "chest", "-40,300 -130,350 -210,440 -250,560");
        d.Flow("cape_l", "chest", "-40,300 -110,380 -160,500 -180,640");
        d.Figure.Draw(new("cape_back", "chest") { Flows = ["cape_r", "cape_l"] }, s =>
        {
            Ornaments.Ribbon(s, "-30,316 -90,352 -138,420 -150,500 -196,580 -206,660", d.Accent, 46, 0.9f, 2.3f);
            Ornaments.Ribbon(s, "-30,300 -110,310 -176,360 -214,440 -270,480 -306,560", d.Accent, 48, 0.9f, 2.3f);
        });
    }

    static void HeavenlyRibbon(Draft d)
    {
        d.Flow("cape_r", "chest", "-90,330 -190,420 -214,560 -180,720");
        d.Flow("cape_l", "chest", "90,330 190,420 214,560 180,720");
        d.Figure.Draw(new("cape_back", "chest") { Flows = ["cape_r", "cape_l"] }, s =>
        {
            Ornaments.Ribbon(s, "0,96 -100,118 -180,200 -206,320 -186,430 -226,530 -192,630 -222,720 -276,780", d.Accent, 38, 3.2f, 2.1f);
            Ornaments.Ribbon(s, "0,96 100,118 180,200 206,320 186,430 226,530 192,630 222,720 276,780", d.Accent, 38, 3.2f, 2.1f);
        });
    }

    /// <summary>A large silk bow on the back of the waist. Its ends hang behind the skirt.</summary>
    static void BackBow(Draft d)
    {
        // It has the body's size and moves with the waist, but stays even when the body bends.
        var middle = new SKPoint(0, 506);
        SKPoint OnWaist(SKPoint at) => d.Stance.Body(middle) + Curve.Scaled(at - middle, d.Stance.Build.Height);
        foreach (int side in (int[])[-1, 1])
            d.Figure.AddFlow(
                side < 0 ? "cape_r" : "cape_l",
                "hips",
                [.. Curve.Read(Curve.OnSide("20,510 90,600 140,700 176,820", side)).Select(knot => OnWaist(knot.At))]
            );
        Tone silk = d.Accent with { Sheen = Sheen.Silk },
            lining = Dye.Cloth(silk.Shade);
        d.Figure.Draw(
            new("cape_back", "hips") { Flows = ["cape_r", "cape_l"] },
            s =>
                s.Both(half =>
                {
                    Cloth(
                        half,
                        "6,506! 60,560 104,640 134,730 146,812! 176,790! 212,800! 196,700 160,600 104,530 30,496!",
                        silk,
                        ["20,508 90,566 140,660 172,780", "24,504 104,556 156,640 184,716"]
                    );
                    // The loop is open at its end, and so its lining shows behind the cloth in front.
                    Cloth(half, "4,496! 56,420 110,376 166,366 206,392 216,440 214,496 198,534! 150,500! 120,440", lining, []);
                    Cloth(
                        half,
                        "4,492! 50,436 100,400 150,392 196,410! 186,448 184,492 198,534! 156,552 104,548 54,532 4,516!",
                        silk,
                        ["14,499 66,450 134,422", "14,504 84,484 166,478", "14,509 72,516 140,530"]
                    );
                }),
            OnWaist
        );

        void Cloth(Sheet half, string points, Tone tone, string[] folds)
        {
            using SKPath cloth = half.Closed(points);
            half.Piece(cloth, tone, 2.3f, 9);
            half.Inside(cloth, () =>
            {
                foreach (string fold in folds)
                    Creases.Pull(half, tone, fold, 18);
                half.Border(cloth, d.Metal.Base, 7);
            });
            half.Outline(cloth, tone.Line, 2.3f);
        }
    }

    static void Fur(Draft d) => d.OnBody(new("mantle", "chest", "fur") { Flows = ["spine"] }, s =>
        {
            Tone fur = Dye.Cloth("#fff8f2");
            s.Both(half => Ornaments.Frill(half, "124,326 94,316 60,312 30,324 8,350", fur, -28, 6, 2.2f));
            s.Both(half =>
            {
                foreach ((float x, float y) in ((float, float)[])[(104, 338), (80, 326), (50, 324), (28, 344)])
                    half.Trim($"{x},{y} {x + 3},{y + 10}", Tone.Ink, 4, 0.9f, 0.2f);
            });
            Ornaments.Jewel(s.Placed(0, 356), d, 9);
        });
}
