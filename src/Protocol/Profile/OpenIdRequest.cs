namespace VEM.Network.Domain;

/// <summary>The base of requests about a single player.</summary>
public abstract class OpenIdRequest : IRequest
{
    /// <summary>The player's public id; "0" for the own player.</summary>
    public string open_id = "";
}
