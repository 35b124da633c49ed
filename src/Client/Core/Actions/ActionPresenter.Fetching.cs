namespace VEM.SceneManagement;

// The methods that call the server and load assets.
public abstract partial class ActionPresenter
{
    /// <summary>Calls the server. If it refuses, the player is told why and the action ends.</summary>
    protected async Task<TAnswer> Fetch<TAnswer>(ApiName name, IRequest<TAnswer> request)
        where TAnswer : class, IResult => await TryFetch(name, request) ?? throw new OperationCanceledException();

    /// <inheritdoc cref="Fetch{TAnswer}(ApiName, IRequest{TAnswer})"/>
    protected async Task<TAnswer> Fetch<TAnswer>(ApiName name)
        where TAnswer : class, IResult => await TryFetch<TAnswer>(name) ?? throw new OperationCanceledException();

    /// <summary>Calls the server. If it refuses, the player is told why, but the action continues.</summary>
    /// <returns>Null when the server has refused. The player has been told why.</returns>
    protected Task<TAnswer?> TryFetch<TAnswer>(ApiName name, IRequest<TAnswer> request)
        where TAnswer : class, IResult => Send<TAnswer>(name, request);

    /// <inheritdoc cref="TryFetch{TAnswer}(ApiName, IRequest{TAnswer})"/>
    protected Task<TAnswer?> TryFetch<TAnswer>(ApiName name)
        where TAnswer : class, IResult => Send<TAnswer>(name, new RequestBase());

    /// <summary>
    /// Calls the server for something that the player needn't wait for, such as to report that a help page was read. No overlay is shown,
    /// and the player isn't told of a failure. Usually called with <c>.Forget()</c>.
    /// </summary>
    /// <returns>Null after a failure.</returns>
    protected Task<TAnswer?> NotifyServer<TAnswer>(ApiName name, IRequest<TAnswer> request)
        where TAnswer : class, IResult => NotifyServer<TAnswer>(name, (IRequest)request);

    /// <inheritdoc cref="NotifyServer{TAnswer}(ApiName, IRequest{TAnswer})"/>
    protected Task<TAnswer?> NotifyServer<TAnswer>(ApiName name)
        where TAnswer : class, IResult => NotifyServer<TAnswer>(name, new RequestBase());

    async Task<TAnswer?> NotifyServer<TAnswer>(ApiName name, IRequest request)
        where TAnswer : class, IResult
    {
        CancellationToken gone = Gone;
        StopIfOver(gone);
        TAnswer? answer = await RepositoryClient.Tell<TAnswer>(name, request);
        StopIfOver(gone);
        return answer;
    }

    Task<TAnswer?> Send<TAnswer>(ApiName name, IRequest request)
        where TAnswer : class, IResult =>
        // Hide the overlay as soon as the server has answered: it must not cover the dialog that reports a failure.
        WaitFor(answered => RepositoryClient.Get<IRequest, TAnswer>(name, request, onSuccess: answered, onError: answered));

    /// <summary>Waits for the server, and shows the loading overlay if that takes long.</summary>
    /// <param name="call">
    /// Makes the call. Its parameter is a function that hides the overlay: call it as soon as the server has answered.
    /// </param>
    async Task<TAnswer?> WaitFor<TAnswer>(Func<Action, Task<TAnswer?>> call)
        where TAnswer : class, IResult
    {
        CancellationToken gone = Gone;
        StopIfOver(gone);
        var waiting = new LatestOperation();
        Task<bool> covered = CoverLate(waiting.Begin(gone));
        TAnswer? answer = await call(waiting.Cancel);
        waiting.Cancel();
        bool isCovered = await covered;
        StopIfOver(gone);
        if (isCovered)
            HideLoading().Forget();
        return answer;
    }

    /// <returns>Whether the overlay was shown.</returns>
    async Task<bool> CoverLate(CancellationToken answered)
    {
        if (LoadingController.IsCovering)
            return false;
        if (await Clock.DelayReal(LoadingController.OverlayDelay, answered).IsCanceled() || LoadingController.IsCovering)
            return false;
        ShowLoading(isSimple: true).Forget();
        return true;
    }

    /// <summary>Loads an asset, and releases it when the presenter is disposed of.</summary>
    /// <returns>Null when there is no such asset.</returns>
    protected internal async Task<T?> Load<T>(string path)
        where T : class
    {
        CancellationToken gone = Gone;
        T? asset = await AssetWrapper<T>.Hold(path, life.Token);
        StopIfOver(gone);
        return asset;
    }

    /// <summary>Loads assets before the views need them, and releases them when the presenter is disposed of.</summary>
    protected Task Preload<T>(IEnumerable<string> paths)
        where T : class => Task.WhenAll(paths.Distinct().Select(Load<T>));
}
