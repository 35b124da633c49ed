/*
 * Draws the collar named by the figure's dress on a sheet of its own that is attached to "body",
 * as the trunk is, so its coordinates match those of the garments. Around picks the case and draws
 * the cloth first, then bows, jewels and signs over it. Outlines for Half and Both give one side
 * only, with x 0 as the middle. The neck lies around y -50.
 */
namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws what is worn around the neck, on top of the clothes. The origin is the hips' joint.</summary>
sealed class Collar(SmallFigure figure)
{
    Tone Main => figure.Main;
    Tone Second => figure.Second;
    Tone Accent => figure.Accent;

    public void Draw() => figure.Draw("collar", "body", Around);

    void Around(Sheet s)
    {
        // There is no name for an absent collar: "none" would end in the last case, with a warning
        // and a collar. Only null draws nothing.
        switch (figure.Dress.Collar)
        {
            case "kerchief":
                s.Half("0,-45 9,-55! 15,-50 8,-43 0,-36!", Accent);
                s.Bow(0, -41, 9, Accent);
                break;
            case "crossed":
                s.Piece("-11,-53! -5,-55! 5,-41! 1,-36!", Second, Shapes.Thin, 0);
                // Drawn second so that it laps over the first band; both pass the middle, which
                // makes them cross.
                s.Piece("11,-53! 5,-55! -7,-39! -1,-34!", Second, Shapes.Thin, 0);
                break;
            case "bell":
                s.Half("0,-51 7,-54! 7.5,-50 0,-46.5", Accent, Shapes.Thin, 0);
                // With a radius of 4 around y -44.5, the bell reaches up to -48.5 and overlaps the
                // band, whose lower edge is at -46.5, so it appears to hang from it.
                s.Ball(0, -44.5f, 4, 4, figure.Metal, Shapes.Thin);
                s.Stroke("-3,-43.6 3,-43.6", figure.Metal.Line, 1.2f, 1, 1);
                break;
            case "gorget":
                s.Half("0,-53 8,-56! 12,-50 8,-44 0,-42!", figure.Metal);
                break;
            case "choker":
                s.Half("0,-53 5.6,-54! 5.6,-51! 0,-50", Accent, Shapes.Thin, 0);
                figure.Jewel(s, 0, -48, 2.6f);
                s.Both(side => side.Piece("5,-52! 13,-51 17,-45 12,-40 5,-44!", figure.Second, Shapes.Thin));
                break;
            case "stand":
                s.Both(side => side.Piece("3,-47! 6,-58! 12,-57 11,-48 4,-42!", Main));
                break;
            case "jabot":
                s.Both(side => side.Piece("1,-47! 5,-56! 10,-54 8,-46!", Second, Shapes.Thin));
                // The frill follows the side pieces to cover their inner ends, and the jewel then
                // hides its top.
                s.Half("0,-49 6,-47 7,-40! 4,-39 5,-32! 0,-30", Second, Shapes.Thin, 2);
                figure.Jewel(s, 0, -48, 2.8f);
                break;
            case "big_ribbon":
                s.Bow(0, -46, 15, Accent);
                figure.Jewel(s, 0, -46, 2.4f);
                break;
            case "round_frill":
                s.Half("0,-41 5,-39 9,-41 13,-43 16,-47 13,-53 7,-56! 0,-51", Second);
                s.Ball(0, -44, 2.6f, 2.6f, Accent, Shapes.Thin, 0);
                break;
            case "scarf":
                s.Half("0,-42 9,-43 14,-49 11,-57 0,-55", Accent);
                s.Stroke("-11,-50 -2,-46 8,-48", Accent.Deep, 1.5f, 0.2f, 0.5f);
                break;
            case "ruff":
                s.Half("0,-44 3,-41! 6,-44 10,-43! 11,-47 15,-48! 13,-52 14,-56! 7,-57 0,-55", Second);
                figure.Jewel(s, 0, -46, 2.8f);
                break;
            case "lapel":
                s.Both(side => side.Piece("5,-55! 13,-52 14,-44 6,-34! 6,-44", Main));
                // Fills the opening between the lapels, whose inner edges lie 5 to 6 from the
                // middle.
                s.Half("0,-48 5,-50! 4,-44 5,-38! 0,-36", Second, Shapes.Thin, 0);
                break;
            case "bandana":
                s.Half("0,-49 9,-55! 13,-50 0,-37!", Accent);
                s.Oval(-4, -47, 1.1f, 1.1f, SKColors.White);
                s.Oval(4, -47, 1.1f, 1.1f, SKColors.White);
                s.Oval(0, -43, 1.1f, 1.1f, SKColors.White);
                break;
            case "hood_down":
                s.Half("0,-44! 8,-52 10,-58! 20,-54 18,-43 8,-39 0,-37!", Main);
                figure.Sign(s, 0, -40, 0.34f);
                break;
            case "fur":
                // Mixes the second colour with white for the light and base tones, by 0.4 and
                // 0.45, while the remaining tones stay those of the accent. The copy leaves the
                // figure's accent unchanged.
                s.Half(
                    "0,-47! 5,-44! 8,-42! 12,-40! 15,-42! 20,-43! 19,-48! 21,-53! 16,-56! 10,-58! 0,-52",
                    figure.Accent with
                    {
                        Light = Tone.Mix(Second.Light, SKColors.White, 0.4f),
                        Base = Tone.Mix(Second.Base, SKColors.White, 0.45f),
                    }
                );
                break;
            case "mandarin":
                s.Half("0,-50 6,-56! 7.5,-50 0,-45!", Second, Shapes.Thin);
                break;
            case "bow_tie":
                s.Both(side => side.Piece("1,-48! 5,-56! 11,-54 9,-46!", Second, Shapes.Thin, 0));
                s.Bow(0, -47, 7, Accent);
                break;
            case "wide_white":
                s.Half("0,-38 12,-39 18,-45 14,-52 6,-56! 0,-50!", Second);
                figure.Sign(s, 0, -42, 0.3f);
                break;
            case "capelet":
                s.Half("0,-34! 11,-34 20,-38 18,-48 7,-56! 0,-52", Main);
                // Follows the lower edge 1.6 above it, for example at 11,-35.6 over 11,-34, so
                // both lists of points must be changed together.
                s.Stroke("-19,-39 -11,-35.6 0,-35.6 11,-35.6 19,-39", Second.Base, 2.2f, 1, 1);
                s.Half("0,-48! 7,-57! 10,-52 0,-46!", Second, Shapes.Thin, 0);
                figure.Jewel(s, 0, -50, 2.6f);
                break;
            case "sailor":
                s.Half("0,-40! 9,-46! 17,-45! 15,-52 6,-56! 0,-47!", Second);
                // Keeps 2 above the collar's lower edge: 9,-48 belongs to its corner at 9,-46. The
                // bow comes last and covers the place where both sides meet.
                s.Both(side => side.Stroke("1,-42 9,-48 15,-47", Accent.Base, 1.4f, 1, 1));
                s.Bow(0, -41, 9, Accent);
                break;
            // An unknown name is reported and gets the same outline as "mandarin", so the neck
            // isn't left bare.
            case string other:
                figure.WarnMissing("collar", other);
                s.Half("0,-50 6,-56! 7.5,-50 0,-45!", Second, Shapes.Thin);
                break;
        }
    }
}
