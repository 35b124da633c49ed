/*
 * Defines two calls that send the same pair of viewer_id and onetime_token. One is answered with
 * the game's tokens and the player's id on the platform, the other with nothing but a
 * responseCode, so only the first yields tokens.
 */
namespace VEM.Network.Domain;

/// <summary>Signs in with the one-time token of the platform's own player.</summary>
public class ClientGameTokenRequest : IRequest<ClientGameTokenRepository>
{
    public int viewer_id;
    public string onetime_token = "";
}

public class ClientGameTokenRepository : IResult
{
    public ClientGameTokenEntity result = new();
}

public class ClientGameTokenEntity
{
    public string game_token = "";
    public string access_token = "";
    public int platform_viewer_id;
}

public class ClientCheckLoginRequest : IRequest<ClientCheckLoginRepository>
{
    public int viewer_id;
    public string onetime_token = "";
}

public class ClientCheckLoginRepository : IResult
{
    public ClientCheckLoginEntity result = new();
}

public class ClientCheckLoginEntity
{
    public string responseCode = "";
}
