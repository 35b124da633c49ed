namespace VEM.Network.Domain;

/// <summary>Knows the server's address and the player's tokens, and builds and sends requests.</summary>
public interface IWebService
{
    string AccessTokenName { get; }
    string GameTokenName { get; }
    void Initialize(string baseUrl, string xAccessToken, string xGameToken);
    void SetToken(string xAccessToken, string xGameToken);

    /// <summary>Creates a request with the current tokens.</summary>
    WebRequest GetRequestPost(ApiName apiName);

    /// <summary>Sends a request. The result is the same request, completed or failed.</summary>
    Task<WebRequest> Send(WebRequest request);

    string GetApiURL(ApiName apiName);
}
