namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws parts that move by themselves: tails, wings, ears, and the single lock that always stands up.</summary>
static class Extras
{
    /// <summary>Other accessories don't move by themselves.</summary>
    static readonly Dictionary<string, Action<Doll>> extras = new()
    {
        ["fox_tail"] = doll => Tail(doll, FoxTail),
        ["dragon_tail"] = doll => Tail(doll, DragonTail),
        ["small_wings"] = doll => Pair(doll, "wing", Wing),
        ["backpack"] = doll => doll.Draw("wing_r", "wing_r", s => Pack(s, doll)),
        ["raccoon_tail"] = doll => Tail(doll, RaccoonTail),
        ["raccoon_ears"] = doll => Pair(doll, "ear", RaccoonEar),
        ["fox_ears"] = doll => Pair(doll, "ear", FoxEar),
        ["rabbit_ears"] = RabbitEars,
        ["ahoge"] = Ahoge,
        ["dragon_horns"] = doll => Pair(doll, "ear", Horn),
    };

    public static void Draw(Doll doll, string accessory) => extras.GetValueOrDefault(accessory)?.Invoke(doll);

    static void RabbitEars(Doll doll)
    {
        doll.Draw("ear_l", "ear_l", s => RabbitEar(s.Placed(0, 0, -1), doll, bent: false));
        doll.Draw("ear_r", "ear_r", s => RabbitEar(s, doll, bent: true));
    }

    static void Ahoge(Doll doll)
    {
        if (!doll.Who.Accessories.Any(item => item is "small_veil" or "halo"))
            doll.Draw("ahoge", "ahoge", s => s.Piece("-3,4! -5,-8 0,-19 11,-24 22,-17! 13,-17 7,-11 5,4!", doll.Hair, Shapes.Line, 2));
    }

    static void Tail(Doll doll, Action<Sheet, Doll> draw) =>
        doll.Draw("tail", "tail_1", s => draw(s, doll), Bend.Along("tail_1", "tail_2"));

    static void Pair(Doll doll, string slot, Action<Sheet, Doll> draw)
    {
        doll.Draw($"{slot}_r", $"{slot}_r", s => draw(s, doll));
        doll.Draw($"{slot}_l", $"{slot}_l", s => draw(s.Placed(0, 0, -1), doll));
    }

    static void Pack(Sheet s, Doll doll)
    {
        s.Piece("-34,-20! -30,-30 30,-30 34,-20! 34,22 28,30 -28,30 -34,22", doll.Metal);
        s.Band("-34,-6 34,-6", doll.Accent, 5, Shapes.Thin);
        s.Piece("-36,-40! 36,-40! 38,-29! -38,-29!", doll.Second);
    }

    static void FoxTail(Sheet s, Doll doll)
    {
        using SKPath tail = s.Closed("-4,4 6,10 22,10 32,-2 36,-20 50,-42! 56,-20 54,4 40,24 18,28 0,18");
        s.Piece(tail, doll.Hair);
        s.Inside(tail, () => s.Fill("34,-14! 41,-12! 42,-6! 50,-8! 62,-14 62,-50 40,-50", SKColor.Parse(doll.Who.Hair.Tips)));
        s.Outline(tail, doll.Hair.Line, Shapes.Line);
    }

    static void RaccoonTail(Sheet s, Doll doll)
    {
        Tone dark = Tone.Cloth("#5a3a34");
        using SKPath tail = s.Closed("-4,4 6,10 20,8 28,-4 30,-22 42,-36 56,-30 60,-10 52,12 36,26 16,28 0,18");
        s.Piece(tail, doll.Hair);
        s.Inside(tail, () =>
        {
            s.Stroke("14,4 20,18 18,32", dark.Base, 7, 0.9f, 0.9f);
            s.Stroke("28,-6 42,4 56,14", dark.Base, 7, 0.9f, 0.9f);
            s.Fill("26,-24! 44,-20! 66,-24! 66,-44! 26,-44!", dark.Base);
        });
        s.Outline(tail, doll.Hair.Line, Shapes.Line);
    }

    static void RaccoonEar(Sheet s, Doll doll)
    {
        Tone dark = Tone.Cloth("#5a3a34");
        using SKPath ear = s.Closed("-14,8! -12,-10 0,-21 13,-17 20,6!");
        s.Piece(ear, dark);
        s.Piece("-6,6! -4,-6 3,-11 9,-7 12,6!", doll.Skin, Shapes.Thin, 0);
    }

    static void DragonTail(Sheet s, Doll doll)
    {
        s.Piece("-4,2 8,14 26,14 38,2 42,-16 52,-28! 54,-8 48,14 30,28 8,26 -6,14", doll.Second);
        s.Stroke("0,14 16,21 32,16 43,2", doll.Second.Light, 2.4f, 0.2f, 0.2f);
        s.Piece("50,-24! 44,-34 50,-44! 55,-36! 63,-38! 60,-26 54,-18!", doll.Accent);
    }

    static void Wing(Sheet s, Doll doll)
    {
        Tone white = Tone.Cloth("#ffffff");
        s.Piece("0,0! 10,-16 26,-24 44,-22! 41,-14! 46,-10! 38,-4! 40,2! 30,4! 28,9! 14,8 2,8!", white);
        s.Stroke("10,-4 22,-12 36,-15", white.Shade, 1.8f, 0.2f, 0.3f);
        s.Stroke("10,1 22,-3 33,-4", white.Shade, 1.8f, 0.2f, 0.3f);
    }

    static void FoxEar(Sheet s, Doll doll)
    {
        using SKPath ear = s.Closed("-13,8! -10,-12 4,-34! 16,-18 20,6!");
        s.Piece(ear, doll.Hair);
        s.Inside(ear, () => s.Fill("-8,-17! -1,-15! 3,-19! 9,-16! 20,-20! 8,-40!", Tone.Mix(doll.Hair.Deep, Tone.Ink, 0.35f)));
        s.Fill("-5,6! -3,-6 4,-17! 9,-9 12,6!", SKColor.Parse(doll.Who.Hair.Tips));
        s.Outline(ear, doll.Hair.Line, Shapes.Line);
    }

    static void RabbitEar(Sheet s, Doll doll, bool bent)
    {
        Tone fur = Tone.Cloth("#fff6ee");
        SKColor inside = SKColor.Parse("#ffb9b4");
        s.Piece("-8,8! -12,-16 -6,-44 4,-50 12,-40 12,-12 8,8!", fur);
        s.Fill("-3,4! -6,-16 -2,-36 3,-40 7,-32 6,-12 4,4!", inside);
        if (bent)
            s.Piece("-9,-36! -4,-50 10,-52 24,-42 31,-26 27,-17 18,-18 8,-30!", fur);
        s.Stroke("-8,4 0,6 8,4", doll.Accent.Base, 4, 1, 1);
    }

    static void Horn(Sheet s, Doll doll)
    {
        s.Piece("-8,8! -6,-8 4,-22 16,-28! 11,-14 10,-2 8,10!", doll.Metal);
        s.Stroke("-6,-5 2,-6 10,-4", doll.Metal.Line, 1.3f, 0.5f, 0.5f);
        s.Stroke("-1,-14 5,-13 11,-12", doll.Metal.Line, 1.3f, 0.5f, 0.5f);
    }
}
