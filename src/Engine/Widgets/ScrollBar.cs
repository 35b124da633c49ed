using System.Numerics;
using R3;

namespace VEM.Engine;

/// <summary>
/// Shows which part of a <see cref="ScrollArea"/>'s content is visible, and scrolls it. Its handle is a child that is stretched along the
/// bar. The bar is hidden if there is nothing to scroll.
/// </summary>
public sealed class ScrollBar : Component, IPointerDown, IPointerUp, IDrag
{
    const float ShortestKnob = 0.08f;

    readonly Subject<PointerEvent> onRelease = new();
    ScrollArea? area;
    float position = float.NaN;

    /// <summary>The length of the handle as a fraction of the bar.</summary>
    float length = 1;

    /// <summary>The distance from the middle of the handle to the touch, as a fraction of the bar.</summary>
    float grip;

    [FromTemplate]
    public SceneObject Knob { get; set; } = null!;

    public bool Vertical { get; set; } = true;

    /// <summary>Emits when the bar is released.</summary>
    public Observable<PointerEvent> OnRelease => onRelease;

    /// <param name="position">From 0 at the left or bottom to 1 at the right or top.</param>
    /// <param name="part">How much of the content is visible.</param>
    internal void Show(ScrollArea area, float position, float part)
    {
        this.area = area;
        position = Math.Clamp(position, 0, 1);
        float length = Math.Clamp(part, ShortestKnob, 1);
        if (this.position == position && this.length == length)
            return;
        this.position = position;
        this.length = length;
        float from = position * (1 - length);
        Place knob = Knob.Place;
        knob.AnchorMin = Vertical ? new Vector2(knob.AnchorMin.X, from) : new Vector2(from, knob.AnchorMin.Y);
        knob.AnchorMax = Vertical ? new Vector2(knob.AnchorMax.X, from + length) : new Vector2(from + length, knob.AnchorMax.Y);
        Object.SetActive(part < 0.999f);
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer)
    {
        float fromMiddle = Along(pointer) - position * (1 - length) - length / 2;
        grip = Math.Abs(fromMiddle) <= length / 2 ? fromMiddle : 0;
        Follow(pointer);
    }

    void IDrag.OnDrag(PointerEvent pointer) => Follow(pointer);

    void IPointerUp.OnPointerUp(PointerEvent pointer) => onRelease.OnNext(pointer);

    void Follow(PointerEvent pointer)
    {
        float wanted = Math.Clamp((Along(pointer) - grip - length / 2) / Math.Max(0.01f, 1 - length), 0, 1);
        if (Vertical)
            area?.VerticalPosition = wanted;
        else
            area?.HorizontalPosition = wanted;
    }

    float Along(PointerEvent pointer)
    {
        Box own = Place.Rect;
        Vector2 at = Place.ToLocal(pointer.Position) - own.Min;
        return Vertical ? at.Y / own.Height : at.X / own.Width;
    }
}
