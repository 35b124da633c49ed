using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// Animates an object while a clip is played. Position and rotation are added to those of the object, scales are multiplied, and alpha
/// applies to its canvas group or, without one, to its graphic. Properties without a curve are not changed.
/// </summary>
public sealed class Track : TrackBase
{
    /// <summary>How many seconds before an object appears its pictures are read: otherwise the frame would wait for them.</summary>
    const float Ahead = 1;

    Vector2 restPlace;
    float restZ;
    Vector3 restScale;
    float restTurn;
    float restAlpha;
    bool restShown;
    bool isExpected;

    public Curve? X { get; set; }
    public Curve? Y { get; set; }

    /// <summary>The distance from the viewer, in a <c>World</c>.</summary>
    public Curve? Z { get; set; }
    public Curve? Scale { get; set; }
    public Curve? Width { get; set; }
    public Curve? Height { get; set; }

    /// <summary>The rotation in degrees, counter-clockwise.</summary>
    public Curve? Turn { get; set; }
    public Curve? Alpha { get; set; }

    /// <summary>Whether the object is active: it is while the value of the last key is above 0.</summary>
    public Curve? Shown { get; set; }

    internal override float Length
    {
        get
        {
            float length = 0;
            foreach (Curve? curve in (ReadOnlySpan<Curve?>)[X, Y, Z, Scale, Width, Height, Turn, Alpha, Shown])
                length = Math.Max(length, curve?.Length ?? 0);
            return length;
        }
    }

    private protected override void Remember()
    {
        Place place = Target.Place;
        restPlace = place.AnchoredPosition;
        restZ = place.Z;
        restScale = place.LocalScale;
        restTurn = place.Rotation;
        (restAlpha, restShown) = (ShownAlpha, Target.ActiveSelf);
    }

    private protected override void Move(float time)
    {
        float size = Scale?.At(time) ?? 1;
        Put(
            new Vector3(X?.At(time) ?? 0, Y?.At(time) ?? 0, Z?.At(time) ?? 0),
            new Vector3(size * (Width?.At(time) ?? 1), size * (Height?.At(time) ?? 1), 1),
            Turn?.At(time) ?? 0
        );
        if (Alpha is not null)
            ShownAlpha = Alpha.At(time);
        if (Shown is null)
            return;
        Target.ActiveSelf = Shown.LastKey(time) > 0;
        bool wasExpected = isExpected;
        isExpected = !Target.ActiveSelf && Shown.LastKey(time + Ahead) > 0;
        if (!isExpected || wasExpected)
            return;
        Target.GetAllInChildren<Image>().ForEach(image => image.Sprite?.Texture.UploadAhead());
        Target.GetAllInChildren<SkeletonGraphic>().ForEach(figure => figure.Data?.UploadAhead());
    }

    private protected override void Restore()
    {
        Put(Vector3.Zero, Vector3.One, turn: 0);
        if (Alpha is not null)
            ShownAlpha = restAlpha;
        if (Shown is not null)
            Target.ActiveSelf = restShown;
    }

    void Put(Vector3 way, Vector3 size, float turn)
    {
        Place place = Target.Place;
        Vector2 now = place.AnchoredPosition;
        place.AnchoredPosition = new Vector2(X is null ? now.X : restPlace.X + way.X, Y is null ? now.Y : restPlace.Y + way.Y);
        if (Z is not null)
            place.Z = restZ + way.Z;
        if (Scale is not null || Width is not null || Height is not null)
            place.LocalScale = restScale * size;
        if (Turn is not null)
            place.Rotation = restTurn + turn;
    }

    float ShownAlpha
    {
        get => Target.Get<CanvasGroup>()?.Alpha ?? Target.Get<Graphic>()?.Alpha ?? 1;
        set
        {
            if (Target.Get<CanvasGroup>() is { } group)
                group.Alpha = value;
            else if (Target.Get<Graphic>() is { } graphic)
                graphic.Alpha = value;
        }
    }
}
