using SkiaSharp;
using Svg.Skia;
using VEM.Engine;

namespace VEM.ContentBuilding;

/// <summary>Renders SVG drawings.</summary>
public static class SvgPainter
{
    /// <param name="scale">Pixels per unit of the drawing.</param>
    public static byte[] Png(string svg, float scale = 1)
    {
        using SKImage image = Draw(svg, scale);
        return image.Png();
    }

    public static SKImage Draw(string svg, float scale = 1)
    {
        using var drawing = new SKSvg();
        // Where the font that drawings name isn't installed, their text takes that of the game.
        SKPicture picture = drawing.FromSvg(svg.Replace("Noto Sans CJK JP", Fonts.For('星', FontWeight.Bold).FamilyName))
            ?? throw new InvalidDataException("The SVG text holds no picture.");
        SKRect area = picture.CullRect;
        var size = new SKImageInfo((int)MathF.Ceiling(area.Width * scale), (int)MathF.Ceiling(area.Height * scale));
        using SKSurface surface = SKSurface.Create(size);
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-area.Left, -area.Top);
        surface.Canvas.DrawPicture(picture);
        return surface.Snapshot();
    }
}
