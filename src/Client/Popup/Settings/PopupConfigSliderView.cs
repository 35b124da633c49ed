namespace VEM.Popup;

/// <summary>A setting from 0 to 100, with a slider and buttons for single steps.</summary>
[FromTemplate]
public class PopupConfigSliderView : PopupConfigRow
{
    readonly Subject<Unit> onEndSlider = new();
    bool isShowing;

    CustomSlider slider = null!;
    VEMTextLabel sliderText = null!;
    ButtonWrapper plus = null!;
    ButtonWrapper minus = null!;

    /// <summary>Raised when the player has finished a change, so that a sample can be played.</summary>
    public Observable<Unit> OnEndSlider => onEndSlider;

    protected override void Awake()
    {
        slider.OnChange.Subscribe(Follow);
        slider.OnPointerUpEvent.Subscribe(_ => onEndSlider.OnNext(Unit.Default));
        plus.OnClick.Subscribe(_ => Step(1));
        minus.OnClick.Subscribe(_ => Step(-1));
    }

    void Step(int by)
    {
        slider.Value += by;
        onEndSlider.OnNext(Unit.Default);
    }

    void Follow(float value)
    {
        Show((int)value);
        if (!isShowing)
            TellChange((int)value);
    }

    public override void SetStartValue(int value)
    {
        isShowing = true;
        slider.Value = value;
        isShowing = false;
        Show((int)slider.Value);
    }

    protected virtual void Show(int value) => sliderText.SetText($"{value}");
}
