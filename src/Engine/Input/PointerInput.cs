using System.Numerics;

namespace VEM.Engine;

public enum TouchPhase
{
    Down,
    Move,
    Up,
    Wheel,

    /// <summary>A click of the right mouse button. Only components with <see cref="ISecondaryClick"/> receive it.</summary>
    SecondaryClick,

    /// <summary>The system has taken over the touch, for example for its own gesture. The touch ends without a click.</summary>
    Cancel,
}

/// <summary>Converts the window's input into events for scene objects.</summary>
public sealed class PointerInput
{
    /// <summary>
    /// A press of a button that moves this far becomes a drag of what lies behind the button, such as its list. A trembling hand moves by up
    /// to 15 pixels in each press.
    /// </summary>
    const float DragThreshold = 16;

    /// <summary>The same if what lies behind the button has nowhere to go, such as a list whose rows are all visible.</summary>
    const float IdleDragThreshold = 40;

    readonly Queue<(int Touch, TouchPhase Phase, Vector2 Position, Vector2 Wheel, double Age)> reports = new();
    readonly Dictionary<int, PointerEvent> touches = [];
    readonly List<SceneObject> hovered = [];
    readonly List<Component> receivers = [];
    Vector2 hover;
    bool hoverKnown;

    /// <summary>The seconds that have passed in all frames, without the limit that <see cref="Clock.RealNow"/> sets to long ones.</summary>
    double moment;

    /// <summary>The press whose events are being delivered; null between them.</summary>
    PointerPress? delivered;

    /// <summary>The number of fingers on the screen, including those that were lifted with them in this frame, without the mouse.</summary>
    public int TouchCount => lifted + touches.Values.Count(touch => touch.Touch > 0);
    int lifted;

    /// <summary>
    /// The size on the stage of a pixel of the desktop, before the desktop enlarges it. In a small window the same movement of a hand is
    /// longer on the stage.
    /// </summary>
    public float UnitsPerPixel { get; set; } = 1;

    /// <summary>Touches that are down, including the mouse.</summary>
    public IReadOnlyCollection<PointerEvent> Touches => touches.Values;

    /// <summary>The position of the mouse or of the last touch.</summary>
    public Vector2 Position => hover;

    /// <summary>Whether a pointer was pressed in this frame.</summary>
    public bool WentDown { get; private set; }

    /// <summary>The newest press. Before the first one, it is a press that was infinitely long ago.</summary>
    public PointerPress LastPress { get; private set; } = PointerPress.None;

    /// <summary>
    /// The press of the current click, or else the newest press. On a slow machine, the player may have pressed again before a click is
    /// delivered.
    /// </summary>
    public PointerPress CurrentPress => delivered ?? LastPress;

    /// <inheritdoc cref="PointerPress.SeriesStart"/>
    public double SeriesStart => CurrentPress.SeriesStart;

    /// <summary>Whether the back key was pressed in this frame.</summary>
    public bool BackWentDown { get; private set; }
    bool backReported;

    /// <summary>The focused field, which receives text and editing keys.</summary>
    public ITextReceiver? TextTarget { get; set; }

    /// <param name="age">How many seconds ago the event has happened. A slow machine learns of it late.</param>
    public void Report(int touch, TouchPhase phase, Vector2 position, Vector2 wheel = default, double age = 0) =>
        reports.Enqueue((touch, phase, position, wheel, age));

    public void ReportBackKey() => backReported = true;

    /// <summary>
    /// Delivers an event of a press, such as a click that a button reports after a delay. Meanwhile <see cref="CurrentPress"/> is that press.
    /// </summary>
    public void DeliverFor(PointerPress press, Action deliver)
    {
        PointerPress? outer = delivered;
        delivered = press;
        try
        {
            deliver();
        }
        finally
        {
            delivered = outer;
        }
    }

    internal void Deliver()
    {
        moment += Clock.Passed;
        WentDown = false;
        lifted = 0;
        BackWentDown = backReported;
        backReported = false;
        while (reports.TryDequeue(out var report))
        {
            hover = report.Position;
            hoverKnown = true;
            switch (report.Phase)
            {
                case TouchPhase.Down:
                    Press(report.Touch, report.Position, report.Age);
                    break;
                case TouchPhase.Move:
                    Move(report.Touch, report.Position);
                    break;
                case TouchPhase.Up:
                    Release(report.Touch, report.Position);
                    break;
                case TouchPhase.Wheel:
                    Send<IWheel>(report.Position, static (receiver, e) => receiver.OnWheel(e), report.Wheel);
                    break;
                case TouchPhase.SecondaryClick:
                    Send<ISecondaryClick>(report.Position, static (receiver, e) => receiver.OnSecondaryClick(e));
                    break;
                case TouchPhase.Cancel:
                    if (touches.TryGetValue(report.Touch, out PointerEvent? taken))
                        LetGo(taken);
                    Release(report.Touch, report.Position);
                    break;
            }
        }
        if (hoverKnown)
            Hover();
    }

    void Press(int touch, Vector2 position, double age)
    {
        WentDown = true;
        // Nothing is older than the frame that reports it. It can only seem so, because the window system has a clock of its own, which can
        // fall behind by seconds in the course of days.
        LastPress = new PointerPress(
            position,
            Clock.RealNow - Math.Min(age, Clock.RealDelta),
            moment - Math.Min(age, Clock.Passed),
            LastPress
        );
        if (touches.ContainsKey(touch))
            return;
        // On a slow machine, a finger can tap several times in a frame. That isn't a touch with several fingers.
        if (touches.Count == 0)
            lifted = 0;
        SceneObject? hit = HitTest.Find(GameLoop.Current.Stage, position);
        var pointer = new PointerEvent
        {
            Touch = touch,
            Position = position,
            Press = LastPress,
            Hit = hit,
        };
        touches[touch] = pointer;
        pointer.IsRefused = hit is not null && !IsAdmitted(hit);
        // The first half of a double click may have opened a form. The second half must not take the focus from the form's field.
        bool takesFocus = !pointer.IsRefused && !LastPress.IsDouble;
        if (takesFocus && TextTarget is Component focus && (hit is null || (hit != focus.Object && !hit.IsBelow(focus.Object))))
            TextTarget.LoseFocus();
        SceneObject? dragged = Target<IDrag>(hit) ?? Target<IDragBegin>(hit);
        // A refused press can still scroll a list, but not move its bar.
        pointer.DragTarget = pointer.IsRefused && dragged != Target<IDragCatch>(hit) ? null : dragged;
        bool isCaught = false;
        Send<IDragCatch>(
            pointer.DragTarget,
            (receiver, e) =>
            {
                isCaught |= receiver.OnCatch(e);
                e.HasNowhereToDrag |= !receiver.CanMove;
            },
            pointer
        );
        if (isCaught || pointer.IsRefused)
            return;
        pointer.ClickTarget = Target<IPointerClick>(hit);
        if (pointer.ClickTarget is { } target)
            (pointer.ClickPoint, pointer.ClickPlace) = (target.Place.ToLocal(position), target.Place.Position);
        pointer.Pressed = SendUp<IPointerDown>(hit, static (receiver, e) => receiver.OnPointerDown(e), pointer) ?? pointer.ClickTarget;
    }

    static bool IsAdmitted(SceneObject hit)
    {
        for (SceneObject? each = hit; each is not null; each = each.Parent)
        {
            foreach (Component component in each.Components)
            {
                if (component is IPressGate gate && component.IsRunning && !gate.Admits(hit))
                    return false;
            }
        }
        return true;
    }

    void Move(int touch, Vector2 position)
    {
        if (!touches.TryGetValue(touch, out PointerEvent? pointer))
            return;
        pointer.Position = position;
        if (pointer.DragTarget is null or { IsDestroyed: true })
            return;
        if (!pointer.IsDragging)
        {
            if (Vector2.Distance(position, pointer.PressPosition) < ThresholdOf(pointer))
                return;
            pointer.IsDragging = true;
            Send<IDragBegin>(pointer.DragTarget, static (receiver, e) => receiver.OnDragBegin(e), pointer);
            if (pointer.Pressed != pointer.DragTarget)
                LetGo(pointer);
        }
        Send<IDrag>(pointer.DragTarget, static (receiver, e) => receiver.OnDrag(e), pointer);
    }

    /// <summary>Returns how far the pointer must move until its press becomes a drag.</summary>
    float ThresholdOf(PointerEvent pointer)
    {
        // Without a button under the pointer, the press can't have been meant for anything else. This also keeps sliders exact.
        if (!pointer.IsRefused && pointer.ClickTarget is null && (pointer.Pressed is null || pointer.Pressed == pointer.DragTarget))
            return 1;
        return (pointer.HasNowhereToDrag ? IdleDragThreshold : DragThreshold) * Math.Max(1, UnitsPerPixel);
    }

    /// <summary>Ends a press that has become a scroll or was cancelled. The pressed object is released without a click.</summary>
    void LetGo(PointerEvent pointer)
    {
        Send<IPointerUp>(pointer.Pressed, static (receiver, e) => receiver.OnPointerUp(e), pointer);
        pointer.Pressed = null;
        pointer.ClickTarget = null;
    }

    void Release(int touch, Vector2 position)
    {
        if (!touches.Remove(touch, out PointerEvent? pointer))
            return;
        if (touch > 0)
            lifted++;
        pointer.Position = position;
        DeliverFor(pointer.Press, () => End(pointer));
        if (touch > 0 && touches.Count == 0)
            Leave();
    }

    void End(PointerEvent pointer)
    {
        SceneObject? clicked = pointer.ClickTarget;
        SceneObject? hit = HitTest.Find(GameLoop.Current.Stage, Aim(pointer));
        Send<IPointerUp>(pointer.Pressed, static (receiver, e) => receiver.OnPointerUp(e), pointer);
        if (clicked is { IsDestroyed: false } && Target<IPointerClick>(hit) == clicked)
            Send<IPointerClick>(clicked, static (receiver, e) => receiver.OnPointerClick(e), pointer);
        if (pointer.IsDragging)
            Send<IDragEnd>(pointer.DragTarget, static (receiver, e) => receiver.OnDragEnd(e), pointer);
    }

    /// <summary>
    /// Returns where a touch points to. A button gets smaller while it is pressed, and the pointer stays where it was on the button, or else a
    /// click near the edge would miss it. If the button moves away, the pointer doesn't follow it.
    /// </summary>
    static Vector2 Aim(PointerEvent pointer) =>
        pointer is { ClickTarget: { IsDestroyed: false } target, IsDragging: false } && target.Place.Position == pointer.ClickPlace
            ? target.Place.ToWorld(pointer.ClickPoint) + pointer.Position - pointer.PressPosition
            : pointer.Position;

    /// <summary>Sends an event that ends immediately, without a press.</summary>
    void Send<T>(Vector2 position, Action<T, PointerEvent> deliver, Vector2 wheel = default)
        where T : class =>
        SendUp(HitTest.Find(GameLoop.Current.Stage, position), deliver, new PointerEvent { Position = position, Wheel = wheel });

    // Enter and exit events go to every object from the touched one up to the stage, because the pointer is over all of them.
    void Hover()
    {
        SceneObject? hit = HitTest.Find(
            GameLoop.Current.Stage,
            touches.Values.FirstOrDefault(touch => touch.Position == hover) is { } pressing ? Aim(pressing) : hover
        );
        if (hovered.Count > 0 ? hovered[0] == hit : hit is null)
            return;
        var pointer = touches.Values.FirstOrDefault() ?? new PointerEvent { Position = hover };
        for (int i = hovered.Count - 1; i >= 0; i--)
        {
            SceneObject old = hovered[i];
            if (hit is not null && (hit == old || hit.IsBelow(old)) && !old.IsDestroyed)
                continue;
            hovered.RemoveAt(i);
            Send<IPointerExit>(old, static (receiver, e) => receiver.OnPointerExit(e), pointer);
        }
        int place = 0;
        for (SceneObject? each = hit; each is not null && !hovered.Contains(each); each = each.Parent)
        {
            hovered.Insert(place++, each);
            Send<IPointerEnter>(each, static (receiver, e) => receiver.OnPointerEnter(e), pointer);
        }
    }

    void Leave()
    {
        foreach (SceneObject old in hovered.ToArray())
            Send<IPointerExit>(old, static (receiver, e) => receiver.OnPointerExit(e), new PointerEvent { Position = hover });
        hovered.Clear();
        hoverKnown = false;
    }

    static SceneObject? Target<T>(SceneObject? from)
    {
        for (SceneObject? each = from; each is not null; each = each.Parent)
        {
            foreach (Component component in each.Components)
            {
                if (component is T && component.IsRunning)
                    return each;
            }
        }
        return null;
    }

    /// <summary>Sends an event to the nearest object, from this one upwards, that handles its kind.</summary>
    SceneObject? SendUp<T>(SceneObject? from, Action<T, PointerEvent> deliver, PointerEvent pointer)
        where T : class => Send(Target<T>(from), deliver, pointer);

    /// <returns>The target if it has handled the event; otherwise null.</returns>
    SceneObject? Send<T>(SceneObject? target, Action<T, PointerEvent> deliver, PointerEvent pointer)
        where T : class
    {
        if (target is null or { IsDestroyed: true })
            return null;
        int first = receivers.Count;
        foreach (Component component in target.Components)
        {
            if (component is T && component.IsRunning)
                receivers.Add(component);
        }
        int last = receivers.Count;
        for (int i = first; i < last; i++)
        {
            try
            {
                deliver((receivers[i] as T)!, pointer);
            }
            catch (Exception error)
            {
                GameLoop.Current.Report(error);
            }
        }
        receivers.RemoveRange(first, last - first);
        return last > first ? target : null;
    }
}
