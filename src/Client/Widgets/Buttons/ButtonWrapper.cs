namespace VEM.Widgets;

public enum ButtonHoldType
{
    None = 0,

    /// <summary>Raises <see cref="ButtonWrapper.OnHold"/> once, half a second after the press.</summary>
    Hold = 1,

    /// <summary>Raises <see cref="ButtonWrapper.OnHold"/> ten times a second while the button is pressed.</summary>
    Mash = 2,
}

/// <summary>
/// The button of all screens. It shrinks while it is pressed, reports clicks and holds, can show a badge, and is grey while it can't be
/// used. A press that has raised a hold raises no click.
/// </summary>
[FromTemplate]
public class ButtonWrapper : Component
{
    const float PushTime = 0.3f;

    /// <summary>The last event of <see cref="OnHold"/> that can belong to a calm click. It comes 0.4 seconds after the press.</summary>
    const long LastCalmTick = 3;

    readonly Subject<Unit> onClickSubject = new();
    readonly Subject<long> onHoldSubject = new();
    readonly Subject<PointerEvent> onEnterSubject = new();
    readonly Subject<PointerEvent> onExitSubject = new();
    readonly Subject<PointerEvent> onUpSubject = new();
    readonly Subject<PointerEvent> onDownSubject = new();

    protected VEMButton button = null!;

    [FromTemplate(Optional = true)]
    SceneObject? badge;

    [FromTemplate(Optional = true)]
    VEMTextLabel? badgeText;

    [FromTemplate(Optional = true)]
    SpriteView? buttonSprite;

    [FromTemplate(Optional = true)]
    ChangeColorChildren? changeColor;

    PushMotion push;
    bool isInitialized;
    bool isDown;
    bool takesClick;

    /// <summary>The number of the current press. <see cref="Hold"/> uses it to notice that its own press has ended.</summary>
    int press;

    /// <summary>Whether the button reacts from the start. If not, its owner must call <see cref="Initialize"/>.</summary>
    public bool AutoRun { get; set; } = true;
    public ButtonHoldType ButtonHoldType { get; set; }
    public bool PushAnim { get; set; } = true;

    /// <summary>The delay in milliseconds between the release and <see cref="OnClick"/>.</summary>
    public int ButtonDelayTime { get; set; } = 100;

    public Observable<Unit> OnClick => onClickSubject;

    /// <summary>
    /// Raised while the button is held: once or repeatedly, as <see cref="ButtonHoldType"/> sets. The value counts these events, from 0 for
    /// each press.
    /// </summary>
    public Observable<long> OnHold => onHoldSubject;

    /// <summary>
    /// For a button that counts, such as "+": raised once for each click, however calm it is, and again and again while the button is held for
    /// longer.
    /// </summary>
    public Observable<Unit> OnStep => OnClick.Merge(OnHold.Where(tick => tick is 0 or > LastCalmTick).AsUnitObservable());
    public Observable<PointerEvent> OnEnter => onEnterSubject;
    public Observable<PointerEvent> OnExit => onExitSubject;

    /// <summary>Raised at the release, and a second time together with the click.</summary>
    public Observable<PointerEvent> OnUp => onUpSubject;
    public Observable<PointerEvent> OnDown => onDownSubject;

    protected override void Awake()
    {
        if (AutoRun)
            Initialize();
    }

    /// <summary>Starts listening to touches. A later call only cancels the current press.</summary>
    public virtual void Initialize()
    {
        takesClick = false;
        press++;
        if (isInitialized)
            return;
        isInitialized = true;
        push = new PushMotion(Object, Place.LocalScale.X, PushTime);
        button.OnClick.Subscribe(_ => Click().Forget());
        button.Over += Enter;
        button.Away += Leave;
        button.Down += Press;
        button.Up += pointer => Release(pointer).Forget();
    }

    /// <summary>Sets whether the button can be used. If not, it is grey and reports nothing.</summary>
    public virtual void UpdateInteractable(bool value)
    {
        button.interactable = value;
        SetGrayOut(!value);
    }

    /// <summary>
    /// Makes the button grey without locking it, or restores its colours. A locked button with a grey panel over it gets no darker.
    /// </summary>
    public void SetGrayOut(bool grey) => changeColor?.GrayOut(grey && !button.IsBehindPanel);

    public void SetPushAnim(bool value) => PushAnim = value;

    /// <summary>
    /// Enables or disables the button. A disabled button receives no touches at all, not even the release of the current press.
    /// </summary>
    public void UpdateEnable(bool value)
    {
        button.SetEnabled(value);
        if (!value)
            LetGo();
    }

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

    /// <summary>Loads and shows the button's picture. The picture is hidden until it is loaded.</summary>
    public Task UpdateSprite(string path) => buttonSprite?.UpdateRender(path) ?? Task.CompletedTask;

    // What `ButtonWrapper_Skeleton` overrides ---------------------------------------------------------------------

    /// <summary>Whether the button uses real time, so that it also works while the game is paused.</summary>
    protected virtual bool KeepsRealTime => true;
    protected virtual float HoldTime => 0.5f;
    protected virtual bool LeavingEndsHold => false;

    protected virtual void PointerCame() { }

    protected virtual void PointerLeft() { }

    // Touches -----------------------------------------------------------------------------------------------------

    Task Wait(float seconds)
    {
        TimeSpan time = TimeSpan.FromSeconds(seconds);
        return KeepsRealTime ? Clock.DelayReal(time, Gone) : Clock.Delay(time, Gone);
    }

    async Task Click()
    {
        if (!takesClick)
            return;
        PointerInput input = GameLoop.Current.Input;
        PointerPress press = input.CurrentPress;
        await Wait(ButtonDelayTime / 1000f);
        if (button.interactable)
            input.DeliverFor(press, () => onClickSubject.OnNext(Unit.Default));
    }

    void Enter(PointerEvent pointer)
    {
        if (!button.interactable)
            return;
        PointerCame();
        onEnterSubject.OnNext(pointer);
    }

    void Press(PointerEvent pointer)
    {
        takesClick = true;
        press++;
        if (ButtonHoldType != ButtonHoldType.None)
            Hold(press).Forget();
        if (PushAnim)
        {
            isDown = true;
            push.Press(KeepsRealTime);
        }
        if (button.interactable)
            onDownSubject.OnNext(pointer);
    }

    void Leave(PointerEvent pointer)
    {
        if (LeavingEndsHold || ButtonHoldType == ButtonHoldType.Mash)
            press++;
        SpringBack();
        if (!button.interactable)
            return;
        PointerLeft();
        onExitSubject.OnNext(pointer);
    }

    void SpringBack()
    {
        if (!PushAnim || !isDown)
            return;
        isDown = false;
        push.Leave(KeepsRealTime);
    }

    void LetGo()
    {
        press++;
        SpringBack();
    }

    async Task Release(PointerEvent pointer)
    {
        press++;
        if (button.interactable)
            onUpSubject.OnNext(pointer);
        if (PushAnim && isDown)
        {
            isDown = false;
            push.Release(KeepsRealTime);
        }
        await Wait(ButtonDelayTime / 1000f);
        if (button.interactable)
            onUpSubject.OnNext(pointer);
    }

    /// <summary>Raises <see cref="OnHold"/> during a press. While the button is locked, the events are counted but not raised.</summary>
    async Task Hold(int mine)
    {
        bool once = ButtonHoldType == ButtonHoldType.Hold;
        for (long tick = 0; ; tick++)
        {
            await Wait(once ? HoldTime : 0.1f);
            if (press != mine)
                return;
            if (!button.interactable)
                continue;
            takesClick = false;
            onHoldSubject.OnNext(tick);
            if (once)
                return;
        }
    }

    /// <summary>Resets the size, because the button may have been hidden while it was pressed.</summary>
    protected override void OnEnable()
    {
        if (isInitialized)
            push.Rest();
    }

    protected override void OnDisable()
    {
        press++;
        isDown = false;
    }
}
