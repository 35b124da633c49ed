using SkiaSharp;

namespace VEM.Engine;

/// <summary>A plain rectangle, rounded or not, with an optional second colour towards the bottom and an outline.</summary>
public class Shape : Graphic
{
    readonly SKPaint paint = new() { IsAntialias = true };
    (SKRect Area, SKColor From, SKColor To) shaded;

    public float Corner { get; set; }

    /// <summary>The colour at the bottom; none keeps one colour.</summary>
    public SKColor? ColorBelow { get; set; }
    public SKColor Outline { get; set; }
    public float OutlineWidth { get; set; }

    protected internal override void Paint(Painter painter)
    {
        SKRect area = Place.Rect.ToDrawing();
        float corner = Math.Min(Corner, Math.Min(area.Width, area.Height) / 2);
        SKColor color = Tinted(Color);
        if (color.Alpha > 0)
        {
            paint.Style = SKPaintStyle.Fill;
            paint.Color = painter.Fade(color);
            Shade(area, color);
            painter.Canvas.DrawRoundRect(area, corner, corner, paint);
        }
        if (OutlineWidth <= 0)
            return;
        paint.Shader = null;
        shaded = default;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = OutlineWidth;
        paint.Color = painter.Fade(Tinted(Outline));
        painter.Canvas.DrawRoundRect(area, corner, corner, paint);
    }

    void Shade(SKRect area, SKColor color)
    {
        if (ColorBelow is not { } given)
            return;
        SKColor below = Tinted(given);
        if (shaded == (area, color, below))
            return;
        shaded = (area, color, below);
        paint.Shader?.Dispose();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, area.Top),
            new SKPoint(0, area.Bottom),
            [color, below],
            SKShaderTileMode.Clamp
        );
    }

    protected internal override void OnDestroy()
    {
        paint.Shader?.Dispose();
        paint.Dispose();
    }
}
