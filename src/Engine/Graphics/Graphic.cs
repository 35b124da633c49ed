using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>A visible component. It receives touches if it catches hits.</summary>
public abstract class Graphic : Component
{
    public SKColor Color { get; set; } = SKColors.White;

    /// <summary>A colour laid over the graphic by whoever steers it, such as a button; its own colour stays untouched.</summary>
    public SKColor Tint { get; set; } = SKColors.White;

    /// <summary>Off lets touches through to what lies below.</summary>
    public bool CatchesHits { get; set; }

    public float Alpha
    {
        get => Color.Alpha / 255f;
        set => Color = Color.WithAlpha((byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f));
    }

    /// <summary>The colour under its tint.</summary>
    protected SKColor Tinted(SKColor color) => Painter.Multiply(color, Tint);

    /// <summary>What it paints stays within this; empty where that is not known, or too little to be worth leaving out.</summary>
    protected internal virtual SKRect Extent => SKRect.Empty;

    protected internal abstract void Paint(Painter painter);

    /// <summary>Whether a point in this object's space (y up) touches the graphic.</summary>
    public virtual bool Contains(Vector2 point) => Place.Rect.Contains(point);
}
