namespace VEM.Network.Domain;

/// <summary>Signs in with an id that is stored on the device.</summary>
public class NativeGameTokenRequest : IRequest<NativeGameTokenRepository>
{
    public string native_user_id = "";
}

public class NativeGameTokenRepository : IResult
{
    public NativeGameTokenEntity result = new();
}

public class NativeGameTokenEntity
{
    public string native_user_id = "";
    public string game_token = "";
    public string access_token = "";
}
