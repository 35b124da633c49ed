namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws hats, bands and everything else on the head, relative to the neck. The crown is 91 above.</summary>
static class HeadWear
{
    public static void Draw(SmallFigure figure) => figure.Draw("head_wear", "head", sheet =>
        {
            foreach (string item in figure.Who.Accessories.Where(item => !Extras.Has(item)))
                Item(sheet, item, figure);
            if (figure.Who.Hair.Extras.Contains("star_pins"))
            {
                Star(sheet, 30, -58, 0.42f, figure.Metal);
                Star(sheet, 37, -48, 0.3f, figure.Gem);
            }
        });

    static void Item(Sheet s, string item, SmallFigure figure)
    {
        Tone main = figure.Main;
        Tone second = figure.Second;
        Tone accent = figure.Accent;
        Tone metal = figure.Metal;
        switch (item)
        {
            case "ribbon":
                s.Bow(32, -76, 16, accent, 24);
                break;
            case "water_hairpin":
                using (SKPath flower = Ornaments.Blossom(s.Placed(34, -64), 9))
                    s.Piece(flower, accent, Shapes.Thin, 2);
                Ornaments.Gem(s.Placed(34, -64), figure.Gem, 3);
                s.Stroke("36,-54 37,-42", metal.Base, 1.4f, 1, 1);
                Ornaments.Gem(s.Placed(37, -40), figure.Gem, 2.8f, 1.4f);
                break;
            case "winged_circlet":
                s.Band("-43,-58 -22,-66 0,-68 22,-66 43,-58", metal, 3.6f, Shapes.Thin);
                Ornaments.Gem(s.Placed(0, -67), figure.Gem, 4, 1.3f);
                s.Both(side =>
                {
                    side.Piece("38,-62! 48,-80 62,-88! 60,-80! 64,-76! 57,-70! 58,-65! 50,-62! 49,-56! 40,-54!", Dye.Cloth("#ffffff"));
                    side.Stroke("44,-62 52,-72 58,-78", metal.Base, 1.5f, 0.5f, 0.3f);
                });
                break;
            case "witch_hat":
                s.Piece("-28,-78! -22,-104 -4,-128 22,-138! 18,-124 24,-104 30,-78!", main);
                s.Piece("-66,-66! -40,-80 0,-85 40,-80 66,-66! 44,-62 0,-70 -44,-62", main);
                s.Band("-28,-82 0,-87 28,-82", accent, 7, Shapes.Thin);
                figure.Sign(s, 0, -86, 0.55f);
                break;
            case "headband":
                s.Band("-46,-56 -24,-62 0,-64 24,-62 46,-56", accent, 6, Shapes.Thin);
                s.Piece("44,-58! 58,-66 70,-62! 60,-56 48,-54!", accent, Shapes.Thin, 2);
                s.Piece("44,-57! 56,-54 64,-44! 54,-46 46,-52!", accent, Shapes.Thin, 2);
                break;
            case "glasses":
                Glasses(s, metal);
                break;
            case "half_glasses":
                s.Both(side => side.Stroke("8,-27 11,-20 18,-18 25,-20 28,-27", metal.Line, 1.6f, 0.8f, 0.8f));
                s.Stroke("-8,-26 0,-28 8,-26", metal.Line, 1.5f, 1, 1);
                break;
            case "headphones":
                s.Band("-49,-44 -44,-74 -20,-94 0,-97 20,-94 44,-74 49,-44", second, 5, Shapes.Line);
                s.Both(side =>
                {
                    side.Ball(48, -38, 8, 12, accent);
                    side.Ball(50, -38, 4, 7, second, Shapes.Thin, 0);
                });
                break;
            case "mini_hat":
                Sheet hat = s.Placed(-24, -90, degrees: -18);
                hat.Piece("-10,0! -9,-16! 9,-16! 10,0!", accent);
                hat.Piece("-17,1 0,-4 17,1 0,6", accent);
                hat.Band("-9.6,-3 0,-1 9.6,-3", second, 3.4f, 1);
                break;
            case "halo":
                using (SKPath ring = s.Oval(0, -104, 24, 6.5f))
                {
                    s.Border(ring, metal.Line, 4.9f);
                    s.Border(ring, metal.Light, 3.4f);
                }
                break;
            case "hair_cord":
                s.Bow(17, -89, 12, accent, 12);
                break;
            case "rose_hairband":
                s.Band("-44,-64 -26,-80 0,-86 26,-80 44,-64", second, 4, Shapes.Thin);
                s.Rose(-28, -79, 9, main);
                s.Rose(-38, -67, 6, main);
                break;
            case "tricorne":
                s.Half("0,-112 20,-110 34,-96 42,-78! 0,-76!", main);
                s.Piece("-62,-84! -36,-78 0,-96! 36,-78 62,-84! 46,-66 0,-68 -46,-66", main);
                s.Stroke("-60,-83 -36,-76.5 0,-94 36,-76.5 60,-83", metal.Base, 2.2f, 1, 1);
                figure.Sign(s, 0, -80, 0.5f);
                s.Piece("30,-92! 44,-112 62,-112! 58,-102! 54,-94! 38,-86!", Dye.Cloth("#ffffff"), Shapes.Thin);
                break;
            case "twisted_band":
                s.Band("-45,-58 -25,-66 0,-69 25,-66 45,-58", Dye.Cloth("#fff8ea"), 7, Shapes.Thin);
                foreach (float x in (float[])[-36, -24, -11, 30, 40])
                    s.Stroke($"{x - 2},-60 {x + 3},-69", accent.Base, 2, 0.7f, 0.7f);
                s.Piece("12,-68! 5,-84! 13,-84! 17,-70! 26,-82! 31,-76! 20,-66!", Dye.Cloth("#fff8ea"), Shapes.Thin, 1);
                break;
            case "baker_cap":
                s.Piece("-34,-72! -48,-86 -46,-104 -28,-108 -12,-120 12,-119 28,-108 46,-104 48,-86 34,-72! 0,-82", Dye.Cloth("#fffaf0"));
                s.Both(side => side.Stroke("20,-79 22,-94", Dye.Cloth("#fffaf0").Deep, 1.5f, 0.8f, 0.2f));
                s.Band("-37,-69 0,-80 37,-69", accent, 6, Shapes.Thin);
                break;
            case "news_cap" or "winged_cap":
                if (item == "winged_cap")
                    s.Both(side => side.Piece("40,-74! 50,-96 66,-104! 62,-94! 68,-88! 60,-82! 60,-76! 44,-66!", Dye.Cloth("#fffdf4")));
                s.Piece("-42,-70! -52,-88 -34,-106 0,-110 34,-106 52,-88 42,-70! 0,-82", main);
                s.Stroke("0,-109 -2,-84", main.Deep, 1.5f, 0.3f, 0.5f);
                s.Both(side => side.Stroke("2,-109 26,-98 31,-78", main.Deep, 1.5f, 0.3f, 0.5f));
                s.Ball(0, -110, 3.4f, 2.8f, accent, Shapes.Thin, 0);
                s.Piece("-34,-73! 0,-84 34,-73! 22,-62 0,-66 -22,-62", second);
                break;
            case "sparrows":
                Sheet bird = s.Placed(-12, -96);
                bird.Piece("8,-2! 17,-8! 18,-3! 9,4!", Dye.Cloth("#a8683c"), Shapes.Thin, 0);
                bird.Piece("-10,-4 -7,-12 0,-13 9,-3 6,6 -5,6", Dye.Cloth("#fff2dc"), Shapes.Thin, 2);
                bird.Piece("-10,-5 -7,-12 0,-13.5 6,-8! -3,-7!", Dye.Cloth("#a8683c"), Shapes.Thin, 0);
                bird.Oval(-5, -5, 1.4f, 1.6f, Tone.Ink);
                bird.Fill("-10,-5! -14,-3! -10,-2!", SKColor.Parse("#e8a84a"));
                break;
            case "goggles":
                s.Band("-45,-62 -24,-70 0,-72 24,-70 45,-62", metal, 5, Shapes.Thin);
                s.Both(side =>
                {
                    side.Ball(13, -71, 11, 9.5f, metal);
                    side.Ball(13, -71, 7.5f, 6.4f, accent, Shapes.Thin, 0);
                    side.Stroke("9,-73 13,-75.5", SKColors.White, 1.8f, 0.6f, 0.4f);
                });
                break;
            case "night_cap":
                s.Piece("-44,-62! -38,-88 -10,-104 20,-102 44,-88 62,-66 64,-44! 54,-52 46,-62!", main);
                s.Piece("-49,-56 -46,-66 -25,-76 0,-79 25,-76 46,-66 49,-56 43,-52 24,-63 0,-66 -24,-63 -43,-52", second);
                Star(s, 63, -40, 0.8f, metal);
                Star(s, -10, -88, 0.4f, metal);
                Star(s, 20, -86, 0.3f, metal);
                break;
            case "veil":
                s.Half("0,-97 32,-93 52,-68 56,-30 60,4 56,22! 46,16 44,-10 44,-42 38,-62 20,-74 0,-77!", main);
                s.Band("-43,-54 -36,-66 -18,-75 0,-78 18,-75 36,-66 43,-54", second, 6, Shapes.Thin);
                Star(s, 0, -79, 0.5f, metal);
                break;
            case "small_veil":
                s.Half("0,-97 30,-93 48,-70 52,-44! 44,-54 34,-68 18,-77 0,-79!", main);
                s.Band("-44,-56 -34,-69 -18,-78 0,-80 18,-78 34,-69 44,-56", second, 5, Shapes.Thin);
                Star(s, 0, -81, 0.45f, metal);
                break;
            case "mortarboard":
                s.Piece("-32,-66! -30,-88! 30,-88! 32,-66! 0,-74", main);
                s.Piece("0,-112! 56,-95! 0,-78! -56,-95!", main);
                s.Stroke("0,-95 30,-90 44,-82 45,-62", metal.Base, 2.2f, 1, 1);
                s.Piece("42,-63! 48,-63! 50,-50! 40,-50!", metal, Shapes.Thin, 0);
                break;
            case "beret":
                s.Piece("-40,-70! -50,-86 -34,-104 0,-108 34,-102 50,-84 40,-72! 0,-82", main);
                s.Band("-41,-69 0,-80 41,-70", second, 4, Shapes.Thin);
                s.Stroke("0,-107 2,-113", main.Line, 3, 1, 1);
                Star(s, -26, -82, 0.42f, metal);
                break;
            default:
                throw new InvalidDataException($"There is no small drawing of the accessory '{item}'.");
        }
    }

    static void Glasses(Sheet s, Tone frame)
    {
        foreach (int side in (int[])[-1, 1])
        {
            using SKPath rim = s.Oval(18 * side, -31, 12.5f, 12);
            s.Fill(rim, SKColors.White.Alpha(0.16f));
            s.Outline(rim, frame.Line, 1.7f);
        }
        s.Stroke("-6,-32 0,-34 6,-32", frame.Line, 1.7f, 1, 1);
    }

    static void Star(Sheet s, float x, float y, float size, Tone tone)
    {
        using SKPath star = Ornaments.Sign(s.Placed(x, y, size, size), "star");
        s.Piece(star, tone, Shapes.Thin, 0);
    }
}
