namespace VEM.Gacha;

/// <summary>Converts a drag into a swipe, at most one for each touch.</summary>
public sealed class GachaSwaipeView : Component, IDragBegin, IDrag
{
    readonly Subject<bool> onDrag = new();
    bool isSpent;

    /// <summary>How far the finger must move sideways.</summary>
    public float Sensibility { get; set; } = 100;

    /// <summary>Raised for each swipe, with true if the finger has moved to the left.</summary>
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
