/*
 * Builds POST requests from the base address and tokens it holds. Initialize has to run before the
 * first request, since all three are empty until then; SetToken can replace the tokens later.
 */
namespace VEM.Network.Domain;

public sealed class WebService : IWebService
{
    const string Json = "application/json";

    readonly ApiDictionary apiDic = new();
    string baseUrl = "";
    string accessToken = "";
    string gameToken = "";

    public string AccessTokenName => TokenHeader.Access;
    public string GameTokenName => TokenHeader.Game;

    /// <summary>The longest time to wait for the server's answer.</summary>
    public TimeSpan Timeout { get; init; } = TimeSpan.FromSeconds(180);

    public void Initialize(string baseUrl, string xAccessToken, string xGameToken)
    {
        // Undoes percent-encoding, so "%2F" becomes "/".
        this.baseUrl = Uri.UnescapeDataString(baseUrl);
        VEMDebug.Log(this.baseUrl);
        SetToken(xAccessToken, xGameToken);
    }

    public void SetToken(string xAccessToken, string xGameToken) => (accessToken, gameToken) = (xAccessToken, xGameToken);

    public WebRequest GetRequestPost(ApiName apiName)
    {
        WebRequest request = WebRequest.Post(GetApiURL(apiName));
        request.AddHeader("Accept", Json);
        request.AddHeader("Content-Type", Json);
        // The header gets the token of this moment: a later SetToken only affects requests built
        // after it.
        request.AddHeader(AccessTokenName, accessToken);
        request.AddHeader(GameTokenName, gameToken);
        request.Timeout = Timeout;
        return request;
    }

    public Task<WebRequest> Send(WebRequest request) => request.Send();

    /// <summary>
    /// No separator is inserted, so the slash must come from the base address or the path.
    /// </summary>
    public string GetApiURL(ApiName apiName) => baseUrl + apiDic.GetApiPath(apiName);
}
