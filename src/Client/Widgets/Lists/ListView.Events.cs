namespace VEM.Widgets;

// The touches of all rows.
partial class ListView
{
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

    public Observable<CustomEventData> OnDown => onDown.TakeUntil(Gone);
    public Observable<CustomEventData> OnUp => onUp.TakeUntil(Gone);
    public Observable<CustomEventData> OnClick => onClick.TakeUntil(Gone);
    public Observable<CustomEventData> OnHold => onHold.TakeUntil(Gone);
    public Observable<CustomEventData> OnEnter => onEnter.TakeUntil(Gone);
    public Observable<CustomEventData> OnExit => onExit.TakeUntil(Gone);
    public Observable<CustomEventData> OnDragBegin => onDragBegin.TakeUntil(Gone);
    public Observable<CustomEventData> OnDragEnd => onDragEnd.TakeUntil(Gone);
    public Observable<CustomEventData> OnDrag => onDrag.TakeUntil(Gone);
    public virtual Observable<CustomEventData> OnHold_S => onHold_S.TakeUntil(Gone);

    /// <summary>Subscribes to a new row. Lists whose rows have further events extend it.</summary>
    protected virtual void SubscriveItem(ListItemViewBase item)
    {
        Forward(item.OnDown, onDown);
        Forward(item.OnUp, onUp);
        Forward(item.OnClick, onClick);
        Forward(item.OnHold, onHold);
        Forward(item.OnEnter, onEnter);
        Forward(item.OnExit, onExit);
        Forward(item.OnDragBegin, onDragBegin);
        Forward(item.OnDragEnd, onDragEnd);
        Forward(item.OnDrag, onDrag);
        Forward(item.OnHold_S, onHold_S);
    }

    /// <summary>Rows still exist after the list is disposed of.</summary>
    void Forward(Observable<CustomEventData> from, Subject<CustomEventData> to) =>
        from.Subscribe(data =>
        {
            if (!disposed)
                to.OnNext(data);
        });

    void DisposeEvents()
    {
        foreach (
            Subject<CustomEventData> events in new[]
            {
                onDown,
                onUp,
                onClick,
                onHold,
                onEnter,
                onExit,
                onDragBegin,
                onDragEnd,
                onDrag,
                onHold_S,
            }
        )
            events.Dispose(false);
    }
}
