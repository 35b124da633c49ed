namespace VEM.Network.Domain;

/// <summary>Exchanges the player's id on the platform for the game's tokens.</summary>
public class GameTokenRequest : IRequest<GameTokenRepository>
{
    public int platform_viewer_id;
}

public class GameTokenRepository : IResult
{
    public GameTokenEntity result = new();
}

public class GameTokenEntity
{
    public string game_token = "";
    public string access_token = "";
}
