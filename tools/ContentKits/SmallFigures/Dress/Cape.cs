/*
 * Draws the cape that the figure's dress names, on a sheet whose origin is the nape. Most shapes
 * go through Lined, which builds a cloth seen from its inner side out of one half of its outline,
 * an inside tone and a trim tone. Coat tails, scarf tails and the ribbon are drawn directly
 * because they aren't one closed cloth.
 */
namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws what hangs down the back, around the nape. The ground is 92 below.</summary>
static class Cape
{
    public static void Draw(SmallFigure figure) =>
        figure.Draw("cape", "cape_1", sheet => Cloth(sheet, figure), Bend.Along("cape_1", "cape_2"));

    static void Cloth(Sheet s, SmallFigure figure)
    {
        Tone main = figure.Main;
        Tone second = figure.Second;
        switch (figure.Dress.Cape)
        {
            // Leaves the sheet empty like an unknown name does, but without a warning.
            case "none":
                break;
            case "short":
                Lined(s, "0,-8 14,-8 24,12 30,44! 18,40 8,45! 0,42", figure.Accent, main);
                break;
            case "shoulder":
                Lined(s, "0,-8 14,-9 25,6 30,26! 20,24 10,28! 0,25", second, main);
                break;
            case "long":
                Lined(s, "0,-8 14,-8 26,16 32,52 36,76! 24,73 12,79! 0,76", second, figure.Metal);
                break;
            case "mantle":
                Lined(s, "0,-8 16,-9 28,12 32,40 33,64! 20,61 9,66! 0,63", figure.Accent, figure.Metal);
                break;
            case "hooded":
                Lined(s, "0,-8 16,-9 28,10 32,34 34,56! 24,54 12,59! 0,56", main, figure.Accent);
                break;
            case "torn_long":
                Lined(s, "0,-8 16,-8 28,16 34,48 42,78! 33,66! 28,82! 21,68! 13,84! 6,70! 0,80!", second, main);
                break;
            case "coat_tails":
                s.Both(side =>
                {
                    side.Piece("1,20! 14,16! 24,36 31,62! 20,64 9,58! 5,40", main);
                    // Runs about 2 above the hem of the tail, so it has to move with the hem's
                    // points.
                    side.Stroke("30,60.6 20,62 10,57", figure.Metal.Base, 1.8f, 1, 1);
                });
                break;
            case "scarf_tails":
                s.Piece("-4,-10! -12,-12! -30,4 -46,2 -58,16! -46,20 -30,18 -12,4", figure.Accent);
                s.Piece("-2,-8! -10,-10! -24,14 -36,22 -42,40! -30,38 -16,24 -4,6", figure.Accent);
                break;
            case "heavenly_ribbon":
                Ribbon(s, figure);
                break;
            case string other:
                figure.WarnMissing("cape", other);
                break;
        }
    }

    static void Lined(Sheet s, string half, Tone inside, Tone trim)
    {
        using SKPath shape = s.Mirrored(half);
        // Shifts the tone one step darker, with the base as light and the shade as base, because
        // the inner side is seen. The copy leaves the figure's own tone unchanged.
        s.Piece(shape, inside with { Light = inside.Base, Base = inside.Shade }, Shapes.Line, 0);
        s.Inside(shape, () =>
        {
            // The fold runs down to y 80 for each length, even for the shoulder cape that ends at
            // 28, and so relies on being drawn inside the shape.
            s.Both(side => side.Stroke("8,0 14,30 17,80", inside.Deep, 2, 0.1f, 1));
            s.Border(shape, trim.Base, 4.4f);
        });
        s.Outline(shape, inside.Line, Shapes.Line);
    }

    /// <summary>A long ribbon that floats around the shoulders.</summary>
    static void Ribbon(Sheet s, SmallFigure figure)
    {
        using SKPath arch = s.Open("-46,44 -52,22 -40,2 -26,-14 0,-22 26,-14 40,2 52,22 46,44");
        // The wider line comes first: 8 under 5.4 leaves a rim of 1.3 on both sides as the
        // outline.
        s.Border(arch, figure.Second.Line, 8);
        s.Border(arch, figure.Accent.Light, 5.4f);
        s.Both(side => side.Piece("42,40! 50,40! 54,54 48,66! 43,58! 38,64! 42,52", figure.Accent));
    }
}
