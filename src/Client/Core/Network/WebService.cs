namespace VEM.Network.Domain;

public sealed class WebService : IWebService
{
    static readonly TimeSpan patience = TimeSpan.FromSeconds(180);

    readonly IWebHeader header = new WebHeader();
    readonly ApiDictionary apiDic = new();
    string baseUrl = "";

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
        request.Timeout = patience;
        return request;
    }

    public string GetApiURL(ApiName apiName) => baseUrl + apiDic.GetApiPath(apiName);
}
