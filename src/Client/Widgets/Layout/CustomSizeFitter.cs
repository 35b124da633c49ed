namespace VEM.Widgets;

/// <summary>Makes its object as long as its active children together, whenever its owner has changed them.</summary>
public sealed class CustomSizeFitter : Component
{
    public enum Direction
    {
        Horizontal = 0,
        Vertical = 1,
    }

    Vector2 defaultSize;

    /// <summary>In which it grows.</summary>
    [FromTemplate(Optional = true)]
    Direction direction = Direction.Horizontal;

    /// <summary>Added once, where there is a child.</summary>
    public float Offset { get; set; }

    /// <summary>After every child; that of a layout on the same object counts before this one.</summary>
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
