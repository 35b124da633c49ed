namespace VEM.Popup;

// The animations with which a popup opens and closes.
public partial class PopupViewBase
{
    bool isOpen;
    bool isLocked;
    Task? closing;

    /// <summary>Fills the popup, which is still invisible.</summary>
    public virtual Task UpdateView(IModel model)
    {
        if (!isOpen)
            window.Alpha = 0;
        return Task.CompletedTask;
    }

    /// <summary>
    /// Shrinks the window by the space that short lists leave empty. If the lists are side by side, the longest one counts.
    /// </summary>
    protected void FitWindow(params ListView[] lists)
    {
        float spare = lists.Min(list => list.Place.Size.Y - list.GetContentSize(0).Y);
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

    /// <param name="openType">This parameter has no effect.</param>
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
        StopMotions();
        EnterBackKeys();
        if (isLocked)
            Lock(false);
        Place.LocalScale = Vector3.One;
        before = GameLoop.Current.Input.LastPress;
        guard.Begin();
    }

    void StandOpen()
    {
        BeginOpen();
        window.Place.LocalScale = Vector3.One;
        window.Alpha = 1;
        if (Shade is { } shade)
            shade.Alpha = 1;
        block?.UpdateInteractable(true);
    }

    async Task SpringOpen()
    {
        BeginOpen();
        GameUtility.PlaySe(Se.Notice);
        block?.UpdateInteractable(false);
        block?.Object.SetActive(true);
        window.Place.LocalScale = Vector3.Zero;
        UIUtility.CommonScaleIn(window.Object, startScale: 0.5f, ignoreTimescale: true);
        FadeShade(0, 1);
        if (await Motion() || !isOpen)
            return;
        block?.UpdateInteractable(true);
        OpenedCallBack?.Invoke();
    }

    /// <summary>
    /// Prevents the player from closing the popup until <paramref name="showing"/> has ended, because the player may still be tapping when
    /// the popup opens.
    /// </summary>
    public void StayOpenDuring(Func<CancellationToken, Task> showing) =>
        OpenedCallBack += () =>
            StartRoutine(async stop =>
            {
                Lock(true);
                block?.UpdateInteractable(false);
                await showing(stop);
                if (!isOpen)
                    return;
                Lock(false);
                block?.UpdateInteractable(true);
            });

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

    /// <summary>Closes the popup. Several calls share one closing animation.</summary>
    Task Close(bool immediately)
    {
        isOpen = false;
        if (!immediately)
            return closing ??= SpringShut();
        StopMotions();
        Place.LocalScale = window.Place.LocalScale = Vector3.Zero;
        LeaveBackKeys();
        return closing = Task.CompletedTask;
    }

    async Task SpringShut()
    {
        Lock(true);
        block?.UpdateInteractable(false);
        StopMotions();
        UIUtility.CommonScaleOut(window.Object, ignoreTimescale: true);
        FadeShade(1, 0);
        if (await Motion())
            return;
        LeaveBackKeys();
        // A hidden popup must not block the touches of the screen.
        block?.Object.SetActive(false);
    }

    void Lock(bool value)
    {
        isLocked = value;
        foreach (ButtonWrapper button in btns)
            button.UpdateEnable(!value);
    }

    /// <summary>Waits for the opening or closing animation.</summary>
    /// <returns>Whether the popup was destroyed meanwhile.</returns>
    Task<bool> Motion() => Clock.DelayReal(TimeSpan.FromSeconds(UIUtility.CommonTime), Gone).IsCanceled();

    /// <summary>The dark layer behind the window, if the template has one.</summary>
    CanvasGroup? Shade => block?.Object.Get<CanvasGroup>();

    void FadeShade(float from, float to)
    {
        if (Shade is { } shade)
            UIUtility.Fade(shade.Object, UIUtility.CommonTime, from, to, ignoreTimescale: true);
    }

    void StopMotions()
    {
        GameLoop.Current.Motion.Stop(window.Object);
        if (block is not null)
            GameLoop.Current.Motion.Stop(block.Object);
    }
}
