namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws the flash of a blow or a spell.</summary>
static class Flash
{
    public static void Draw(SmallFigure figure)
    {
        bool magic = figure.Who.Attack == "magic";
        // A spell appears above the raised hand.
        if (magic)
            figure.Frame.Move("flash", 56, 152);
        figure.Draw("flash", "flash", sheet => (magic ? (Action<Sheet, SmallFigure>)Burst : Arc)(sheet, figure), hidden: true);
    }

    /// <summary>The trail of a blade.</summary>
    static void Arc(Sheet s, SmallFigure figure)
    {
        s.Fill("58,-62! 72,-14 46,42 -14,62 -70,40! -16,48 28,24 46,-16", figure.Gem.Base.Alpha(0.85f));
        s.Fill("57,-54! 66,-12 42,36 -14,56 -58,40! -14,48 32,26 50,-14", SKColors.White);
    }

    static void Burst(Sheet s, SmallFigure figure)
    {
        s.Glow(0, 0, 52, 52, figure.Gem.Light.Alpha(0.95f));
        Star(s, 0, 0, 1.5f, figure);
        for (int i = 0; i < 6; i++)
        {
            float angle = i * MathF.PI / 3 + 0.4f;
            Star(s, MathF.Cos(angle) * 44, MathF.Sin(angle) * 44, i % 2 == 0 ? 0.9f : 0.55f, figure);
        }
    }

    static void Star(Sheet s, float x, float y, float size, SmallFigure figure)
    {
        using SKPath star = Ornaments.Sign(s.Placed(x, y, size, size), "star");
        s.Fill(star, SKColors.White);
        s.Outline(star, figure.Gem.Base, 2);
    }
}
