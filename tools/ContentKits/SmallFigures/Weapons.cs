namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws what the right hand holds, pointing up from the grip, and what is worn on both hands.</summary>
static class Weapons
{
    static readonly Tone steel = Dye.Metal("#c3cce4");
    static readonly Tone wood = Dye.Cloth("#a9744a");
    static readonly Tone paper = Materials.Paper;

    public static void Draw(SmallFigure figure) => figure.Draw("weapon", "hand_r", sheet => Weapon(sheet, figure));

    static void Weapon(Sheet s, SmallFigure figure)
    {
        Tone metal = figure.Metal;
        Tone accent = figure.Accent;
        switch (figure.Who.Weapon)
        {
            case "sword":
                Blade(s, "-4.5,-8! -4.5,-56 0,-66! 4.5,-56 4.5,-8!", "0,-10 0,-56");
                Hilt(s, metal, accent, 12);
                figure.Jewel(s, 0, -7, 2.8f);
                break;
            case "rapier":
                Blade(s, "-2,-8! -1.6,-60 0,-70! 1.6,-60 2,-8!", "0,-10 0,-50");
                s.Stroke("0,-7 8,-2 7,6 0,10", metal.Base, 2.4f, 1, 1);
                Hilt(s, metal, accent, 8);
                break;
            case "cutlass":
                Blade(s, "-4,-8! -5,-30 2,-52 14,-62! 12,-44 8,-26 5,-8!", "0,-12 1,-30 7,-48");
                s.Piece("-7,-9! 8,-9! 10,0 5,9! 3,7! 6,0 4,-5!", metal, Shapes.Thin, 0);
                Hilt(s, metal, accent, 9);
                break;
            case "dagger":
                Blade(s, "-3.5,-7! -4.5,-22 0,-38! 4.5,-22 3.5,-7!", "0,-9 0,-30");
                Hilt(s, metal, accent, 7);
                break;
            case "greatsword":
                Blade(s, "-8,-10! -9,-70 -5,-82 0,-88! 8,-74 9,-10!", "0,-14 0,-74");
                s.Stroke("-5,-16 -5.5,-66", figure.Gem.Base, 1.6f, 0.5f, 0.2f);
                Hilt(s, metal, figure.Second, 16);
                figure.Jewel(s, 0, -9, 3.4f);
                break;
            case "lance":
                Pole(s, metal, -30, 24, 3);
                s.Piece("-8,-24! 8,-24! 3,-60 0,-92! -3,-60", steel);
                s.Stroke("0,-28 0,-76", steel.Shade, 1.5f, 0.8f, 0.1f);
                s.Piece("-11,-20! 0,-27 11,-20! 0,-16", figure.Second);
                break;
            case "spear":
                Pole(s, figure.Second, -50, 34, 2.6f);
                Blade(s, "-6,-52! -7,-62 0,-84! 7,-62 6,-52! 0,-48", "0,-54 0,-74");
                s.Piece("-3,-50! 3,-50! 8,-40 3,-32! 0,-40! -4,-34! -7,-42", accent, Shapes.Thin, 1);
                break;
            case "drop_staff":
                Pole(s, metal, -44, 34, 2.4f);
                s.Trim("0,-44 -12,-54 -8,-70 4,-72 12,-62 8,-54", metal.Line, 4.9f, 0.8f, 0.3f);
                s.Trim("0,-44 -12,-54 -8,-70 4,-72 12,-62 8,-54", metal.Base, 3.4f, 0.8f, 0.3f);
                Ornaments.Gem(s.Placed(0, -59), figure.Gem, 6, 1.3f);
                break;
            case "moon_staff":
                Pole(s, figure.Second, -46, 34, 2.4f);
                using (SKPath moon = Ornaments.Sign(s.Placed(0, -58, 1.25f, 1.25f), "moon"))
                    s.Piece(moon, metal);
                figure.Jewel(s, 3, -58, 4.6f);
                break;
            case "bell_wand":
                Pole(s, metal, -16, 14, 2);
                s.Piece("-4,-34! 4,-34! 8,-24 12,-16! 0,-13 -12,-16! -8,-24", metal);
                s.Ball(0, -13, 3, 3, metal, Shapes.Thin, 0);
                s.Bow(0, -6, 9, accent);
                break;
            case "microphone":
                s.Piece("-3,9! 3,9! 4.4,-11! -4.4,-11!", accent);
                s.Ball(0, -17, 8, 8, steel);
                s.Band("-6,-11 6,-11", metal, 3, Shapes.Thin);
                break;
            case "wrench":
                Pole(s, steel, -40, 12, 3.2f);
                s.Piece("-3,-38! -12,-46 -11,-60! -5,-62! -5,-52! 5,-52! 5,-62! 11,-60! 12,-46 3,-38!", steel);
                s.Band("-4,-20 4,-20", accent, 6, Shapes.Thin);
                break;
            case "star_lantern":
                Pole(s, metal, -34, 26, 2.2f);
                s.Stroke("0,-34 10,-42 18,-34", metal.Line, 2.6f, 1, 1);
                s.Glow(18, -22, 18, 18, figure.Gem.Light.Alpha(0.8f));
                using (SKPath star = Ornaments.Sign(s.Placed(18, -22, 0.9f, 0.9f), "star"))
                    s.Piece(star, metal);
                break;
            case "lantern":
                s.Stroke("0,0 0,8", metal.Line, 2, 1, 1);
                s.Glow(0, 19, 17, 17, figure.Gem.Light.Alpha(0.8f));
                s.Piece("-7,12! 7,12! 8,27! -8,27!", figure.Gem);
                s.Piece("-9,12! 0,5 9,12!", metal);
                s.Piece("-9,26! 9,26! 8,30! -8,30!", metal, Shapes.Thin, 0);
                break;
            case "hand_bell":
                Pole(s, wood, -6, 8, 2.4f);
                s.Piece("-4,-6! 4,-6! 7,-18 11,-24! 0,-27 -11,-24! -7,-18", metal);
                s.Ball(0, -27, 3, 3, metal, Shapes.Thin, 0);
                break;
            case "signal_flag":
                Pole(s, wood, -76, 24, 2.2f);
                s.Piece("2,-74! 14,-78 26,-72 40,-76! 38,-60 40,-44! 26,-40 14,-46 2,-42!", figure.Second);
                s.Piece("2,-74! 14,-78 26,-72 40,-76! 20,-58 2,-42!", accent, Shapes.Thin, 2);
                s.Ball(0, -78, 3, 3, metal, Shapes.Thin, 0);
                break;
            case "dividers":
                Pole(s, accent, -16, 10, 2.4f);
                s.Trim("-13,-46 0,-39 13,-46", metal.Line, 3.4f, 1, 1);
                s.Both(side => side.Piece("0,-20! 5,-22! 22,-74! 15,-62!", metal));
                s.Ball(0, -20, 6, 6, metal);
                figure.Jewel(s, 0, -20, 2.8f);
                break;
            case "great_quill":
                Pole(s, paper, -20, 14, 1.8f);
                s.Piece("-2.4,12! 2.4,12! 0,26!", metal, Shapes.Thin, 0);
                s.Piece("0,-14! 10,-26 15,-46 11,-70 2,-88! 0,-76! -11,-68 -14,-50! -9,-48! -12,-32 -5,-20!", accent);
                s.Stroke("0,-12 2,-46 1,-80", accent.Line, 1.5f, 0.8f, 0.2f);
                break;
            case "fire_standard":
                Pole(s, wood, -46, 34, 2.4f);
                for (int i = -3; i <= 3; i++)
                    s.Piece(
                        $"{i * 4 - 2},-48! {i * 4 + 2},-48! {i * 5 + 2},{-24 - Math.Abs(i)}! {i * 5 - 2},{-24 - Math.Abs(i)}!",
                        i % 2 == 0 ? accent : paper,
                        0.9f,
                        0
                    );
                s.Piece("0,-76! 12,-66 11,-54 0,-48! -11,-54 -12,-66", paper);
                using (SKPath fire = Ornaments.Sign(s.Placed(0, -61, 0.65f, 0.65f), "flame"))
                    s.Fill(fire, accent.Base);
                break;
            case "peel":
                Pole(s, wood, -40, 34, 2.2f);
                s.Piece("-3,-36! -12,-44 -12,-66 0,-72 12,-66 12,-44 3,-36!", wood);
                s.Ball(0, -56, 9, 9.5f, Dye.Cloth("#d08a44"), Shapes.Thin, 2);
                s.Stroke("-5,-58 5,-61", SKColor.Parse("#ffe9c0"), 2, 0.4f, 0.4f);
                s.Stroke("-5,-53 5,-56", SKColor.Parse("#ffe9c0"), 2, 0.4f, 0.4f);
                break;
            case "dawn_paper":
                s.Piece("-3.5,-14! 3.5,-14! 4,-40 0,-62! -4,-40", Dye.Metal("#ffe27a"), Shapes.Line, 0);
                s.Piece("-4,-16! 4,-16! 4,9! -4,9!", paper, Shapes.Thin, 1);
                s.Band("-4,-5 4,-5", accent, 3, 0.9f);
                break;
            case "great_bell":
                Pole(s, wood, -34, 16, 3);
                s.Piece("-6,-34! 6,-34! 13,-46 20,-66! 0,-72 -20,-66! -13,-46", metal);
                s.Band("-15,-56 0,-59 15,-56", accent, 3, Shapes.Thin);
                s.Ball(0, -72, 4, 3.4f, metal, Shapes.Thin, 0);
                break;
            case "grimoire":
                Book(s, figure, open: true);
                break;
            case "ledger":
                Book(s, figure, open: false);
                break;
            case "claws" or "gauntlets":
                break;
            case string other:
                throw new InvalidDataException($"There is no small drawing of the weapon '{other}'.");
        }
    }

    /// <summary>Draws what a fighter wears on each hand, on a hanging arm.</summary>
    public static void DrawWorn(Sheet arm, SmallFigure figure)
    {
        if (figure.Who.Weapon == "claws")
            Claws(arm, figure);
        else if (figure.Who.Weapon == "gauntlets")
            Gauntlet(arm, figure);
    }

    /// <summary>A glove in the shape of a paw, with three claws.</summary>
    static void Claws(Sheet s, SmallFigure figure)
    {
        foreach (float x in (float[])[-4, 0.5f, 5])
            s.Piece($"{x - 1.8f},39! {x + 1.8f},39! {x},46!", Dye.Cloth("#fffaf0"), Shapes.Thin, 0);
        s.Piece("-6,26! 6,26! 8.5,34 6,41 0,42.5 -6,41 -8.5,34", figure.Accent);
        s.Trim("-6.6,27 6.6,27", figure.Second.Base, 3.6f, 1, 1);
    }

    /// <summary>A fighter's gauntlet.</summary>
    static void Gauntlet(Sheet s, SmallFigure figure)
    {
        s.Piece("-6,24! 6,24! 8.4,32 7.4,41 0,43 -7.4,41 -8.4,32", figure.Metal);
        s.Stroke("-7,36 0,37.5 7,36", figure.Metal.Line, 1.3f, 0.5f, 0.5f);
        figure.Jewel(s, 0, 31, 2.8f);
    }

    static void Blade(Sheet s, string points, string ridge)
    {
        s.Piece(points, steel, Shapes.Line, 2);
        s.Stroke(ridge, SKColors.White, 1.5f, 0.5f, 0.1f);
    }

    static void Hilt(Sheet s, Tone metal, Tone grip, float guard)
    {
        Pole(s, grip, -6, 9, 2.2f);
        s.Ball(0, 10, 3, 3, metal, Shapes.Thin, 0);
        s.Piece($"{-guard},-10! 0,-8 {guard},-10! {guard - 1},-5! 0,-4 {1 - guard},-5!", metal, Shapes.Thin, 1);
    }

    static void Pole(Sheet s, Tone tone, float top, float bottom, float half) =>
        s.Piece($"{-half},{top}! {half},{top}! {half},{bottom}! {-half},{bottom}!", tone, Shapes.Thin, 1);

    static void Book(Sheet s, SmallFigure figure, bool open)
    {
        Tone cover = open
            ? figure.Accent
            : figure.Second with
            {
                Base = figure.Accent.Base,
                Light = figure.Accent.Light,
                Shade = figure.Accent.Shade,
            };
        if (open)
        {
            s.Piece("-18,-14! 0,-10! 18,-14! 18,6! 0,11! -18,6!", cover);
            s.Piece("0,-11! 8,-15 16,-15! 16,3! 8,3 0,8!", paper, Shapes.Thin, 1);
            s.Piece("0,-11! -8,-15 -16,-15! -16,3! -8,3 0,8!", paper, Shapes.Thin, 1);
            s.Both(side => side.Stroke("4,-7 12,-9", paper.Deep, 1.2f, 1, 1));
            s.Both(side => side.Stroke("4,-2 12,-4", paper.Deep, 1.2f, 1, 1));
        }
        else
        {
            s.Piece("-9,-16! 9,-16! 9,8! -9,8!", cover);
            s.Piece("-8,5! 9,5! 9,8! -8,8!", paper, Shapes.Thin, 0);
            figure.Sign(s, 0, -6, 0.45f);
        }
    }
}
