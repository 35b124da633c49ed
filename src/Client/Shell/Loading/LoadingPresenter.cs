namespace VEM.Loading;

/// <summary>Brings the overlay to what was asked for last. Only <see cref="LoadingController"/> talks to it.</summary>
public class LoadingPresenter
{
    LoadingView? view;

    /// <summary>The kind that stands.</summary>
    LoadingModel? model;
    LoadingType wanted = LoadingType.None;
    int wishes;
    Task settling = Task.CompletedTask;
    CancellationTokenSource? move;

    public bool Initialize(SceneObject parent)
    {
        if (Templates.Get("Prefab/Loading/LoadingView") is not { } template)
            return false;
        view = template.Instantiate<LoadingView>(parent);
        view.Initialize();
        return true;
    }

    public Task Show(ILoading request) => Settle(request.Type);

    public Task Hide() => Settle(LoadingType.None);

    public async Task<Func<Task>> Interrupt()
    {
        LoadingType before = wanted;
        Task hidden = Hide();
        int latest = wishes;
        await hidden;
        return () => wishes == latest ? Settle(before) : Task.CompletedTask;
    }

    public bool IsLodingPlay() => model is not null;

    public bool IsShow() => model is not null || wanted != LoadingType.None || !settling.IsCompleted;

    public bool IsCovering => wanted != LoadingType.None;

    public LoadingType GetLoadingType() => model?.Type ?? LoadingType.None;

    public SceneObject? GetParent() => view?.Object.Parent;

    public void EnabledOverlayUIManager(bool isEnabled) => view?.EnabledOverlayUIManager(isEnabled);

    /// <summary>A wish that comes while another is being met turns the overlay round at once; all callers wait for the last.</summary>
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
