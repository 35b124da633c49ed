using System.Numerics;

namespace VEM.Engine;

/// <summary>One touch, from the moment it goes down. The mouse, with its main button, is touch 0.</summary>
public sealed class PointerEvent
{
    public int Touch { get; init; }

    /// <summary>Where the pointer is, in units of the stage from its middle, y up.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Turns of the wheel, y up.</summary>
    public Vector2 Wheel { get; internal set; }
    public bool IsDragging { get; internal set; }
    public SceneObject? Pressed { get; internal set; }
    internal SceneObject? DragTarget { get; set; }
    internal SceneObject? Hit { get; set; }
    internal SceneObject? ClickTarget { get; set; }
}

// A component says by these interfaces which kinds of events it takes. Each event goes to the nearest object, from the
// touched graphic upwards, that takes its kind; all its components that do so receive it.

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>For what the right mouse button does. Everything else answers to fingers and the main button alone.</summary>
public interface ISecondaryClick
{
    void OnSecondaryClick(PointerEvent pointer);
}

public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IDragBegin
{
    void OnDragBegin(PointerEvent pointer);
}

public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

/// <summary>For something that can be dragged while it moves by itself.</summary>
public interface IDragCatch
{
    /// <summary>A press that may become a drag. Where it answers true, the press was only to stop it: nothing is pressed or clicked.</summary>
    bool OnCatch(PointerEvent pointer);
}

public interface IDragEnd
{
    void OnDragEnd(PointerEvent pointer);
}

public interface IWheel
{
    void OnWheel(PointerEvent pointer);
}
