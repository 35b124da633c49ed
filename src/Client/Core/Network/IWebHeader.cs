/*
 * Pairs fixed JSON media types and token header names with the two current tokens, which start
 * empty and are replaced only together, through SetToken.
 */
namespace VEM.Network.Domain;

/// <summary>What every request says of itself.</summary>
public interface IWebHeader
{
    string Accept { get; }
    string ContentType { get; }
    string XAccessToken { get; }
    string XGameToken { get; }
    string AccessTokenName { get; }
    string GameTokenName { get; }
    void SetToken(string xAccessToken, string xGameToken);
}

public sealed class WebHeader : IWebHeader
{
    public string Accept => "application/json";
    public string ContentType => "application/json";
    public string XAccessToken { get; private set; } = "";
    public string XGameToken { get; private set; } = "";
    public string AccessTokenName => "X-Access-Token";
    public string GameTokenName => "X-Game-Token";

    /// <summary>
    /// Both values are stored unchecked and as given, so passing two empty strings restores the
    /// initial state.
    /// </summary>
    public void SetToken(string xAccessToken, string xGameToken) => (XAccessToken, XGameToken) = (xAccessToken, xGameToken);
}
