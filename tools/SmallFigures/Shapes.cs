namespace VEM.ContentBuilding.SmallFigures;

/// <summary>Short words for drawing the small shapes of a figure, with lines that stay visible at its size.</summary>
static class Shapes
{
    public const float Line = 1.8f;
    public const float Thin = 1.2f;

    public static void Piece(this Sheet sheet, string points, Tone tone, float line = Line, float shade = 3.5f)
    {
        using SKPath shape = sheet.Closed(points);
        sheet.Piece(shape, tone, line, shade);
    }

    /// <summary>A piece from its right half, written from the top centre to the bottom centre.</summary>
    public static void Half(this Sheet sheet, string points, Tone tone, float line = Line, float shade = 3.5f)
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

    /// <param name="width">Half the width, as <paramref name="height"/> is half the height.</param>
    public static SKPath Oval(this Sheet sheet, float x, float y, float width, float height)
    {
        const float Round = 0.7071f;
        float w = width * Round;
        float h = height * Round;
        return sheet.Closed(
            FormattableString.Invariant(
                $"{x},{y - height} {x + w},{y - h} {x + width},{y} {x + w},{y + h} {x},{y + height} {x - w},{y + h} {x - width},{y} {x - w},{y - h}"
            )
        );
    }

    /// <summary>Draws something twice: as written, and mirrored at the middle line.</summary>
    public static void Twice(this Sheet sheet, Action<Sheet> draw)
    {
        draw(sheet.Placed(0, 0, -1));
        draw(sheet);
    }
}
