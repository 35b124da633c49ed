using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>Shows its children only inside its rectangle.</summary>
public sealed class Clip : Component, IClip
{
    public float Corner { get; set; }

    void IClip.Clip(Painter painter)
    {
        SKRect area = Place.Rect.ToDrawing();
        if (Corner <= 0)
        {
            painter.Canvas.ClipRect(area);
            return;
        }
        using var round = new SKRoundRect(area, Corner);
        painter.Canvas.ClipRoundRect(round, SKClipOperation.Intersect, true);
    }

    public bool Accepts(Vector2 point) => Place.Rect.Contains(point);
}
