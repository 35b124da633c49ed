using System.Numerics;
using R3;

namespace VEM.Engine;

public enum ScrollMovement
{
    /// <summary>The content can be dragged anywhere.</summary>
    Unrestricted,

    /// <summary>If the content is dragged beyond its ends, it returns.</summary>
    Elastic,

    /// <summary>The content stops at its ends.</summary>
    Clamped,
}

/// <summary>Scrolls its content when it is dragged, with momentum. Its own object is the viewport and receives the drags.</summary>
public class ScrollArea : Component, IDragBegin, IDrag, IDragEnd, IDragCatch, IWheel
{
    /// <summary>How many scroll steps one notch of the mouse wheel counts as.</summary>
    public const int StepsANotch = 3;

    const float Elasticity = 0.1f;
    const float Deceleration = 0.135f;

    /// <summary>If the content moves faster than this, in units per second, a press only stops it.</summary>
    const float CatchSpeed = 60;

    readonly Subject<Vector2> onChange = new();
    readonly Subject<PointerEvent> onDragBegin = new();
    readonly Subject<PointerEvent> onDragEnd = new();
    Vector2 velocity;
    Vector2 startPosition;
    Vector2 startPointer;
    Vector2 reported = new(float.NaN);

    /// <summary>
    /// The distance by which the drag has moved the content in this frame. Only this becomes momentum: a list also moves the content, for
    /// example back to its end.
    /// </summary>
    Vector2 dragged;

    /// <summary>The touch that drags. Other fingers are ignored meanwhile.</summary>
    PointerEvent? drag;

    [FromTemplate]
    public SceneObject Content { get; set; } = null!;

    [FromTemplate(Optional = true)]
    public ScrollBar? VerticalBar { get; set; }

    [FromTemplate(Optional = true)]
    public ScrollBar? HorizontalBar { get; set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public ScrollMovement Movement { get; set; } = ScrollMovement.Elastic;
    public bool Inertia { get; set; } = true;

    /// <summary>Units per step of the mouse wheel.</summary>
    public float Sensitivity { get; set; } = 40;

    /// <summary>Whether rows can be dragged out of it, so that a drag is useful even if there is nothing to scroll.</summary>
    public bool HasDraggableRows { get; set; }

    public bool IsDragging => drag is not null;

    /// <summary>Emits the scroll position in both directions when it has changed.</summary>
    public Observable<Vector2> OnChange => onChange;
    public Observable<PointerEvent> OnDragBegin => onDragBegin;
    public Observable<PointerEvent> OnDragEnd => onDragEnd;

    /// <summary>From 0 at the left to 1 at the right.</summary>
    public float HorizontalPosition
    {
        get => Normal(0);
        set => SetNormal(0, value);
    }

    /// <summary>From 1 at the top to 0 at the bottom.</summary>
    public float VerticalPosition
    {
        get => Normal(1);
        set => SetNormal(1, value);
    }

    public void StopMovement() => velocity = Vector2.Zero;

    /// <summary>A touch on a scrolling list stops it, but doesn't open anything.</summary>
    bool IDragCatch.OnCatch(PointerEvent pointer)
    {
        bool ranOn = velocity.Length() > CatchSpeed;
        StopMovement();
        return ranOn;
    }

    bool IDragCatch.CanMove =>
        HasDraggableRows || Movement == ScrollMovement.Unrestricted || (Horizontal && IsLonger(0)) || (Vertical && IsLonger(1));

    bool IsLonger(int axis)
    {
        (Vector2 min, Vector2 max) = ContentBounds();
        return max[axis] - min[axis] > Place.Size[axis] + 0.5f;
    }

    void IDragBegin.OnDragBegin(PointerEvent pointer)
    {
        if (IsDragging)
            return;
        drag = pointer;
        startPointer = Place.ToLocal(pointer.PressPosition);
        startPosition = Content.Place.AnchoredPosition;
        onDragBegin.OnNext(pointer);
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (pointer != drag)
            return;
        Vector2 wanted = Resisted(startPosition + Allowed(Place.ToLocal(pointer.Position) - startPointer));
        dragged += wanted - Content.Place.AnchoredPosition;
        Content.Place.AnchoredPosition = wanted;
    }

    void IDragEnd.OnDragEnd(PointerEvent pointer)
    {
        if (pointer == drag)
            EndDrag(pointer);
    }

    void EndDrag(PointerEvent pointer)
    {
        drag = null;
        onDragEnd.OnNext(pointer);
    }

    void IWheel.OnWheel(PointerEvent pointer)
    {
        // The next movement of the drag would undo the wheel's step.
        if (IsDragging)
            return;
        Vector2 turn = new Vector2(-pointer.Wheel.X, -pointer.Wheel.Y) * StepsANotch * Sensitivity;
        if (Horizontal && !Vertical && turn.X == 0)
            turn.X = -turn.Y;
        Vector2 wanted = Content.Place.AnchoredPosition + Allowed(turn);
        Content.Place.AnchoredPosition = wanted + (Movement == ScrollMovement.Unrestricted ? Vector2.Zero : Overshoot(wanted));
        StopMovement();
    }

    protected internal override void LateUpdate()
    {
        float seconds = Clock.RealDelta;
        Vector2 position = Content.Place.AnchoredPosition;
        if (IsDragging)
        {
            if (seconds > 0)
                velocity = Vector2.Lerp(velocity, dragged / seconds, Math.Min(1, seconds * 10));
        }
        else
        {
            position = RunOn(position, seconds);
            Content.Place.AnchoredPosition = position;
        }
        ShowBars();
        // If a listener moves the content back, a drag can move it to the same position again.
        if (position == reported && dragged == Vector2.Zero)
            return;
        (reported, dragged) = (position, Vector2.Zero);
        onChange.OnNext(new Vector2(HorizontalPosition, VerticalPosition));
    }

    void ShowBars()
    {
        if (VerticalBar is null && HorizontalBar is null)
            return;
        Vector2 part = Place.Size / Vector2.Max(Content.Place.Size, Vector2.One);
        VerticalBar?.Show(this, VerticalPosition, part.Y);
        HorizontalBar?.Show(this, HorizontalPosition, part.X);
    }

    Vector2 RunOn(Vector2 position, float seconds)
    {
        Vector2 over = Movement == ScrollMovement.Unrestricted ? Vector2.Zero : Overshoot(position);
        if (over != Vector2.Zero)
        {
            // Returns to the end. Most of the distance takes a tenth of a second.
            velocity = Vector2.Zero;
            float part = 1 - MathF.Exp(-seconds / Elasticity * 1.6f);
            return over.Length() < 0.5f ? position + over : position + over * part;
        }
        if (!Inertia || velocity == Vector2.Zero)
            return position;
        velocity *= MathF.Pow(Deceleration, seconds);
        if (velocity.Length() < 4)
            velocity = Vector2.Zero;
        return Resisted(position + velocity * seconds);
    }

    Vector2 Allowed(Vector2 way) => new(Horizontal ? way.X : 0, Vertical ? way.Y : 0);

    /// <summary>The distance by which content at this position must move back to be between its ends.</summary>
    Vector2 Overshoot(Vector2 anchored)
    {
        Vector2 move = anchored - Content.Place.AnchoredPosition;
        (Vector2 min, Vector2 max) = ContentBounds();
        Box view = Place.Rect;
        return new Vector2(
            Horizontal ? Back(min.X + move.X, max.X + move.X, view.Left, view.Right, fromEnd: false) : 0,
            Vertical ? Back(min.Y + move.Y, max.Y + move.Y, view.Bottom, view.Top, fromEnd: true) : 0
        );
    }

    /// <param name="fromEnd">
    /// Whether content that is shorter than the view is aligned with the far end (the top) instead of the near one.
    /// </param>
    static float Back(float min, float max, float viewMin, float viewMax, bool fromEnd)
    {
        if (max - min <= viewMax - viewMin)
            return fromEnd ? viewMax - max : viewMin - min;
        return min > viewMin ? viewMin - min
            : max < viewMax ? viewMax - max
            : 0;
    }

    /// <summary>Returns where the content really goes if it is moved to a position beyond its ends.</summary>
    Vector2 Resisted(Vector2 wanted)
    {
        Vector2 over = Overshoot(wanted);
        return Movement switch
        {
            ScrollMovement.Clamped => wanted + over,
            ScrollMovement.Elastic => wanted + over - Stretched(over),
            _ => wanted,
        };
    }

    Vector2 Stretched(Vector2 over)
    {
        Vector2 view = Place.Size;
        return new Vector2(Rubber(over.X, view.X), Rubber(over.Y, view.Y));
    }

    static float Rubber(float over, float view) => view <= 0 ? 0 : (1 - 1 / (MathF.Abs(over) * 0.55f / view + 1)) * view * MathF.Sign(over);

    (Vector2 Min, Vector2 Max) ContentBounds()
    {
        Place content = Content.Place;
        Box box = content.Rect;
        Vector2 position = new(content.LocalPosition.X, content.LocalPosition.Y);
        Vector2 scale = new(content.LocalScale.X, content.LocalScale.Y);
        return (position + box.Min * scale, position + (box.Min + box.Size) * scale);
    }

    float Normal(int axis)
    {
        (Vector2 min, Vector2 max) = ContentBounds();
        Box view = Place.Rect;
        float hidden = max[axis] - min[axis] - view.Size[axis];
        if (hidden <= 0)
            return axis == 1 ? 1 : 0;
        return (view.Min[axis] - min[axis]) / hidden;
    }

    void SetNormal(int axis, float value)
    {
        (Vector2 min, Vector2 max) = ContentBounds();
        Box view = Place.Rect;
        float hidden = Math.Max(0, max[axis] - min[axis] - view.Size[axis]);
        float move = view.Min[axis] - value * hidden - min[axis];
        if (hidden == 0 && axis == 1)
            move = view.Top - max.Y;
        Vector2 position = Content.Place.AnchoredPosition;
        position[axis] += move;
        Content.Place.AnchoredPosition = position;
        velocity[axis] = 0;
    }

    /// <summary>If it is hidden during a touch, it doesn't receive the release.</summary>
    protected internal override void OnDisable()
    {
        if (drag is { } pointer)
            EndDrag(pointer);
        StopMovement();
    }
}
