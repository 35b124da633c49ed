namespace VEM.Team;

public enum TeamListButtonType
{
    Cancel = 0,
    Accept = 1,

    /// <summary>Empties the edited place.</summary>
    TeamOut = 2,
}

/// <summary>The team, the list of those who can join it, and the details of the selected member.</summary>
[FromTemplate]
public sealed class TeamListView : SubViewBase
{
    const float FadeTime = 0.3f;

    /// <summary>
    /// How far a finger can scroll the list and still drag a row out of it. Rows that are closer than this to the list's upper end can
    /// always be dragged out.
    /// </summary>
    const float CarryLimit = 175;

    readonly TabModel listTabs = new();

    [FromTemplate]
    public TeamStatusView status { get; private set; } = null!;

    [FromTemplate]
    public UnitListView list { get; private set; } = null!;

    [FromTemplate]
    public TeamAssignedView assigneds { get; private set; } = null!;

    /// <summary>The parent of the equipment list, which is created when the player changes a piece.</summary>
    [FromTemplate]
    public SceneObject equipListRoot { get; private set; } = null!;

    /// <summary>The parts that are hidden while the equipment list is open.</summary>
    CanvasGroup panels = null!;

    /// <summary>The buttons, in the order of <see cref="TeamListButtonType"/>.</summary>
    ButtonWrapper[] btns = [];

    CommonIconView dragIcon = null!;

    /// <summary>The instruction that is shown if the list has no tabs.</summary>
    VEMTextLabel hint = null!;

    UnownedCharaDisplayView unownedUnitDisplay = null!;
    UnownedCharaDisplayView unownedSisterDisplay = null!;

    /// <summary>Raised when a finger begins to drag the rows.</summary>
    public Observable<PointerEvent> OnDragRows => list.CurrentList.GetScrollRect().OnDragBegin;
    public Observable<Unit> OnClickToShop => unownedSisterDisplay.OnClickButton;

    /// <summary>
    /// All buttons leave the list, and either save or give up what the player has changed. So they ignore taps that were meant for others.
    /// </summary>
    public Observable<Unit> OnClick(TeamListButtonType type) => btns[(int)type].OnClick.Where(_ => Guard.HasPaused);

    public override void Initialize()
    {
        list.Initialize();
        list.CurrentList.GetScrollRect().HasDraggableRows = true;
        assigneds.Initialize();
        status.Initialize();
        unownedSisterDisplay.Initialize();
        Array.ForEach(btns, button => button.Initialize());
    }

    /// <summary>Fills the view each time the player opens it.</summary>
    /// <param name="position">The scroll position, from 1 at the top to 0 at the end.</param>
    public void InitSelectMode(TeamListModel model, string teamName, (int Left, bool IsUnlimited)? rentals, float position)
    {
        bool isForSisters = model.Kind == UnitType.Sister;
        panels.Object.SetActive(true);
        btns[(int)TeamListButtonType.TeamOut].Object.SetActive(model.EditedPlace is not null);
        OfferTabs(model, canBorrow: rentals is not null && (isForSisters || model.HasRentals));
        list.SetRentalTabLimitText(rentals?.Left ?? 0);
        list.SetEnableTabLimit(isForSisters && rentals is { IsUnlimited: false });
        list.SetEnableUnlimitedRental(isForSisters && rentals is { IsUnlimited: true });
        status.InitializeTab(model.Kind);
        assigneds.Begin(teamName, model.Kind);
        ShowRows(model, position);
    }

    void OfferTabs(TeamListModel model, bool canBorrow)
    {
        list.SetListTabEnable(canBorrow);
        hint.Object.SetActive(!canBorrow);
        var (own, rental) = model.Kind == UnitType.Sister ? ("シスター", "レンタル") : ("所持Orvane", "レンタルOrvane");
        listTabs.SetTabsValue([Tab(TeamListModel.OwnTab, own, isOpen: true), Tab(TeamListModel.RentalTab, rental, model.HasRentals)]);

        static TabItemModel Tab(int id, string text, bool isOpen) => new(id, isOpen, selected: false, text, fontSize: 22f, "");
    }

    /// <summary>Shows the rows of another tab, filter or order.</summary>
    public void ShowRows(TeamListModel model, float position = 1)
    {
        list.InitializeList(model.Filtered, position);
        Redraw(model);
    }

    /// <summary>Updates everything from the model, and keeps the scroll position.</summary>
    public void Redraw(TeamListModel model)
    {
        bool isOwnTab = model.ListTab == TeamListModel.OwnTab;
        hint.SetText(model.Hint);
        listTabs.SetSelectedTabValue(model.ListTab);
        list.UpdateTab(listTabs);
        list.SetFilterBtnEnable(isOwnTab);
        list.SetOrderBtnEnable(isOwnTab);
        list.ShowSettings(model.InForce, model.SortText);
        list.UpdateList(model.Filtered);
        list.UpdateCursor(charaId: 0, model.Selected?.Type ?? -1);

        unownedUnitDisplay.Object.SetActive(model is { Selected: null, Kind: UnitType.Chara });
        unownedSisterDisplay.Object.SetActive(model is { Selected: null, Kind: UnitType.Sister });
        btns[(int)TeamListButtonType.Accept].UpdateInteractable(model.CanAccept);
        btns[(int)TeamListButtonType.TeamOut].UpdateInteractable(model.CanEmptyPlace);
        status.Show(model.Selected);
        assigneds.Show(model.Members, model.MarkedPlace);
    }

    public bool IsIconComplete() => list.IsIconComplete() && assigneds.IsIconComplete();

    /// <summary>While a team member is dragged, shows the member's face under the finger.</summary>
    /// <returns>The position where the finger was lifted.</returns>
    public async Task<Vector2> Carry(RosterEntry member, int place, CancellationToken stop)
    {
        dragIcon.ShowMember(member);
        using IDisposable following = assigneds
            .OnDrag(place)
            .Subscribe(point =>
            {
                dragIcon.Place.LocalPosition = new Vector3(Place.ToLocal(point), 0);
                dragIcon.Object.SetActive(true);
            });
        using IDisposable hiding = Disposable.Create(() => dragIcon.Object.SetActive(false));
        return await assigneds.OnDragEnd(place).FirstAsync(stop);
    }

    /// <summary>
    /// While a row is dragged out of the list, shows its character's face under the finger. Within the list, the finger only scrolls.
    /// </summary>
    /// <returns>The position where the finger was lifted; null if it has only scrolled.</returns>
    public async Task<Vector2?> Carry(RosterEntry row, PointerEvent finger, CancellationToken stop)
    {
        ScrollArea rows = list.CurrentList.GetScrollRect();
        float way = rows.Place.Rect.Top - rows.Place.ToLocal(finger.PressPosition).Y;
        float start = Scrolled(rows);
        dragIcon.ShowMember(row);
        using IDisposable hiding = Disposable.Create(() => dragIcon.Object.SetActive(false));
        await Clock.Until(() => !Follow(), stop);
        return IsScroll() ? null : finger.Position;

        bool IsScroll() => Math.Min(way, MathF.Abs(Scrolled(rows) - start)) > CarryLimit;

        bool Follow()
        {
            dragIcon.Place.LocalPosition = new Vector3(Place.ToLocal(finger.Position), 0);
            dragIcon.Object.SetActive(!IsScroll() && !rows.Place.Covers(finger.Position));
            return rows.IsDragging;
        }
    }

    public bool CanScroll => list.CurrentList.GetScrollRect() is var rows && rows.Content.Place.Size.Y > rows.Place.Size.Y + 1;

    /// <summary>Returns how far the list is scrolled from its upper end. Pulling the list beyond an end doesn't count.</summary>
    static float Scrolled(ScrollArea rows) =>
        Math.Clamp(1 - rows.VerticalPosition, 0, 1) * Math.Max(0, rows.Content.Place.Size.Y - rows.Place.Size.Y);

    public void ChangeToList() => panels.Object.SetActive(false);

    public void BackFromList()
    {
        panels.Object.SetActive(true);
        UIUtility.Fade(panels.Object, FadeTime, from: 0, to: 1);
    }
}
