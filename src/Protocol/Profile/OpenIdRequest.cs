namespace VEM.Network.Domain;

/// <summary>What every request says that is about one player alone.</summary>
public abstract class OpenIdRequest : IRequest
{
    /// <summary>The player's public id; "0" for one's own.</summary>
    public string open_id = "";
}
