namespace VEM.Widgets;

/// <summary>The kinds of touches that a <see cref="CustomEventView"/> can report.</summary>
public enum CustomeEventType
{
    Click = 0,
    Hold = 1,
    Enter = 2,
    Exit = 3,
    Drag = 4,

    /// <summary>A hold that doesn't prevent the click at the release.</summary>
    Hold_S = 5,
    Max = 6,
}

/// <summary>A touch event of something that shows an item, a row or the like.</summary>
/// <param name="id">The id of what the touched view shows. The view's owner has set it.</param>
/// <param name="position">The position of the pointer, in units of the stage. For holds it is the middle of the stage.</param>
/// <param name="pointerEvent">The engine's event; null for holds.</param>
public class CustomEventData(int id, int type, Vector2 position, PointerEvent? pointerEvent)
{
    public int Id => id;
    public int Type => type;
    public Vector2 Position => position;
    public PointerEvent? PointerEvent => pointerEvent;
}

/// <summary>A touch event of one member of a group.</summary>
public class CustomGroupItemEventData(int id, int id2, int type, Vector2 position, PointerEvent? pointerEvent)
    : CustomEventData(id, type, position, pointerEvent)
{
    public int Id2 => id2;
}
