namespace VEM.Network.Domain;

[Endpoint(ApiName.InfoNewCheck)]
public class InfoNewCheckRepository : IResult
{
    public InfoNewCheckEntity result = new();
}

public class InfoNewCheckEntity
{
    /// <summary>Unread information remains.</summary>
    public int is_batch;
}
