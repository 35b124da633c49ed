namespace VEM.Popup;

/// <summary>
/// The base of every popup's view. Its buttons, the area beside the window and the back key give the popup's answers, and
/// it springs open and shut. Its motions keep real time, so that a popup also works over a game that stands still.
/// </summary>
public class PopupViewBase : Component, IPopupView, IView, IDisposable
{
    const int Closed = -1;
    const string CloseSe = "SE_2004";

    readonly Subject<IPopupData> btnSubject = new();
    Action? onClickHelp;
    int popupIndex;
    bool isOpen;
    bool takesBackKey;
    Task? closing;

    [FromTemplate]
    protected CanvasGroup window = null!;

    /// <summary>The buttons, in the order of the model's ids.</summary>
    [FromTemplate(Optional = true)]
    public ButtonWrapper[] btns = [];

    /// <summary>Covers the layer behind the window; a touch of it closes the popup.</summary>
    [FromTemplate(Optional = true)]
    protected CustomEventView? block;

    [FromTemplate(Optional = true)]
    protected ButtonWrapper? help;

    protected bool disposed;

    /// <summary>What listens to the buttons; it ends when the view is initialized again.</summary>
    protected CompositeDisposable IDisposableBtns = [];

    /// <summary>Runs when the popup stands open.</summary>
    public Action? OpenedCallBack { get; set; }

    /// <summary>Runs when the popup begins to close.</summary>
    public Action? StartedHide { get; set; }

    /// <summary>The popup is closing or closed: work that was for its sake can stop.</summary>
    public bool IsHide { get; private set; }

    /// <summary>The answers: presses of the buttons, of the area beside the window and of the back key.</summary>
    public Observable<IPopupData> OnClick => btnSubject.TakeUntil(Gone);

    protected override void Awake() => block?.Object.SetActive(false);

    // Buttons ------------------------------------------------------------------------------------------------------

    public virtual void Initialize(IPopupData popupData, int[] buttonIds) => Initialize(popupData, buttonIds, null, null);

    public virtual void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames) =>
        Initialize(popupData, buttonIds, buttonSeNames, null);

    /// <summary>Lets the buttons answer with their ids, and sound.</summary>
    /// <param name="btnEnables">Which buttons answer; the last entry also speaks for the area beside the window.</param>
    public virtual void Initialize(IPopupData popupData, int[] buttonIds, string[]? buttonSeNames, bool[]? btnEnables)
    {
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
        IDisposableBtns.Add(area.OnClick.Subscribe(_ => Press(Closed, CloseSe)));
        if (Object.Parent is { } layer)
        {
            area.Place.AnchorMin = area.Place.AnchorMax = area.Place.Pivot = new Vector2(0.5f);
            area.Place.SizeDelta = layer.Place.Size;
        }
    }

    void Press(int id, string? sound)
    {
        if (!PopupController.IsOpeningPopup)
            Answer(id, sound);
    }

    void Answer(int id, string? sound)
    {
        PlaySe(sound);
        btnSubject.OnNext(new PopupData(popupIndex, id));
    }

    internal static void PlaySe(string? name)
    {
        if (name is not null && SingletonComponent<SoundManager>.GetInstanceEnable())
            SoundManager.Instance.PlaySe(name);
    }

    public void EnableHelpButton(bool enable) => help?.Object.SetActive(enable);

    public void SetOnClickHelp(Action? act) => onClickHelp = act;

    // Back key -----------------------------------------------------------------------------------------------------

    static AndroidController? BackKeys =>
        SingletonComponent<GameManager>.GetInstanceEnable() ? GameManager.Instance.AndroidController : null;

    void GoBack(AndroidController keys)
    {
        if (!LoadingController.IsShow() && closing is null && keys.PopupIndexList is [.., var newest] && newest == popupIndex)
            Answer(Closed, CloseSe);
    }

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

    // Opening ------------------------------------------------------------------------------------------------------

    /// <summary>Fills the popup; before it has opened it stays invisible.</summary>
    public virtual Task UpdateView(IModel model)
    {
        if (!isOpen)
            window.Alpha = 0;
        return Task.CompletedTask;
    }

    /// <summary>Takes the room out of the window that a short list leaves empty.</summary>
    protected void FitWindow(ListView list)
    {
        float spare = list.Place.Size.Y - list.GetContentSize(0).Y;
        if (spare > 0)
            window.Place.Size -= new Vector2(0, spare);
    }

    public virtual async Task<Observable<IPopupData>> Show(bool immediately = false)
    {
        IsHide = false;
        if (!immediately)
        {
            await SpringOpen();
            return OnClick;
        }
        StandOpen();
        block?.Object.SetActive(true);
        OpenedCallBack?.Invoke();
        return OnClick;
    }

    /// <param name="openType">Battles tell here whether they stand still; the popup opens either way.</param>
    public virtual async Task<Observable<IPopupData>> ShowBattle(bool immediately = false, bool ignoreTimescale = false, int openType = 0)
    {
        if (immediately)
            StandOpen();
        else
            await SpringOpen();
        return OnClick;
    }

    void BeginOpen()
    {
        isOpen = true;
        closing = null;
        EnterBackKeys();
        foreach (ButtonWrapper button in btns)
            button.UpdateEnable(true);
        Place.LocalScale = Vector3.One;
    }

    void StandOpen()
    {
        BeginOpen();
        window.Place.LocalScale = Vector3.One;
        window.Alpha = 1;
        block?.UpdateInteractable(true);
    }

    async Task SpringOpen()
    {
        BeginOpen();
        PlaySe("SE_2006");
        block?.UpdateInteractable(false);
        block?.Object.SetActive(true);
        window.Place.LocalScale = Vector3.Zero;
        UIUtility.CommonScaleIn(window.Object, stopTween: true, startScale: 0.5f, ignoreTimescale: true);
        FadeShade(0, 1);
        if (await Motion() || !isOpen)
            return;
        block?.UpdateInteractable(true);
        OpenedCallBack?.Invoke();
    }

    // Closing ------------------------------------------------------------------------------------------------------

    public virtual async Task<IPopupData> Hide(IPopupData popupData, bool immediately = false)
    {
        if (!IsHide)
        {
            IsHide = true;
            StartedHide?.Invoke();
        }
        await Close(immediately);
        return popupData;
    }

    public virtual async Task<IPopupData> HideBattle(IPopupData popupData, bool immediately = false, bool ignoreTimescale = false)
    {
        await Close(immediately);
        return popupData;
    }

    /// <summary>Closes once: a second call waits for the first.</summary>
    Task Close(bool immediately)
    {
        isOpen = false;
        if (!immediately)
            return closing ??= SpringShut();
        Place.LocalScale = window.Place.LocalScale = Vector3.Zero;
        LeaveBackKeys();
        return closing = Task.CompletedTask;
    }

    async Task SpringShut()
    {
        foreach (ButtonWrapper button in btns)
            button.UpdateEnable(false);
        block?.UpdateInteractable(false);
        GameLoop.Current.Motion.Stop(window.Object);
        UIUtility.CommonScaleOut(window.Object, ignoreTimescale: true);
        FadeShade(1, 0);
        await Motion();
        LeaveBackKeys();
    }

    /// <summary>Waits while the popup springs open or shut.</summary>
    /// <returns>Whether the popup ended meanwhile.</returns>
    Task<bool> Motion() => Clock.DelayReal(TimeSpan.FromSeconds(UIUtility.CommonTime), Gone).IsCanceled();

    /// <summary>Darkens what lies behind the popup, where its template has a shade.</summary>
    void FadeShade(float from, float to)
    {
        if (block?.Object.Get<CanvasGroup>() is not null)
            UIUtility.Fade(block.Object, UIUtility.CommonTime, from, to, ignoreTimescale: true);
    }

    public virtual void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        LeaveBackKeys();
        IDisposableBtns.Dispose();
        GC.SuppressFinalize(this);
    }
}
