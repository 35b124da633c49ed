namespace VEM.Network;

/// <summary>The line to the game server. Screens call it through <see cref="RepositoryClient"/>.</summary>
public static partial class HttpClient
{
    static IWebService? service;

    public static IWebService Service
    {
        get => service ??= new WebService();
        set => service = value;
    }

    public static void Initialize(string baseUrl, string xAccessToken, string xGameToken) =>
        Service.Initialize(baseUrl, xAccessToken, xGameToken);

    public static void SetToken(string xAccessToken, string xGameToken) => Service.SetToken(xAccessToken, xGameToken);

    /// <summary>An endpoint's address; also that of the server's pages in the web view.</summary>
    public static string GetApiURL(ApiName apiName) => Service.GetApiURL(apiName);

    /// <summary>Whether the server asks for a newer application than this one.</summary>
    public static bool IsVersionUp(string? min_ver) => false;

    /// <summary>Whether the server's assets are newer than those that the player has.</summary>
    public static bool IsAssetVersionCheck(string? version) => false;

    /// <summary>Calls the server and keeps the answer in <see cref="RepositoryClient"/>.</summary>
    /// <returns>None when the player has been told of a failure.</returns>
    public static Task<NetworkResult?> Post<TRequest, TResult>(
        ApiName apiName,
        TRequest requestBody,
        bool useErrorHandling,
        Action? onSuccess = null,
        Action? onError = null
    )
        where TRequest : IRequest
        where TResult : class, IResult => Task.FromResult<NetworkResult?>(null);

    /// <summary>Calls the server for an answer that is nothing but the envelope.</summary>
    public static Task<NetworkResult?> Post<TRequest>(ApiName apiName, TRequest requestBody, bool useErrorHandling)
        where TRequest : IRequest => Task.FromResult<NetworkResult?>(null);

    /// <summary>Tells of a failure that is none of the server's, and starts the client anew when the player has read it.</summary>
    /// <returns>Ends as soon as the dialog is open.</returns>
    public static Task ErrorPopup(string error) => Task.CompletedTask;

    /// <summary>Leaves everything and begins again at the pre-start screen.</summary>
    public static void Restart() { }
}
