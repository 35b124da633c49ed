using VEM.Engine;

namespace VEM.ContentBuilding.Items;

/// <summary>Draws the bold, outlined lettering of titles.</summary>
static class Lettering
{
    static readonly SKTypeface face = Fonts.For('星', FontWeight.Bold);

    public static float Measure(string text, float size)
    {
        using var font = new SKFont(face, size);
        return font.MeasureText(text);
    }

    /// <summary>Draws one line of text, from its left end on the baseline. It is scaled down if it would be wider than allowed.</summary>
    /// <param name="edgeWidth">The width of the outline, as a fraction of the font size.</param>
    /// <returns>The line's width.</returns>
    public static float Write(
        this SKCanvas canvas,
        string text,
        SKPoint place,
        float size,
        float widest,
        ItemTone tone,
        SKColor edge,
        float edgeWidth = 0.24f
    )
    {
        using var font = new SKFont(face, size) { Edging = SKFontEdging.Antialias, Subpixel = true };
        float width = font.MeasureText(text);
        if (width > widest)
        {
            font.Size *= widest / width;
            width = widest;
        }
        using SKPath line = font.GetTextPath(text, place);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = font.Size * edgeWidth,
            Color = edge,
        };
        paint.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(line, paint);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = SKColors.White;
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, place.Y - font.Size * 0.85f),
            new SKPoint(0, place.Y + font.Size * 0.1f),
            [tone.Light, tone.Mid],
            SKShaderTileMode.Clamp
        );
        paint.Shader = shader;
        canvas.DrawPath(line, paint);
        return width;
    }
}
