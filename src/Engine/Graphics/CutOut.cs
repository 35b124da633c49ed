using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Shows its children only where a picture, stretched over its rectangle, is opaque. This needs a surface of the rectangle's size in every
/// frame, so use a <see cref="Clip"/> where possible.
/// </summary>
public sealed class CutOut : Composer, IHitFilter
{
    readonly SKPaint paint = new();
    float? range;
    (float? Range, float Softness) filtered;

    public Sprite? Picture { get; set; }

    /// <summary>Whether the children are shown where the picture is transparent, instead of where it is opaque.</summary>
    public bool Inverted { get; set; }

    /// <summary>
    /// Makes a wipe: from 0 to 1 the cut-out grows from the most opaque parts of the picture to the most transparent ones.
    /// </summary>
    public float Range
    {
        get => range ?? 1;
        set => range = value;
    }

    /// <summary>The width of the wipe's soft edge, as a fraction of the range.</summary>
    public float Softness { get; set; } = 0.1f;

    bool IHitFilter.Accepts(Vector2 point) => Place.Rect.Contains(point);

    internal override void DrawChildren(StageRenderer renderer, float alpha, SKColor tint)
    {
        Painter painter = renderer.Painter;
        SKRect area = Place.Rect.ToDrawing();
        int before = painter.Canvas.Save();
        painter.Enter(Place);
        painter.Canvas.ClipRect(area);
        painter.Canvas.SaveLayer(area, null);
        renderer.DrawFlat(Object, alpha, tint);
        if (Picture is not null)
        {
            painter.Enter(Place);
            painter.DrawWhole(Picture, area, Cutter());
        }
        painter.Canvas.RestoreToCount(before);
    }

    SKPaint Cutter()
    {
        paint.BlendMode = Inverted ? SKBlendMode.DstOut : SKBlendMode.DstIn;
        if (filtered == (range, Softness))
            return paint;
        filtered = (range, Softness);
        using SKColorFilter? filter = range is null ? null : Edge(Range, Math.Max(Softness, 0.004f));
        paint.ColorFilter = filter;
        return paint;
    }

    /// <summary>Makes everything below a threshold transparent, and everything slightly above it opaque.</summary>
    static SKColorFilter Edge(float range, float softness)
    {
        float threshold = 1 - range * (1 + softness);
        Span<float> matrix = stackalloc float[20];
        (matrix[18], matrix[19]) = (1 / softness, -threshold / softness);
        return SKColorFilter.CreateColorMatrix(matrix);
    }

    public override void Dispose() => paint.Dispose();
}
