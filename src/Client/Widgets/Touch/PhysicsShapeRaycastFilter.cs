namespace VEM.Widgets;

/// <summary>Lets its image receive touches only within the outlines of the picture.</summary>
public sealed class PhysicsShapeRaycastFilter : Component, IHitFilter
{
    [FromTemplate(Optional = true)]
    Image? _image;

    protected override void Awake() => _image ??= Object.Get<Image>();

    public bool Accepts(Vector2 point)
    {
        if (_image?.Sprite is not { } sprite)
            return false;
        Vector2 fromCentre = (Place.Pivot + point / Place.Size - new Vector2(0.5f)) * sprite.Size;
        return sprite.Outlines.Any(outline => IsInPolygon(outline, fromCentre));
    }

    /// <summary>Returns whether a polygon contains a point. If it does, the number of edges to the right of the point is odd.</summary>
    static bool IsInPolygon(Vector2[] polygon, Vector2 point)
    {
        bool isInside = false;
        for (int i = 0; i < polygon.Length; i++)
        {
            Vector2 lower = polygon[i] - point;
            Vector2 upper = polygon[(i + 1) % polygon.Length] - point;
            if (lower.Y > upper.Y)
                (lower, upper) = (upper, lower);
            if (lower.Y <= 0 && upper.Y > 0 && lower.X * upper.Y - lower.Y * upper.X > 0)
                isInside = !isInside;
        }
        return isInside;
    }
}
