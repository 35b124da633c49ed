namespace VEM.Widgets;

/// <summary>
/// Lets a picture or an area react to touches. It reports what was touched, shrinks while it is pressed, and is grey while it can't be
/// used. It reports nothing until <see cref="Initialize"/> is called.
/// </summary>
public sealed class CustomEventView : Component
{
    const float AnimTime = 0.5f;
    const float HoldTime = 0.5f;

    readonly Subject<CustomEventData> onDown = new();
    readonly Subject<CustomEventData> onUp = new();
    readonly Subject<CustomEventData> onClick = new();
    readonly Subject<CustomEventData> onHold = new();
    readonly Subject<CustomEventData> onEnter = new();
    readonly Subject<CustomEventData> onExit = new();
    readonly Subject<CustomEventData> onDragBegin = new();
    readonly Subject<CustomEventData> onDragEnd = new();
    readonly Subject<CustomEventData> onDrag = new();
    readonly Subject<CustomEventData> onHold_S = new();

    /// <summary>
    /// The graphic that receives the touches. If the template names none, it is the object's own graphic, or else its whole rectangle.
    /// </summary>
    [FromTemplate(Optional = true)]
    Graphic? target;

    [FromTemplate(Optional = true)]
    ChangeColorChildren? colorChild;

    PushMotion push;
    int id;
    int type;
    int subject;
    bool interactable = true;
    bool initialized;
    bool disposed;
    bool isOnDown;
    bool takesClick;

    /// <summary>Whether the object shrinks while it is pressed.</summary>
    public bool PushAnim { get; set; } = true;

    /// <summary>The delay in milliseconds between the release and <see cref="OnUp"/> and <see cref="OnClick"/>.</summary>
    public int ButtonDelayTime { get; set; } = 100;

    /// <summary>The scale of the object while it is pressed.</summary>
    public float MinScale { get; set; } = 0.9f;

    public Observable<CustomEventData> OnDown => onDown;
    public Observable<CustomEventData> OnUp => onUp;
    public Observable<CustomEventData> OnClick => onClick;

    /// <summary>Raised once, half a second after the press. The release then raises no click.</summary>
    public Observable<CustomEventData> OnHold => onHold;
    public Observable<CustomEventData> OnEnter => onEnter;
    public Observable<CustomEventData> OnExit => onExit;
    public Observable<CustomEventData> OnDragBegin => onDragBegin;
    public Observable<CustomEventData> OnDragEnd => onDragEnd;
    public Observable<CustomEventData> OnDrag => onDrag;

    /// <summary>Raised once, half a second after the press. The release still raises a click.</summary>
    public Observable<CustomEventData> OnHold_S => onHold_S;

    /// <summary>
    /// Sets which touches are reported. With an empty list, touches reach what is behind the object. Only the first call has an effect.
    /// </summary>
    public void Initialize(params CustomeEventType[] events)
    {
        if (initialized)
            return;
        initialized = true;
        target ??= Object.Get<Graphic>() ?? Object.Add<TouchArea>();
        target.CatchesHits = events.Length > 0;
        push = new PushMotion(Object, Place.LocalScale.X, AnimTime, MinScale);
        foreach (CustomeEventType kind in events)
            Listen(kind, target.Object);
    }

    /// <summary>Sets the id and the type that later events report.</summary>
    public void UpdateView(int id, int type) => (this.id, this.type) = (id, type);

    /// <summary>
    /// Drops a click that is still pending. Call it when the object shows something else, for which the click wasn't meant.
    /// </summary>
    public void ChangeSubject() => subject++;

    public void UpdateInteractable(bool interactable)
    {
        this.interactable = interactable;
        colorChild?.GrayOut(!interactable);
    }

    public void SetPushAnim(bool value) => PushAnim = value;

    void Listen(CustomeEventType kind, SceneObject touched)
    {
        switch (kind)
        {
            case CustomeEventType.Click:
                PressTrigger clicks = touched.GetOrAdd<PressTrigger>();
                clicks.Down += Press;
                clicks.Up += pointer => ReportRelease(pointer, onUp).Forget();
                clicks.Click += Click;
                break;
            case CustomeEventType.Hold:
                WatchPresses(touched, Hold);
                break;
            case CustomeEventType.Hold_S:
                WatchPresses(touched, ShortHold);
                break;
            case CustomeEventType.Enter:
                touched.GetOrAdd<HoverTrigger>().Enter += pointer => Report(onEnter, pointer);
                break;
            case CustomeEventType.Exit:
                touched.GetOrAdd<HoverTrigger>().Exit += Leave;
                break;
            case CustomeEventType.Drag:
                DragTrigger drags = touched.GetOrAdd<DragTrigger>();
                drags.Begin += pointer => Report(onDragBegin, pointer);
                drags.Drag += pointer => Report(onDrag, pointer);
                drags.End += pointer => Report(onDragEnd, pointer);
                break;
        }
    }

    /// <summary>Starts a task at each press. The task gets a function that returns whether its press still lasts.</summary>
    static void WatchPresses(SceneObject touched, Func<Func<bool>, Task> watch)
    {
        int press = 0;
        PressTrigger presses = touched.GetOrAdd<PressTrigger>();
        presses.Down += _ =>
        {
            int mine = ++press;
            watch(() => mine == press && presses.IsRunning).Forget();
        };
        presses.Up += _ => press++;
        touched.GetOrAdd<HoverTrigger>().Exit += _ => press++;
    }

    bool IsOpen => interactable && CanvasGroup.LetsUse(Object);
    bool TakesTouch => IsOpen && GameLoop.Current.Input.TouchCount <= 1;

    void Report(Subject<CustomEventData> events, PointerEvent? pointer)
    {
        if (IsOpen)
            Emit(events, pointer);
    }

    void Emit(Subject<CustomEventData> events, PointerEvent? pointer)
    {
        if (!disposed)
            events.OnNext(new CustomEventData(id, type, pointer?.Position ?? Vector2.Zero, pointer));
    }

    void Press(PointerEvent pointer)
    {
        if (!TakesTouch)
            return;
        isOnDown = true;
        takesClick = true;
        if (PushAnim)
            push.Press(TouchClock.IsPaused);
        Emit(onDown, pointer);
    }

    void Click(PointerEvent pointer)
    {
        if (takesClick)
            ReportRelease(pointer, onClick).Forget();
    }

    async Task ReportRelease(PointerEvent pointer, Subject<CustomEventData> events)
    {
        if (!TakesTouch)
            return;
        SpringBack();
        int touched = subject;
        PointerInput input = GameLoop.Current.Input;
        PointerPress press = input.CurrentPress;
        await TouchClock.Delay(ButtonDelayTime / 1000f, Gone);
        if (touched == subject || events != onClick)
            input.DeliverFor(press, () => Emit(events, pointer));
    }

    void Leave(PointerEvent pointer)
    {
        Report(onExit, pointer);
        SpringBack();
    }

    void SpringBack()
    {
        if (!PushAnim || !isOnDown)
            return;
        isOnDown = false;
        push.Release(TouchClock.IsPaused);
    }

    async Task Hold(Func<bool> lasts)
    {
        do
        {
            await TouchClock.Delay(HoldTime, Gone);
        } while (lasts() && !interactable);
        if (!lasts())
            return;
        takesClick = false;
        Report(onHold, null);
    }

    async Task ShortHold(Func<bool> lasts)
    {
        for (float passed = 0; passed <= HoldTime; passed += TouchClock.Delta)
        {
            await Clock.NextFrame(Gone);
            if (!lasts())
                return;
        }
        Report(onHold_S, null);
    }

    /// <summary>Resets the size, because the object may have been hidden while it was pressed.</summary>
    protected override void OnEnable()
    {
        if (initialized)
            push.Rest();
    }

    /// <summary>Ends all events, even that of a click that is still pending.</summary>
    public override void Dispose() => disposed = true;
}
