using SkiaSharp;

namespace VEM.Engine;

/// <summary>A rectangle with optional round corners, a gradient and an outline.</summary>
public class Shape : Graphic
{
    readonly SKPaint paint = new() { IsAntialias = true };
    SKShader? shader;
    (SKRect Area, SKColor From, SKColor To) shaded;

    public float Corner { get; set; }

    /// <summary>The colour at the bottom of a gradient; null for a single colour.</summary>
    public SKColor? ColorBelow { get; set; }
    public SKColor Outline { get; set; }
    public float OutlineWidth { get; set; }

    protected internal override SKRect Extent => SKRect.Inflate(Place.Rect.ToDrawing(), OutlineWidth, OutlineWidth);

    protected internal override void Paint(Painter painter)
    {
        SKRect area = Place.Rect.ToDrawing();
        float corner = Math.Min(Corner, Math.Min(area.Width, area.Height) / 2);
        if (Color.Alpha > 0 || ColorBelow is { Alpha: > 0 })
        {
            paint.Style = SKPaintStyle.Fill;
            SKColor color = painter.Fade(Tinted(Color));
            paint.Color = ColorBelow is null ? color : SKColors.White;
            paint.Shader = ColorBelow is { } below ? Shade(area, color, painter.Fade(Tinted(below))) : null;
            painter.Canvas.DrawRoundRect(area, corner, corner, paint);
        }
        if (OutlineWidth <= 0)
            return;
        paint.Shader = null;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = OutlineWidth;
        paint.Color = painter.Fade(Tinted(Outline));
        painter.Canvas.DrawRoundRect(area, corner, corner, paint);
    }

    /// <summary>The shader of the previous frame is used again as long as nothing has changed.</summary>
    SKShader Shade(SKRect area, SKColor color, SKColor below)
    {
        if (shader is not null && shaded == (area, color, below))
            return shader;
        shaded = (area, color, below);
        shader?.Dispose();
        return shader = Gradient(area, color, below);
    }

    /// <summary>Never completely opaque, so that solid, translucent and fading shapes can share their shaders.</summary>
    internal static SKShader Gradient(SKRect area, SKColorF color, SKColorF below) =>
        SKShader.CreateLinearGradient(
            new SKPoint(0, area.Top),
            new SKPoint(0, area.Bottom),
            [color.WithAlpha(Math.Min(color.Alpha, 0.999f)), below],
            colorspace: null,
            SKShaderTileMode.Clamp
        );

    protected internal override void OnDestroy()
    {
        shader?.Dispose();
        paint.Dispose();
    }
}
