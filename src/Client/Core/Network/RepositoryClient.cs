namespace VEM.Network;

/// <summary>Calls the game server, and remembers the latest answer of each endpoint.</summary>
public static class RepositoryClient
{
    static IRepositoryService? service;

    public static IRepositoryService Service
    {
        get => service ??= new RepositoryService();
        set => service = value;
    }

    /// <summary>
    /// The envelope of the server's latest answer, with the player's values. Null before the screen's first call to the server.
    /// </summary>
    public static CommonRepository? Envelope => Get(ApiName.Common) as CommonRepository;

    /// <summary>Raised after each successful call, with the envelope of the server's answer.</summary>
    public static event Action<CommonRepository>? Answered;

    /// <summary>Calls an endpoint. Presenters use their <c>Fetch</c> instead.</summary>
    /// <param name="returnOldRepository">Whether to return the remembered answer, if there is one, instead of calling the server.</param>
    /// <param name="isNotCommon">Whether the endpoint's answers have no common envelope.</param>
    /// <returns>Null when the call has failed. The player has been told of it.</returns>
    public static async Task<TResult?> Get<TRequest, TResult>(
        ApiName apiName,
        TRequest requestBody,
        bool returnOldRepository = false,
        Action? onSuccess = null,
        Action? onError = null,
        bool isNotCommon = false
    )
        where TRequest : IRequest
        where TResult : class, IResult
    {
        EndpointRecords.Check(apiName, requestBody.GetType(), typeof(TResult));
        if (returnOldRepository && Get(apiName) is TResult old)
            return old;
        if (isNotCommon)
        {
            bool isAnswered = await HttpClient.SimplePost<TRequest, TResult>(
                apiName,
                requestBody,
                useErrorHandling: true,
                onSuccess,
                onError
            );
            return isAnswered ? Get(apiName) as TResult : null;
        }
        // `Post` returns null if the server's answer can't be used.
        if (await HttpClient.Post<TRequest, TResult>(apiName, requestBody, useErrorHandling: true, onSuccess, onError) is null)
            return null;
        if (Envelope is { } envelope)
            Answered?.Invoke(envelope);
        return Get(apiName) as TResult;
    }

    /// <summary>
    /// Tells the server something for which the player needn't wait, such as that a help page was read. Presenters use their own
    /// <c>NotifyServer</c> instead.
    /// </summary>
    /// <returns>Null when the call has failed. The player isn't told of it.</returns>
    public static async Task<TResult?> Tell<TResult>(ApiName apiName, IRequest request)
        where TResult : class, IResult
    {
        EndpointRecords.Check(apiName, request.GetType(), typeof(TResult));
        if (await HttpClient.Post<IRequest, TResult>(apiName, request, useErrorHandling: false) is not { Type: ResultType.Success })
            return null;
        Answered?.Invoke(Envelope!);
        return Get(apiName) as TResult;
    }

    /// <summary>
    /// Calls an endpoint whose answer consists only of the envelope that all answers have. It is stored as the answer of
    /// <see cref="ApiName.Common"/>.
    /// </summary>
    public static async Task<IResult?> Get<TRequest>(ApiName apiName, TRequest requestBody, bool returnOldRepository = false)
        where TRequest : IRequest
    {
        if (returnOldRepository && Get(apiName) is { } old)
            return old;
        return await HttpClient.Post(apiName, requestBody, useErrorHandling: true) is null ? null : Get(apiName);
    }

    /// <summary>Returns the remembered answer without calling the server; null if there is none.</summary>
    public static IResult? Get(ApiName apiName) => Service.Get(apiName);

    public static void Add(ApiName apiName, IResult? result) => Service.Add(apiName, result);

    public static void Remove(ApiName apiName) => Service.Remove(apiName);

    public static void Clear() => Service.Clear();
}
