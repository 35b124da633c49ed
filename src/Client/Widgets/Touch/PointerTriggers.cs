namespace VEM.Widgets;

// These components pass the touches of their object on to event handlers. There is one for each kind of touch, because an object that
// receives a kind of touch keeps it from its parents.

public sealed class PressTrigger : Component, IPointerDown, IPointerUp, IPointerClick
{
    public event Action<PointerEvent>? Down;
    public event Action<PointerEvent>? Up;

    public event Action<PointerEvent>? Click;

    void IPointerDown.OnPointerDown(PointerEvent pointer) => Down?.Invoke(pointer);

    void IPointerUp.OnPointerUp(PointerEvent pointer) => Up?.Invoke(pointer);

    void IPointerClick.OnPointerClick(PointerEvent pointer) => Click?.Invoke(pointer);
}

public sealed class HoverTrigger : Component, IPointerEnter, IPointerExit
{
    public event Action<PointerEvent>? Enter;
    public event Action<PointerEvent>? Exit;

    void IPointerEnter.OnPointerEnter(PointerEvent pointer) => Enter?.Invoke(pointer);

    void IPointerExit.OnPointerExit(PointerEvent pointer) => Exit?.Invoke(pointer);
}

public sealed class DragTrigger : Component, IDragBegin, IDrag, IDragEnd
{
    public event Action<PointerEvent>? Begin;
    public event Action<PointerEvent>? Drag;
    public event Action<PointerEvent>? End;

    void IDragBegin.OnDragBegin(PointerEvent pointer) => Begin?.Invoke(pointer);

    void IDrag.OnDrag(PointerEvent pointer) => Drag?.Invoke(pointer);

    void IDragEnd.OnDragEnd(PointerEvent pointer) => End?.Invoke(pointer);
}
