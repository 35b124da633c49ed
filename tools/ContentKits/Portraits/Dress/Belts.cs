namespace VEM.ContentBuilding.Portraits;

/// <summary>Belts, sashes and what hangs from them.</summary>
static class Belts
{
    const string Waist = "-54,504 -28,511 0,513 28,511 54,504";

    public static void Draw(Draft d) => d.OnBody(new("belt", "hips") { Flows = ["spine"] }, s =>
        {
            Tone leather = Materials.Leather;
            switch (d.Dress.Belt)
            {
                case "buckle":
                    s.Band(Waist, leather, 15, 2);
                    Buckle(s.Placed(0, 513), d.Metal);
                    break;
                case "sash_bow":
                    Obi(s, d, d.Accent, d.Second, 40);
                    Ornaments.Bow(s.Placed(30, 500), d.Second, 27, 2.2f);
                    break;
                case "obi":
                    Obi(s, d, d.Second, d.Accent, 44);
                    Ornaments.Brooch(s.Placed(0, 498), d);
                    break;
                case "rope":
                    Rope(s, d);
                    break;
                case "chain":
                    Chain(s, d);
                    break;
                case "double":
                    s.Band(Waist, leather, 13, 2);
                    s.Band("-61,536 -24,528 30,540 67,560", leather, 13, 2);
                    Buckle(s.Placed(-4, 531), d.Metal);
                    break;
                case "thin":
                    s.Band("-56,506 -28,513 0,515 28,513 56,506", leather, 9, 1.8f);
                    Buckle(s.Placed(0, 516, 0.7f, 0.7f), d.Metal);
                    break;
                case "star":
                    s.Band(Waist, d.Accent, 15, 2);
                    Ornaments.Brooch(s.Placed(0, 513, 1.7f, 1.7f), d);
                    break;
                case "ribbon":
                    Ribbon(s, d);
                    break;
                case "rose":
                    s.Both(half => Ornaments.Rose(half.Placed(27, 522), d.Main, 12));
                    Ornaments.Rose(s.Placed(0, 534), d.Main, 16);
                    break;
                case "wide_sash":
                    Obi(s, d, d.Accent, d.Accent, 38);
                    Tails(s, d.Accent);
                    Buckle(s.Placed(0, 500, 1.5f, 1.5f), d.Metal);
                    break;
                case "tools":
                    Tools(d.Skirt.IsGathered ? s.Placed(0, -27, 1.04f) : s, d, leather);
                    break;
                case "tassel":
                    Tassel(s, d);
                    break;
                case "cord":
                    Cord(s, d);
                    break;
                case "none":
                    break;
                default:
                    throw new InvalidDataException($"No belt is called '{d.Dress.Belt}'.");
            }
        });

    static void Buckle(Sheet at, Tone metal)
    {
        using SKPath plate = at.Closed("-12,-10! 12,-10! 12,10! -12,10!");
        at.Piece(plate, metal, 2, 4);
        using SKPath hole = at.Closed("-5,-4! 5,-4! 5,4! -5,4!");
        at.Fill(hole, metal.Deep);
    }

    static void Obi(Sheet s, Draft d, Tone sash, Tone cord, float height)
    {
        float top = 516 - height,
            wide = d.Top.WaistWidth - 1;
        using SKPath band = s.Closed($"-{wide},{top}! 0,{top + 8} {wide},{top}! {wide + 2},516! 0,526 -{wide + 2},516!");
        s.Piece(band, sash, 2.3f, 7);
        s.Stroke(
            $"{3 - wide},{top + height * 0.35f} 0,{top + height * 0.6f} {wide - 3},{top + height * 0.3f}",
            sash.Deep,
            1.9f,
            0.1f,
            0.6f
        );
        s.Band($"-{wide},{top + height * 0.55f} 0,{top + height * 0.55f + 8} {wide},{top + height * 0.55f}", cord, 7, 1.6f);
    }

    static void Tails(Sheet s, Tone tone)
    {
        using SKPath back = s.Closed("36,512! 54,510! 76,600 84,690! 62,700! 52,610");
        s.Piece(back, tone, 2.1f, 6);
        using SKPath front = s.Closed("34,514! 50,514! 60,590 58,660! 36,664! 36,590");
        s.Piece(front, tone, 2.1f, 6);
    }

    static void Rope(Sheet s, Draft d)
    {
        s.Band(Waist, d.Second, 13, 2);
        for (int i = -5; i <= 5; i++)
            s.Stroke($"{i * 10 - 4},{516 - i * i * 0.3f} {i * 10 + 4},{506 - i * i * 0.3f}", d.Second.Line, 1.7f, 0.8f, 0.8f);
        s.Both(half => half.Trim("4,514 20,548 12,584", d.Second.Line, 9, 0.9f, 0.9f));
        s.Both(half => half.Trim("4,514 20,548 12,582", d.Second.Base, 5.4f, 0.9f, 0.9f));
        using SKPath knot = s.Oval(0, 514, 10, 9);
        s.Piece(knot, d.Second, 2, 4);
    }

    static void Links(Sheet s, Tone metal, string line)
    {
        using SKPath path = s.Open(line);
        using var measure = new SKPathMeasure(path);
        for (float at = 4; at < measure.Length; at += 8.5f)
        {
            measure.GetPosition(at, out SKPoint p);
            using SKPath link = s.Unbent.Oval(p.X, p.Y, 4.6f, 3.6f);
            s.Piece(link, metal, 1.5f, 1.6f);
        }
    }

    static void Chain(Sheet s, Draft d)
    {
        Links(s, d.Metal, "-56,520 -20,548 26,546 58,520");
        Links(s, d.Metal, "-56,520 -10,574 40,568 60,520");
        Ornaments.Brooch(s.Placed(8, 574, 1.2f, 1.2f), d);
    }

    static void Ribbon(Sheet s, Draft d)
    {
        (float y, float w) = d.Top.IsShort ? (d.Top.Waist, 72) : (510, 54);
        s.Band($"-{w},{y - 4} 0,{y + 6} {w},{y - 4}", d.Accent, 13, 2);
        Ornaments.Bow(s.Placed(d.Top.IsShort ? 0 : 34, y + 4), d.Accent, 25, 2.2f);
    }

    static void Tools(Sheet s, Draft d, Tone leather)
    {
        s.Band("-58,522 0,538 60,526", leather, 14, 2);
        using SKPath pouch = s.Closed("34,536! 70,528! 76,566 70,580 42,584 34,572");
        s.Piece(pouch, leather, 2.1f, 6);
        using SKPath flap = s.Closed("33,536! 71,527! 72,548 54,558 35,554");
        s.Piece(flap, leather, 2, 4);
        Ornaments.Button(s.Placed(54, 552), d.Metal, 4.5f);
        Sheet tool = s.Placed(-24, 552, 1, 1, 8);
        using SKPath driver = tool.Closed("-5,-20! 5,-20! 6,0! 2,4! 2,34! -2,34! -2,4! -6,0!");
        tool.Piece(driver, d.Accent, 1.8f, 3);
        Buckle(s.Placed(-4, 537), d.Metal);
    }

    static void Tassel(Sheet s, Draft d)
    {
        s.Band(Waist, d.Accent, 13, 2);
        s.Trim("-30,512 -36,560 -32,600", d.Accent.Line, 4.4f, 0.9f, 0.9f);
        Ornaments.Jewel(s.Placed(-33, 586), d, 9);
        using SKPath fringe = s.Closed("-39,598! -27,598! -22,650! -30,656 -44,650!");
        s.Piece(fringe, d.Accent, 1.9f, 4);
        foreach (float x in (float[])[-36, -31])
            s.Stroke($"{x},650 {x + 1},606", d.Accent.Line, 1.4f, 0.8f, 0.1f);
        Ornaments.Jewel(s.Placed(0, 513), d, 7);
    }

    static void Cord(Sheet s, Draft d)
    {
        s.Band("-61,506 0,518 61,506", d.Metal, 7, 1.7f);
        s.Trim("12,516 20,600 14,690", d.Metal.Line, 7, 0.9f, 0.9f);
        s.Trim("12,516 20,600 14,690", d.Metal.Base, 3.8f, 0.9f, 0.9f);
        s.Trim("16,516 32,580 30,640", d.Metal.Line, 7, 0.9f, 0.9f);
        s.Trim("16,516 32,580 30,640", d.Metal.Base, 3.8f, 0.9f, 0.9f);
        foreach ((float x, float y) in ((float, float)[])[(14, 694), (30, 644)])
            Ornaments.Brooch(s.Placed(x, y), d);
    }
}
