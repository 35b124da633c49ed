using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// What an object does while the <see cref="TimelinePlayer"/> above it plays. Place and turn are added to where the object rests,
/// sizes are multiplied with its own, the alpha is that of its canvas group or else of its graphic.
/// </summary>
public sealed class Track : Component
{
    Vector2 restPlace;
    Vector3 restScale;
    float restTurn;
    float restAlpha;
    bool restShown;
    bool isAway;

    public Curve? X { get; set; }
    public Curve? Y { get; set; }
    public Curve? Scale { get; set; }
    public Curve? Width { get; set; }
    public Curve? Height { get; set; }

    /// <summary>In degrees, counter-clockwise.</summary>
    public Curve? Turn { get; set; }
    public Curve? Alpha { get; set; }

    /// <summary>Whether the object is there at all: from a key above 0 to one that is not.</summary>
    public Curve? Shown { get; set; }

    internal float Length => new[] { X, Y, Scale, Width, Height, Turn, Alpha, Shown }.Max(curve => curve?.Length ?? 0);

    internal void Apply(float time)
    {
        if (!isAway)
            Leave();
        if (X is not null || Y is not null)
            Place.AnchoredPosition = restPlace + new Vector2(X?.At(time) ?? 0, Y?.At(time) ?? 0);
        if (Scale is not null || Width is not null || Height is not null)
        {
            float size = Scale?.At(time) ?? 1;
            Place.LocalScale = restScale * new Vector3(size * (Width?.At(time) ?? 1), size * (Height?.At(time) ?? 1), 1);
        }
        if (Turn is not null)
            Place.Rotation = restTurn + Turn.At(time);
        if (Alpha is not null)
            ShownAlpha = Alpha.At(time);
        if (Shown is not null)
            Object.ActiveSelf = Shown.LastKey(time) > 0;
    }

    void Leave()
    {
        isAway = true;
        (restPlace, restScale, restTurn) = (Place.AnchoredPosition, Place.LocalScale, Place.Rotation);
        (restAlpha, restShown) = (ShownAlpha, Object.ActiveSelf);
    }

    /// <summary>Goes back to where the object was before the timeline took it.</summary>
    internal void Rest()
    {
        if (!isAway)
            return;
        isAway = false;
        (Place.AnchoredPosition, Place.LocalScale, Place.Rotation) = (restPlace, restScale, restTurn);
        if (Alpha is not null)
            ShownAlpha = restAlpha;
        if (Shown is not null)
            Object.ActiveSelf = restShown;
    }

    float ShownAlpha
    {
        get => Object.Get<CanvasGroup>()?.Alpha ?? Object.Get<Graphic>()?.Alpha ?? 1;
        set
        {
            if (Object.Get<CanvasGroup>() is { } group)
                group.Alpha = value;
            else if (Object.Get<Graphic>() is { } graphic)
                graphic.Alpha = value;
        }
    }
}
