namespace VEM.Assets;

/// <summary>
/// Lets the player zoom and move a portrait that fills the screen, with touches or the mouse wheel. It only reports the gestures. The
/// screen applies them with <see cref="SetCharaRoot_Scale"/> and <see cref="SetCharaRoot_position"/>, which keep the portrait within its
/// limits.
/// </summary>
[FromTemplate]
public sealed class MaximizeCharaView : Component, IWheel
{
    /// <summary>One step of the mouse wheel zooms as much as two fingers that move apart by this distance.</summary>
    const float WheelTurn = 60;

    readonly MaximizeZoomEventData zoomData = new();
    readonly ReactiveProperty<MaximizeZoomEventData?> pinchDiff = new();
    readonly ReactiveProperty<Vector2> dragDiff = new();

    Place charaRootRect = null!;

    bool isPinch;
    bool isDrag;
    float currentDistance;
    Vector2 currentDragPostion;
    float wheelRest;
    Vector2 wheelPosition;

    public Observable<MaximizeZoomEventData?> PinchEvent => pinchDiff;
    public Observable<Vector2> DragEvent => dragDiff;

    public Vector2 StartPosition { get; private set; }
    public Vector2 StartScale { get; private set; } = Vector2.One;

    // The limits of the portrait's position, at its largest (max) and at its smallest (min) scale.
    public float top_max { get; set; } = 5500;
    public float bottom_max { get; set; } = -2000;
    public float left_max { get; set; } = -3000;
    public float right_max { get; set; } = 2500;
    public float top_min { get; set; } = 300;
    public float bottom_min { get; set; }
    public float left_min { get; set; } = -500;
    public float right_min { get; set; } = 500;

    public float maximizeMaxSize { get; set; } = 5;
    public float maximizeMinSize { get; set; } = 0.45f;

    /// <summary>How much the scale changes for each unit by which the fingers move apart.</summary>
    public float maximizeSpeed { get; set; } = 0.005f;

    public void initialize()
    {
        pinchDiff.Value = zoomData;
        dragDiff.Value = Vector2.Zero;
    }

    /// <summary>Ends every gesture.</summary>
    public void Clear()
    {
        zoomData.Reset();
        dragDiff.Value = Vector2.Zero;
        currentDragPostion = Vector2.Zero;
        currentDistance = wheelRest = 0;
        isPinch = isDrag = false;
    }

    /// <summary>Stores the portrait's position and scale for <see cref="ResetZoom"/>.</summary>
    public void StartZoom()
    {
        StartPosition = charaRootRect.LocalPosition.AsVector2();
        StartScale = charaRootRect.LocalScale.AsVector2();
    }

    public void ResetZoom()
    {
        charaRootRect.LocalPosition = new Vector3(StartPosition, 0);
        charaRootRect.LocalScale = new Vector3(StartScale, 1);
    }

    public Place GetCharaRoot() => charaRootRect;

    /// <summary>Converts a position on the stage to fractions of the screen's width and height.</summary>
    public Vector2 calcTapRate(float x, float y) => new Vector2(x, y) / Stage.Size + new Vector2(0.5f);

    protected override void Update()
    {
        PointerEvent[] touches = GameLoop.Current.Input.Touches.Count == 0 ? [] : [.. GameLoop.Current.Input.Touches];
        Vector2 step = FollowDrag(touches);
        FollowPinch(touches);
        if (isPinch)
            pinchDiff.OnNext(zoomData);
        else if (isDrag)
            dragDiff.OnNext(step);
        FollowWheel();
    }

    Vector2 FollowDrag(PointerEvent[] touches)
    {
        if (touches.Length == 0)
        {
            isDrag = false;
            return Vector2.Zero;
        }
        Vector2 position = touches[0].Position;
        if (!isDrag && !isPinch)
            (isDrag, currentDragPostion) = (true, position);
        Vector2 step = position - currentDragPostion;
        currentDragPostion = position;
        return step;
    }

    void FollowPinch(PointerEvent[] touches)
    {
        if (touches.Length < 2)
        {
            isPinch = false;
            return;
        }
        float distance = Vector2.Distance(touches[0].Position, touches[1].Position);
        if (!isPinch)
        {
            isPinch = true;
            isDrag = false;
            currentDistance = distance;
        }
        SetZoomStep(distance - currentDistance, (touches[0].Position + touches[1].Position) / 2);
        currentDistance = distance;
    }

    void IWheel.OnWheel(PointerEvent pointer)
    {
        wheelRest += pointer.Wheel.Y * WheelTurn;
        wheelPosition = pointer.Position;
    }

    /// <summary>Spreads a step of the mouse wheel over several frames, so that the portrait moves smoothly.</summary>
    void FollowWheel()
    {
        if (wheelRest == 0 || isPinch)
            return;
        float step = MathF.Abs(wheelRest) < 1 ? wheelRest : wheelRest * MathF.Min(1, Clock.RealDelta * 15);
        wheelRest -= step;
        SetZoomStep(step, wheelPosition);
        pinchDiff.OnNext(zoomData);
    }

    void SetZoomStep(float step, Vector2 center) =>
        (zoomData.PinchData, zoomData.CenterPosition, zoomData.CenterPosition_Screen) = (step, center, center);

    public void SetCharaRoot_position(float dx, float dy) => charaRootRect.LocalPosition = calc_position_limit(dx, dy);

    /// <summary>Zooms around the point between the fingers, or around the mouse pointer.</summary>
    public void SetCharaRoot_Scale(MaximizeZoomEventData? zoomData)
    {
        if (zoomData is null)
            return;
        float old = charaRootRect.LocalScale.X;
        float scale = Math.Clamp(old + zoomData.PinchData * maximizeSpeed, maximizeMinSize, maximizeMaxSize);
        Vector3 away = charaRootRect.Position - new Vector3(zoomData.CenterPosition_Screen, charaRootRect.Position.Z);
        charaRootRect.Position += away * (scale / old - 1);
        charaRootRect.LocalScale = new Vector3(scale, scale, charaRootRect.LocalScale.Z);
        SetCharaRoot_position(0, 0);
    }

    /// <summary>
    /// Returns the portrait's position after a move, within the limits. The larger the portrait is, the farther it can be moved.
    /// </summary>
    public Vector3 calc_position_limit(float dx, float dy)
    {
        float share = (charaRootRect.LocalScale.X - maximizeMinSize) / (maximizeMaxSize - maximizeMinSize);
        Vector3 position = charaRootRect.LocalPosition;
        float x = MathF.Max(position.X + dx, float.Lerp(left_min, left_max, share));
        float y = MathF.Min(position.Y + dy, float.Lerp(top_min, top_max, share));
        return new Vector3(
            MathF.Min(x, float.Lerp(right_min, right_max, share)),
            MathF.Max(y, float.Lerp(bottom_min, bottom_max, share)),
            position.Z
        );
    }
}
