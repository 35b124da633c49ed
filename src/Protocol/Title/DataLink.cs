namespace VEM.Network.Domain;

/// <summary>Specifies the account to play on this device. It is first checked and then transferred.</summary>
public class DataLinkRequest : IRequest<DataLinkExecRepository>, IRequest<DataLinkGatUserRepository>
{
    public string open_id = "";
    public string password = "";
}

public class DataLinkGatUserRepository : IResult
{
    public DataLinkGatUserEntity result = new();
}

public class DataLinkGatUserEntity
{
    public string open_id = "";
    public string player_name = "";
    public int player_rank;

    /// <summary>"" if the account was found; otherwise a message for the player.</summary>
    public string error_text = "";
}

public class DataLinkExecRepository : IResult
{
    public DataLinkExecEntity result = new();
}

public class DataLinkExecEntity
{
    public int is_success;
    public string data_link_native_user_id = "";
}
