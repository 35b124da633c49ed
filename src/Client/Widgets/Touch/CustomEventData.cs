namespace VEM.Widgets;

/// <summary>The kinds of touches that a <see cref="CustomEventView"/> can listen to.</summary>
public enum CustomeEventType
{
    Click = 0,
    Hold = 1,
    Enter = 2,
    Exit = 3,
    Drag = 4,

    /// <summary>A hold after which the release still clicks.</summary>
    Hold_S = 5,
    Max = 6,
}

/// <summary>A touch of something that shows an item, a row or the like.</summary>
/// <param name="id">What the touched widget shows, as its owner has told it.</param>
/// <param name="position">Where the pointer is, in units of the stage; the middle for holds.</param>
/// <param name="pointerEvent">The pointer behind the event; null for holds.</param>
public class CustomEventData(int id, int type, Vector2 position, PointerEvent? pointerEvent)
{
    public int Id => id;
    public int Type => type;
    public Vector2 Position => position;
    public PointerEvent? PointerEvent => pointerEvent;
}

/// <summary>A touch of one member of a group.</summary>
public class CustomGroupItemEventData(int id, int id2, int type, Vector2 position, PointerEvent? pointerEvent)
    : CustomEventData(id, type, position, pointerEvent)
{
    public int Id2 => id2;
}
