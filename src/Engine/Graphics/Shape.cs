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
        if (Color.Alpha > 0 || ColorBelow is { Alpha: > 0 })
        {
            paint.Style = SKPaintStyle.Fill;
            // A shader's colours have their own opacity.
            paint.Color = painter.Fade(ColorBelow is null ? Tinted(Color) : SKColors.White);
            Shade(area, painter.Tint);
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

    void Shade(SKRect area, SKColor groupTint)
    {
        if (ColorBelow is not { } given)
            return;
        SKColor color = Painter.Multiply(Tinted(Color), groupTint);
        SKColor below = Painter.Multiply(Tinted(given), groupTint);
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
