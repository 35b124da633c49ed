namespace VEM.SceneManagement;

/// <summary>
/// The base of the presenters of screens and sub-screens. It ties the header, the footer and the back key to them, and leads
/// them through a visit: <see cref="Setup"/>, <see cref="SubscribeTriggers"/>, <see cref="Open"/>, <see cref="AfterOpen"/>.
/// Input begins when the last of these has ended.
/// </summary>
public abstract partial class PresenterBase : ActionPresenter, IPostInitializable
{
    /// <summary>Canvases of figures, which set themselves up.</summary>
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

    /// <summary>A screen is entered under the cover of the one before.</summary>
    private protected override bool OwnsCover => true;

    /// <summary>Whether the screen is the first one behind its footer button: it has no way back.</summary>
    public virtual bool IsTopPresenter() => false;

    // A visit ------------------------------------------------------------------------------------------------------

    /// <summary>
    /// Fetches what the screen shows, and fills its view and the header. When it is refused or abandoned, the player is taken back
    /// to where they came from.
    /// </summary>
    protected abstract Task Setup();

    /// <summary>Names what the player can do here, one <c>On</c> each. The triggers last for the visit.</summary>
    protected virtual void SubscribeTriggers() { }

    /// <summary>Uncovers the screen.</summary>
    protected virtual Task Open() => OpenScene();

    /// <summary>The visit's first action: the guide's pages, popups that greet the player. After a refusal the screen goes on.</summary>
    protected virtual Task AfterOpen() => Task.CompletedTask;

    /// <summary>Where a screen begins.</summary>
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

    /// <summary>Whether it has been built and uncovered.</summary>
    bool wasOpened;
    CanvasGroup? hidden;

    /// <summary>
    /// Keeps a screen out of sight that is still being built, for an error's message, which takes the cover away. It comes back when
    /// it opens.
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

    /// <returns>Whether the screen stands open.</returns>
    Task<bool> Visit(Func<Task> showView) =>
        Attempt(async () =>
        {
            CancellationToken alive = Alive;
            await Setup();
            if (view is Component { Object.IsDestroyed: false } built)
                await SpriteView.Arrival(built.Object, alive);
            await EaseFrame();
            StopIfOver(alive);
            SubscribeTriggers();
            Unveil();
            // A host has been uncovered by its first sub-screen.
            await Task.WhenAll(showView(), host is null ? Open() : Task.CompletedTask);
            StopIfOver(alive);
        });

    /// <summary>Leaves a screen that has nothing to show.</summary>
    internal async Task FallBack()
    {
        StopIfOver();
        // The views go before their presenters, and break off what these wait for.
        if (view is Component { Object.IsDestroyed: true })
            return;
        if (HasShell && SceneController.CurrentPresenter?.Presenter != Presenter.Home)
            await GoBack();
        else
            await HttpClient.ErrorPopup($"{GetType().Name} could not be opened.");
    }

    /// <summary>Uncovers a screen that has finished building; the task ends when header and footer stand.</summary>
    /// <param name="isCharaWait">Gives a figure a moment to take its place first.</param>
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
        CancellationToken alive = Alive;
        StopIfOver(alive);
        // In sight they stay where they are: entering anew they would be gone for a moment.
        bool isCovered = FadeManager.Instance.IsFade;
        headerForce &= isCovered || !HeaderController.IsActive();
        footerForce &= isCovered || !FooterController.IsActive();
        if (isCovered)
        {
            if (isCharaWait)
                await Clock.Delay(100, alive);
            FadeManager.Instance.FadeIn(fadeTime, fadeColor);
        }
        await Task.WhenAll(
            isHeader ? HeaderController.Show(headerType, headerForce) : Clock.NextFrame(),
            isFooter ? FooterController.Show(footerForce) : Clock.NextFrame(),
            HideLoading()
        );
        StopIfOver(alive);
    }

    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        StopHosting();
        (view as IDisposable)?.Dispose();
        (model as IDisposable)?.Dispose();
    }
}
