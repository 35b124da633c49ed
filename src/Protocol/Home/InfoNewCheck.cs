namespace VEM.Network.Domain;

public class InfoNewCheckRepository : IResult
{
    public InfoNewCheckEntity result = new();
}

public class InfoNewCheckEntity
{
    /// <summary>Whether there is unread information.</summary>
    public int is_batch;
}
