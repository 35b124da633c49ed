/*
 * Merges the touches of a list's rows into one stream for each kind, so that a screen subscribes
 * to the list and not to its rows. InstantiateItemViews passes each new row to SubscriveItem once,
 * and that subscription remains while the row is reused for other items. The row's event goes into
 * a private subject, which the matching property exposes until Gone fires.
 */
namespace VEM.Widgets;

// The touch events of all rows.
partial class ListView
{
    /// <summary>
    /// The subjects belong to the list, so subscribers keep receiving touches after Initialize has
    /// replaced the rows.
    /// </summary>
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

    /// <summary>Subscribes to a new row. Override it for rows that have further events.</summary>
    protected virtual void SubscriveItem(ListItemViewBase item)
    {
        // Only OnNext is passed on, so one row's stream can complete without completing the
        // subject that the other rows share.
        item.OnDown.Subscribe(onDown.OnNext);
        item.OnUp.Subscribe(onUp.OnNext);
        item.OnClick.Subscribe(onClick.OnNext);
        item.OnHold.Subscribe(onHold.OnNext);
        item.OnEnter.Subscribe(onEnter.OnNext);
        item.OnExit.Subscribe(onExit.OnNext);
        item.OnDragBegin.Subscribe(onDragBegin.OnNext);
        item.OnDragEnd.Subscribe(onDragEnd.OnNext);
        item.OnDrag.Subscribe(onDrag.OnNext);
        item.OnHold_S.Subscribe(onHold_S.OnNext);
    }
}
