using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Clips its children to its rectangle.</summary>
public sealed class Clip : Component, IClip
{
    public float Corner { get; set; }

    /// <summary>How far children may extend beyond the left and right edges, and beyond the top and bottom ones.</summary>
    public Vector2 Overhang { get; set; }

    void IClip.Clip(Painter painter)
    {
        SKRect area = SKRect.Inflate(Place.Rect.ToDrawing(), Overhang.X, Overhang.Y);
        if (Corner <= 0)
            painter.Canvas.ClipRect(area);
        else
            Round(painter.Canvas, area, Corner);
    }

    int? IClip.Appearance => HashCode.Combine(Corner, Overhang);

    /// <summary>
    /// Keeps the corners round when the clip is squeezed, but never forms a perfect circle, for which the graphics would need separate
    /// shaders.
    /// </summary>
    internal static void Round(SKCanvas canvas, SKRect area, float corner)
    {
        SKMatrix matrix = canvas.TotalMatrix;
        if (matrix.SkewX == 0 && matrix.SkewY == 0)
        {
            area = matrix.MapRect(area);
            corner *= Math.Min(Math.Abs(matrix.ScaleX), Math.Abs(matrix.ScaleY));
            canvas.ResetMatrix();
        }
        using var round = new SKRoundRect(area, Math.Min(corner, Math.Min(area.Width, area.Height) / 2 - 0.1f));
        canvas.ClipRoundRect(round, SKClipOperation.Intersect, antialias: true);
        canvas.SetMatrix(matrix);
    }

    public bool Accepts(Vector2 point) => Place.Rect.Contains(point);
}
