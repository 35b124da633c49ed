namespace VEM.Network.Domain;

/// <summary>Sets the password for transferring the account to another device.</summary>
public class DataLinkSetPassRequest : IRequest<DataLinkSetPassRepository>
{
    public string password = "";
}

public class DataLinkSetPassRepository : IResult
{
    public DataLinkSetPassEntity result = new();
}

public class DataLinkSetPassEntity
{
    public int is_success;

    /// <summary>Has to be typed on the other device.</summary>
    public string open_id = "";
}
