namespace VEM.Popup;

/// <summary>The base of every popup's presenter: it builds the view, opens and closes it, and passes its answers on.</summary>
public abstract partial class PopupPresenterBase : ActionPresenter
{
    /// <summary>The view. Null before the popup is shown.</summary>
    protected PopupViewBase view = null!;
    protected IPopupModel model = null!;

    Subject<IPopupData> viewSubject = new();
    int popupIndex;

    /// <summary>Whether a caller is waiting for the next answer.</summary>
    bool isHeard;
    IDisposable? disposerViewBind;

    /// <summary>
    /// Whether the popup is still finishing the work of a button, such as a server call. The popup is only removed afterwards.
    /// </summary>
    public bool IsWait;

    public IPopupModel Model => model;

    /// <summary>The answers since the last <see cref="Bind"/>, until the view is destroyed.</summary>
    public Observable<IPopupData> OnChange => viewSubject.TakeUntil(view.Gone);

    private protected override bool TakesInput => base.TakesInput && !PopupController.IsOpeningPopup && isHeard && !view.IsHide;

    public virtual void Construct(IPopupModel model) => this.model = model;

    /// <summary>
    /// Subscribes to the view's buttons again. Presses are ignored while nobody waits for an answer, and while an action runs.
    /// </summary>
    public virtual Observable<IPopupData> Bind(int idx)
    {
        viewSubject = new Subject<IPopupData>();
        popupIndex = idx;
        isHeard = true;
        disposerViewBind?.Dispose();
        disposerViewBind = view.OnClick.Where(_ => Gate.IsOpen).Subscribe(Answer);
        return OnChange;
    }

    /// <summary>
    /// Gives an answer that doesn't come from one of the view's buttons, such as a chosen row. The popup then ignores all events until
    /// <see cref="Bind"/> is called again.
    /// </summary>
    protected void Answer(int buttonId, int param = 0, int type = 0) => Answer(new PopupData(popupIndex, param, buttonId, type));

    void Answer(IPopupData answer)
    {
        isHeard = false;
        viewSubject.OnNext(answer);
    }

    /// <summary>Opens the popup, whose view already exists.</summary>
    /// <returns>The answers. Null when the popup was removed meanwhile.</returns>
    public async Task<Observable<IPopupData>?> Show(int idx, bool immediately = false)
    {
        await view.Show(immediately);
        return disposed ? null : Bind(idx);
    }

    /// <summary>Creates the view with <see cref="CreateView{T}"/> and fills it, before the popup opens for the first time.</summary>
    /// <returns>Whether the popup can be shown.</returns>
    protected abstract Task<bool> Build(int idx, SceneObject parent);

    /// <summary>Opens the popup for the first time.</summary>
    public async Task<Observable<IPopupData>?> Show(int idx, SceneObject parent, bool immediately = false) =>
        await Build(idx, parent) ? await Show(idx, immediately) : null;

    public virtual async Task<IPopupData> Hide(IPopupData popupData, bool immediately = false) =>
        view is null ? popupData : await view.Hide(popupData, immediately);

    public async Task<Observable<IPopupData>?> ShowBattle(
        int idx,
        SceneObject parent,
        bool immediately = false,
        bool ignoreTimescale = false,
        int openType = 0
    )
    {
        if (!await Build(idx, parent))
            return null;
        await view.ShowBattle(immediately, ignoreTimescale, openType);
        return disposed ? null : Bind(idx);
    }

    public virtual async Task<IPopupData> HideBattle(IPopupData popupData, bool immediately = false, bool ignoreTimescale = false) =>
        view is null ? popupData : await view.HideBattle(popupData, immediately, ignoreTimescale);

    /// <summary>
    /// Creates the view from a built-in or downloaded template. It is invisible until the popup opens. A downloaded template is released
    /// when the view is destroyed.
    /// </summary>
    /// <returns>Null when there is no such template, or the popup was removed while it loaded.</returns>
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
        if (model is PopupModel told)
            (built.IsShownOnce, built.SecondsToRead) = (told.IsShownOnce, told.SecondsToRead);
        view = built;
        return built;
    }

    public override void Dispose()
    {
        if (disposed)
            return;
        base.Dispose();
        disposerViewBind?.Dispose();
        // Dispose of the view now, so that its buttons stop working. The engine does so again when the object is destroyed, so a second
        // call must be harmless.
        view?.Dispose();
        model.Dispose();
        // The object is destroyed at the end of the frame, and with it the streams that still wait for an answer.
        view?.Object.Destroy();
    }
}
