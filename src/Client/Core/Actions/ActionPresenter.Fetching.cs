namespace VEM.SceneManagement;

// What an action gets from the server and from the downloaded assets.
public abstract partial class ActionPresenter
{
    /// <summary>A call that is answered sooner shows no overlay, which would only flash.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(0.15);

    /// <summary>Calls the server. When it refuses, the player reads why and the action ends here.</summary>
    protected async Task<TAnswer> Fetch<TAnswer>(ApiName name, IRequest<TAnswer> request)
        where TAnswer : class, IResult => await TryFetch(name, request) ?? throw new OperationCanceledException();

    /// <inheritdoc cref="Fetch{TAnswer}(ApiName, IRequest{TAnswer})"/>
    protected async Task<TAnswer> Fetch<TAnswer>(ApiName name)
        where TAnswer : class, IResult => await TryFetch<TAnswer>(name) ?? throw new OperationCanceledException();

    /// <summary>Calls the server, for an action that has more to do after a refusal.</summary>
    /// <returns>Null when it has refused and the game goes on; the player has read why.</returns>
    protected Task<TAnswer?> TryFetch<TAnswer>(ApiName name, IRequest<TAnswer> request)
        where TAnswer : class, IResult => Send<TAnswer>(name, request);

    /// <inheritdoc cref="TryFetch{TAnswer}(ApiName, IRequest{TAnswer})"/>
    protected Task<TAnswer?> TryFetch<TAnswer>(ApiName name)
        where TAnswer : class, IResult => Send<TAnswer>(name, new RequestBase());

    async Task<TAnswer?> Send<TAnswer>(ApiName name, IRequest request)
        where TAnswer : class, IResult
    {
        CancellationToken alive = Alive;
        StopIfOver(alive);
        var waiting = new LatestOrder();
        Task<bool> covered = CoverLate(waiting.Begin(alive));
        // The overlay must not come over the dialog that tells of a failure.
        var answer = await RepositoryClient.Get<IRequest, TAnswer>(name, request, onSuccess: waiting.Cancel, onError: waiting.Cancel);
        waiting.Cancel();
        bool isCovered = await covered;
        StopIfOver(alive);
        if (isCovered)
            HideLoading().Forget();
        return answer;
    }

    /// <returns>Whether it has shown the overlay.</returns>
    async Task<bool> CoverLate(CancellationToken answered)
    {
        if (LoadingController.IsCovering || await Clock.DelayReal(patience, answered).IsCanceled() || LoadingController.IsCovering)
            return false;
        ShowLoading(isSimple: true).Forget();
        return true;
    }

    /// <summary>Loads an asset, and keeps it for as long as the presenter is there.</summary>
    /// <returns>None when there is no such asset.</returns>
    protected internal async Task<T?> Load<T>(string path)
        where T : class
    {
        CancellationToken alive = Alive;
        T? asset = await AssetWrapper<T>.Hold(path, life.Token);
        StopIfOver(alive);
        return asset;
    }

    /// <summary>Has assets ready for the views that will ask for them, for as long as the presenter is there.</summary>
    protected Task Preload<T>(IEnumerable<string> paths)
        where T : class => Task.WhenAll(paths.Distinct().Select(Load<T>));
}
