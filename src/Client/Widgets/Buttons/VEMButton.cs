namespace VEM.Widgets;

/// <summary>
/// The base of all buttons. It takes clicks of one finger or the main mouse button, plays sounds, and shows whether it is pressed, pointed
/// at or locked. Screens use it through a <see cref="ButtonWrapper"/>.
/// </summary>
public class VEMButton : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    readonly Subject<Unit> click = new();
    readonly Subject<VEMButton> enter = new();
    readonly Subject<VEMButton> exit = new();
    bool isInteractable = true;
    bool isPressed;
    bool isPointedAt;
    SKColor disabledTint = UIUtility.disabledColor;
    FontMaterial? usualMaterial;

    [FromTemplate(Optional = true)]
    protected VEMTextLabel? text;

    /// <summary>The graphic that is tinted. If the template names none, it is the button's own.</summary>
    [FromTemplate(Optional = true)]
    Graphic? face;

    /// <summary>Covers the button while it is locked, instead of a darker tint.</summary>
    [FromTemplate(Optional = true)]
    Graphic? GrayPanel;

    /// <summary>
    /// The look of the label while the button is locked. If the template sets none, the label is half as bright as usual.
    /// </summary>
    public FontMaterial? LockedText { get; set; }

    /// <summary>The number of the sound effect; -1 for none.</summary>
    public int ClickSe { get; set; } = -1;
    public int PointerEnterSe { get; set; } = -1;
    public int PointerExitSe { get; set; } = -1;

    /// <summary>Raised when the pointer moves over the button while it can be used.</summary>
    public Observable<VEMButton> OnEntered => enter;
    public Observable<VEMButton> OnExited => exit;

    /// <summary>Raised immediately at a click. Screens use <see cref="ButtonWrapper.OnClick"/>, which comes a moment later.</summary>
    public virtual Observable<Unit> OnClick => click;

    // Raised at every touch, even while the button can't be used. `ButtonWrapper` listens to them.
    internal event Action<PointerEvent>? Down;
    internal event Action<PointerEvent>? Up;
    internal event Action<PointerEvent>? Over;
    internal event Action<PointerEvent>? Away;

    public bool interactable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            ShowInteractable();
        }
    }

    internal bool IsBehindPanel => !isInteractable && GrayPanel is not null;

    protected override void Awake() => ShowInteractable();

    void ShowInteractable()
    {
        GrayPanel?.Object.SetActive(!isInteractable);
        ShowText();
        ShowTint();
    }

    public void SetText(TextType type) => text?.SetText(type);

    public void SetText(string value) => text?.SetText(value);

    public void SetTextColor(SKColor color) => text?.SetColor(color);

    public void SetMaterial(FontMaterial material)
    {
        usualMaterial = material;
        ShowText();
    }

    /// <summary>Sets the tint of the whole button, not only of its text, for the time in which it can't be used.</summary>
    public void SetDisabledTextColor(SKColor color)
    {
        disabledTint = color;
        ShowTint();
    }

    /// <summary>Enables or disables the button. A disabled button receives no touches at all.</summary>
    public void SetEnabled(bool value) => Enabled = value;

    void ShowText()
    {
        if (text is null)
            return;
        FontMaterial usual = usualMaterial ??= text.GetFontMaterial();
        text.SetFontMaterial(isInteractable ? usual : LockedText ?? usual.Darker());
    }

    void ShowTint()
    {
        face ??= Object.Get<Graphic>();
        if (face is null)
            return;
        if (!isInteractable)
            face.Tint = GrayPanel is null ? disabledTint : UIUtility.normalColor;
        else if (isPressed)
            face.Tint = UIUtility.pressedColor;
        else
            face.Tint = isPointedAt ? UIUtility.highlightedColor : UIUtility.normalColor;
    }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        isPressed = true;
        ShowTint();
        Down?.Invoke(pointer);
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        isPressed = false;
        ShowTint();
        Up?.Invoke(pointer);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        isPointedAt = true;
        ShowTint();
        if (isInteractable)
            OnPointerEnterProcess(pointer);
        Over?.Invoke(pointer);
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        isPointedAt = false;
        ShowTint();
        if (isInteractable)
            OnPointerExitProcess(pointer);
        Away?.Invoke(pointer);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        bool oneFinger = GameLoop.Current.Input.TouchCount <= 1;
        if (!isInteractable || !oneFinger || !CanvasGroup.LetsUse(Object))
            return;
        OnClicked();
        click.OnNext(Unit.Default);
    }

    protected virtual void OnPointerEnterProcess(PointerEvent pointer)
    {
        PlaySE(PointerEnterSe);
        enter.OnNext(this);
    }

    protected virtual void OnPointerExitProcess(PointerEvent pointer)
    {
        PlaySE(PointerExitSe);
        exit.OnNext(this);
    }

    protected virtual void OnClicked() => PlaySE(ClickSe);

    protected void TellEntered() => enter.OnNext(this);

    protected void TellExited() => exit.OnNext(this);

    public void PlaySE(int id)
    {
        if (id != -1)
            SoundManager.Instance?.PlaySe(id);
    }

    /// <summary>Resets the look, because a button that is hidden while it is pressed receives no release.</summary>
    protected override void OnDisable()
    {
        isPressed = isPointedAt = false;
        ShowTint();
    }
}
