namespace VEM.Network.Domain;

/// <summary>Knows the server's address and the player's tokens, and builds requests with them.</summary>
public interface IWebService
{
    string AccessTokenName { get; }
    string GameTokenName { get; }
    void Initialize(string baseUrl, string xAccessToken, string xGameToken);
    void SetToken(string xAccessToken, string xGameToken);

    /// <summary>A new request with the present tokens.</summary>
    WebRequest GetRequestPost(ApiName apiName);

    /// <summary>The result is the same request, completed or failed.</summary>
    Task<WebRequest> Send(WebRequest request);

    string GetApiURL(ApiName apiName);
}
