namespace VEM.Widgets;

/// <summary>Tells, when it is let go, the value one step further on.</summary>
public sealed class CustomSlider : Slider
{
    readonly Subject<float> onPointerUp = new();

    /// <summary>Whether the step is added; otherwise it is taken off.</summary>
    public bool ReverseValue { get; set; } = true;

    /// <summary>The value plus or minus one step; the slider itself stays where it is.</summary>
    public Observable<float> OnPointerUpEvent => onPointerUp;

    public override void OnPointerUp(PointerEvent pointer)
    {
        base.OnPointerUp(pointer);
        float step = WholeNumbers ? 1 : (Max - Min) * 0.1f;
        onPointerUp.OnNext(Value + (ReverseValue ? step : -step));
    }
}
