namespace VEM.Loading;

/// <summary>Shows or hides the overlay, as the latest request says.</summary>
public class LoadingPresenter
{
    public const string ViewTemplate = "Prefab/Loading/LoadingView";

    LoadingView? view;

    /// <summary>The overlay that is fully shown; null for none.</summary>
    LoadingModel? model;
    LoadingType wanted = LoadingType.None;
    int wishes;

    /// <summary>
    /// The number of the latest request that was made with <see cref="Cover"/>. Its overlay isn't shown again after a question to the
    /// player.
    /// </summary>
    int passing;
    Task settling = Task.CompletedTask;
    CancellationTokenSource? move;

    public bool Initialize(SceneObject parent)
    {
        if (Templates.Get(ViewTemplate) is not { } template)
            return false;
        view = template.Instantiate<LoadingView>(parent);
        view.Initialize();
        return true;
    }

    public Task Show(ILoading request) => Settle(request.Type);

    public Task Hide() => Settle(LoadingType.None);

    public Task<Func<Task>> Cover(ILoading request)
    {
        Task<Func<Task>> covered = Change(request.Type, thereafter: LoadingType.None);
        passing = wishes;
        return covered;
    }

    public Task<Func<Task>> Interrupt() => Change(LoadingType.None, thereafter: wishes == passing ? LoadingType.None : wanted);

    async Task<Func<Task>> Change(LoadingType type, LoadingType thereafter)
    {
        Task settled = Settle(type);
        int latest = wishes;
        await settled;
        return () => wishes == latest ? Settle(thereafter) : Task.CompletedTask;
    }

    public bool IsLodingPlay() => model is not null;

    public bool IsShow() => model is not null || wanted != LoadingType.None || !settling.IsCompleted;

    public bool IsCovering => wanted != LoadingType.None;

    public LoadingType GetLoadingType() => model?.Type ?? LoadingType.None;

    public SceneObject? GetParent() => view?.Object.Parent;

    public void EnabledOverlayUIManager(bool isEnabled) => view?.EnabledOverlayUIManager(isEnabled);

    /// <summary>
    /// Changes the overlay. A new request stops a running animation immediately, and all callers wait for the latest request.
    /// </summary>
    Task Settle(LoadingType type)
    {
        wishes++;
        if (view is null || wanted == type)
            return settling;
        wanted = type;
        move?.Cancel();
        if (settling.IsCompleted)
            settling = Settle(view);
        return settling;
    }

    async Task Settle(LoadingView view)
    {
        bool isThere = false;
        while (!isThere && !view.IsDestroyed)
        {
            move = new CancellationTokenSource();
            bool changes = view.CurrentLoadingType != LoadingType.None && view.CurrentLoadingType != wanted;
            Task step = changes ? view.Hide(move.Token) : view.Show(wanted, move.Token);
            isThere = !await step.IsCanceled() && view.CurrentLoadingType == wanted;
        }
        model = wanted == LoadingType.None ? null : new LoadingModel(wanted);
        move = null;
    }
}
