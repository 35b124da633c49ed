using System.Numerics;

namespace VEM.Engine;

/// <summary>A touch, from the moment when it starts. The mouse with its main button is touch 0.</summary>
public sealed class PointerEvent
{
    public int Touch { get; init; }

    /// <summary>The position of the pointer, in units from the middle of the stage, y up.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition => Press.Position;
    internal PointerPress Press { get; init; } = PointerPress.None;

    /// <summary>The movement of the wheel, y up.</summary>
    public Vector2 Wheel { get; internal set; }
    public bool IsDragging { get; internal set; }
    public SceneObject? Pressed { get; internal set; }
    internal SceneObject? DragTarget { get; set; }

    /// <summary>Whether <see cref="DragTarget"/> couldn't move when the touch began.</summary>
    internal bool HasNowhereToDrag { get; set; }

    /// <summary>Whether an <see cref="IPressGate"/> has refused the press. Then it clicks nothing.</summary>
    internal bool IsRefused { get; set; }
    internal SceneObject? Hit { get; set; }
    internal SceneObject? ClickTarget { get; set; }

    /// <summary>The pressed point of <see cref="ClickTarget"/>, in its own coordinates.</summary>
    internal Vector2 ClickPoint { get; set; }

    /// <summary>Where <see cref="ClickTarget"/> was when it was pressed.</summary>
    internal Vector3 ClickPlace { get; set; }
}

// A component implements these interfaces for the kinds of events that it handles. Each event goes to the nearest object, starting at the
// touched graphic and going upwards, that handles its kind. All components of that object that handle it receive it.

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

/// <summary>For actions of the right mouse button. Everything else only reacts to fingers and the main button.</summary>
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

/// <summary>For something that moves by itself and can be dragged.</summary>
public interface IDragCatch
{
    /// <summary>
    /// A press that can become a drag. If this returns true, the press has only stopped the movement: nothing is pressed or clicked.
    /// </summary>
    bool OnCatch(PointerEvent pointer);

    /// <summary>Whether a drag would move anything.</summary>
    bool CanMove { get; }
}

/// <summary>A component that can refuse presses of everything in its object. Lists can still be scrolled.</summary>
public interface IPressGate
{
    /// <param name="hit">The object that was pressed.</param>
    bool Admits(SceneObject hit);
}

public interface IDragEnd
{
    void OnDragEnd(PointerEvent pointer);
}

public interface IWheel
{
    void OnWheel(PointerEvent pointer);
}
