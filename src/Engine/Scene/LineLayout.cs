using System.Numerics;

namespace VEM.Engine;

/// <summary>Arranges children in a line.</summary>
public abstract class LineLayout : Component, IArrangement
{
    public float Spacing { get; set; }
    public Anchor ChildAnchor { get; set; } = Anchor.Center;

    /// <summary>The padding on the left, top, right and bottom.</summary>
    public float[] Padding { get; set; } = [0, 0, 0, 0];

    /// <summary>Whether the object's length is adapted to the children.</summary>
    public bool FitContent { get; set; }

    /// <summary>Whether free space is distributed evenly between and around the children.</summary>
    public bool Spread { get; set; }

    /// <summary>Whether the children are in reverse order.</summary>
    public bool Reversed { get; set; }

    /// <summary>0 is x, 1 is y.</summary>
    protected abstract int Axis { get; }

    protected internal override void OnEnable() => GameLoop.Current.Stage.ArrangeLater(this);

    public void Arrange()
    {
        if (!IsRunning)
            return;
        List<SceneObject> children = [.. Object.Children.Where(child => child.ActiveSelf)];
        if (Reversed)
            children.Reverse();
        float length = children.Sum(child => Length(child)) + Spacing * Math.Max(0, children.Count - 1);
        float before = Axis == 0 ? Padding[0] : Padding[1];
        float after = Axis == 0 ? Padding[2] : Padding[3];
        if (FitContent)
        {
            Vector2 size = Place.Size;
            Place.Size = Axis == 0 ? size with { X = length + before + after } : size with { Y = length + before + after };
        }
        float room = Axis == 0 ? Place.Size.X : Place.Size.Y;
        float spare = room - before - after - length;
        float gap = Spread ? Math.Max(0, spare / (children.Count + 1)) : 0;
        float at = before + (Spread ? gap : spare * Part());
        foreach (SceneObject child in children)
        {
            Put(child, at);
            at += Length(child) + Spacing + gap;
        }
    }

    /// <summary>Where in the free space the line begins: 0 at the start, 1 at the end.</summary>
    float Part() =>
        ChildAnchor switch
        {
            Anchor.Left or Anchor.TopLeft or Anchor.BottomLeft when Axis == 0 => 0,
            Anchor.Right or Anchor.TopRight or Anchor.BottomRight when Axis == 0 => 1,
            Anchor.Top or Anchor.TopLeft or Anchor.TopRight when Axis == 1 => 0,
            Anchor.Bottom or Anchor.BottomLeft or Anchor.BottomRight when Axis == 1 => 1,
            _ => 0.5f,
        };

    float Length(SceneObject child) =>
        Axis == 0 ? child.Place.Size.X * child.Place.LocalScale.X : child.Place.Size.Y * child.Place.LocalScale.Y;

    void Put(SceneObject child, float at)
    {
        Place place = child.Place;
        Box own = Place.Rect;
        Vector3 position = place.LocalPosition;
        if (Axis == 0)
            position.X = own.Left + at + Length(child) * place.Pivot.X;
        else
            position.Y = own.Top - at - Length(child) * (1 - place.Pivot.Y);
        place.LocalPosition = position;
    }
}

public sealed class HorizontalLayout : LineLayout
{
    protected override int Axis => 0;
}

public sealed class VerticalLayout : LineLayout
{
    protected override int Axis => 1;
}
