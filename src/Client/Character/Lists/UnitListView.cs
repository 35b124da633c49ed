namespace VEM.Character;

/// <summary>
/// A list of characters or sisters with its buttons for sort and order: the roster's wall, and the panel from which a team is
/// chosen. Both kinds stand in the same cells, so its streams last while it changes between them.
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

    /// <summary>It tells every kind of touch that the rows report.</summary>
    public ListView CurrentList => list;
    public Observable<CustomEventData> OnClickList => list.OnClick;
    public Observable<Unit> OnClickFilter => filterBtn.OnClick;
    public Observable<Unit> OnClickOrder => orderBtn.OnClick;
    public Observable<int> OnClickListTab => tabView?.OnClick ?? Observable.Never<int>();

    /// <summary>From 1 at the top to 0.</summary>
    public float Position => list.GetScrollRect().VerticalPosition;

    IEnumerable<RosterItemViewBase> Cells => list.GetItemViews().OfType<RosterItemViewBase>().Where(cell => cell.Object.ActiveSelf);

    public void Initialize()
    {
        filterBtn.Initialize();
        orderBtn.Initialize();
        SetEnableTabLimit(false);
        SetEnableUnlimitedRental(false);
    }

    /// <summary>Shows other rows, from a place between 1 at the top and 0.</summary>
    public void InitializeList(IListModel model, float verpos)
    {
        ForgetCursor();
        list.GetScrollRect().StopMovement();
        // Cells are made for the touches that they report; for the same ones they serve again.
        if (rows?.EventTypes.SequenceEqual(model.EventTypes) == true)
            list.UpdateView(model, vNSave: true, verPos: verpos);
        else
            list.Initialize(model, vNormalPosition: verpos, vNSave: true);
        rows = model;
    }

    /// <summary>Draws the rows again where the list stands.</summary>
    public void UpdateList(IListModel model)
    {
        rows = model;
        list.UpdateView(model);
    }

    /// <summary>Draws one cell again. A character whom a friend lends is another than the player's own.</summary>
    public void UpdateIcon(RosterEntry entry) =>
        Cells
            .FirstOrDefault(cell => cell.CharaId == entry.GetIdValue() && cell.FriendId == ((entry as UnitModel)?.FriendUserId ?? 0))
            ?.UpdateView(entry);

    public bool IsIconComplete() => Cells.All(cell => cell.IsIconComplete());

    /// <summary>Lets the two buttons tell what is in force.</summary>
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
