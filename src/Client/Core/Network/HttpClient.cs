using System.Diagnostics.CodeAnalysis;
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

    /// <summary>The address of an endpoint, or of a server page for the web view.</summary>
    public static string GetApiURL(ApiName apiName) => Service.GetApiURL(apiName);

    /// <summary>Sends a request. The result is the same request, completed or failed.</summary>
    public static Task<WebRequest> SendRequest<T>(ApiName apiName, T requestBody)
        where T : IRequest
    {
        WebRequest request = Service.GetRequestPost(apiName);
        string json = WireJson.Write(requestBody);
        if (json != "{}")
            json = WireJson.Write(new encrptionData { enc = BodyMask.Apply(json, ClientSettings.Current.RequestMask) });
        request.Body = Encoding.UTF8.GetBytes(json);
        return Service.Send(request);
    }

    /// <summary>Parses an answer, which may be plain or masked with either mask.</summary>
    /// <param name="format">The answer unmasked.</param>
    /// <exception cref="JsonException">The answer can't be parsed as this type.</exception>
    public static T ResponseToJson<T>(string response, out string format)
        where T : IResult
    {
        foreach (string mask in (string[])["", ClientSettings.Current.RequestMask, ClientSettings.Current.AnswerMask])
        {
            format = BodyMask.Apply(response, mask);
            if (TryRead(format, out T? answer))
                return answer;
        }
        throw new JsonException($"The answer is no {typeof(T).Name}.");
    }

    static bool TryRead<T>(string json, [NotNullWhen(true)] out T? answer)
        where T : IResult
    {
        answer = default;
        // Recognises a masked text without the cost of a failed parse.
        if (!json.AsSpan().TrimStart().StartsWith("{"))
            return false;
        try
        {
            answer = WireJson.Read<T>(json);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
