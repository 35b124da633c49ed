namespace VEM.Widgets;

/// <summary>A slider that raises an event when it is released.</summary>
public sealed class CustomSlider : Slider
{
    readonly Subject<float> onPointerUp = new();

    /// <summary>Whether <see cref="OnPointerUpEvent"/> reports the value plus one step instead of minus one step.</summary>
    public bool ReverseValue { get; set; } = true;

    /// <summary>Raised at the release, with the value plus or minus one step. The slider itself doesn't move.</summary>
    public Observable<float> OnPointerUpEvent => onPointerUp;

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        float step = WholeNumbers ? 1 : (Max - Min) * 0.1f;
        onPointerUp.OnNext(Value + (ReverseValue ? step : -step));
    }
}
