namespace VEM.Gacha;

/// <summary>Turns a drag into a swipe, at most one for each press.</summary>
public sealed class GachaSwaipeView : Component, IDragBegin, IDrag
{
    readonly Subject<bool> onDrag = new();
    bool isSpent;

    /// <summary>How far a drag must go sideways.</summary>
    public float Sensibility { get; set; } = 100;

    /// <summary>True when the finger has moved to the left.</summary>
    public Observable<bool> OnDrag => onDrag.TakeUntil(Gone);

    void IDragBegin.OnDragBegin(PointerEvent pointer) => isSpent = false;

    void IDrag.OnDrag(PointerEvent pointer)
    {
        float way = pointer.Position.X - pointer.PressPosition.X;
        if (isSpent || Math.Abs(way) <= Sensibility)
            return;
        isSpent = true;
        onDrag.OnNext(way < 0);
    }
}
