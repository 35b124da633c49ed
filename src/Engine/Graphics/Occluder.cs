using System.Numerics;
using SkiaSharp;

namespace VEM.Engine;

/// <summary>
/// Marks its object's graphic as opaque, such as a popup's window. Large objects behind it are then drawn only around it, which saves a
/// third of the drawing time without a graphics card.
/// </summary>
public sealed class Occluder : Component
{
    /// <summary>The width of the edge that isn't opaque.</summary>
    public float Edge { get; set; }

    /// <summary>How much more isn't opaque on the left and on the right, because they are round.</summary>
    public float RoundSides { get; set; }

    /// <summary>Whether only some rows of its large picture are opaque. They are found automatically.</summary>
    public bool Partly { get; set; }

    protected internal override void OnEnable() => GameLoop.Current.Stage.Covers.Add(this);

    protected internal override void OnDisable() => GameLoop.Current.Stage.Covers.Remove(this);

    /// <summary>The card of a <see cref="World"/> to which it belongs, if any.</summary>
    internal SceneObject? Card
    {
        get
        {
            for (SceneObject? each = Object; each is not null; each = each.Parent)
            {
                if (World.BeginsCard(each) || each.Parent?.Get<World>() is not null)
                    return each;
            }
            return null;
        }
    }

    /// <param name="within">The object from which it is drawn, for example a <see cref="Card"/>. Null for the whole stage.</param>
    /// <returns>
    /// The pixels that it covers. Empty if it is faded, rotated, clipped or drawn by a <see cref="Composer"/>, or if its picture isn't ready.
    /// </returns>
    internal SKRect Area(in Matrix3x2 toPixels, SceneObject? within = null)
    {
        SKMatrix matrix = Painter.ToSkia(Matrix3x2.CreateScale(1, -1) * Place.World * toPixels);
        bool isTurned = matrix.SkewX != 0 || matrix.SkewY != 0;
        if (isTurned || OpaquePart(matrix) is not { } part || IsAltered(within))
            return SKRect.Empty;
        SKRect area = SKRect.Inflate(part, -Edge - RoundSides, -Edge);
        return area.Width <= 0 || area.Height <= 0 ? SKRect.Empty : SKRectI.Floor(matrix.MapRect(area), inwards: true);
    }

    /// <returns>The opaque part of its graphic. Null if the graphic is faded, or if its picture isn't ready.</returns>
    SKRect? OpaquePart(in SKMatrix toPixels)
    {
        if (Object.Get<Graphic>() is not { IsRunning: true, Color.Alpha: 255, Tint.Alpha: 255 } graphic)
            return null;
        SKRect all = Place.Rect.ToDrawing();
        if (graphic is not Image image)
            return all;
        if (image.Sprite is not { Texture.IsAtHand: true } sprite)
            return null;
        if (!Partly)
            return all;
        // In mipmaps, the opaque rows are mixed with the others.
        bool isReduced = sprite.Region.Width > toPixels.MapRect(all).Width * Painter.Reduction;
        return sprite.Opaque.IsEmpty || isReduced ? null : sprite.AreaOf(sprite.Opaque, all);
    }

    /// <summary>Returns whether the object or one above it is clipped, composed or faded.</summary>
    bool IsAltered(SceneObject? within)
    {
        for (SceneObject? each = Object; each != within?.Parent; each = each!.Parent)
        {
            foreach (Component component in each!.ComponentList)
            {
                if (component.IsRunning && component is IClip or Composer or CanvasGroup { Alpha: < 1 })
                    return true;
            }
        }
        return false;
    }
}
