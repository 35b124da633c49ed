namespace VEM.Popup;

/// <summary>The base of every popup's presenter: it builds the view, opens and closes it, and passes its answers on.</summary>
public abstract partial class PopupPresenterBase : IDisposable
{
    /// <summary>The view; there is none before the popup is shown.</summary>
    protected PopupViewBase view = null!;
    protected IPopupModel model = null!;
    protected bool disposed;

    /// <summary>The popup's answers. A presenter may give one of its own that is no button.</summary>
    protected Subject<IPopupData> viewSubject = new();
    IDisposable? disposerViewBind;

    /// <summary>Set while the popup finishes what a button began, such as a server call: it is not ended before.</summary>
    public bool IsWait;

    public IPopupModel Model => model;

    /// <summary>The answers since the last <see cref="Bind"/>, until the view is gone.</summary>
    public Observable<IPopupData> OnChange => viewSubject.TakeUntil(view.Gone);

    public virtual void Construct(IPopupModel model) => this.model = model;

    /// <summary>Listens to the view's buttons anew. Presses that nobody listens to are lost.</summary>
    public virtual Observable<IPopupData> Bind(int idx)
    {
        viewSubject = new Subject<IPopupData>();
        disposerViewBind?.Dispose();
        disposerViewBind = view.OnClick.Subscribe(viewSubject.OnNext);
        return OnChange;
    }

    /// <summary>Opens the view that is there already.</summary>
    /// <returns>The answers; none when the popup was taken away meanwhile.</returns>
    public virtual async Task<Observable<IPopupData>?> Show(int idx, bool immediately = false)
    {
        await view.Show(immediately);
        return disposed ? null : Bind(idx);
    }

    /// <summary>Opens the popup for the first time: popups build their view here, with <see cref="CreateView{T}"/>, and go on with this.</summary>
    public virtual Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false) => Show(idx, immediately);

    public virtual async Task<IPopupData> Hide(IPopupData popupData, bool immediately = false) =>
        view is null ? popupData : await view.Hide(popupData, immediately);

    public virtual async Task<Observable<IPopupData>?> ShowBattle(
        int idx,
        SceneObject parent,
        bool immediately = false,
        bool ignoreTimescale = false,
        int openType = 0
    )
    {
        await view.ShowBattle(immediately, ignoreTimescale, openType);
        return disposed ? null : Bind(idx);
    }

    public virtual async Task<IPopupData> HideBattle(IPopupData popupData, bool immediately = false, bool ignoreTimescale = false) =>
        view is null ? popupData : await view.HideBattle(popupData, immediately, ignoreTimescale);

    /// <summary>
    /// Builds the view from a template, built in or downloaded; it stays out of sight until it is shown. A downloaded template
    /// is given back when the view is gone.
    /// </summary>
    /// <returns>None when there is no such template, or the popup was taken away while it loaded.</returns>
    protected async Task<T?> CreateView<T>(string path, SceneObject parent)
        where T : PopupViewBase
    {
        bool isDownloaded = path.StartsWith("Assets/");
        IDisposableAsset<Template>? asset = isDownloaded ? await AssetWrapper<Template>.Load(path) : null;
        if (disposed || (isDownloaded ? asset?.Value : Templates.Get(path)) is not { } template)
        {
            asset?.Dispose();
            return null;
        }
        var built = template.Instantiate<T>(parent);
        built.Gone.Register(() => asset?.Dispose());
        built.Place.LocalScale = Vector3.Zero;
        view = built;
        return built;
    }

    protected static Task ShowLoading(bool isSimple = false) =>
        LoadingController.Show(new LoadingModel(isSimple ? LoadingType.Simple : LoadingType.Full));

    protected static Task HideLoading() => LoadingController.Hide();

    /// <summary>Shows a text that goes by itself.</summary>
    protected static void OpenSimplePopup(string text) =>
        PopupController.Show_SimpleText(new PopupSimpleTextModel(PopupLayer.Second), false, text).Forget();

    public virtual void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        disposerViewBind?.Dispose();
        view?.Dispose();
        model.Dispose();
        // With the view's object, at the end of the frame, end the streams that still wait for an answer.
        view?.Object.Destroy();
        GC.SuppressFinalize(this);
    }
}
