using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>A visible component. It can be touched if it catches hits.</summary>
public abstract class Graphic : Component
{
    public SKColor Color { get; set; } = SKColors.White;

    /// <summary>A colour that other components, such as a button, multiply with the graphic's own.</summary>
    public SKColor Tint { get; set; } = SKColors.White;

    /// <summary>Whether the graphic catches touches. If not, they reach what is behind it.</summary>
    public bool CatchesHits { get; set; }

    public float Alpha
    {
        get => Color.Alpha / 255f;
        set => Color = Color.WithAlpha((byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f));
    }

    /// <summary>A colour multiplied with the tint.</summary>
    protected SKColor Tinted(SKColor color) => Painter.Multiply(color, Tint);

    /// <summary>The bounds of what it paints. Empty if they are unknown; then a change counts as one of the whole picture.</summary>
    protected internal virtual SKRect Extent => SKRect.Empty;

    protected internal abstract void Paint(Painter painter);

    /// <summary>
    /// A hash of everything that determines how it looks, except its place, its colours, and the groups above it. If it is null, it is drawn
    /// again in every frame.
    /// </summary>
    protected internal virtual int? Appearance => null;

    /// <summary>Adds it to what is compared with the last frame.</summary>
    internal virtual void AddTo(PictureChanges changes, Painter painter)
    {
        int? look = Appearance is { } own ? painter.Look(Place, HashCode.Combine(own, Color, Tint, GetHashCode())) : null;
        changes.Add(look, Extent is { IsEmpty: false } extent ? painter.VisiblePixels(extent) : painter.PixelsInClip);
    }

    /// <summary>Whether a point in this object's coordinates (y up) is on the graphic.</summary>
    public virtual bool Contains(Vector2 point) => Place.Rect.Contains(point);
}
