namespace VEM.SceneManagement;

/// <summary>
/// The base of every screen's presenter. It ties the header, the footer and the back key to the screen, covers and
/// uncovers it, and offers what all screens share: dialogs, stamina, guides.
/// </summary>
/// <remarks>
/// A screen overrides <see cref="PostInitialize"/>: it fetches its data, builds its view, calls
/// <see cref="SubscribeTriggers"/> and at last <see cref="OpenScene"/>.
/// </remarks>
public abstract partial class PresenterBase : IPostInitializable, IDisposable
{
    protected const float fadeTime = 0.3f;
    protected const string product_cansel_title = "確認";
    protected const string product_cansel_text = "この商品は現在販売を停止しています。\r\n詳細はおしらせをご確認ください。";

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
    protected bool disposed;

    /// <summary>
    /// What the screen listens to in the shell: it is emptied when the screen leaves or hands over to a popup, so that a second
    /// tap starts nothing, and filled again by <see cref="SubscribeTriggers"/>.
    /// </summary>
    protected readonly CompositeDisposable disposer = new(10);

    /// <summary>The screen's subscriptions to its own model.</summary>
    protected readonly CompositeDisposable disposerRP = new(10);

    /// <summary>Run when the screen ends, in their order.</summary>
    protected readonly List<Action> diposableActions = [];

    /// <summary>For the screen's running work; cancelled with the screen.</summary>
    protected CancellationTokenSourceContainer?[] ctsContainers = [];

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
        {
            canvas.Mode = CanvasMode.Camera;
            canvas.Camera = GameCameraManager.Instance.UICamera;
        }
    }

    /// <summary>Where the screen begins.</summary>
    public virtual void PostInitialize() { }

    /// <summary>Whether the screen is the first one behind its footer button: it has no way back.</summary>
    public virtual bool IsTopPresenter() => false;

    protected static Task ShowLoading(bool isSimple) =>
        LoadingController.Show(new LoadingModel(isSimple ? LoadingType.Simple : LoadingType.Full));

    protected static Task HideLoading() => LoadingController.Hide();

    protected static bool IsLoadingPlay() => LoadingController.IsLoadingPlay();

    protected static LoadingType CurrentLoadingType() => LoadingController.GetLoadingType();

    /// <summary>Covers the picture with black; the task ends when it is covered.</summary>
    public static Task FadeOut()
    {
        FadeManager.Instance.FadeOut(fadeTime, FadeColor.black);
        return Clock.Until(() => FadeManager.Instance.FadingState != FadeState.fadeOut);
    }

    /// <summary>Uncovers a screen that has finished building; the task ends when header and footer stand.</summary>
    /// <param name="_isCharaWait">Gives a figure a moment to take its place first.</param>
    protected static async Task OpenScene(
        bool _isCharaWait = false,
        bool headerForce = false,
        bool footerForce = false,
        bool isHeader = true,
        bool isFooter = true,
        HeaderType _headerType = HeaderType.Other,
        FadeColor fadeColor = FadeColor.black
    )
    {
        if (FadeManager.Instance.IsFade)
        {
            if (_isCharaWait)
                await Clock.Delay(100);
            FadeManager.Instance.FadeIn(fadeTime, fadeColor);
        }
        await Task.WhenAll(
            isHeader ? HeaderController.Show(_headerType, headerForce) : Clock.NextFrame(),
            isFooter ? FooterController.Show(footerForce) : Clock.NextFrame(),
            HideLoading()
        );
    }

    /// <summary>Lets go of the shell and of the model; the screen may subscribe again.</summary>
    public void DisposerClear()
    {
        disposer.Clear();
        disposerRP.Clear();
    }

    public virtual void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        disposer.Dispose();
        disposerRP.Dispose();
        (view as IDisposable)?.Dispose();
        (model as IDisposable)?.Dispose();
        foreach (Action action in diposableActions)
            action();
        diposableActions.Clear();
        foreach (CancellationTokenSourceContainer? container in ctsContainers)
            container?.Dispose();
        ctsContainers = [];
        GC.SuppressFinalize(this);
    }
}
