namespace VEM.Network.Domain;

public sealed class WebService : IWebService
{
    readonly IWebHeader header = new WebHeader();
    readonly ApiDictionary apiDic = new();
    string baseUrl = "";

    /// <summary>How long an answer may take.</summary>
    public TimeSpan Timeout { get; init; } = TimeSpan.FromSeconds(180);
    public string AccessTokenName => header.AccessTokenName;
    public string GameTokenName => header.GameTokenName;

    public void Initialize(string baseUrl, string xAccessToken, string xGameToken)
    {
        this.baseUrl = Uri.UnescapeDataString(baseUrl);
        VEMDebug.Log(this.baseUrl);
        SetToken(xAccessToken, xGameToken);
    }

    public void SetToken(string xAccessToken, string xGameToken) => header.SetToken(xAccessToken, xGameToken);

    public WebRequest GetRequestPost(ApiName apiName)
    {
        WebRequest request = WebRequest.Post(GetApiURL(apiName));
        request.AddHeader("Accept", header.Accept);
        request.AddHeader("Content-Type", header.ContentType);
        request.AddHeader(header.AccessTokenName, header.XAccessToken);
        request.AddHeader(header.GameTokenName, header.XGameToken);
        request.Timeout = Timeout;
        return request;
    }

    public string GetApiURL(ApiName apiName) => baseUrl + apiDic.GetApiPath(apiName);
}
