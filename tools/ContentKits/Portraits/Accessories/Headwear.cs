namespace VEM.ContentBuilding.Portraits;

/// <summary>What is worn in or on the hair, except hats: pins, bands, crowns, masks and horns.</summary>
static class Headwear
{
    const string Hairline = "-105,106 -98,78 -72,48 -36,31 0,26 36,31 72,48 98,78 105,106";

    public static void WaterPin(Sheet s, Draft d)
    {
        Sheet at = s.Placed(76, 66, 1, 1, 16);
        for (int i = 0; i < 5; i++)
        {
            Sheet petal = at.Placed(0, 0, 1, 1, i * 72);
            petal.Part("0,-3! 8,-12 6,-24 0,-29 -6,-24 -8,-12", d.Accent, 1.9f, 4);
        }
        Ornaments.Jewel(at, d, 6.5f);
        foreach ((float x, float length) in ((float, float)[])[(-12, 44), (0, 62), (12, 50)])
        {
            at.Stroke($"{x * 0.5f},14 {x},{length * 0.7f} {x},{length}", d.Metal.Shade, 2, 0.8f, 0.8f);
            using SKPath drop = Ornaments.Sign(at.Placed(x, length + 6, 0.5f, 0.55f), "drop");
            at.Piece(drop, d.Gem, 1.6f, 2);
        }
    }

    public static void StarPins(Sheet s, Draft d)
    {
        foreach ((float x, float y, float size) in ((float, float, float)[])[(70, 62, 1.05f), (86, 96, 0.7f), (50, 40, 0.6f)])
        {
            using SKPath star = Ornaments.Sign(s.Placed(x, y, size, size, x), "star");
            s.Piece(star, d.Metal, 1.8f, 3);
        }
    }

    public static void Tiara(Sheet s, Draft d)
    {
        s.Part("-62,50! -40,36 -20,30! -12,14 -8,30! 0,0 8,30! 12,14 20,30! 40,36 62,50! 40,44 0,39 -40,44", d.Metal);
        Ornaments.Gem(s.Placed(0, 26), d.Gem, 5.5f, 1.3f);
        foreach (float x in (float[])[-28, 28])
            Ornaments.Gem(s.Placed(x, 36), d.Gem, 3);
    }

    public static void Circlet(Sheet s, Draft d) => Circlet(s, d, Hairline);

    static void Circlet(Sheet s, Draft d, string line)
    {
        s.Band(line, d.Metal, 6, 1.7f);
        s.Part("0,14! 9,26 0,52! -9,26", d.Metal);
        Ornaments.Gem(s.Placed(0, 30), d.Gem, 4.5f, 1.5f);
    }

    public static void WingedCirclet(Sheet s, Draft d)
    {
        // It ends below the jewels of the wings.
        Circlet(s, d, "-94,79 -72,48 -36,31 0,26 36,31 72,48 94,79");
        s.Both(half =>
        {
            Sheet wing = half.Placed(92, 82, 1, 1, 6);
            foreach ((float degrees, float length) in ((float, float)[])[(58, 46), (36, 58), (14, 62)])
                wing.Placed(0, 0, 1, 1, degrees).Part($"-7,6! -9,-{length * 0.5f} -2,-{length}! 8,-{length * 0.6f} 7,4!", d.Main, 2, 4);
            Ornaments.Jewel(wing, d, 6);
        });
    }

    public static void Crown(Sheet s, Draft d)
    {
        s.Part("-32,14! -40,-20! -22,-4! -14,-32! 0,-8! 14,-32! 22,-4! 40,-20! 32,14! 0,20", d.Metal, 2.2f, 6);
        s.Part("-33,8! 0,14 33,8! 32,18! 0,25 -32,18!", d.Accent, 1.9f, 3);
        Ornaments.Gem(s.Placed(0, 4), d.Gem, 5.5f, 1.2f);
        foreach ((float x, float y) in ((float, float)[])[(-40, -22), (-14, -34), (14, -34), (40, -22)])
            Ornaments.Gem(s.Placed(x, y), d.Gem, 3.8f);
    }

    public static void StarCrown(Sheet s, Draft d)
    {
        s.Band(Hairline, d.Metal, 6, 1.7f);
        foreach (
            (float x, float y, float size) in ((float, float, float)[])
                [(0, 10, 1.8f), (-38, 22, 1.2f), (38, 22, 1.2f), (-70, 44, 0.9f), (70, 44, 0.9f)]
        )
        {
            using SKPath star = Ornaments.Sign(s.Placed(x, y, size, size), "star");
            s.Piece(star, d.Metal, 2, 4);
        }
        Ornaments.Gem(s.Placed(0, 11), d.Gem, 6);
    }

    public static void FlowerCrown(Sheet s, Draft d)
    {
        Tone leaf = Dye.Cloth("#7fbf6a");
        for (int i = -4; i <= 4; i++)
        {
            float x = i * 23,
                y = 28 + i * i * 3.6f;
            s.Placed(x + 10, y - 2, 1, 1, 40 + i * 12).Part("0,-14! 6,-6 4,6 0,9! -4,6 -6,-6", leaf, 1.7f, 2);
            using SKPath flower = Ornaments.Blossom(s.Placed(x, y), i % 2 == 0 ? 15 : 11);
            s.Piece(flower, i % 2 == 0 ? d.Accent : d.Second, 1.9f, 3);
            Ornaments.Button(s.Placed(x, y), d.Metal, 3.4f);
        }
    }

    public static void RoseBand(Sheet s, Draft d)
    {
        // The roses cover its left end.
        s.Band("-98,78 -72,48 -36,31 0,26 36,31 72,48 98,78 105,106", d.Accent, 11, 2);
        Ornaments.Frill(s, "88,66 66,38 36,20 0,15 -36,20 -66,38 -88,66", d.Second, 12, 15, 1.6f);
        Tone leaf = Dye.Cloth("#4f8f55");
        s.Placed(-92, 62, 1, 1, -70).Part("0,-28! 10,-12 6,2 0,6! -6,2 -10,-12", leaf, 1.9f, 3);
        s.Placed(-52, 26, 1, 1, 30).Part("0,-28! 10,-12 6,2 0,6! -6,2 -10,-12", leaf, 1.9f, 3);
        Ornaments.Rose(s.Placed(-74, 42), d.Main, 24);
        Ornaments.Rose(s.Placed(-46, 22), d.Second, 13);
        Ornaments.Rose(s.Placed(-96, 74), d.Second, 12);
    }

    public static void Headband(Draft d)
    {
        d.Flow("headband", "head", "98,88 140,100 180,140 206,196");
        d.Figure.Draw(new("hat_back", "head", "headband_tails") { Flows = ["headband"] }, s =>
        {
            s.Part("92,76! 130,82 176,112 222,176! 204,184! 196,200! 160,136 122,104 92,98!", d.Accent, 2.3f, 7);
            s.Part("92,82! 120,100 148,140 166,206! 148,206! 136,218! 122,160 104,120 88,100!", d.Accent, 2.3f, 7);
        });
        d.OnHead(new("hat", "head", "headband"), s =>
        {
            s.Band("-106,124 -99,98 -76,76 -38,62 0,58 38,62 76,76 99,98 106,124", d.Accent, 19, 2.3f);
            s.Part("-20,46! 0,43 20,46! 21,70! 0,73 -21,70!", d.Metal, 2.1f, 4);
            using SKPath sign = Ornaments.Sign(s.Placed(0, 58, 0.72f, 0.72f), d.Dress.Motif);
            s.Fill(sign, d.Metal.Deep);
        });
        Temples(d, -1, 1);
    }

    /// <summary>Draws locks that fall over the ends of a band, which goes on behind the head.</summary>
    public static void Temples(Draft d, params int[] sides) => d.Figure.Draw(new("hair_temples", "head"), s =>
        {
            HairBrush hair = HairBrush.Tail(d.Who.Hair, 0, 270);
            foreach (int side in sides)
            {
                hair.Lock(s, Curve.OnSide("76,44 97,82 106,128 97,188", side), 14, 0.05f, 0.5f, 0, 0.3f * side);
                hair.Lock(s, Curve.OnSide("66,42 86,82 94,122 82,164", side), 10, 0.05f, 0.55f, 0, 0.3f * side);
            }
        });

    /// <summary>Draws a band that goes on behind the head, and so ends at the outline of the hair.</summary>
    static void Around(Sheet s, Draft d, string line, Tone tone, float width)
    {
        using SKPath beside = d.Hair.Crown.Beside();
        s.Outside(beside, () => s.Band(line, tone, width, 2.2f));
    }

    /// <summary>A towel, wound and tied over the brow.</summary>
    public static void TwistedBand(Sheet s, Draft d)
    {
        Tone towel = Dye.Cloth("#fff8ea");
        Around(s, d, "-132,132 -99,82 -74,56 -38,41 0,36 38,41 74,56 99,82 132,132", towel, 21);
        foreach ((float x, float y) in ((float, float)[])[(-92, 76), (-66, 53), (-36, 42), (-4, 37), (66, 53), (92, 76)])
            s.Trim($"{x - 7},{y + 9} {x},{y} {x + 9},{y - 8}", d.Accent.Base, 5.5f, 0.6f, 0.6f);
        s.Part("24,36! 8,10 14,-12 26,-20! 32,4 36,30!", towel, 2.2f, 5);
        s.Part("38,36! 44,10 60,-6 76,-8! 66,14 50,38!", towel, 2.2f, 5);
        using SKPath knot = s.Oval(34, 42, 17, 14);
        s.Piece(knot, towel, 2.2f, 5);
        s.Trim("24,44 34,38 44,40", d.Accent.Base, 4.5f, 0.6f, 0.6f);
    }

    /// <summary>Seven small flames that float around the head.</summary>
    public static void EmberCrown(Draft d) => d.Figure.Draw(new("hat_back", "head", "ember_crown"), s =>
        {
            Tone outer = Dye.Cloth("#ff7a2e"),
                inner = Dye.Cloth("#ffd95a");
            for (int i = -3; i <= 3; i++)
            {
                float angle = i * 0.46f,
                    size = 2.5f - MathF.Abs(i) * 0.3f;
                Sheet at = s.Placed(MathF.Sin(angle) * 176, 112 - MathF.Cos(angle) * 176, size, size, i * 14);
                at.Glow(0, 0, 26, 28, inner.Light.Alpha(0.55f));
                using SKPath flame = Ornaments.Sign(at, "flame");
                at.Piece(flame, outer, 1, 2);
                using SKPath core = Ornaments.Sign(at.Placed(0.5f, 4, 0.55f, 0.55f), "flame");
                at.Fill(core, inner.Light);
            }
        });

    /// <summary>Ears of wheat that stand around the head like the rays of a sun.</summary>
    public static void WheatCrown(Draft d) => d.Figure.Draw(new("hat_back", "head", "wheat_crown"), s =>
        {
            Tone grain = Dye.Metal("#f2c04e");
            for (int i = -4; i <= 4; i++)
            {
                Sheet ear = s.Placed(0, 104, 1, 1, i * 21);
                ear.Trim("0,-90 0,-206", grain.Shade, 4.5f, 0.9f, 0.9f);
                for (int row = 0; row < 4; row++)
                {
                    float y = -176 - row * 15;
                    ear.Both(half => half.Placed(3, y, 1, 1, 24).Part("0,6! 9,-2 8,-14 3,-22! -3,-12 -3,0", grain, 1.8f, 2));
                }
                ear.Placed(0, -232).Part("0,6! 6,-4 3,-18 0,-26! -3,-18 -6,-4", grain, 1.8f, 2);
            }
        });

    /// <summary>Small wings over the ears.</summary>
    public static void SideWings(Sheet s, Draft d) =>
        s.Both(half =>
        {
            Sheet wing = half.Placed(98, 44, 1, 1, 24);
            foreach ((float degrees, float length) in ((float, float)[])[(78, 62), (54, 84), (30, 100), (8, 104)])
                wing.Placed(0, 0, 1, 1, degrees)
                    .Part($"-10,8! -13,-{length * 0.5f} -3,-{length}! 12,-{length * 0.62f} 10,6!", Dye.Cloth("#fffdf4"), 2.2f, 5);
            Ornaments.Jewel(wing, d, 9);
        });

    public static void Headphones(Sheet s, Draft d)
    {
        s.Band("-103,150 -112,90 -88,29 -44,-3 0,-11 44,-3 88,29 112,90 103,150", d.Main, 13, 2.2f);
        s.Band("-60,7 -30,-6 0,-10 30,-6 60,7", d.Accent, 6, 1.5f);
        s.Both(half =>
        {
            half.Part("92,120! 116,118 128,136 129,168 118,186 92,186! 86,154", d.Accent, 2.3f, 7);
            half.Part("112,128 124,140 125,164 113,178 102,166 101,140", d.Main, 2, 4);
            using SKPath star = Ornaments.Sign(half.Placed(113, 153, 0.85f, 0.95f), "star");
            half.Piece(star, d.Second, 1.6f, 2);
        });
    }

    public static void Goggles(Sheet s, Draft d)
    {
        Tone leather = Materials.Leather,
            glass = Dye.Cloth("#8fe0e8");
        Around(s, d, "-128,124 -101,82 -72,52 -36,38 0,34 36,38 72,52 101,82 128,124", leather, 13);
        s.Both(half =>
        {
            using SKPath rim = half.Oval(32, 32, 28, 24);
            half.Piece(rim, d.Metal, 2.3f, 5);
            using SKPath lens = half.Oval(32, 32, 20, 17);
            half.Piece(lens, glass, 1.9f, 5);
        });
        foreach (float x in (float[])[-38, 26])
            s.Trim($"{x},38 {x + 6},28 {x + 12},22", SKColors.White.Alpha(0.9f), 5, 0.3f, 0.3f);
    }

    public static void Horns(Draft d, Tone tone, float size)
    {
        d.OnHead(new("hat", "head", "horns"), s => s.Both(half =>
            {
                Sheet at = half.Placed(50, 18, size, size);
                at.Part("-11,6! -10,-18 4,-42 24,-56 44,-78! 42,-46 32,-26 16,-12 12,8! 0,12", tone, 2.3f, 7);
                at.Part("16,-48! 12,-66 20,-84! 27,-70 30,-58!", tone, 2, 4);
                at.Stroke("-8,-8 2,-4 12,-6", tone.Line, 1.8f, 0.7f, 0.3f);
                at.Stroke("-4,-24 6,-18 18,-20", tone.Line, 1.8f, 0.7f, 0.3f);
            }));
    }

    public static void FoxMask(Sheet s, Draft d)
    {
        Tone white = Dye.Cloth("#fffaf4");
        s.Part("-26,-34! -18,-18 0,-22 18,-18 26,-34! 34,-8 26,18 8,38 0,42 -8,38 -26,18 -34,-8", white, 2.3f, 7);
        s.Both(half =>
        {
            half.Trim("6,6 14,-1 24,-4", d.Accent.Line, 4, 0.2f, 0.4f);
            half.Part("22,-26! 27,-12 18,-14!", d.Accent, 1.4f, 0);
            half.Trim("14,18 22,14 28,8", d.Accent.Base, 3.4f, 0.4f, 0.1f);
        });
        s.Part("-4,32! 4,32! 0,38!", d.Accent, 1.4f, 0);
        s.Trim("0,-16 0,-6", d.Accent.Base, 5, 0.4f, 0.2f);
    }

    public static void OniMask(Sheet s, Draft d)
    {
        Tone ivory = Dye.Cloth("#f7f0ea");
        s.Both(half => half.Part("10,-24! 14,-44 26,-56! 28,-38 22,-20!", d.Metal, 2, 4));
        s.Part("0,-28 22,-24 32,-4 26,20 12,36 0,40 -12,36 -26,20 -32,-4 -22,-24", ivory, 2.3f, 7);
        s.Both(half =>
        {
            half.Trim("6,-2 15,-6 24,-12", Tone.Ink, 5, 0.3f, 0.4f);
            half.Trim("8,-14 18,-20", d.Accent.Base, 4, 0.4f, 0.2f);
        });
        s.Trim("-14,20 0,26 14,20", d.Accent.Line, 4, 0.3f, 0.3f);
        s.Both(half => half.Part("6,22! 12,21! 9,13!", ivory, 1.4f, 0));
    }
}
