namespace VEM.Network.Domain;

/// <summary>The base of requests about a single stage.</summary>
public abstract class StageIdRequest : IRequest
{
    public long stage_id;
}
