using System.Text;
using System.Text.Json;

namespace VEM.Network;

/// <summary>Sends requests to the game server. Screens call it through <see cref="RepositoryClient"/>.</summary>
public static partial class HttpClient
{
    static IWebService? service;

    public static IWebService Service
    {
        get => service ??= new WebService();
        set => (service, failure, isRestarting) = (value, null, false);
    }

    public static void Initialize(string baseUrl, string xAccessToken, string xGameToken) =>
        Service.Initialize(baseUrl, xAccessToken, xGameToken);

    public static void SetToken(string xAccessToken, string xGameToken) => Service.SetToken(xAccessToken, xGameToken);

    /// <summary>Returns the address of an endpoint, or of a server page for the web view.</summary>
    public static string GetApiURL(ApiName apiName) => Service.GetApiURL(apiName);

    /// <summary>Sends a request. The result is the same request, completed or failed.</summary>
    /// <param name="evaluate">Reads the server's answer on a background thread, if the request was successful.</param>
    public static Task<WebRequest> SendRequest<T>(ApiName apiName, T requestBody, Action<WebRequest>? evaluate = null)
        where T : IRequest
    {
        WebRequest request = Service.GetRequestPost(apiName);
        string json = WireJson.Write(requestBody);
        if (json != "{}")
            json = WireJson.Write(new encrptionData { enc = BodyMask.Apply(json, ClientSettings.Current.RequestMask) });
        request.Body = Encoding.UTF8.GetBytes(json);
        request.Evaluate = evaluate;
        return Service.Send(request);
    }

    /// <summary>Reads an answer of the server. It can be masked with one of two keys, or not at all.</summary>
    /// <param name="isExpected">Whether to log an error if the answer can't be read.</param>
    /// <returns>Null if the answer can't be read.</returns>
    static ServerAnswer? ResponseToJson(byte[] response, Type result, bool isExpected = true)
    {
        string failure = "The answer is no JSON object.";
        foreach (string mask in (string[])["", ClientSettings.Current.RequestMask, ClientSettings.Current.AnswerMask])
        {
            ReadOnlySpan<byte> json = BodyMask.Apply(response, mask);
            // Skip a masked text here: that is cheaper than a failed parse.
            if (!json.TrimStart(" \t\r\n"u8).StartsWith("{"u8))
                continue;
            try
            {
                return ServerAnswer.Read(json, result);
            }
            catch (JsonException error)
            {
                failure = error.Message;
            }
        }
        if (isExpected)
            VEMDebug.LogError(failure);
        return null;
    }
}
