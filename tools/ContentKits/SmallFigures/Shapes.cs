namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Helpers that draw the small shapes of a figure, with lines that stay visible at its size.</summary>
static class Shapes
{
    public const float Line = 1.8f;
    public const float Thin = 1.2f;

    public static void Piece(this Sheet sheet, string points, Tone tone, float line = Line, float shade = 2.4f)
    {
        using SKPath shape = sheet.Closed(points);
        sheet.Piece(shape, tone, line, shade);
    }

    /// <summary>Draws a solid shape from its right half, given from the top centre to the bottom centre.</summary>
    public static void Half(this Sheet sheet, string points, Tone tone, float line = Line, float shade = 2.4f)
    {
        using SKPath shape = sheet.Mirrored(points);
        sheet.Piece(shape, tone, line, shade);
    }

    public static void Fill(this Sheet sheet, string points, SKColor color)
    {
        using SKPath shape = sheet.Closed(points);
        sheet.Fill(shape, color);
    }

    public static void Oval(this Sheet sheet, float x, float y, float width, float height, SKColor color)
    {
        using SKPath shape = sheet.Oval(x, y, width, height);
        sheet.Fill(shape, color);
    }

    public static void Ball(this Sheet sheet, float x, float y, float width, float height, Tone tone, float line = Line, float shade = 2)
    {
        using SKPath shape = sheet.Oval(x, y, width, height);
        sheet.Piece(shape, tone, line, shade);
    }

    /// <summary>A bow around its knot.</summary>
    /// <param name="size">Half its width.</param>
    public static void Bow(this Sheet sheet, float x, float y, float size, Tone tone, float degrees = 0)
    {
        Sheet bow = sheet.Placed(x, y, size / 10, size / 10, degrees);
        bow.Both(half => half.Piece("0,1! 5,6 8,14! 4,13 2,16! -1,8", tone, Thin, 0));
        bow.Both(half => half.Piece("0,-1! 5,-6 10,-6! 10.5,0 10,6! 5,4 0,2!", tone, Thin, 1.5f));
        bow.Ball(0, 0, 2.6f, 3, tone, Thin, 0);
    }

    /// <summary>A rose seen from above.</summary>
    public static void Rose(this Sheet sheet, float x, float y, float radius, Tone tone)
    {
        using SKPath petals = Ornaments.Blossom(sheet.Placed(x, y), radius);
        sheet.Piece(petals, tone, Thin, 1.5f);
        sheet.Placed(x, y, radius / 10, radius / 10).Stroke("-5,1 -1,5 4,2 3,-3 -1,-3 -1,0", tone.Line, 1, 0.5f, 0.5f);
    }
}
