using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Shows its children only inside its rectangle.</summary>
public sealed class Clip : Component, IClip
{
    public float Corner { get; set; }

    /// <summary>How far children may reach beyond its sides, and beyond its top and bottom.</summary>
    public Vector2 Overhang { get; set; }

    void IClip.Clip(Painter painter)
    {
        SKRect area = SKRect.Inflate(Place.Rect.ToDrawing(), Overhang.X, Overhang.Y);
        if (Corner <= 0)
            painter.Canvas.ClipRect(area);
        else
            Round(painter.Canvas, area, Corner);
    }

    /// <summary>
    /// Keeps the corners round when it is squeezed, and never quite makes a circle: each of those would need shaders of its own.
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
