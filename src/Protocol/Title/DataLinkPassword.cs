namespace VEM.Network.Domain;

/// <summary>Sets the password with which another device may take the account over.</summary>
[Endpoint(ApiName.DataLinkSetPass)]
public class DataLinkSetPassRequest : IRequest<DataLinkSetPassRepository>
{
    public string password = "";
}

[Endpoint(ApiName.DataLinkSetPass)]
public class DataLinkSetPassRepository : IResult
{
    public DataLinkSetPassEntity result = new();
}

public class DataLinkSetPassEntity
{
    public int is_success;

    /// <summary>To be typed on the other device.</summary>
    public string open_id = "";
}
