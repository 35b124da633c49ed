namespace VEM.ContentBuilding.Portraits;

/// <summary>
/// What characters hold while no weapon is shown. Each belongs to one of them. They are drawn around the hand, pointing up.
/// </summary>
static class Keepsakes
{
    const string Newspaper = "-34,4! 30,12! 38,-106! -30,-114!",
        AbacusFrame = "-30,-108! 30,-108! 30,8! -30,8!",
        EnvelopeOutline = "-40,-52! 40,-52! 40,4! -40,4!",
        Bowl = "-72,-44! 0,-34 72,-44! 62,-2 34,20 -34,20 -62,-2",
        OpenCover = "0,-48! 30,-60 68,-52! 68,22! 30,14 0,28!";

    static readonly Words<Keepsake> keepsakes = new("keepsake")
    {
        ["ladle"] = new(new("staff", -12), Ladle),
        ["baton"] = new(new("staff", -30), Baton),
        ["quill"] = new(new("staff", -14), Quill),
        ["megaphone"] = new(new("staff", -8), Megaphone),
        ["envelope"] = new(new("letter", 6, Grip: false), Envelope, s => s.Closed(EnvelopeOutline)),
        ["cookies"] = new(new("carry"), Cookies),
        ["pail"] = new(new("carry"), Pail),
        ["abacus"] = new(new("show", -12, Grip: false), Abacus, s => s.Closed(AbacusFrame)),
        ["map"] = new(new("carry", -18), Map),
        ["novel"] = new(new("under_wide", Grip: false, InBoth: true), Novel, s =>
            Solid.Join(s.Closed(OpenCover), s.Placed(0, 0, -1, 1).Closed(OpenCover))
        ),
        ["fire_bell"] = new(new("carry"), FireBell),
        ["bell_rope"] = new(new("carry"), BellRope),
        ["extra"] = new(new("aloft", -20, Grip: false), Extra, s => s.Closed(Newspaper)),
        ["dough"] = new(new("under_wide", Grip: false, InBoth: true), Dough, s => s.Closed(Bowl)),
        ["hand_bell"] = new(new("staff", -36), OfWeapon("hand_bell")),
        ["lantern"] = new(new("carry"), OfWeapon("lantern")),
        ["ledger"] = new(new("under_narrow", Grip: false, InBoth: true), OfWeapon("ledger"), s => s.Closed(Weapons.LedgerCover)),
    };

    /// <param name="Cover">What covers the fingers on which the thing lies. Null if the hand closes around it.</param>
    sealed record Keepsake(Hold Hold, Action<Sheet, Draft> Draw, Func<Sheet, SKPath>? Cover = null);

    public static Hold HoldOf(string thing) => keepsakes[thing].Hold;

    /// <summary>Returns what covers the fingers on which a thing lies.</summary>
    public static SKPath Cover(Sheet s, string thing) =>
        keepsakes[thing].Cover?.Invoke(s) ?? throw new InvalidDataException($"'{thing}' doesn't lie on fingers.");

    public static void Draw(Sheet s, Draft d, string thing) => keepsakes[thing].Draw(s, d);

    /// <summary>Some weapons are carried about in peace too.</summary>
    static Action<Sheet, Draft> OfWeapon(string weapon) => (s, d) => Weapons.Draw(s, d, weapon);

    static void Ladle(Sheet s, Draft d)
    {
        s.Part("-4,40! 4,40! 4,-96! -4,-96!", Materials.Tin, 2, 2);
        s.Part("-30,-122! 0,-116 30,-122! 26,-94 0,-82 -26,-94", Materials.Tin, 2.3f, 6);
        s.Part("-30,-122! 0,-130 30,-122! 0,-114", Dye.Cloth("#f2a33c"), 2, 0);
        foreach (float x in (float[])[-10, 8])
            s.Trim($"{x},-138 {x + 6},-152 {x - 3},-164 {x + 4},-180", SKColors.White.Alpha(0.85f), 5, 0.2f, 0.1f);
    }

    static void Baton(Sheet s, Draft d)
    {
        s.Part("-1.8,10! 1.8,10! 1.2,-150! -1.2,-150!", Materials.Paper, 1.8f, 0);
        s.Part("0,-14 7,-4 6,12 0,20 -6,12 -7,-4", Materials.PaleWood, 2, 3);
    }

    static void Quill(Sheet s, Draft d)
    {
        s.Part("0,50! 1.8,38 2.8,-40! -2.8,-40! -1.8,38", Materials.Paper, 1.8f, 0);
        s.Part("0,-22! 20,-50 24,-110 2,-172! -22,-120 -20,-56", d.Accent, 2.3f, 8);
        s.Stroke("0,-20 1,-100 2,-164", d.Accent.Line, 2, 0.8f, 0.2f);
        s.Stroke("16,-72 6,-62 1,-52", d.Accent.Line, 1.7f, 0.6f, 0.2f);
        s.Stroke("-17,-96 -8,-86 1,-74", d.Accent.Line, 1.7f, 0.6f, 0.2f);
    }

    static void Megaphone(Sheet s, Draft d)
    {
        s.Part("-6,30! 6,30! 6,-26! -6,-26!", Materials.PaleWood, 2, 3);
        // It points away from her face, and lies far enough towards her to be whole on her card.
        s = s.Placed(12, -36, -0.9f, 0.9f, 12).Placed(0, 36);
        s.Part("-34,-50! -34,-22! 46,2! 46,-84!", d.Accent, 2.4f, 8);
        s.Part("46,-90 58,-42 46,8 36,-42", Dye.Cloth(d.Accent.Deep), 2.2f, 0);
        s.Band("-34,-52 -34,-20", d.Metal, 11, 1.8f);
    }

    static void Envelope(Sheet s, Draft d)
    {
        s.Part(EnvelopeOutline, Materials.Paper, 2.3f, 5);
        s = s.Placed(0, 2);
        s.Stroke("-40,-54 0,-20 40,-54", Materials.Paper.Line, 2, 0.8f, 0.8f);
        using SKPath seal = Ornaments.Sign(s.Placed(0, -22, 1.1f, 1.1f), d.Dress.Motif);
        s.Piece(seal, d.Accent, 1.8f, 2);
    }

    static void Cookies(Sheet s, Draft d)
    {
        s.Trim("-38,42 -34,4 0,-4 34,4 38,42", Materials.PaleWood.Line, 9, 0.9f, 0.9f);
        s.Trim("-38,42 -34,4 0,-4 34,4 38,42", Materials.PaleWood.Base, 5, 0.9f, 0.9f);
        foreach ((float x, float y) in ((float, float)[])[(-24, 34), (0, 28), (24, 34)])
        {
            using SKPath cookie = Ornaments.Sign(s.Placed(x, y, 1.3f, 1.3f, x), "star");
            s.Piece(cookie, Dye.Cloth("#e8b468"), 1.8f, 2);
        }
        s.Part("-48,40! 48,40! 36,86! -36,86!", Materials.PaleWood, 2.4f, 7);
        s.Band("-49,42 49,42", Materials.Paper, 9, 1.8f);
        foreach (float x in (float[])[-24, 0, 24])
            s.Stroke($"{x},48 {x * 0.85f},84", Materials.PaleWood.Line.Alpha(0.6f), 1.8f, 0.8f, 0.8f);
    }

    static void Pail(Sheet s, Draft d)
    {
        s.Trim("-32,40 -26,2 0,-4 26,2 32,40", Materials.Tin.Line, 3.4f, 0.9f, 0.9f);
        s.Part("-36,38! 36,38! 27,90! -27,90!", Materials.PaleWood, 2.4f, 7);
        s.Part("-36,38! 0,30 36,38! 0,47", d.Gem, 2, 0);
        s.Band("-33,54 33,54", d.Metal, 6, 1.6f);
        s.Band("-29,78 29,78", d.Metal, 6, 1.6f);
    }

    static void Abacus(Sheet s, Draft d)
    {
        s.Part(AbacusFrame, Materials.PaleWood, 2.4f, 4);
        s = s.Placed(0, -8);
        s.Part("-22,-92! 22,-92! 22,8! -22,8!", Materials.Paper, 1.8f, 0);
        for (int row = 0; row < 5; row++)
        {
            float y = -82 + row * 20;
            s.Stroke($"-22,{y} 22,{y}", Materials.PaleWood.Line, 1.8f, 0.9f, 0.9f);
            foreach (float x in (float[])[-14 + row % 2 * 6, -4 + row % 2 * 6, 14])
            {
                using SKPath bead = s.Oval(x, y, 4.6f, 7.5f);
                s.Piece(bead, row % 2 == 0 ? d.Accent : d.Main, 1.5f, 2);
            }
        }
    }

    static void Map(Sheet s, Draft d)
    {
        s.Part("-11,-84! 11,-84! 11,60! -11,60!", Materials.Paper, 2.3f, 5);
        s.Part("-11,-84 0,-90 11,-84 0,-78", Dye.Cloth(Materials.Paper.Shade), 1.9f, 0);
        s.Band("-12,-30 12,-30", d.Accent, 8, 1.7f);
        s.Stroke("-3,-66 4,-56 -3,-46", d.Accent.Line.Alpha(0.6f), 2, 0.8f, 0.8f);
    }

    static void Novel(Sheet s, Draft d)
    {
        // It is open towards the reader, so its cover is seen, and the pages look out above.
        s.Both(half =>
        {
            half.Part("0,-54! 28,-68 62,-60! 60,14! 28,8 0,20!", Materials.Paper, 2, 3);
            half.Stroke("4,-58 28,-65 58,-57", Materials.Paper.Deep.Alpha(0.5f), 1.5f, 0.6f, 0.6f);
            half.Part(OpenCover, d.Accent, 2.4f, 6);
            half.Stroke("10,-43 32,-51 60,-45 60,14", d.Metal.Base, 2.2f, 0.8f, 0.8f);
        });
        s.Part("-5,-49! 5,-49! 5,28! -5,28!", Dye.Cloth(d.Accent.Shade), 1.9f, 2);
        using SKPath sign = Ornaments.Sign(s.Placed(34, -24, 1.1f, 1.1f), d.Dress.Motif);
        s.Piece(sign, d.Metal, 1.5f, 2);
    }

    /// <summary>A small bell on a cord, with its hammer.</summary>
    static void FireBell(Sheet s, Draft d)
    {
        s.Trim("0,-6 0,40", Materials.PaleWood.Line, 7, 0.9f, 0.9f);
        s.Trim("0,-6 0,40", d.Accent.Base, 4, 0.9f, 0.9f);
        s = s.Placed(0, 16);
        s.Part("-12,20 0,15 12,20 30,34 34,66 38,98! 0,106 -38,98! -34,66 -30,34", d.Metal, 2.5f, 9);
        s.Band("-33,52 0,58 33,52", Dye.Cloth(d.Metal.Deep), 4, 1.2f);
        s.Band("-35,82 0,89 35,82", Dye.Cloth(d.Metal.Deep), 4, 1.2f);
        s.Trim("-16,36 -20,64", SKColors.White.Alpha(0.85f), 5, 0.3f, 0.3f);
        // The mallet hangs from the same handle.
        s.Trim("0,-8 36,-8 60,24", Materials.PaleWood.Line, 5, 0.9f, 0.9f);
        s.Trim("0,-8 36,-8 60,24", d.Accent.Base, 2.6f, 0.9f, 0.9f);
        s.Placed(46, 58, 1, 1, 22).Part("-4,-40! 4,-40! 5,18! 10,22! 10,42! -10,42! -10,22! -5,18!", Materials.PaleWood, 2, 3);
    }

    /// <summary>A coil of rope.</summary>
    static void BellRope(Sheet s, Draft d)
    {
        foreach ((float x, float width) in ((float, float)[])[(-7, 24), (4, 31), (0, 27)])
        {
            string loop = $"0,-4 {x + width},30 {x + width * 0.9f},96 {x},122 {x - width * 0.9f},96 {x - width},30 0,-4";
            s.Trim(loop, Materials.PaleWood.Line, 12, 0.9f, 0.9f);
            s.Trim(loop, Dye.Cloth("#e8cf9c").Base, 8, 0.9f, 0.9f);
        }
        s.Part("-11,-74! 11,-74! 13,-20! -13,-20!", d.Accent, 2.3f, 5);
        foreach (float y in (float[])[-62, -44, -28])
            s.Trim($"-11,{y + 5} 11,{y - 4}", Materials.Paper.Base, 7, 0.9f, 0.9f);
    }

    /// <summary>A folded newspaper.</summary>
    static void Extra(Sheet s, Draft d)
    {
        s.Part(Newspaper, Materials.Paper, 2.4f, 5);
        s = s.Placed(0, -10);
        s.Part("-25,-94! 30,-88! 28,-70! -26,-76!", d.Accent, 0, 0);
        s.Part("-24,-64! 0,-62! -2,-30! -26,-32!", Dye.Cloth(Materials.Paper.Deep), 1.4f, 0);
        foreach (float y in (float[])[-58, -47, -36])
            s.Stroke($"7,{y} 27,{y + 2}", Materials.Paper.Line.Alpha(0.7f), 2.4f, 0.8f, 0.8f);
        foreach (float y in (float[])[-20, -9])
            s.Stroke($"-25,{y} 24,{y + 5}", Materials.Paper.Line.Alpha(0.7f), 2.4f, 0.8f, 0.8f);
    }

    /// <summary>A bowl with dough that has a face.</summary>
    static void Dough(Sheet s, Draft d)
    {
        s = s.Placed(0, -14);
        s.Part("-56,10! -64,-24 -54,-64 -18,-84 22,-82 56,-62 66,-24 56,10!", Dye.Cloth("#fff0cf"), 2.5f, 11);
        s.Trim("-34,-58 -14,-68 8,-68", SKColors.White, 6, 0.2f, 0.2f);
        s.Both(half => Ornaments.Dot(half, 13, -48, 2.8f, 3.6f, Tone.Ink));
        s.Stroke("-6,-41 0,-37 6,-41", Materials.PaleWood.Line, 2.4f, 0.5f, 0.5f);
        s.Placed(0, 14).Part(Bowl, d.Accent, 2.6f, 11);
        s.Trim("-62,-10 0,1 62,-10", Materials.Paper.Base, 6, 0.8f, 0.8f);
    }
}
