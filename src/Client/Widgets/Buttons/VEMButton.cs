namespace VEM.Widgets;

/// <summary>
/// What all buttons have in common: it takes a click of one finger or the main mouse button, sounds, and looks pressed,
/// pointed at or locked. Screens use it through a <see cref="ButtonWrapper"/>.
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

    /// <summary>What is tinted; the button's own graphic where the template names none.</summary>
    [FromTemplate(Optional = true)]
    Graphic? face;

    /// <summary>Lies over the button while it is locked, in place of the darker tint.</summary>
    [FromTemplate(Optional = true)]
    Graphic? GrayPanel;

    /// <summary>The label's letters while the button is locked; half as bright as usual where the template names none.</summary>
    public FontMaterial? LockedText { get; set; }

    /// <summary>Numbers of the sounds; -1 is silent.</summary>
    public int ClickSe { get; set; } = -1;
    public int PointerEnterSe { get; set; } = -1;
    public int PointerExitSe { get; set; } = -1;

    /// <summary>The pointer came over the button, or left it, while it could be used.</summary>
    public Observable<VEMButton> OnEntered => enter;
    public Observable<VEMButton> OnExited => exit;

    /// <summary>A click that the button takes, at once; screens wait for <see cref="ButtonWrapper.OnClick"/>.</summary>
    public Observable<Unit> OnClick => click;

    // Every touch, whether or not the button can be used; its wrapper listens.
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
        ShowFace();
    }

    public void SetText(TextType type) => text?.SetText(type);

    public void SetText(string value) => text?.SetText(value);

    public void SetTextColor(SKColor color) => text?.SetColor(color);

    public void SetMaterial(FontMaterial material)
    {
        usualMaterial = material;
        ShowText();
    }

    /// <summary>Sets the tint that the button has while it can't be used.</summary>
    public void SetDisabledTextColor(SKColor color)
    {
        disabledTint = color;
        ShowFace();
    }

    /// <summary>A disabled button gets no touches at all.</summary>
    public void SetEnabled(bool value) => Enabled = value;

    void ShowText()
    {
        if (text is null)
            return;
        FontMaterial usual = usualMaterial ??= text.GetFontMaterial();
        text.SetFontMaterial(isInteractable ? usual : LockedText ?? usual.Darker());
    }

    void ShowFace()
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
        ShowFace();
        Down?.Invoke(pointer);
    }

    public virtual void OnPointerUp(PointerEvent pointer)
    {
        isPressed = false;
        ShowFace();
        Up?.Invoke(pointer);
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        isPointedAt = true;
        ShowFace();
        if (isInteractable)
            OnPointerEnterProcess(pointer);
        Over?.Invoke(pointer);
    }

    public virtual void OnPointerExit(PointerEvent pointer)
    {
        isPointedAt = false;
        ShowFace();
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

    /// <summary>A button hidden under the finger hears of no release.</summary>
    protected override void OnDisable()
    {
        isPressed = isPointedAt = false;
        ShowFace();
    }
}
