using System.Diagnostics;

namespace VEM.Popup;

/// <summary>
/// The base of every popup's view. Its buttons, the area beside the window and the back key give the popup's answers. It opens and closes
/// with an animation in real time, so that it also works while the game is paused.
/// </summary>
[FromTemplate]
public partial class PopupViewBase : Component, IPopupView, IView, IPressGate
{
    const int Closed = -1;

    /// <summary>
    /// The time after which a popup that is shown only once can be closed, even if the picture of its page is still loading. Otherwise a slow
    /// server would lock the player in.
    /// </summary>
    static readonly TimeSpan longestLoading = TimeSpan.FromSeconds(5);

    readonly Subject<IPopupData> btnSubject = new();
    readonly EarlyTapGuard guard = new();
    Action? onClickHelp;

    /// <summary>The last press before the popup opened; null until then.</summary>
    PointerPress? before;

    /// <summary>The newest press in the window; null until then.</summary>
    PointerPress? inside;

    /// <summary>The last press that belonged to a newer popup, which has closed; null until then. This one was behind it.</summary>
    PointerPress? newer;

    int popupIndex;
    bool takesBackKey;
    bool isTurning;

    protected CanvasGroup window = null!;

    /// <summary>The buttons, in the order of the model's ids.</summary>
    [FromTemplate(Optional = true)]
    public ButtonWrapper[] btns = [];

    /// <summary>The area that covers everything behind the window. A touch of it closes the popup.</summary>
    [FromTemplate(Optional = true)]
    protected CustomEventView? block;

    [FromTemplate(Optional = true)]
    protected ButtonWrapper? help;

    /// <summary>The subscriptions to the buttons. They end when the view is initialized again.</summary>
    protected CompositeDisposable IDisposableBtns = [];

    /// <summary>Called when the popup is open.</summary>
    public Action? OpenedCallBack { get; set; }

    /// <summary>Called when the popup begins to close.</summary>
    public Action? StartedHide { get; set; }

    /// <inheritdoc cref="PopupModel.IsShownOnce"/>
    public bool IsShownOnce { get; set; }

    /// <inheritdoc cref="PopupModel.SecondsToRead"/>
    public double SecondsToRead
    {
        set => guard.SecondsToRead = value;
    }

    /// <summary>Whether the popup is closing or closed. Its work can stop then.</summary>
    public bool IsHide { get; private set; }

    /// <summary>The answers: presses of the buttons, of the area beside the window and of the back key.</summary>
    public Observable<IPopupData> OnClick => btnSubject.TakeUntil(Gone);

    protected override void Awake() => block?.Object.SetActive(false);

    // Buttons ------------------------------------------------------------------------------------------------------

    public virtual void Initialize(IPopupData popupData, int[] buttonIds) => Initialize(popupData, buttonIds, null, null);

    public virtual void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames) =>
        Initialize(popupData, buttonIds, buttonSeNames, null);

    /// <summary>Sets the ids and the sounds of the buttons.</summary>
    /// <param name="btnEnables">Which buttons work. The last entry also applies to the area beside the window.</param>
    public virtual void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames, bool[]? btnEnables)
    {
        CheckButtons(buttonIds);
        guard.Prepare();
        IsHide = false;
        popupIndex = popupData.Idx;
        IDisposableBtns.Dispose();
        IDisposableBtns = [];
        string[] sounds = buttonSeNames?.Length <= buttonIds.Length ? buttonSeNames : [];
        for (int i = 0; i < btns.Length; i++)
        {
            if (btnEnables?.ElementAtOrDefault(i) ?? true)
                ListenTo(i, buttonIds, sounds);
        }
        if (block is not null)
            ListenTo(block, btnEnables is null or [] or [.., true]);
        if (help is not null)
        {
            help.Initialize();
            IDisposableBtns.Add(help.OnClick.Subscribe(_ => onClickHelp?.Invoke()));
        }
        if (BackKeys is { } keys)
            IDisposableBtns.Add(keys.OnClickBackKey.TakeUntil(Gone).Subscribe(_ => GoBack(keys)));
        EnterBackKeys();
    }

    /// <summary>
    /// Throws an exception in debug builds if a button of the template has no id. Without this check, only a press of that button would
    /// fail.
    /// </summary>
    [Conditional("DEBUG")]
    void CheckButtons(int[] ids)
    {
        if (btns.Length > ids.Length)
            throw new InvalidOperationException($"{GetType().Name} has {btns.Length} buttons, but its model only {ids.Length}.");
    }

    void ListenTo(int position, int[] buttonIds, string[] sounds)
    {
        btns[position].Initialize();
        IDisposableBtns.Add(btns[position].OnClick.Subscribe(_ => Press(buttonIds[position], sounds.ElementAtOrDefault(position))));
    }

    void ListenTo(CustomEventView area, bool isEnabled)
    {
        if (isEnabled)
            area.Initialize(CustomeEventType.Click);
        area.SetPushAnim(false);
        IDisposableBtns.Add(area.OnClick.Where(_ => IsMeantBeside).Subscribe(_ => PressBeside()));
        if (Object.Parent is { } layer)
        {
            area.Place.AnchorMin = area.Place.AnchorMax = area.Place.Pivot = new Vector2(0.5f);
            area.Place.SizeDelta = layer.Place.Size;
        }
    }

    /// <summary>
    /// Whether the current click beside the window is meant to close it. At first, clicks are still meant for the screen behind it. And those that
    /// have just begun in the window were meant for something that has disappeared, such as the arrow to the last page.
    /// </summary>
    bool IsMeantBeside => (IsShownOnce ? guard.IsRead : guard.IsNoticed) && !PopupController.IsForPopup && IsVisible;

    /// <summary>Whether the popup has opened. If it is shown only once, its current page must have loaded, too.</summary>
    bool IsVisible => !PopupController.IsOpeningPopup && !IsPageMissing;

    /// <summary>Whether the popup is shown only once, and its current page is still loading.</summary>
    bool IsPageMissing => isTurning && IsShownOnce;

    void PressBeside()
    {
        PopupController.LastBeside = CurrentPress;
        // A player who has been clicking there since before the window opened hasn't seen what is behind it.
        if (CurrentPress.IsInSeriesOf(before))
            PopupController.LastPress = CurrentPress;
        Answer(Closed, Se.Cancel);
    }

    /// <summary>
    /// Handles the press of a button. Buttons that only close the popup work immediately, unless the popup is shown only once. The others only
    /// work when the player has had time to read the popup.
    /// </summary>
    void Press(int id, string? sound)
    {
        if (!IsVisible)
            return;
        bool closes = IsOnlyToRead || sound is Se.Cancel or Se.BattleCancel;
        if (
            !closes ? guard.HasPaused && !CurrentPress.IsInSeriesOf(newer)
            : IsShownOnce ? guard.CanHaveRead
            : guard.IsNoticed || !guard.IsForBefore
        )
            Answer(id, sound);
    }

    /// <summary>Whether the popup asks nothing, so that its button only closes it, whatever the button's sound.</summary>
    protected virtual bool IsOnlyToRead => false;

    /// <summary>
    /// Refuses presses of what is in the window, if they were meant for what was there before. Steady ones must wait until she can have read the
    /// window: the "+" of a count changes what she buys. The buttons decide for themselves (see <see cref="Press"/>).
    /// </summary>
    bool IPressGate.Admits(SceneObject hit)
    {
        // While the window closes, she already aims at what is behind it.
        if (!isOpen || !hit.IsBelow(window.Object))
            return true;
        PointerPress? last = PopupController.LastPress;
        if (last != inside && last?.Time > before?.Time)
        {
            newer = last;
            if (PopupController.IsForPopup)
                return false;
        }
        PopupController.LastPress = inside = CurrentPress;
        bool isForBefore = guard.IsForBefore || (CurrentPress.IsInSeriesOf(before) && !guard.CanHaveRead);
        return !isForBefore || btns.Any(button => hit == button.Object || hit.IsBelow(button.Object));
    }

    /// <summary>
    /// Whether the player can turn to another page. She must first have had the time to read the current one, if it is shown only once.
    /// </summary>
    protected bool CanTurn => !IsShownOnce || (!isTurning && guard.CanHaveRead);

    /// <summary>
    /// Waits for the picture of another page. If the popup is shown only once, the time to read begins anew when the picture has loaded.
    /// </summary>
    protected async Task TurnTo(Task picture)
    {
        isTurning = true;
        await Task.WhenAny(picture, Clock.DelayReal(longestLoading));
        isTurning = false;
        if (IsShownOnce)
            guard.Begin();
        await picture;
    }

    static PointerPress CurrentPress => GameLoop.Current.Input.CurrentPress;

    void Answer(int id, string? sound)
    {
        if (!string.IsNullOrEmpty(sound))
            GameUtility.PlaySe(sound);
        btnSubject.OnNext(new PopupData(popupIndex, id));
    }

    public void EnableHelpButton(bool enable) => help?.Object.SetActive(enable);

    public void SetOnClickHelp(Action? act) => onClickHelp = act;

    // Back key -----------------------------------------------------------------------------------------------------

    static AndroidController? BackKeys => GameManager.Existing?.AndroidController;

    void GoBack(AndroidController keys)
    {
        bool isMine =
            !LoadingController.IsShow() && !isLocked && closing is null && keys.PopupIndexList is [.., var newest] && newest == popupIndex;
        if (isMine && !IsPageMissing && !TryGoBack())
            Answer(Closed, Se.Cancel);
    }

    /// <summary>Called for the back key before it closes the popup, for example to return to the previous page.</summary>
    /// <returns>Whether the popup has gone back by one step. If not, it closes.</returns>
    protected virtual bool TryGoBack() => false;

    void EnterBackKeys()
    {
        if (takesBackKey || BackKeys is not { } keys)
            return;
        takesBackKey = true;
        keys.PopupIndexList.Add(popupIndex);
    }

    void LeaveBackKeys()
    {
        if (takesBackKey)
            BackKeys?.PopupIndexList.Remove(popupIndex);
        takesBackKey = false;
    }

    public override void Dispose()
    {
        LeaveBackKeys();
        IDisposableBtns.Dispose();
    }
}
