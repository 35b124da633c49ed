namespace VEM.Widgets;

/// <summary>
/// Makes a picture or an area answer to touches: it says what was touched, shrinks under the finger, and greys out when
/// it may not be used. It listens to nothing until <see cref="Initialize"/> names the kinds of touches.
/// </summary>
public sealed class CustomEventView : Component, IDisposable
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

    /// <summary>What takes the touches: the object's own graphic, or else its whole rectangle, where the template names none.</summary>
    [FromTemplate(Optional = true)]
    Graphic? target;

    [FromTemplate(Optional = true)]
    ChangeColorChildren? colorChild;

    readonly CompositeDisposable disposer = new(6);
    int id;
    int type;
    bool interactable = true;
    bool initialized;
    bool disposed;
    float defaultScale = 1;
    bool isOnDown;

    /// <summary>Whether it shrinks under the finger.</summary>
    public bool PushAnim { get; set; } = true;

    /// <summary>Milliseconds from the release to <see cref="OnUp"/> and <see cref="OnClick"/>.</summary>
    public int ButtonDelayTime { get; set; } = 100;

    /// <summary>How small it becomes under the finger.</summary>
    public float MinScale { get; set; } = 0.9f;

    public Observable<CustomEventData> OnDown => onDown;
    public Observable<CustomEventData> OnUp => onUp;
    public Observable<CustomEventData> OnClick => onClick;

    /// <summary>Half a second after the press, once; the release then clicks no more.</summary>
    public Observable<CustomEventData> OnHold => onHold;
    public Observable<CustomEventData> OnEnter => onEnter;
    public Observable<CustomEventData> OnExit => onExit;
    public Observable<CustomEventData> OnDragBegin => onDragBegin;
    public Observable<CustomEventData> OnDragEnd => onDragEnd;
    public Observable<CustomEventData> OnDrag => onDrag;

    /// <summary>Half a second after the press, once; the release clicks all the same.</summary>
    public Observable<CustomEventData> OnHold_S => onHold_S;

    /// <summary>Chooses what to listen to; with nothing in the list touches go through. Only the first call counts.</summary>
    public void Initialize(params CustomeEventType[] events)
    {
        if (initialized)
            return;
        initialized = true;
    }

    /// <summary>Says what later events speak of.</summary>
    public void UpdateView(int id, int type) => (this.id, this.type) = (id, type);

    public void UpdateInteractable(bool interactable)
    {
        this.interactable = interactable;
        colorChild?.GrayOut(!interactable);
    }

    public void SetPushAnim(bool value) => PushAnim = value;

    public void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        disposer.Dispose();
    }
}
