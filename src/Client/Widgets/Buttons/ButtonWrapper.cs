namespace VEM.Widgets;

public enum ButtonHoldType
{
    None = 0,

    /// <summary>One hold after half a second.</summary>
    Hold = 1,

    /// <summary>Ten a second for as long as it is pressed.</summary>
    Mash = 2,
}

/// <summary>
/// The button of all screens: it shrinks under the finger, tells of clicks and holds, carries a badge and greys out.
/// A press that gave a hold gives no click.
/// </summary>
[FromTemplate]
public class ButtonWrapper : Component
{
    const float PushTime = 0.3f;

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

    /// <summary>Numbers the presses, so that a hold knows whether its own press still lasts.</summary>
    int press;

    /// <summary>Whether it listens from the start; otherwise its owner calls <see cref="Initialize"/>.</summary>
    public bool AutoRun { get; set; } = true;
    public ButtonHoldType ButtonHoldType { get; set; }
    public bool PushAnim { get; set; } = true;

    /// <summary>Milliseconds from the release to <see cref="OnClick"/>.</summary>
    public int ButtonDelayTime { get; set; } = 100;

    public Observable<Unit> OnClick => onClickSubject;

    /// <summary>The number of the hold in its press, from 0.</summary>
    public Observable<long> OnHold => onHoldSubject;
    public Observable<PointerEvent> OnEnter => onEnterSubject;
    public Observable<PointerEvent> OnExit => onExitSubject;

    /// <summary>At the release and once more when the click is due.</summary>
    public Observable<PointerEvent> OnUp => onUpSubject;
    public Observable<PointerEvent> OnDown => onDownSubject;

    protected override void Awake()
    {
        if (AutoRun)
            Initialize();
    }

    /// <summary>Begins to listen. Called again it forgets the press that is under way.</summary>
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

    /// <summary>A button that can't be used is grey and tells nothing.</summary>
    public virtual void UpdateInteractable(bool value)
    {
        button.interactable = value;
        SetGrayOut(!value);
    }

    /// <summary>Makes it look locked, or not, without locking it. One that is locked behind its grey panel gets no darker.</summary>
    public void SetGrayOut(bool grey) => changeColor?.GrayOut(grey && !button.IsBehindPanel);

    public void SetPushAnim(bool value) => PushAnim = value;

    /// <summary>A disabled button gets no touches at all, not even the release of one that is under way.</summary>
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

    /// <summary>Loads the button's picture; it is hidden until the picture is there.</summary>
    public Task UpdateSprite(string path) => buttonSprite?.UpdateRender(path) ?? Task.CompletedTask;

    // What the skeleton button does otherwise ---------------------------------------------------------------------

    /// <summary>Buttons answer in real time, in a paused game too.</summary>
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
        await Wait(ButtonDelayTime / 1000f);
        if (button.interactable)
            onClickSubject.OnNext(Unit.Default);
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

    /// <summary>While the button is locked the ticks are counted but not told.</summary>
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

    /// <summary>Hidden under the finger, it comes back at its normal size.</summary>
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
