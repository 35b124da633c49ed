namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Draws the flash of a blow or a spell.</summary>
static class Flash
{
    public static void Draw(Doll doll)
    {
        bool magic = doll.Who.Attack == "magic";
        // A spell appears above the raised hand.
        if (magic)
            doll.Frame.Move("flash", 56, 152);
        doll.Draw("flash", "flash", sheet => (magic ? (Action<Sheet, Doll>)Burst : Arc)(sheet, doll), hidden: true);
    }

    /// <summary>The trail of a blade.</summary>
    static void Arc(Sheet s, Doll doll)
    {
        s.Fill("58,-62! 72,-14 46,42 -14,62 -70,40! -16,48 28,24 46,-16", doll.Gem.Base.Alpha(0.85f));
        s.Fill("57,-54! 66,-12 42,36 -14,56 -58,40! -14,48 32,26 50,-14", SKColors.White);
    }

    static void Burst(Sheet s, Doll doll)
    {
        s.Glow(0, 0, 52, 52, doll.Gem.Light.Alpha(0.95f));
        Star(s, 0, 0, 1.5f, doll);
        for (int i = 0; i < 6; i++)
        {
            float angle = i * MathF.PI / 3 + 0.4f;
            Star(s, MathF.Cos(angle) * 44, MathF.Sin(angle) * 44, i % 2 == 0 ? 0.9f : 0.55f, doll);
        }
    }

    static void Star(Sheet s, float x, float y, float size, Doll doll)
    {
        using SKPath star = Ornaments.Sign(s.Placed(x, y, size, size), "star");
        s.Fill(star, SKColors.White);
        s.Outline(star, doll.Gem.Base, 2);
    }
}
