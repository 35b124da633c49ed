namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws weapons around the point where the hand holds them, pointing up.</summary>
static class Weapons
{
    /// <summary>What characters fight with. Claws and gauntlets are worn on the hands.</summary>
    static readonly Words<Weapon> weapons = new("weapon")
    {
        ["sword"] = new(new("staff", -16), (s, d) => Sword(s, d, 330, 15)),
        ["greatsword"] = new(new("shoulder", -24, "weapon_back"), (s, d) => Sword(s, d, 430, 31)),
        ["rapier"] = new(new("staff", -10), Rapier),
        ["cutlass"] = new(new("shoulder", -26), Cutlass),
        ["dagger"] = new(new("guard", -72), Dagger),
        ["lance"] = new(new("staff", -5), Lance),
        ["spear"] = new(new("staff", 5), Spear),
        ["drop_staff"] = new(new("staff", -4), DropStaff),
        ["moon_staff"] = new(new("staff", -13), MoonStaff),
        ["star_lantern"] = new(new("staff", -4), StarLantern),
        ["bell_wand"] = new(new("staff", -14), BellWand),
        ["hand_bell"] = new(new("staff", -14), HandBell),
        ["microphone"] = new(new("mic", 34, "weapon_over"), Microphone),
        ["wrench"] = new(new("shoulder", -24, "weapon_back"), Wrench),
        ["grimoire"] = new(new("present", Grip: false), Grimoire),
        ["ledger"] = new(new("under_narrow", Layer: "weapon_held", Grip: false, InBoth: true), Ledger),
        ["signal_flag"] = new(new("staff", -10), SignalFlag),
        ["dividers"] = new(new("staff", -10), Dividers),
        ["great_quill"] = new(new("staff", -8), GreatQuill),
        ["fire_standard"] = new(new("staff", -5), FireStandard),
        ["peel"] = new(new("staff", -10), Peel),
        ["dawn_paper"] = new(new("staff", -18), DawnPaper),
        ["great_bell"] = new(new("shoulder", -24, "weapon_back"), GreatBell),
        ["lantern"] = new(new("carry"), (s, d) => Lantern(s.Placed(0, 26), d)),
        ["claws"] = new(new(Pose: null), Claws),
        ["gauntlets"] = new(new(Pose: null), Gauntlets),
    };

    sealed record Weapon(Hold Hold, Action<Sheet, Draft> Draw);

    public static Hold HoldOf(string weapon) => weapons[weapon].Hold;

    public static void Draw(Sheet s, Draft d, string weapon) => weapons[weapon].Draw(s, d);

    static void Claws(Sheet hand, Draft d)
    {
        foreach ((float x, float turn) in ((float, float)[])[(-12, 14), (0, 0), (12, -14)])
            hand.Placed(x, 20, 1, 1, turn).Part("-7.5,0! -9,16 -5,36 5,50! 5,34 8,16 7.5,0!", d.Metal, 2, 3);
        hand.Part("-19,8! 0,2 19,8! 20,26! 0,32 -20,26!", d.Accent, 2.2f, 5);
        using SKPath bolt = Ornaments.Sign(hand.Placed(0, 17, 0.75f, -0.75f), d.Dress.Motif);
        hand.Piece(bolt, d.Metal, 1.6f, 0);
    }

    static void Gauntlets(Sheet hand, Draft d)
    {
        hand.Part("-19,-40! 0,-46 19,-40! 21,-4! 0,4 -21,-4!", d.Accent, 2.3f, 7);
        hand.Part("-21,-8! 0,-14 21,-8! 26,14 22,36 10,42 -10,42 -22,36 -26,14", Materials.Steel, 2.4f, 8);
        hand.Band("-20,-8 0,-2 20,-8", d.Metal, 8, 1.8f);
        foreach (float x in (float[])[-15, -5, 5, 15])
            hand.Part($"{x - 5},26! {x},20 {x + 5},26! {x + 4.5f},42! {x - 4.5f},42!", d.Metal, 1.8f, 2);
        Ornaments.Jewel(hand.Placed(0, 10), d, 6.5f);
    }

    static void Grip(Sheet s, Draft d, float length, Tone tone)
    {
        s.Part($"-5,-24! 5,-24! 5,{length}! -5,{length}!", tone, 2, 3);
        for (float y = -16; y < length; y += 10)
            s.Stroke($"-5,{y + 3} 5,{y - 3}", tone.Line, 1.6f, 0.8f, 0.8f);
        Ornaments.Jewel(s.Placed(0, length + 6), d, 5);
    }

    static void Sword(Sheet s, Draft d, float length, float width)
    {
        float w = width;
        Grip(s, d, 30, Dye.Cloth(d.Accent.Shade));
        s.Part(
            $"{-w},-34! {w},-34! {w * 0.86f},{-length * 0.5f} {w * 0.8f},{-length + w * 1.6f}! 0,{-length - w}! {-w * 0.8f},{-length + w * 1.6f}! {-w * 0.86f},{-length * 0.5f}",
            Materials.Steel,
            2.4f,
            0
        );
        s.Part(
            $"0,-34! {w},-34! {w * 0.86f},{-length * 0.5f} {w * 0.8f},{-length + w * 1.6f}! 0,{-length - w}!",
            Materials.ShadedSteel,
            0,
            0
        );
        s.Stroke($"0,-40 0,{-length * 0.6f} 0,{-length - w + 4}", Materials.Steel.Line, 1.8f, 0.8f, 0.2f);
        s.Stroke($"{-w * 0.55f},-60 {-w * 0.5f},{-length * 0.5f} {-w * 0.4f},{-length + w * 2}", SKColors.White, 3, 0.2f, 0.2f);
        if (w > 20)
            for (int i = 0; i < 3; i++)
                Ornaments.Brooch(s.Placed(0, -92 - i * 52, 1 - i * 0.12f, 1 - i * 0.12f), d);
        float g = 26 + w;
        s.Part(
            $"{-g},-40! {-g * 0.4f},-33 0,-46 {g * 0.4f},-33 {g},-40! {g * 0.8f},-24! {g * 0.35f},-20 0,-16 {-g * 0.35f},-20 {-g * 0.8f},-24!",
            d.Metal,
            2.3f,
            4
        );
        Ornaments.Jewel(s.Placed(0, -30), d, 7.5f);
    }

    static void Rapier(Sheet s, Draft d)
    {
        Grip(s, d, 24, d.Accent);
        s.Part("-4,-30! 4,-30! 2.6,-250 0,-356! -2.6,-250", Materials.Steel, 2, 0);
        s.Stroke("0,-36 0,-330", SKColors.White, 2, 0.4f, 0.2f);
        s.Trim("-6,-30 -30,-16 -26,14 -6,22", d.Metal.Line, 7.5f, 0.8f, 0.8f);
        s.Trim("-6,-30 -30,-16 -26,14 -6,22", d.Metal.Base, 4, 0.8f, 0.8f);
        s.Part("-32,-26! 0,-38 32,-26! 24,-16 0,-20 -24,-16", d.Metal, 2.2f, 4);
        Ornaments.Rose(s.Placed(0, -28), d.Main, 13);
    }

    static void Cutlass(Sheet s, Draft d)
    {
        Grip(s, d, 26, Materials.Wood);
        s.Part("-8,-30! 12,-30! 22,-130 24,-220 -4,-330! -20,-300 -8,-240 -6,-130", Materials.Steel, 2.4f, 0);
        s.Part("4,-30! 12,-30! 22,-130 24,-220 -4,-330! 10,-220 10,-130", Materials.ShadedSteel, 0, 0);
        s.Stroke("-2,-50 0,-150 0,-250", SKColors.White, 3, 0.2f, 0.2f);
        s.Part("-16,-36! 20,-36! 34,-20 32,10 12,32! 14,20! 22,4 20,-14 8,-20! -16,-22!", d.Metal, 2.3f, 5);
        s.Trim("0,32 -8,60 4,84", d.Accent.Base, 6, 0.8f, 0.2f);
    }

    static void Dagger(Sheet s, Draft d)
    {
        Grip(s, d, 22, d.Second);
        s.Part("-9,-28! 9,-28! 12,-90 0,-158! -12,-90", Materials.Steel, 2.2f, 0);
        s.Part("0,-28! 9,-28! 12,-90 0,-158!", Materials.ShadedSteel, 0, 0);
        s.Stroke("-5,-40 -6,-90 -3,-126", SKColors.White, 2.4f, 0.2f, 0.2f);
        s.Part("-22,-34! 0,-28 22,-34! 16,-20 0,-17 -16,-20", d.Metal, 2.1f, 3);
        s.Trim("0,30 14,52 8,80", d.Accent.Base, 6, 0.8f, 0.2f);
    }

    static void Pole(Sheet s, Tone tone, float top, float bottom, float width = 5)
    {
        s.Part($"{-width},{top}! {width},{top}! {width},{bottom}! {-width},{bottom}!", tone, 2.1f, 3);
        s.Stroke($"{-width * 0.4f},{top + 8} {-width * 0.4f},{bottom - 8}", tone.Light, 1.8f, 0.3f, 0.3f);
    }

    static void Lance(Sheet s, Draft d)
    {
        Pole(s, d.Metal, -40, 330, 6);
        s.Part("-30,-58! 30,-58! 17,-220 0,-440! -17,-220", d.Main, 2.5f, 0);
        s.Part("4,-58! 30,-58! 17,-220 0,-440!", Dye.Cloth(d.Main.Shade), 0, 0);
        foreach ((float y, float w) in ((float, float)[])[(-110, 26), (-190, 19), (-268, 13.5f)])
            s.Band($"{-w},{y} 0,{y + 5} {w},{y}", d.Metal, 8, 1.8f);
        s.Part("-46,-40! -38,-62 0,-72 38,-62 46,-40! 24,-28 0,-24 -24,-28", d.Metal, 2.4f, 6);
        Ornaments.Jewel(s.Placed(0, -48), d, 8);
        Ornaments.Ribbon(s, "-2,-30 -40,-6 -56,40 -92,70 -96,120", d.Second, 26, 2, 2);
    }

    static void Spear(Sheet s, Draft d)
    {
        Pole(s, Dye.Cloth(d.Accent.Base), -250, 440);
        s.Part("0,-400! 22,-330 26,-290 12,-250! -12,-250! -26,-290 -22,-330", Materials.Steel, 2.4f, 0);
        s.Part("0,-400! 22,-330 26,-290 12,-250! 0,-250!", Materials.ShadedSteel, 0, 0);
        s.Part("12,-262! 52,-270 60,-316! 34,-304 18,-296!", d.Metal, 2.2f, 4);
        Ornaments.Jewel(s.Placed(0, -252), d, 9);
        s.Part("-14,-238! 14,-238! 22,-190! 8,-200! 0,-182! -8,-200! -22,-190!", Dye.Cloth("#fff4e6"), 2.1f, 5);
        foreach (float y in (float[])[-150, -60, 60, 150])
            s.Band($"-6,{y} 6,{y}", d.Metal, 8, 1.5f);
    }

    static void DropStaff(Sheet s, Draft d)
    {
        Pole(s, d.Main, -260, 440);
        s.Part(
            "-16,-240! -56,-290 -48,-366 -8,-404! -30,-360 -28,-306 0,-284 28,-306 30,-360 8,-404! 48,-366 56,-290 16,-240! 0,-252",
            d.Metal,
            2.4f,
            6
        );
        using SKPath drop = Ornaments.Sign(s.Placed(0, -340, 2.2f, 2.5f), "drop");
        s.Piece(drop, d.Gem, 2.4f, 6);
        s.Trim("-10,-336 -12,-326 -8,-316", SKColors.White, 5, 0.4f, 0.3f);
        Ornaments.Bow(s.Placed(0, -232), d.Accent, 19, 2.4f);
        foreach (float x in (float[])[-52, 52])
        {
            s.Stroke($"{x},-290 {x},-262", d.Metal.Line, 2.2f, 0.8f, 0.8f);
            using SKPath tear = Ornaments.Sign(s.Placed(x, -252, 0.8f, 0.8f), "drop");
            s.Piece(tear, d.Gem, 1.9f, 2);
        }
    }

    static void MoonStaff(Sheet s, Draft d)
    {
        Pole(s, Materials.Wood, -250, 440);
        using SKPath moon = s.Closed("22,-404! -14,-408 -58,-370 -62,-312 -26,-262 26,-254 58,-290! 20,-280 -14,-304 -18,-350 -4,-384");
        s.Piece(moon, d.Metal, 2.5f, 8);
        Ornaments.Jewel(s.Placed(22, -330), d, 17);
        s.Stroke("22,-404 23,-372 22,-352", d.Metal.Line, 2.6f, 0.8f, 0.8f);
        foreach ((float x, float y) in ((float, float)[])[(-70, -392), (56, -376), (-78, -290)])
        {
            using SKPath star = Ornaments.Sign(s.Placed(x, y, 0.8f, 0.8f, x), "star");
            s.Piece(star, d.Accent, 1.8f, 2);
        }
        Ornaments.Bow(s.Placed(0, -240), d.Second, 18, 2.2f);
    }

    static void StarLantern(Sheet s, Draft d)
    {
        Pole(s, Materials.Wood, -300, 440);
        s.Trim("0,-296 4,-350 -36,-378 -74,-350 -74,-320", d.Metal.Line, 12, 0.8f, 0.6f);
        s.Trim("0,-296 4,-350 -36,-378 -74,-350 -74,-320", d.Metal.Base, 7.5f, 0.8f, 0.6f);
        s.Glow(-74, -262, 86, 86, d.Metal.Light.Alpha(0.7f));
        using SKPath star = Ornaments.Sign(s.Placed(-74, -262, 3.7f, 3.7f), "star");
        s.Piece(star, Dye.Metal("#ffd95e"), 2.5f, 8);
        using SKPath core = Ornaments.Sign(s.Placed(-74, -260, 2, 2), "star");
        s.Fill(core, SKColor.Parse("#fffbe0"));
        Ornaments.Button(s.Placed(-74, -314), d.Metal, 6);
    }

    static void BellWand(Sheet s, Draft d)
    {
        Pole(s, d.Main, -110, 60, 4.5f);
        using SKPath heart = Ornaments.Sign(s.Placed(0, -146, 3.2f, 3.1f), "heart");
        s.Piece(heart, d.Metal, 2.4f, 6);
        using SKPath inner = Ornaments.Sign(s.Placed(0, -147, 2, 1.95f), "heart");
        s.Piece(inner, d.Accent, 2, 4);
        s.Both(half => half.Part("28,-150! 52,-182 84,-186! 74,-170! 84,-158! 66,-150! 68,-138! 34,-132!", Dye.Cloth("#ffffff"), 2, 4));
        Ornaments.Bow(s.Placed(0, -106), d.Accent, 20, 1.6f);
        HandBellBody(s.Placed(0, 74, 0.5f, 0.5f), d);
    }

    static void HandBellBody(Sheet s, Draft d)
    {
        using SKPath clapper = s.Oval(0, 44, 9, 9);
        s.Piece(clapper, d.Metal, 2.1f, 3);
        s.Part("-10,-30 0,-34 10,-30 22,-8 28,22 42,40! 0,48 -42,40! -28,22 -22,-8", d.Metal, 2.5f, 9);
        s.Band("-29,20 0,27 29,20", d.Accent, 7, 1.7f);
        s.Trim("-12,-16 -18,4", SKColors.White, 5, 0.3f, 0.3f);
    }

    static void HandBell(Sheet s, Draft d)
    {
        Pole(s, Materials.Wood, -52, 26, 6);
        HandBellBody(s.Placed(0, -86, 1.25f, -1.25f), d);
        Ornaments.Bow(s.Placed(0, -44), d.Accent, 18, 1.4f);
    }

    static void Microphone(Sheet s, Draft d)
    {
        Pole(s, d.Main, -34, 46, 7);
        s.Band("-8,-26 8,-26", d.Accent, 8, 1.8f);
        using SKPath head = s.Oval(0, -52, 18, 20);
        s.Piece(head, Materials.Steel, 2.3f, 6);
        s.Stroke("-15,-58 0,-52 15,-58", Materials.Steel.Line, 1.6f, 0.8f, 0.8f);
        s.Stroke("-15,-46 0,-40 15,-46", Materials.Steel.Line, 1.6f, 0.8f, 0.8f);
        using SKPath star = Ornaments.Sign(s.Placed(0, 54, 1.1f, 1.1f), "star");
        s.Piece(star, d.Metal, 1.9f, 3);
    }

    static void Wrench(Sheet s, Draft d)
    {
        s.Part("-10,-230! 10,-230! 13,60! 0,72 -13,60!", Materials.Steel, 2.5f, 6);
        s.Band("-12,30 12,30", d.Accent, 34, 2.2f);
        s.Part(
            "-18,-220! -46,-262 -48,-320 -20,-356! -18,-300! 0,-288 18,-300! 20,-356! 48,-320 46,-262 18,-220!",
            Materials.Steel,
            2.6f,
            9
        );
        using SKPath gear = Ornaments.Sign(s.Placed(0, -254, 1.9f, 1.9f), "gear");
        s.Piece(gear, d.Metal, 2.2f, 4);
        Ornaments.Gem(s.Placed(0, -254), d.Gem, 8);
    }

    static void Grimoire(Sheet s, Draft d)
    {
        Tone page = Materials.Paper;
        s.Glow(0, -66, 110, 70, d.Gem.Light.Alpha(0.6f));
        s.Both(half =>
        {
            half.Part("0,-46! 40,-62 96,-54! 88,-122! 40,-130 0,-112!", d.Main, 2.4f, 5);
            half.Part("0,-56! 40,-74 86,-64! 80,-126! 40,-136 0,-116!", page, 2, 5);
            foreach (float y in (float[])[-118, -106, -94, -82])
                half.Stroke($"10,{y + 4} 40,{y - 6} 72,{y}", page.Deep.Alpha(0.6f), 1.8f, 0.6f, 0.6f);
        });
        s.Stroke("0,-118 0,-52", page.Line, 2.2f, 0.8f, 0.8f);
        foreach ((float x, float y, float size) in ((float, float, float)[])[(-60, -166, 1.1f), (6, -190, 1.4f), (64, -160, 0.9f)])
        {
            using SKPath feather = Ornaments.Sign(s.Placed(x, y, size, size, x * 0.4f), d.Dress.Motif);
            s.Fill(feather, d.Gem.Light.Alpha(0.95f));
            s.Outline(feather, d.Gem.Line.Alpha(0.7f), 1.6f);
        }
    }

    public const string LedgerCover = "-50,-60! 24,-72! 38,16! -36,28!";

    static void Ledger(Sheet s, Draft d)
    {
        s.Part("-44,-60! 30,-72! 44,16! -30,28!", Materials.Paper, 2.2f, 4);
        s.Part(LedgerCover, d.Accent, 2.5f, 7);
        s.Stroke("-40,-54 -26,20", d.Accent.Line, 2.2f, 0.8f, 0.8f);
        Ornaments.Brooch(s.Placed(0, -24, 1.5f, 1.5f, -8), d);
    }

    /// <summary>The standard of a fire brigade: a crest on a pole, with a skirt of long strips.</summary>
    static void FireStandard(Sheet s, Draft d)
    {
        Tone white = Dye.Cloth("#fff8ea");
        Pole(s, Materials.Wood, -250, 400, 6);
        for (int i = 0; i < 9; i++)
        {
            float x = -64 + i * 16,
                sway = (x + 10) * 0.28f;
            s.Part(
                $"{x - 6},-252! {x + 6},-252! {x + 7 + sway},-180 {x + 6 + sway},{-104 - i % 2 * 14}! {x - 6 + sway},{-100 - i % 2 * 14}! {x - 6 + sway * 0.8f},-180",
                i % 2 == 0 ? white : d.Accent,
                2,
                3
            );
        }
        s.Part("-74,-268! 0,-262 74,-268! 72,-246! 0,-238 -72,-246!", d.Main, 2.3f, 5);
        s.Part("0,-366! 42,-336 42,-296 0,-264! -42,-296 -42,-336", white, 2.5f, 9);
        using SKPath sign = Ornaments.Sign(s.Placed(0, -314, 2.3f, 2.3f), d.Dress.Motif);
        s.Piece(sign, d.Accent, 2, 3);
        s.Part("0,-398! 9,-380 7,-364! -7,-364! -9,-380", d.Metal, 2, 3);
    }

    /// <summary>A baker's long shovel with a loaf on it.</summary>
    static void Peel(Sheet s, Draft d)
    {
        Tone board = Dye.Cloth("#c99a62"),
            crust = Dye.Cloth("#c87a36");
        Pole(s, board, -200, 400, 6);
        s.Part("-12,-190! -48,-224 -54,-300 -46,-360 0,-376 46,-360 54,-300 48,-224 12,-190!", board, 2.6f, 9);
        s.Stroke("-24,-216 -28,-290 -22,-350", board.Deep, 2.2f, 0.1f, 0.1f);
        using SKPath loaf = s.Oval(0, -296, 42, 46);
        s.Piece(loaf, crust, 2.6f, 10);
        foreach (float y in (float[])[-318, -298, -278])
            s.Trim($"-22,{y + 8} 0,{y - 3} 22,{y - 8}", Dye.Cloth("#ffe9c0").Base, 6, 0.3f, 0.3f);
        s.Band("-7,-150 7,-150", d.Accent, 12, 1.8f);
    }

    /// <summary>A rolled-up newspaper that glows inside.</summary>
    static void DawnPaper(Sheet s, Draft d)
    {
        Tone paper = Materials.Paper;
        s.Glow(0, -180, 60, 170, d.Gem.Light.Alpha(0.6f));
        s.Part("-13,-60! 13,-60! 16,-180 10,-270 0,-322! -10,-270 -16,-180", Dye.Metal("#ffe27a"), 2.4f, 0);
        s.Part("-5,-64! 5,-64! 6,-180 0,-290! -6,-180", Dye.Cloth("#fffdf0"), 0, 0);
        s.Part("-14,-76! 14,-76! 14,34! -14,34!", paper, 2.4f, 5);
        s.Part("-14,-76 0,-84 14,-76 0,-68", Dye.Cloth(paper.Shade), 2, 0);
        foreach (float y in (float[])[-58, -48, -38, 16, 24])
            s.Stroke($"-8,{y} 8,{y + 2}", paper.Line.Alpha(0.65f), 2.2f, 0.8f, 0.8f);
        s.Band("-15,-22 15,-22", d.Accent, 9, 1.8f);
    }

    /// <summary>A huge bell on its beam.</summary>
    static void GreatBell(Sheet s, Draft d)
    {
        s.Part("-10,-190! 10,-190! 12,130! -12,130!", Materials.Wood, 2.5f, 6);
        foreach (float y in (float[])[30, 50, 70])
            s.Band($"-12,{y} 12,{y + 4}", d.Accent, 11, 1.8f);
        Sheet bell = s.Placed(0, -150, 2.05f, -2.05f);
        Luggage.Bell(bell, d);
        using SKPath sign = Ornaments.Sign(s.Placed(0, -224, 1.9f, 1.9f), d.Dress.Motif);
        s.Fill(sign, d.Metal.Deep.Alpha(0.8f));
        s.Band("-26,-174 26,-174", Materials.Wood, 14, 2.2f);
    }

    static void Lantern(Sheet s, Draft d)
    {
        s.Trim("-20,16 -14,-22 0,-28 14,-22 20,16", d.Metal.Line, 5, 0.9f, 0.9f);
        s.Glow(0, 48, 74, 80, SKColor.Parse("#fff0a8").Alpha(0.6f));
        s.Part("-26,20! 26,20! 30,76! -30,76!", Dye.Cloth("#ffeeb0"), 2.3f, 4);
        using SKPath flame = Ornaments.Sign(s.Placed(0, 52, 1.3f, 1.4f), "star");
        s.Piece(flame, Dye.Metal("#ffc94d"), 1.9f, 3);
        s.Part("0,-4! 22,6 34,22! -34,22! -22,6", d.Metal, 2.3f, 5);
        s.Part("-34,74! 34,74! 28,88! -28,88!", d.Metal, 2.3f, 4);
        foreach (float x in (float[])[-14, 14])
            s.Stroke($"{x},22 {x * 1.1f},74", d.Metal.Line, 2.6f, 0.9f, 0.9f);
    }

    /// <summary>A signal flag in two colours.</summary>
    static void SignalFlag(Sheet s, Draft d)
    {
        Pole(s, Materials.Wood, -330, 70);
        Ornaments.Button(s.Placed(0, -334), d.Metal, 9);
        s.Part("5,-318! 60,-330 110,-306 168,-318! 162,-250 168,-184! 110,-172 60,-196 5,-184!", d.Second, 2.5f, 9);
        s.Part("5,-318! 60,-330 110,-306 168,-318! 90,-250 5,-184!", d.Accent, 2.2f, 7);
        using SKPath sign = Ornaments.Sign(s.Placed(60, -270, 2.1f, 2.1f, 4), d.Dress.Motif);
        s.Fill(sign, d.Metal.Light);
    }

    /// <summary>A pair of chart dividers as long as an arm.</summary>
    static void Dividers(Sheet s, Draft d)
    {
        Pole(s, d.Accent, -60, 60, 7);
        Ornaments.Gem(s.Placed(0, 66), d.Gem, 9);
        s.Trim("-58,-206 0,-176 58,-206", d.Metal.Line, 10, 0.9f, 0.9f);
        s.Trim("-58,-206 0,-176 58,-206", d.Metal.Base, 6, 0.9f, 0.9f);
        s.Both(half =>
        {
            half.Part("2,-86! 18,-92! 84,-292! 70,-286!", d.Metal, 2.4f, 4);
            half.Part("70,-284! 84,-290! 96,-350!", Materials.Steel, 2.1f, 3);
        });
        using SKPath joint = s.Oval(0, -82, 26, 26);
        s.Piece(joint, d.Metal, 2.5f, 7);
        Ornaments.Gem(s.Placed(0, -82), d.Gem, 12);
    }

    static void GreatQuill(Sheet s, Draft d)
    {
        Tone plume = Dye.Cloth(Tone.Mix(d.Accent.Base, SKColors.White, 0.25f));
        s.Part("-5,-90! 5,-90! 6,56! -6,56!", Materials.Paper, 2.1f, 3);
        s.Part("-9,50! 9,50! 6,84 0,112! -6,84", d.Metal, 2.2f, 3);
        using SKPath vane = s.Closed(
            "0,-60! 34,-96 58,-160 62,-230 40,-312 4,-384! 8,-340! -22,-330 -48,-270! -34,-262! -56,-214 -54,-160! -38,-158! -40,-110 -18,-78!"
        );
        s.Piece(vane, plume, 2.5f, 11);
        s.Trim("0,-50 6,-180 6,-366", plume.Line, 3.4f, 0.9f, 0.2f);
        s.Inside(vane, () =>
        {
            foreach (float y in (float[])[-120, -166, -212, -258, -300])
            {
                s.Stroke($"5,{y} 26,{y - 14} 44,{y - 34}", plume.Line.Alpha(0.7f), 2, 0.7f, 0.2f);
                s.Stroke($"3,{y} -16,{y - 12} -32,{y - 28}", plume.Line.Alpha(0.7f), 2, 0.7f, 0.2f);
            }
        });
    }
}
