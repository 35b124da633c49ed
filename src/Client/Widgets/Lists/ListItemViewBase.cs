namespace VEM.Widgets;

/// <summary>A row of a list. It is reused for other models, and reports touches with the id of the current one.</summary>
[FromTemplate]
public abstract class ListItemViewBase : Component
{
    IListItemModel? shown;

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

    /// <summary>
    /// Filters out events while the row is unavailable. This is checked at each event, because the row may show another model by then.
    /// </summary>
    Observable<CustomEventData> WhileAvailable(Observable<CustomEventData> events) => events.Where(_ => GetAvailable());

    public virtual void Initialize(CustomeEventType[] events) => eventView.Initialize(events);

    /// <summary>Returns whether the row reports touches. Override it for rows that can be locked.</summary>
    public virtual bool GetAvailable() => true;

    /// <summary>Shows a model. Rows derive from <see cref="ListItemViewBase{TModel}"/>, which lets them draw it.</summary>
    public virtual void UpdateView(IListItemModel model)
    {
        if (shown != model)
            DropClick();
        shown = model;
        eventView.UpdateView(model.GetIdValue(), model.Type);
    }

    /// <summary>Drops a click that is still pending, because it was meant for the model that the row has shown until now.</summary>
    public void DropClick() => eventView.ChangeSubject();
}
