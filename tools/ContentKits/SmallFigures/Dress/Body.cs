/*
 * Draws the neck and the upper garment of a small figure on one sheet. Draw lays down the skin
 * first and then calls Top, which picks the garment by its name in the figure's dress. Each
 * garment is built from the inside out, with panels, trims and metal after the cloth they lie on,
 * so the order of calls within a case decides what stays visible. Outlines for Half and Both give
 * one side only, with x 0 as the middle; y is negative above the hips.
 */
namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws the trunk and its clothes, around the hips.</summary>
sealed class Body(SmallFigure figure)
{
    /// <summary>
    /// One side of the torso, from the neckline at y -51 to just below the hips at y 6. Garments
    /// share it as their base, so a change here also shifts how their panels and trims fit.
    /// </summary>
    const string Trunk = "0,-51 12,-50 16.5,-45 15,-34 12.5,-23 15.5,-6 16,4 0,6";

    Tone Main => figure.Main;
    Tone Second => figure.Second;
    Tone Accent => figure.Accent;

    public void Draw() => figure.Draw("body", "body", sheet =>
        {
            // The neck reaches from y -64 down to -40, while the trunk starts at -51. The garment
            // therefore covers its lower end, and no gap shows between them.
            sheet.Half("0,-64! 5,-64! 5,-50 12,-46! 0,-40!", figure.Skin, Shapes.Line, 0);
            sheet.Fill("-4.5,-58! 4.5,-58! 4.5,-50 -4.5,-52", figure.Skin.Shade);
            Top(sheet);
        });

    void Top(Sheet s)
    {
        // A null name would match no case, not even the last one, and leave just the neck without
        // a warning.
        switch (figure.Dress.Top)
        {
            case "jacket":
                s.Half(Trunk, Second);
                s.Both(side => side.Piece("4,-50! 13,-50 17,-44 16,-34 14,-22! 7,-19 5,-24! 7,-36", Main));
                break;
            case "shrine":
                s.Half(Trunk, Main);
                s.Trim("-9,-50 -4,-43 0,-38", Accent.Base, 3.4f, 1, 1);
                // Drawn second so that this side laps over the other: it runs through 0,-38, where
                // the first trim ends, and on to the opposite hip.
                s.Trim("9,-50 0,-38 -7,-22 -9,-8", Accent.Base, 3.4f, 1, 1);
                break;
            case "happi":
                s.Half(Trunk, figure.Skin);
                // This band crosses the bare skin in the gap between the coat's fronts, whose
                // inner edges lie 5 to 8 from the middle.
                s.Half("0,-40 14,-41 13,-28 0,-27", Second, Shapes.Thin);
                s.Both(side =>
                {
                    side.Piece("5,-50! 13,-50 17,-44 16,-30 17,-8! 8,-7! 8,-30", Main);
                    side.Stroke("6,-50 9,-32 9,-8", Second.Base, 3, 1, 1);
                });
                break;
            case "plate":
            case "dark_plate":
                s.Half(Trunk, Second);
                // The breastplate ends at y -22 in the middle, so the second colour stays visible
                // below it. The lines and the sign that follow are placed within its height.
                s.Half("0,-50 12,-50 16.5,-44 16,-34 10,-25 0,-22!", Main);
                s.Stroke("0,-47 0,-24", Main.Deep, 1.5f, 0.3f, 0.6f);
                s.Stroke("-15,-40 -9,-29 0,-25 9,-29 15,-40", figure.Metal.Base, 1.8f, 0.7f, 0.7f);
                figure.Sign(s, 0, -37, 0.42f);
                break;
            case "corset":
                s.Half(Trunk, Second);
                s.Half("0,-42 8,-44 14,-40 12.5,-24 14,-8! 0,-6", Main);
                // Each lace falls by 3 from left to right: the first goes from -3.5,-36 to
                // 3.5,-33. With steps of 6, a gap of 3 remains before the next one starts.
                foreach (float y in (float[])[-36, -30, -24, -18])
                    s.Stroke($"-3.5,{y} 3.5,{y + 3}", Accent.Base, 1.5f, 1, 1);
                break;
            case "open_coat":
                s.Half(Trunk, Second);
                s.Stroke("0,-46 0,-14", Second.Deep, 1.4f, 0.4f, 0.4f);
                // The fronts keep 6 to 9 away from the middle, which leaves the shirt and its
                // centre line visible.
                s.Both(side => side.Piece("6,-51! 13,-50 18,-44 17,-30 18,-4! 9,-4! 8,-26", Main));
                break;
            case "vest":
                s.Half(Trunk, Second);
                // The neckline dips to y -32 in the middle and shows the shirt above it, so the
                // buttons have to start lower, at -26.
                s.Half("0,-32! 8,-50! 13,-49 15,-34 13,-22 15,-8! 0,-6", Main);
                Buttons(s, -26, -19, -12);
                break;
            case "stage":
                s.Half(Trunk, Main);
                s.Half("0,-43 9,-44 14,-40 14,-34! 0,-33", Second, Shapes.Thin);
                s.Both(side => side.Stroke("8,-32 8,-16", Accent.Base, 2.2f, 1, 1));
                figure.Sign(s, 0, -26, 0.36f);
                break;
            case "babydoll":
                s.Half(Trunk, Main);
                s.Half("0,-36 14,-37 14,-32 0,-31", Second, Shapes.Thin);
                s.Bow(0, -33, 8, Accent);
                break;
            case "ninja_wrap":
                s.Half(Trunk, Main);
                s.Piece("-12,-50! -5,-51! 3,-41! -2,-36!", Second, Shapes.Thin, 0);
                s.Piece("12,-50! 5,-51! -4,-38 -11,-10! -6,-9! 1,-34", Second, Shapes.Thin, 0);
                break;
            case "gown":
                s.Half(Trunk, figure.Skin);
                // The gown starts at about y -40 and leaves the skin above it bare. The trim in
                // the next step retraces this upper edge, so both must be changed together.
                s.Half("0,-39! 8,-43 15,-41 12.5,-23 15,-4! 0,0!", Main);
                s.Trim("-15,-41 -8,-43 0,-38.5 8,-43 15,-41", Second.Base, 3.4f, 1, 1);
                Buttons(s, -30, -24, -18);
                break;
            case "captain":
                s.Half(Trunk, Second);
                s.Half("0,-26! 9,-50! 14,-49 16.5,-44 15,-32 13,-22 16,-4! 0,-2", Main);
                s.Both(side =>
                {
                    // Follows the slanted edge of the coat from 9,-50 to 0,-26, slightly inside
                    // the cloth.
                    side.Stroke("9,-49 1,-27", figure.Metal.Base, 1.8f, 1, 1);
                    side.Ball(5.5f, -22, 1.5f, 1.5f, figure.Metal, 0.8f, 0);
                    side.Ball(5.5f, -14, 1.5f, 1.5f, figure.Metal, 0.8f, 0);
                });
                break;
            case "overalls":
                s.Half(Trunk, Second);
                // The bib ends at y -36. The straps run down to -35 to overlap it, and the metal
                // balls at -34 cover their ends.
                s.Half("0,-36 8.5,-36! 9,-26 15,-22 16,4 0,6", Main);
                s.Both(side =>
                {
                    side.Trim("8,-50 8,-35", Main.Base, 3.6f, 1, 1);
                    side.Ball(7.5f, -34, 1.8f, 1.8f, figure.Metal, 0.8f, 0);
                });
                figure.Sign(s, 0, -29, 0.3f);
                break;
            case "star_robe":
                s.Half(Trunk, Main);
                s.Half("0,-50 4,-50! 4,4! 0,4", Second, Shapes.Thin, 0);
                s.Both(side => side.Stroke("5,-50 5,4", figure.Metal.Base, 1.6f, 1, 1));
                break;
            case "mandarin":
                s.Half(Trunk, Main);
                // The closing runs to one side only, which is why it uses Stroke without Both. The
                // two metal balls sit close to its points 4,-42 and 14,-37.
                s.Stroke("0,-50 4,-42 14,-37", Accent.Base, 2.4f, 1, 1);
                s.Ball(5, -42, 2, 1.7f, figure.Metal, 0.8f, 0);
                s.Ball(12, -37, 2, 1.7f, figure.Metal, 0.8f, 0);
                s.Stroke("-9,-20 -4,-28 -9,-34 -3,-38", figure.Metal.Base, 1.6f, 0.3f, 0.6f);
                break;
            case "fire_coat":
                s.Half(Trunk, Main);
                s.Both(side => side.Stroke("4,-34 15,-36", Second.Base, 1.1f, 1, 1));
                s.Both(side => side.Stroke("4,-24 13,-26", Second.Base, 1.1f, 1, 1));
                // The sashes come after the thin stripes and cover them where they cross; the
                // second sash lies over the first.
                s.Piece("-6,-51! -12,-50! -2,-32! 6,-14! 14,-12!", Accent, Shapes.Thin, 0);
                s.Piece("6,-51! 12,-50! 2,-32! -8,-10! -15,-10!", Accent, Shapes.Thin, 0);
                break;
            case "baker":
                s.Half(Trunk, Main);
                foreach (float y in (float[])[-38, -30, -22])
                    s.Both(side => side.Ball(4.5f, y, 1.6f, 1.6f, Accent, 0.8f, 0));
                break;
            case "smock":
                // Replaces the trunk instead of covering it: the cloth is up to 23 wide on each
                // side where the trunk has 16.5, but keeps the same height.
                s.Half("0,-51 14,-51 22,-45 23,-32 21,-14 22,4 0,6", Main);
                s.Half("0,-50 4,-50! 5,-34! 0,-31!", Second, Shapes.Thin, 0);
                s.Stroke("-3,-44 3,-40", Accent.Base, 1.4f, 1, 1);
                s.Stroke("3,-44 -3,-40", Accent.Base, 1.4f, 1, 1);
                break;
            case "habit":
            case "habit_short":
                s.Half(Trunk, Main);
                Buttons(s, -34, -27, -20);
                break;
            case "habit_apron":
                s.Half(Trunk, Main);
                s.Half("0,-38 7,-38 9,-22 9,0! 0,1", Second, Shapes.Thin, 2);
                break;
            // An unknown name is reported and still gets a plain trunk in the main colour, so the
            // figure isn't left without a torso.
            case string other:
                figure.WarnMissing("top", other);
                s.Half(Trunk, Main);
                break;
        }
    }

    /// <summary>
    /// Places the buttons on the middle line at the given heights, so the values must lie within
    /// the garment that was drawn before. For the vest, -26, -19 and -12 give three buttons, 7
    /// apart.
    /// </summary>
    void Buttons(Sheet s, params float[] heights)
    {
        foreach (float y in heights)
            s.Ball(0, y, 1.5f, 1.5f, figure.Metal, 0.8f, 0);
    }
}
