namespace VEM.ContentBuilding.Portraits;

/// <summary>Wings, halos and other things on the back or above the head.</summary>
static class Wings
{
    public static void Halo(Draft d)
    {
        d.Figure.Draw(new("hat", "halo", "halo"), s =>
        {
            s.Glow(0, -44, 96, 38, d.Metal.Light.Alpha(0.55f));
            using SKPath outer = s.Oval(0, -44, 68, 19),
                inner = s.Oval(0, -45, 57, 11);
            using SKPath? ring = outer.Op(inner, SKPathOp.Difference);
            if (ring is not null)
                s.Piece(ring, d.Metal, 2, 3);
            s.Stroke("-52,-33 -24,-28.5 8,-28", SKColors.White, 3, 0.2f, 0.2f);
        });
    }

    static void Pair(Draft d, string tip, Action<Sheet> draw)
    {
        foreach (int side in (int[])[-1, 1])
        {
            string name = side < 0 ? "wing_r" : "wing_l";
            d.Figure.AddFlow(name, "chest", [.. Curve.Read(Curve.OnSide(tip, side)).Select(knot => d.Stance.Behind(knot.At))]);
            d.Figure.Draw(new("wings", "chest", name) { Flows = [name] }, s => draw(side < 0 ? s.Placed(0, 0, -1, 1) : s), d.Stance.Behind);
        }
    }

    public static void Feathered(Draft d, float size)
    {
        Tone white = Dye.Cloth("#ffffff");
        Pair(d, $"40,380 {40 + 110 * size},{380 - 50 * size} {40 + 230 * size},{380 - 60 * size}", s =>
        {
            Sheet at = s.Placed(40, 380, size, size);
            (float Degrees, float Length)[] feathers = [(150, 130), (136, 168), (122, 204), (109, 232), (96, 250), (83, 252), (71, 240)];
            foreach ((float degrees, float length) in feathers)
                at.Placed(24, -6, 1, 1, degrees)
                    .Part(
                        $"-9,0! -18,-{length * 0.4f} -17,-{length * 0.8f} -4,-{length}! 12,-{length * 0.85f} 17,-{length * 0.45f} 9,0!",
                        white,
                        1.6f / size,
                        7
                    );
            foreach ((float degrees, float length) in ((float, float)[])[(140, 74), (122, 100), (104, 122), (86, 134), (68, 130)])
                at.Placed(18, -4, 1, 1, degrees)
                    .Part($"-9,0! -16,-{length * 0.5f} -4,-{length}! 13,-{length * 0.6f} 9,0!", white, 1.5f / size, 6);
            at.Part("-10,10! 10,-26 70,-64 136,-84 190,-78! 150,-60 90,-34 40,10!", white, 1.6f / size, 7);
        });
    }

    public static void Moth(Draft d) => Pair(d, "30,380 150,300 270,220", s =>
        {
            // The lower wing ends in a long tail, which shows beside a cloak.
            s.Part(
                "26,400! 110,402 226,436 304,512 312,580 288,634! 286,690 316,760! 262,740 236,680 190,664 120,590 40,470!",
                d.Accent,
                2.5f,
                10
            );
            s.Part("76,430! 150,432 228,466 280,526 282,578 252,632! 196,626 140,560", d.Second, 2.2f, 8);
            using SKPath spot = s.Oval(226, 556, 17, 17);
            s.Piece(spot, d.Metal, 2, 4);
            s.Fold("50,416 140,450 206,520", d.Main.Line, 2.2f, 0.8f, 0.1f);
            s.Part("26,390! 80,290 170,190 280,150 330,170! 322,240 300,300 250,370 170,420 80,420!", d.Accent, 2.6f, 12);
            s.Part("70,376! 130,290 220,210 292,186! 284,240 240,320 160,380", d.Second, 2.2f, 9);
            using SKPath eye = s.Oval(222, 264, 27, 27);
            s.Piece(eye, d.Metal, 2.2f, 6);
            using SKPath moon = Ornaments.Sign(s.Placed(222, 264, 1.5f, 1.5f), "moon");
            s.Fill(moon, d.Main.Deep);
            s.Fold("40,390 130,320 200,280", d.Main.Line, 2.4f, 0.8f, 0.1f);
        });

    /// <summary>Four translucent wings like a dragonfly's.</summary>
    public static void Fairy(Draft d) => Pair(d, "30,380 150,300 270,220", s =>
        {
            Tone glass = Dye.Cloth(Tone.Mix(d.Gem.Light, d.Second.Light, 0.5f));
            foreach (
                (string shape, string[] veins) in ((string, string[])[])
                    [
                        (
                            "26,396! 90,400 170,440 226,520 220,590 180,610 120,560 60,470!",
                            ["34,402 120,470 200,578", "60,420 140,452 212,530", "44,424 96,490 152,572"]
                        ),
                        (
                            "26,392! 70,300 150,200 250,130 336,110 352,150 322,230 250,310 150,372 70,404!",
                            ["34,384 160,270 330,134", "70,352 190,284 334,186", "64,380 180,326 286,268", "84,316 150,236 236,160"]
                        ),
                    ]
            )
            {
                using SKPath wing = s.Closed(shape);
                s.Fill(wing, Sheet.Gradient(wing, glass.Light, glass.Base.Alpha(0.82f)));
                foreach (string vein in veins)
                    s.Trim(vein, SKColors.White.Alpha(0.9f), 4, 0.9f, 0.1f);
                s.Outline(wing, d.Accent.Deep, 2.4f);
            }
            using SKPath star = Ornaments.Sign(s.Placed(300, 152, 1.1f, 1.1f, 12), d.Dress.Motif);
            s.Fill(star, SKColors.White);
        });

    public static void Dragon(Draft d) => Pair(d, "30,380 150,260 280,250", s =>
        {
            s.Part(
                "26,400! 60,330 110,250 170,180! 220,230 290,270 350,340! 306,346 280,380! 240,372 214,412! 170,400 140,446! 100,430 60,440!",
                d.Accent,
                2.6f,
                12
            );
            foreach ((float x, float y) in ((float, float)[])[(350, 340), (280, 380), (214, 412), (140, 446)])
            {
                s.Trim($"170,182 {(170 + x) / 2 + 14},{(182 + y) / 2 - 16} {x},{y}", d.Second.Line, 9, 0.9f, 0.2f);
                s.Trim($"170,182 {(170 + x) / 2 + 14},{(182 + y) / 2 - 16} {x},{y}", d.Second.Base, 5, 0.9f, 0.2f);
            }
            s.Part("20,410! 50,320 100,236 158,176! 172,140! 184,182 120,262 76,340 50,416!", d.Second, 2.4f, 7);
        });

    /// <summary>Wings of written pages instead of feathers.</summary>
    public static void Pages(Draft d) => Pair(d, "40,380 150,320 290,300", s =>
        {
            Tone paper = Dye.Cloth("#fff4dc");
            foreach (
                (float degrees, float length) in ((float, float)[])
                    [(146, 170), (128, 214), (110, 248), (92, 268), (74, 276), (56, 262), (38, 226)]
            )
            {
                Sheet page = s.Placed(48, 372, 1, 1, degrees);
                page.Part(
                    $"-10,0! -34,-{length * 0.45f} -36,-{length}! 0,-{length + 10} 34,-{length - 6}! 30,-{length * 0.45f} 10,0!",
                    paper,
                    2.3f,
                    8
                );
                for (float line = 0.5f; line < 0.95f; line += 0.09f)
                    page.Stroke($"-22,-{length * line} 20,-{length * line + 3}", d.Main.Base.Alpha(0.55f), 2.6f, 0.8f, 0.5f);
            }
            s.Part("26,392! 40,340 84,296 132,272! 116,318 84,356 44,396!", d.Accent, 2.4f, 7);
            Ornaments.Brooch(s.Placed(66, 344, 1.5f, 1.5f, 24), d);
        });

    public static void Backpack(Draft d)
    {
        if (d.Dress.Motif == "gear")
            Machine(d);
        else
            Rucksack(d);
    }

    /// <summary>A merchant's whole shop: a canvas bag with a flap and side pockets, and a rolled-up blanket on top.</summary>
    static void Rucksack(Draft d)
    {
        Tone canvas = Dye.Cloth("#c99a64"),
            leather = Dye.Leather("#84502f");
        d.Figure.Draw(
            new("wings", "chest", "backpack"),
            s =>
                s.Both(half =>
                {
                    half.Part("150,446! 186,440 206,456 210,500 204,544 184,558 146,556!", canvas, 2.4f, 8);
                    half.Part("146,440! 188,432 210,448 208,474! 184,482 146,480!", leather, 2.2f, 5);
                    half.Part("0,300! 120,300! 160,322 176,380 178,470 168,548 132,574! 0,574!", canvas, 2.5f, 12);
                    half.Fold("150,430 154,490 142,562", canvas.Deep, 2.2f, 0.9f, 0.1f);
                    half.Part("0,294! 122,294! 164,314 182,364 180,420! 140,434 0,438!", leather, 2.4f, 9);
                    for (float y = 330; y < 412; y += 13)
                        half.Stroke($"{164 + (y - 330) * 0.1f},{y} {166 + (y - 330) * 0.1f},{y + 7}", canvas.Light, 2.6f, 0.8f, 0.8f);
                    half.Band("128,398 130,440 128,482", leather, 15, 1.9f);
                    half.Part("117,436! 141,436! 141,460! 117,460!", d.Metal, 2, 3);
                    half.Part("0,250! 118,250! 142,258 152,282 142,306 118,314! 0,314!", d.Second, 2.4f, 10);
                    half.Stroke("140,268 134,282 138,298", d.Second.Deep, 2.2f, 0.2f, 0.2f);
                    half.Band("104,248 110,282 104,316", leather, 11, 1.8f);
                }),
            d.Stance.Behind
        );
        d.OnBody(new("collar", "chest", "straps") { Flows = ["spine"] }, s =>
            s.Both(half => half.Band("54,292 62,320 68,342 82,362", leather, 12, 1.9f))
        );
    }

    /// <summary>An engineer's tank with pipes and gears.</summary>
    static void Machine(Draft d) =>
        d.Figure.Draw(
            new("wings", "chest", "backpack"),
            s =>
                s.Both(half =>
                {
                    half.Trim("60,340 150,270 190,330 176,420", d.Metal.Line, 17, 0.9f, 0.9f);
                    half.Trim("60,340 150,270 190,330 176,420", d.Metal.Shade, 12, 0.9f, 0.9f);
                    using SKPath gear = Ornaments.Sign(half.Placed(180, 432, 3, 3, 11), "gear");
                    half.Piece(gear, d.Metal, 2.4f, 7);
                    using SKPath hub = half.Oval(180, 432, 14, 14);
                    half.Piece(hub, d.Accent, 2.1f, 4);
                    half.Part("30,330! 84,326! 98,350 98,480 84,506! 30,510!", d.Metal, 2.5f, 9);
                    half.Part("60,290! 88,290! 92,330! 56,330!", d.Accent, 2.2f, 5);
                }),
            d.Stance.Behind
        );
}
