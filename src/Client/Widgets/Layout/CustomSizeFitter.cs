namespace VEM.Widgets;

/// <summary>Makes its object as long as its active children together. Call <see cref="UpdateSize"/> when they have changed.</summary>
public sealed class CustomSizeFitter : Component
{
    public enum Direction
    {
        Horizontal = 0,
        Vertical = 1,
    }

    Vector2 defaultSize;

    /// <summary>The direction in which the lengths of the children are added up.</summary>
    [FromTemplate(Optional = true)]
    Direction direction = Direction.Horizontal;

    /// <summary>Extra length, added once if any child is active.</summary>
    public float Offset { get; set; }

    /// <summary>
    /// The space after each child. If the object has a layout in the same direction, the layout's spacing is used instead.
    /// </summary>
    public float Spacing { get; set; }

    protected override void Awake()
    {
        defaultSize = Place.SizeDelta;
        defaultSize[(int)direction] = 0;
        LineLayout? layout = direction == Direction.Horizontal ? Object.Get<HorizontalLayout>() : Object.Get<VerticalLayout>();
        Spacing = layout?.Spacing ?? Spacing;
    }

    public void UpdateSize()
    {
        Vector2 size = defaultSize;
        foreach (SceneObject child in Object.Children)
        {
            if (child.ActiveSelf)
                size[(int)direction] += child.Place.SizeDelta[(int)direction] + Spacing;
        }
        if (Object.Children.Any(child => child.ActiveSelf))
            size[(int)direction] += Offset;
        Place.SizeDelta = size;
    }
}
