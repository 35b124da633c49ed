using SkiaSharp;

namespace VEM.ContentBuilding.Drawing;

/// <summary>Paints the edges of shapes, and shapes with soft edges.</summary>
sealed class Brush(SKCanvas canvas)
{
    const float NibAngle = -35;
    const float NibRatio = 0.55f;

    /// <summary>Colours the part of a shape that a copy of it, moved against dx and dy, doesn't cover.</summary>
    public void Edge(SKPath shape, SKColor color, float dx, float dy, float blur = 0)
    {
        using SKPath outside = Curve.Outside(shape, -dx, -dy);
        using SKMaskFilter? soft = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            MaskFilter = soft,
        };
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        canvas.DrawPath(outside, paint);
        canvas.Restore();
    }

    /// <summary>Draws a border along a shape's edge. Its width changes with its direction, like that of a broad nib.</summary>
    public void Border(SKPath shape, SKColor color, float width)
    {
        SKMatrix nib = SKMatrix
            .CreateRotationDegrees(NibAngle)
            .PreConcat(SKMatrix.CreateScale(1, NibRatio))
            .PreConcat(SKMatrix.CreateRotationDegrees(-NibAngle));
        using var flat = new SKPath(shape);
        flat.Transform(nib.Invert());
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width * 1.25f,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeCap = SKStrokeCap.Round,
        };
        canvas.Save();
        canvas.Concat(in nib);
        canvas.DrawPath(flat, paint);
        canvas.Restore();
    }

    /// <summary>Draws a shape with a soft edge.</summary>
    public void Soft(SKPath shape, SKColor color, float blur, SKBlendMode blend, float dx = 0, float dy = 0)
    {
        using SKMaskFilter soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint
        {
            Color = color,
            IsAntialias = true,
            MaskFilter = soft,
            BlendMode = blend,
        };
        canvas.Save();
        canvas.Translate(dx, dy);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }
}
