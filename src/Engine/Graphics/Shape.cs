/*
 * Paints a rectangle in two passes, first the fill and then the outline on top. A plain fill is
 * one round rectangle, while a gradient goes through a cached shader. If the inside of a gradient
 * is large enough, that shader only paints the surroundings, and a `GradientPatch` draws the
 * inside. Both passes share one paint, so each must set whatever the other may have left in it.
 */
using SkiaSharp;

namespace VEM.Engine;

/// <summary>A rectangle with optional round corners, a gradient and an outline.</summary>
public class Shape : Graphic
{
    readonly SKPaint paint = new() { IsAntialias = true };
    SKShader? shader;
    GradientPatch? middle;
    (SKRect Area, SKColor From, SKColor To) shaded;

    /// <summary>
    /// Paint limits it to half the shorter side: with 30, an area of 100 × 40 gets corners of 20.
    /// </summary>
    public float Corner { get; set; }

    /// <summary>The colour at the bottom of a gradient; null for a single colour.</summary>
    public SKColor? ColorBelow { get; set; }
    public SKColor Outline { get; set; }
    public float OutlineWidth { get; set; }

    /// <summary>
    /// The outline is centred on the edge, so half of its width lies outside the rectangle; the
    /// full width leaves some room.
    /// </summary>
    protected internal override SKRect Extent => SKRect.Inflate(Place.Rect.ToDrawing(), OutlineWidth, OutlineWidth);

    protected internal override int? Appearance => HashCode.Combine(Corner, ColorBelow, Outline, OutlineWidth);

    protected internal override void Paint(Painter painter)
    {
        SKRect area = Place.Rect.ToDrawing();
        float corner = Math.Min(Corner, Math.Min(area.Width, area.Height) / 2);
        // A gradient can begin transparent, so the upper colour alone doesn't decide whether there
        // is a fill.
        if (Color.Alpha > 0 || ColorBelow is { Alpha: > 0 })
        {
            paint.Style = SKPaintStyle.Fill;
            SKColor color = painter.Fade(Tinted(Color));
            if (ColorBelow is { } below)
                FillWithGradient(painter, area, corner, color, painter.Fade(Tinted(below)));
            else
                Fill(painter, area, corner, color, null);
        }
        if (OutlineWidth <= 0)
            return;
        // A shader takes precedence over the paint's colour, so the outline would otherwise get
        // the gradient of the fill.
        paint.Shader = null;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = OutlineWidth;
        paint.Color = painter.Fade(Tinted(Outline));
        painter.Canvas.DrawRoundRect(area, corner, corner, paint);
    }

    void Fill(Painter painter, SKRect area, float corner, SKColor color, SKShader? gradient)
    {
        paint.Color = color;
        paint.Shader = gradient;
        painter.Canvas.DrawRoundRect(area, corner, corner, paint);
    }

    void FillWithGradient(Painter painter, SKRect area, float corner, SKColor color, SKColor below)
    {
        SKShader gradient = Shade(area, color, below);
        // Nothing is rounded there.
        float inset = corner * (1 - MathF.Sqrt(0.5f));
        // The corners of this rectangle touch the arcs: a corner of 20 gives an inset of about
        // 5.9.
        SKRectI inner = painter.WholePixels(SKRect.Inflate(area, -inset, -inset));
        if (inner.Width * inner.Height < Painter.WorthLeavingOut)
        {
            Fill(painter, area, corner, SKColors.White, gradient);
            return;
        }
        SKRect pixels = painter.ToPixels(area);
        // The gradient already contains the faded colours, so the paint is opaque white and leaves
        // them as they are.
        painter.DrawAround(inner, SKRectI.Ceiling(pixels, outwards: true), (shape: this, painter, area, corner, gradient), static each =>
            each.shape.Fill(each.painter, each.area, each.corner, SKColors.White, each.gradient)
        );
        (middle ??= new GradientPatch()).Draw(painter.Canvas, inner, pixels.Top, pixels.Bottom, color, below);
    }

    /// <summary>The shader of the previous frame is used again as long as nothing has changed.</summary>
    SKShader Shade(SKRect area, SKColor color, SKColor below)
    {
        // The colours are compared after fading, so each step of a fade needs a new shader, as
        // does a new area.
        if (shader is not null && shaded == (area, color, below))
            return shader;
        shaded = (area, color, below);
        shader?.Dispose();
        shader = Gradient(area, color, below);
        return shader;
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

    public override void Dispose()
    {
        shader?.Dispose();
        middle?.Dispose();
        paint.Dispose();
    }
}
