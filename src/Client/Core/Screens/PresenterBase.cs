namespace VEM.SceneManagement;

/// <summary>
/// The base of the presenters of screens and sub-screens. Each time the player opens the screen, <see cref="Setup"/>,
/// <see cref="SubscribeTriggers"/>, <see cref="Open"/> and <see cref="AfterOpen"/> run in this order; then the player's input is accepted.
/// Header, footer and back key are connected automatically.
/// </summary>
public abstract partial class PresenterBase : ActionPresenter, IPostInitializable
{
    /// <summary>The names of the characters' canvases. Presenters don't change the mode of these canvases.</summary>
    static readonly string[] ownCanvases =
    [
        "UniquCharacterCanvas",
        "GuestCharacterCanvas",
        "CharacterCanvas1",
        "CharacterCanvas2",
        "CharacterCanvas3",
    ];

    protected readonly IModel? model;
    protected readonly IView? view;

    protected PresenterBase(IModel? model, IView? view)
    {
        this.model = model;
        this.view = view;
        if (view is Component component)
            SetCanvases(component.Object);
    }

    static void SetCanvases(SceneObject root)
    {
        foreach (Canvas canvas in root.GetAllInChildren<Canvas>().Where(canvas => !ownCanvases.Contains(canvas.Object.Name)))
            canvas.Mode = CanvasMode.Camera;
    }

    /// <summary>Always true: a screen opens under the previous screen's overlay or fade, and has to remove it.</summary>
    private protected override bool OwnsCover => true;

    /// <summary>Returns whether the footer leads directly to this screen. Such a screen has no back button.</summary>
    public virtual bool IsTopPresenter() => false;

    // Opening a screen ---------------------------------------------------------------------------------------------

    /// <summary>
    /// Fetches the data, and fills the view and the header. If the server refuses, the player returns to the previous screen.
    /// </summary>
    protected abstract Task Setup();

    /// <summary>
    /// Connects the player's input with actions, one <c>On</c> each. The connections end when the player leaves the screen.
    /// </summary>
    protected virtual void SubscribeTriggers() { }

    /// <summary>Reveals the screen when it is ready.</summary>
    protected virtual Task Open() => OpenScene();

    /// <summary>
    /// The first action after the screen has opened, such as help pages or start-up popups. If the server refuses a call here, the screen
    /// stays open.
    /// </summary>
    protected virtual Task AfterOpen() => Task.CompletedTask;

    /// <summary>Starts the screen.</summary>
    public void PostInitialize() => Act(Enter).Forget();

    async Task Enter()
    {
        if (HasShell)
            SubscribeShell();
        if (await Visit(showView: () => Task.CompletedTask))
            await AfterOpen();
        else
            await FallBack();
    }

    bool wasOpened;
    CanvasGroup? hidden;

    /// <summary>
    /// Hides a screen that is still being built, because an error dialog removes the cover. The screen is shown again when it opens.
    /// </summary>
    internal void HideUnfinished()
    {
        if (wasOpened || !HasShell || view is not Component { Object.IsDestroyed: false } component)
            return;
        hidden = component.Object.GetOrAdd<CanvasGroup>();
        hidden.Alpha = 0;
    }

    void Unveil()
    {
        wasOpened = true;
        hidden?.Alpha = 1;
        hidden = null;
    }

    /// <returns>Whether the screen is open.</returns>
    Task<bool> Visit(Func<Task> showView) =>
        Attempt(async () =>
        {
            CancellationToken gone = Gone;
            await Setup();
            if (view is Component { Object.IsDestroyed: false } built)
                await SpriteView.Arrival(built.Object, gone);
            await EaseFrame();
            StopIfOver(gone);
            // If the player has left the screen meanwhile, its view is already destroyed.
            if (view is Component { Object.IsDestroyed: true })
                Abandon();
            SubscribeTriggers();
            Unveil();
            // A presenter with sub-screens needs no `Open`: its first sub-screen has already shown the screen.
            await Task.WhenAll(showView(), host is null ? Open() : Task.CompletedTask);
            StopIfOver(gone);
        });

    /// <summary>Leaves a screen whose set-up has failed.</summary>
    internal async Task FallBack()
    {
        StopIfOver();
        // A destroyed view means that the player has left the screen. That has cancelled the set-up, so it isn't a failure.
        if (view is Component { Object.IsDestroyed: true })
            return;
        if (HasShell && SceneController.CurrentPresenter?.Presenter != Presenter.Home)
            await GoBack();
        else
            await HttpClient.ErrorPopup($"{GetType().Name} could not be opened.");
    }

    /// <summary>
    /// Reveals a screen that is ready, by removing the overlay and the fade. The task ends when header and footer are in place.
    /// </summary>
    /// <param name="isCharaWait">Whether to wait a moment first, until a character is in place.</param>
    protected async Task OpenScene(
        bool isCharaWait = false,
        bool headerForce = false,
        bool footerForce = false,
        bool isHeader = true,
        bool isFooter = true,
        HeaderType headerType = HeaderType.Other,
        FadeColor fadeColor = FadeColor.black
    )
    {
        CancellationToken gone = Gone;
        StopIfOver(gone);
        // Don't slide in header and footer again if they are visible: they would disappear for a moment.
        bool isCovered = FadeManager.Instance.IsFade;
        headerForce &= isCovered || !HeaderController.IsActive();
        footerForce &= isCovered || !FooterController.IsActive();
        if (isCovered)
        {
            if (isCharaWait)
                await Clock.Delay(100, gone);
            FadeManager.Instance.FadeIn(fadeTime, fadeColor);
        }
        await Task.WhenAll(
            isHeader ? HeaderController.Show(headerType, headerForce) : Clock.NextFrame(),
            isFooter ? FooterController.Show(footerForce) : Clock.NextFrame(),
            HideLoading()
        );
        StopIfOver(gone);
    }

    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        StopHosting();
        (model as IDisposable)?.Dispose();
    }
}
