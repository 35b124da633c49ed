namespace VEM.Widgets;

/// <summary>A row of a list: it shows one model after the other and reports touches with the id of the one it shows.</summary>
public abstract class ListItemViewBase : Component, IDisposable
{
    bool disposed;

    [FromTemplate]
    protected CustomEventView eventView = null!;

    public virtual Observable<CustomEventData> OnDown => WhileAvailable(eventView.OnDown);
    public virtual Observable<CustomEventData> OnUp => WhileAvailable(eventView.OnUp);
    public virtual Observable<CustomEventData> OnClick => WhileAvailable(eventView.OnClick);
    public virtual Observable<CustomEventData> OnHold => WhileAvailable(eventView.OnHold);
    public virtual Observable<CustomEventData> OnEnter => WhileAvailable(eventView.OnEnter);
    public virtual Observable<CustomEventData> OnExit => WhileAvailable(eventView.OnExit);
    public virtual Observable<CustomEventData> OnDragBegin => WhileAvailable(eventView.OnDragBegin);
    public virtual Observable<CustomEventData> OnDragEnd => WhileAvailable(eventView.OnDragEnd);
    public virtual Observable<CustomEventData> OnDrag => WhileAvailable(eventView.OnDrag);
    public virtual Observable<CustomEventData> OnHold_S => WhileAvailable(eventView.OnHold_S);

    /// <summary>A row is used again for other models, so each event asks for the one that is shown now.</summary>
    Observable<CustomEventData> WhileAvailable(Observable<CustomEventData> events) => events.Where(_ => GetAvailable()).TakeUntil(Gone);

    public virtual void Initialize(CustomeEventType[] events) => eventView.Initialize(events);

    /// <summary>Whether the row may report touches, such as while it is not locked.</summary>
    public virtual bool GetAvailable() => true;

    /// <summary>Shows a model. Rows show what they need of it and call this too.</summary>
    public virtual void UpdateView(IListItemModel model) => eventView.UpdateView(model.GetIdValue(), model.Type);

    /// <summary>The row shows nothing any more: a click that is still due was meant for what stood there.</summary>
    public void DropClick() => eventView.ChangeSubject();

    public virtual void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        eventView.Dispose();
        GC.SuppressFinalize(this);
    }
}
