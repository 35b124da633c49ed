namespace VEM.Character;

/// <summary>
/// A list of characters or sisters with buttons for its display settings and its order. It is used in the roster, and in the panel from
/// which a team is chosen. Characters and sisters share the cells, so subscriptions stay valid when the list switches between them.
/// </summary>
[FromTemplate]
public sealed partial class UnitListView : Component
{
    IListModel? rows;

    DisplaySettingButtonView filterBtn = null!;
    OrderButtonView orderBtn = null!;
    ListView list = null!;

    [FromTemplate(Optional = true)]
    TabView? tabView;

    public ListView CurrentList => list;
    public Observable<CustomEventData> OnClickList => list.OnClick;
    public Observable<Unit> OnClickFilter => filterBtn.OnClick;
    public Observable<Unit> OnClickOrder => orderBtn.OnClick;
    public Observable<int> OnClickListTab => tabView?.OnClick ?? Observable.Never<int>();

    /// <summary>The scroll position, from 1 at the top to 0 at the bottom.</summary>
    public float Position => list.GetScrollRect().VerticalPosition;

    IEnumerable<RosterItemViewBase> Cells => list.GetItemViews().OfType<RosterItemViewBase>().Where(cell => cell.Object.ActiveSelf);

    public void Initialize()
    {
        SetEnableTabLimit(false);
        SetEnableUnlimitedRental(false);
    }

    /// <summary>Shows other rows, at a scroll position from 1 (top) to 0 (bottom).</summary>
    public void InitializeList(IListModel model, float verpos)
    {
        ForgetCursor();
        list.GetScrollRect().StopMovement();
        // Create new cells only if the new rows report other kinds of touches. A cell reports the kinds with which it was created.
        if (rows?.EventTypes.SequenceEqual(model.EventTypes) == true)
            list.UpdateView(model, vNSave: true, verPos: verpos);
        else
            list.Initialize(model, vNormalPosition: verpos, vNSave: true);
        rows = model;
    }

    /// <summary>Draws the rows again, and keeps the scroll position.</summary>
    public void UpdateList(IListModel model)
    {
        rows = model;
        list.UpdateView(model);
    }

    /// <summary>
    /// Draws one cell again. A character that a friend lends can have the same id as the player's own, so the friend's id is compared too.
    /// </summary>
    public void UpdateIcon(RosterEntry entry) =>
        Cells
            .FirstOrDefault(cell => cell.CharaId == entry.GetIdValue() && cell.FriendId == ((entry as UnitModel)?.FriendUserId ?? 0))
            ?.UpdateView(entry);

    public bool IsIconComplete() => Cells.All(cell => cell.IsIconComplete());

    /// <summary>Shows the current settings on the two buttons.</summary>
    public void ShowSettings(ListSettings settings, string sortText)
    {
        filterBtn.SetText(sortText);
        filterBtn.SetFilterIcon(settings.Filter.IsOn);
        orderBtn.SetText(settings.Order);
    }

    public void SetFilterBtnEnable(bool enable) => filterBtn.Object.SetActive(enable);

    public void SetOrderBtnEnable(bool enable) => orderBtn.Object.SetActive(enable);

    public void SetListTabEnable(bool enable) => tabView?.Object.SetActive(enable);

    public void UpdateTab(TabModel tabModel) => tabView?.Show(tabModel);
}
