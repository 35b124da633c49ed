namespace VEM.Widgets;

public enum ButtonHoldType
{
    None = 0,

    /// <summary>One hold after half a second.</summary>
    Hold = 1,

    /// <summary>Ten a second for as long as it is pressed.</summary>
    Mash = 2,
}

/// <summary>The button of all screens: it tells of clicks and holds, carries a badge and greys out.</summary>
public class ButtonWrapper : Component
{
    readonly Subject<Unit> onClickSubject = new();
    readonly Subject<long> onHoldSubject = new();
    readonly Subject<PointerEvent> onEnterSubject = new();
    readonly Subject<PointerEvent> onExitSubject = new();
    readonly Subject<PointerEvent> onUpSubject = new();
    readonly Subject<PointerEvent> onDownSubject = new();

    [FromTemplate]
    protected VEMButton button = null!;

    [FromTemplate(Optional = true)]
    SceneObject? badge;

    [FromTemplate(Optional = true)]
    VEMTextLabel? badgeText;

    [FromTemplate(Optional = true)]
    SpriteView? buttonSprite;

    [FromTemplate(Optional = true)]
    ChangeColorChildren? changeColor;

    /// <summary>Whether it listens from the start; otherwise its owner calls <see cref="Initialize"/>.</summary>
    public bool AutoRun { get; set; } = true;
    public ButtonHoldType ButtonHoldType { get; set; }
    public bool PushAnim { get; set; } = true;

    /// <summary>Milliseconds from the release to <see cref="OnClick"/>.</summary>
    public int ButtonDelayTime { get; set; } = 100;

    public Observable<Unit> OnClick => onClickSubject;

    /// <summary>The number of the hold, from 0; which holds there are says <see cref="ButtonHoldType"/>.</summary>
    public Observable<long> OnHold => onHoldSubject;
    public Observable<PointerEvent> OnEnter => onEnterSubject;
    public Observable<PointerEvent> OnExit => onExitSubject;

    /// <summary>At the release and once more when the click is due.</summary>
    public Observable<PointerEvent> OnUp => onUpSubject;
    public Observable<PointerEvent> OnDown => onDownSubject;

    /// <summary>Begins to listen; a second call changes nothing.</summary>
    public virtual void Initialize() => SubscribeButton();

    public virtual void SubscribeButton() { }

    /// <summary>A button that can't be used is grey and tells nothing.</summary>
    public virtual void UpdateInteractable(bool value)
    {
        button.interactable = value;
        SetGrayOut(!value);
    }

    public void SetGrayOut(bool grey) => changeColor?.GrayOut(grey);

    public void SetPushAnim(bool value) => PushAnim = value;

    public void UpdateEnable(bool value) => button.SetEnabled(value);

    public void UpdateActive(bool value) => button.Object.SetActive(value);

    public void UpdateBadge(bool value) => badge?.SetActive(value);

    public void UpdateBadeText(string text) => badgeText?.SetText(text);

    public void UpdateBadgeSize(float width, float height)
    {
        if (badge is not null)
            badge.Place.Size = new Vector2(width, height);
    }

    public void UpdateText(string text) => button.SetText(text);

    public void UpdateText(TextType type) => button.SetText(type);

    public void UpdateTextColor(SKColor color) => button.SetTextColor(color);

    public void SetBtnDisabledTextColor(SKColor color) => button.SetDisabledTextColor(color);

    public void UpdateSprite(Sprite sprite) => buttonSprite?.SetSprite(sprite);

    /// <summary>Loads the button's picture; it is hidden until the picture is there.</summary>
    public Task UpdateSprite(string path) => buttonSprite?.UpdateRender(path, false) ?? Task.CompletedTask;
}
