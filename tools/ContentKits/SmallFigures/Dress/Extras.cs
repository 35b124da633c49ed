namespace VEM.ContentBuilding.SmallFigures;

/// <summary>
/// Draws what has a slot of its own: tails, wings, ears, luggage, and the single lock that always stands up. Other accessories are worn on the
/// head.
/// </summary>
static class Extras
{
    static readonly Dictionary<string, Action<SmallFigure>> extras = new()
    {
        ["fox_tail"] = figure => Tail(figure, FoxTail),
        ["dragon_tail"] = figure => Tail(figure, DragonTail),
        ["small_wings"] = figure => Pair(figure, "wing", Wing),
        ["backpack"] = figure => figure.Draw("backpack", "wing_r", s => Pack(s, figure)),
        ["news_bag"] = figure => figure.Draw("bag", "body", s => NewsBag(s, figure)),
        ["raccoon_tail"] = figure => Tail(figure, RaccoonTail),
        ["raccoon_ears"] = figure => Pair(figure, "ear", RaccoonEar),
        ["fox_ears"] = figure => Pair(figure, "ear", FoxEar),
        ["rabbit_ears"] = RabbitEars,
        ["ahoge"] = Ahoge,
        ["dragon_horns"] = figure => Pair(figure, "horn", Horn, bone: "ear"),
    };

    public static bool Has(string accessory) => extras.ContainsKey(accessory);

    public static void Draw(SmallFigure figure, string accessory) => extras[accessory](figure);

    static void RabbitEars(SmallFigure figure)
    {
        figure.Draw("ear_l", "ear_l", s => RabbitEar(s.Placed(0, 0, -1), figure, bent: false));
        figure.Draw("ear_r", "ear_r", s => RabbitEar(s, figure, bent: true));
    }

    static void Ahoge(SmallFigure figure)
    {
        if (!figure.Who.Accessories.Any(item => item is "small_veil" or "halo"))
            figure.Draw("ahoge", "ahoge", s => s.Piece("-3,4! -5,-8 0,-19 11,-24 22,-17! 13,-17 7,-11 5,4!", figure.Hair, Shapes.Line, 2));
    }

    static void Tail(SmallFigure figure, Action<Sheet, SmallFigure> draw) =>
        figure.Draw("tail", "tail_1", s => draw(s, figure), Bend.Along("tail_1", "tail_2"));

    /// <param name="bone">The name of the bones that move the pair; null for that of the slots.</param>
    static void Pair(SmallFigure figure, string slot, Action<Sheet, SmallFigure> draw, string? bone = null)
    {
        figure.Draw($"{slot}_r", $"{bone ?? slot}_r", s => draw(s, figure));
        figure.Draw($"{slot}_l", $"{bone ?? slot}_l", s => draw(s.Placed(0, 0, -1), figure));
    }

    static void Pack(Sheet s, SmallFigure figure)
    {
        // An engineer carries a machine, and a merchant a canvas bag.
        bool isMachine = figure.Who.Dress.Motif == "gear";
        s.Piece("-34,-20! -30,-30 30,-30 34,-20! 34,22 28,30 -28,30 -34,22", isMachine ? figure.Metal : Dye.Cloth("#c99a64"));
        s.Band("-34,-6 34,-6", isMachine ? figure.Accent : Dye.Leather("#84502f"), 5, Shapes.Thin);
        s.Piece("-36,-40! 36,-40! 38,-29! -38,-29!", figure.Second);
    }

    /// <summary>A canvas bag full of newspapers, its strap across the chest.</summary>
    static void NewsBag(Sheet s, SmallFigure figure)
    {
        Tone canvas = Materials.Canvas;
        s.Band("11,-50 3,-32 -6,-18 -16,-4", canvas, 4.6f, Shapes.Thin);
        foreach ((float x, float turn) in ((float, float)[])[(-24, -14), (-18.5f, -4), (-13, 8)])
            s.Placed(x, 0, degrees: turn).Piece("-3,3! -3,-13! 3,-13! 3,3!", Materials.Paper, Shapes.Thin, 1);
        s.Piece("-32,-4! -6,-4! -7,20 -11,23 -27,23 -31,20!", canvas);
        s.Piece("-32.5,-5! -5.5,-5! -6.5,6 -19,10.5 -31.5,6!", Dye.Cloth(canvas.Shade), Shapes.Thin);
        figure.Sign(s, -19, 5, 0.3f);
    }

    static void FoxTail(Sheet s, SmallFigure figure)
    {
        using SKPath tail = s.Closed("-4,4 6,10 22,10 32,-2 36,-20 50,-42! 56,-20 54,4 40,24 18,28 0,18");
        s.Piece(tail, figure.Hair);
        s.Inside(tail, () => s.Fill("34,-14! 41,-12! 42,-6! 50,-8! 62,-14 62,-50 40,-50", SKColor.Parse(figure.Who.Hair.Tips)));
        s.Outline(tail, figure.Hair.Line, Shapes.Line);
    }

    static void RaccoonTail(Sheet s, SmallFigure figure)
    {
        Tone dark = Dye.Cloth("#5a3a34");
        using SKPath tail = s.Closed("-4,4 6,10 20,8 28,-4 30,-22 42,-36 56,-30 60,-10 52,12 36,26 16,28 0,18");
        s.Piece(tail, figure.Hair);
        s.Inside(tail, () => s.Fill("26,-24! 44,-20! 66,-24! 66,-44! 26,-44!", dark.Base));
        s.Outline(tail, figure.Hair.Line, Shapes.Line);
    }

    static void RaccoonEar(Sheet s, SmallFigure figure)
    {
        Tone dark = Dye.Cloth("#5a3a34");
        using SKPath ear = s.Closed("-14,8! -12,-10 0,-21 13,-17 20,6!");
        s.Piece(ear, dark);
        s.Piece("-6,6! -4,-6 3,-11 9,-7 12,6!", figure.Skin, Shapes.Thin, 0);
    }

    static void DragonTail(Sheet s, SmallFigure figure)
    {
        s.Piece("-4,2 8,14 26,14 38,2 42,-16 52,-28! 54,-8 48,14 30,28 8,26 -6,14", figure.Second);
        s.Stroke("0,14 16,21 32,16 43,2", figure.Second.Light, 2.4f, 0.2f, 0.2f);
        s.Piece("50,-24! 44,-34 50,-44! 55,-36! 63,-38! 60,-26 54,-18!", figure.Accent);
    }

    static void Wing(Sheet s, SmallFigure figure)
    {
        Tone white = Dye.Cloth("#ffffff");
        s.Piece("0,0! 10,-16 26,-24 44,-22! 41,-14! 46,-10! 38,-4! 40,2! 30,4! 28,9! 14,8 2,8!", white);
        s.Stroke("10,-4 22,-12 36,-15", white.Shade, 1.8f, 0.2f, 0.3f);
        s.Stroke("10,1 22,-3 33,-4", white.Shade, 1.8f, 0.2f, 0.3f);
    }

    static void FoxEar(Sheet s, SmallFigure figure)
    {
        using SKPath ear = s.Closed("-13,8! -10,-12 4,-34! 16,-18 20,6!");
        s.Piece(ear, figure.Hair);
        s.Inside(ear, () => s.Fill("-8,-17! -1,-15! 3,-19! 9,-16! 20,-20! 8,-40!", Tone.Mix(figure.Hair.Deep, Tone.Ink, 0.35f)));
        s.Fill("-5,6! -3,-6 4,-17! 9,-9 12,6!", SKColor.Parse(figure.Who.Hair.Tips));
        s.Outline(ear, figure.Hair.Line, Shapes.Line);
    }

    static void RabbitEar(Sheet s, SmallFigure figure, bool bent)
    {
        Tone fur = Dye.Cloth("#fff6ee");
        SKColor inside = SKColor.Parse("#ffb9b4");
        s.Piece("-8,8! -12,-16 -6,-44 4,-50 12,-40 12,-12 8,8!", fur);
        s.Fill("-3,4! -6,-16 -2,-36 3,-40 7,-32 6,-12 4,4!", inside);
        if (bent)
            s.Piece("-9,-36! -4,-50 10,-52 24,-42 31,-26 27,-17 18,-18 8,-30!", fur);
        s.Trim("-8,4 0,6 8,4", figure.Accent.Base, 4, 1, 1);
    }

    static void Horn(Sheet s, SmallFigure figure)
    {
        s.Piece("-8,8! -6,-8 4,-22 16,-28! 11,-14 10,-2 8,10!", figure.Metal);
        s.Stroke("-6,-5 2,-6 10,-4", figure.Metal.Line, 1.3f, 0.5f, 0.5f);
        s.Stroke("-1,-14 5,-13 11,-12", figure.Metal.Line, 1.3f, 0.5f, 0.5f);
    }
}
